import type { ReactNode } from "react";

/**
 * Fills the placeholders of a label ("%1" takes the first value) and gives its pieces, without empty ones.
 * A value may be drawable, such as a link inside a sentence.
 */
export function formatLabel<T extends ReactNode>(label: string | undefined, ...values: T[]): (string | T)[] {
  return (label ?? "")
    .split(/(%\d+)/)
    .map((piece) => (/^%\d/.test(piece) ? values[Number(piece[1]) - 1] : piece))
    .filter((piece) => piece !== undefined && piece !== null && piece !== "") as (string | T)[];
}

/** The same as one text, for screen readers and plain text properties. */
export function formatText(label: string | undefined, ...values: (string | number | undefined | null)[]): string {
  return formatLabel(label, ...values).join("");
}
