/** Both sides, as the ID card screen shows them. */
export async function getIdCards() {
  const { back, front } = await import("../fixtures/idCards");
  return { back, front };
}
