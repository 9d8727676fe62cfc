/*
 * Gives each text preset its typography, colour, spacing and limit on font enlargement, and a
 * second set of slices that holds only the colours for inverted cards. Some entries aren't styles
 * but props, such as the role and the font limit; `Text` takes them out of the slice before it
 * draws.
 */
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { parts, type Style } from "../theme/parts";
import { spacing } from "../theme/scale";
import { typography } from "../theme/typography";
import { type Preset, presetsList } from "./presets";

const header = { accessibilityRole: "header" } as const;

/**
 * `parts<Preset>` makes a preset without an entry a type error. The larger the heading, the less
 * the user's font setting may enlarge it: 1.2 times for `h1`, 1.8 for `h6`.
 */
export const makeTextStyles = ({ text }: ComponentsColors) =>
  parts<Preset>({
    text: { ...typography.body, color: text.text, maxFontSizeMultiplier: 2 },
    h1: { ...typography.h1, ...header, color: text.h1, marginBottom: spacing.u20, maxFontSizeMultiplier: 1.2 },
    h2: { ...typography.h2, ...header, color: text.h2, marginBottom: spacing.u15, maxFontSizeMultiplier: 1.3 },
    h3: { ...typography.h3, ...header, color: text.h3, marginBottom: spacing.u10, maxFontSizeMultiplier: 1.4 },
    h4: { ...typography.h4, color: text.h4, marginBottom: spacing.u5, maxFontSizeMultiplier: 1.5 },
    h5: { ...typography.h5, color: text.h5, marginBottom: spacing.u5, maxFontSizeMultiplier: 1.6 },
    h6: { ...typography.h6, color: text.h6, marginBottom: spacing.u5, maxFontSizeMultiplier: 1.8 },
    body: { ...typography.body, color: text.body, maxFontSizeMultiplier: 2 },
    bodySmall: { ...typography.bodySmall, color: text.bodySmall, maxFontSizeMultiplier: 2.2 },
    caption: { ...typography.caption, color: text.caption, maxFontSizeMultiplier: 2.4 },
    dataHuge: { ...typography.dataHuge, ...header, color: text.dataHuge, maxFontSizeMultiplier: 1 },
    dataLarge: { ...typography.dataLarge, ...header, color: text.dataLarge, maxFontSizeMultiplier: 1 },
    dataNormal: { ...typography.dataNormal, ...header, color: text.dataNormal, maxFontSizeMultiplier: 1 },
  });

/** The colours that the presets take inside an inverted card. */
export function makeTextInvertedStyles({ text }: ComponentsColors) {
  // `h1` gives the key `h1Inverted`, with the colour of the same name, so the colour table needs
  // such an entry for every preset.
  const entries = presetsList.map((preset) => [`${preset}Inverted`, { color: text[`${preset}Inverted`] }]);
  // `Object.fromEntries` loses the exact keys, hence the cast.
  return Object.fromEntries(entries) as Record<`${Preset}Inverted`, Style>;
}
