/** Gives an answer after a pause, as a server would. */
export async function later<T>(milliseconds: number, answer: () => T | Promise<T>): Promise<T> {
  await new Promise((resolve) => setTimeout(resolve, milliseconds));
  return answer();
}
