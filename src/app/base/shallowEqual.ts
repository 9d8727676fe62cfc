/** Whether two records of props or state hold the very same values. */
export function shallowEqual(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!one || !other) return false;
  const [first, second] = [one, other] as Record<string, unknown>[];
  const keys = Object.keys(first);
  return (
    keys.length === Object.keys(second).length &&
    keys.every((key) => key in second && Object.is(first[key], second[key]))
  );
}
