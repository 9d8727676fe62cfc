/*
 * Measures how far a text colour stands out from its background by WCAG's luminance formula, and
 * scales its channels down when that is too little. A colour that can't be resolved to a number is
 * returned as it came.
 */
import { processColor } from "react-native";

const LEAST_CONTRAST = 4.5;

function toChannels(color: string): number[] | undefined {
  const value = processColor(color);
  // The number packs alpha, red, green and blue from the top byte down; alpha is ignored.
  return typeof value === "number" ? [16, 8, 0].map((shift) => (value >> shift) & 255) : undefined;
}

function luminance(channels: number[]): number {
  const [red, green, blue] = channels
    .map((channel) => channel / 255)
    .map((share) => (share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(one: number[], other: number[]): number {
  const ratio = (luminance(one) + 0.05) / (luminance(other) + 0.05);
  return Math.max(ratio, 1 / ratio);
}

/** A text colour, darkened until it passes WCAG AA on a pale fill. */
export function legible(color: string, background: string): string {
  const [text, fill] = [toChannels(color), toChannels(background)];
  if (!text || !fill || contrast(text, fill) >= LEAST_CONTRAST) return color;
  for (let percent = 95; percent >= 0; percent -= 5) {
    // Scales the original channels, not the previous step's, so the hue roughly stays.
    const darker = text.map((channel) => Math.round((channel * percent) / 100));
    if (contrast(darker, fill) >= LEAST_CONTRAST) return `rgb(${darker.join(", ")})`;
  }
  // Reached when even black is too close to the background.
  return color;
}
