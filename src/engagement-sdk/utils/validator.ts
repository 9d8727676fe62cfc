/** Whether a server's pattern matches somewhere in a value. One that doesn't compile passes all, or no answer would do. */
export function validator(pattern: string, value: string): boolean {
  try {
    return new RegExp(pattern).test(value);
  } catch {
    return true;
  }
}
