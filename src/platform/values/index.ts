// How the app and the health dashboard read a single value of an answer. What is neither of the type nor plainly means a
// value of it counts as absent, as null does.

export function asText(value: unknown): string | undefined {
  if (typeof value === "string") return value;
  // Parsing has rounded a greater number: as an id it would name something else.
  return typeof value === "number" && Math.abs(value) <= Number.MAX_SAFE_INTEGER ? String(value) : undefined;
}

export function asNumber(value: unknown): number | undefined {
  const number = typeof value === "string" && value.trim() ? Number(value) : value;
  return typeof number === "number" && Number.isFinite(number) ? number : undefined;
}

export function asFlag(value: unknown): boolean | undefined {
  if (value === true || value === "true" || value === 1) return true;
  return value === false || value === "false" || value === 0 ? false : undefined;
}
