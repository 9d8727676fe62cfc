import { Children, type ReactNode } from "react";
import type { TextStyle } from "react-native";
import { getColumnWidth } from "../../platform/column";

/** The phones' own headings stop growing about here. */
const LARGEST_SIZE = 48;
/** The width of a letter as a share of the font size, on the wide side of the average. */
const LETTER_WIDTH = 0.55;
/** The same in a word of capitals, as the gateway writes drugs and stores. */
const CAPITAL_WIDTH = 0.68;

const widthOf = (word: string) => word.length * (/^[A-Z]{2,}$/.test(word) ? CAPITAL_WIDTH : LETTER_WIDTH);

/**
 * A heading's `maxFontSizeMultiplier`: it grows with the member's text size as long as its longest word fits a line.
 * An e-mail address counts by its parts: it may break, and would otherwise never grow.
 * `margins` is what the page and whatever stands beside the heading take from the width.
 */
export function getHeadingScale(heading: ReactNode, { fontSize = 14 }: TextStyle, margins = 64): number {
  const words = Children.toArray(heading).flatMap((piece) =>
    typeof piece === "string" ? piece.split(/[\s@]|\.(?=\w)/) : [],
  );
  const fittingSize = (getColumnWidth() - margins) / Math.max(LETTER_WIDTH, ...words.map(widthOf));
  return Math.max(1, Math.min(fittingSize, LARGEST_SIZE) / fontSize);
}
