/** Replaces the first occurrence of each token, in the order given. A "$" in a value stays as it is. */
export function fillTemplate(template: unknown, values: Record<string, string | number | null | undefined>): string {
  if (typeof template !== "string") return "";
  return Object.entries(values).reduce((text, [token, value]) => text.replace(token, () => `${value ?? ""}`), template);
}
