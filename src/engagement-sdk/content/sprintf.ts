const marker = /%(?:%|(?:([1-9]\d*)\$)?([sd]))/g;

/**
 * Fills "%s" (a text) and "%d" (a whole number) in order, "%2$s" and "%2$d" by position; "%%" is a percent sign.
 * A missing value leaves its place empty, and a "%" that starts no marker stays.
 */
export function sprintf(template: string, ...values: (number | string | null | undefined)[]): string {
  let next = 0;
  return template.replace(marker, (_, position?: string, kind?: string) => {
    if (!kind) return "%";
    const value = values[position ? Number(position) - 1 : next++] ?? "";
    if (kind === "s" || value === "") return String(value);
    const whole = Math.trunc(Number(value));
    return Number.isFinite(whole) ? String(whole) : "";
  });
}
