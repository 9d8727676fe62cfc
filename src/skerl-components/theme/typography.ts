/*
 * Joins a font family, a weight, a font size and a line height into the text presets of the theme.
 * `preset` does the joining and passes both measures through `scale`; `typography` holds the
 * results, worked out once when the module loads.
 */
import type { TextStyle } from "react-native";
import { BROWSER } from "./platform";
import { scale } from "./scale";

/** The app registers its font files under these names. */
export enum FontFamily {
  ComfortaaBold = "Comfortaa-Bold",
  ComfortaaSemibold = "Comfortaa-SemiBold",
  ComfortaaRegular = "Comfortaa-Regular",
  SFProTextSemibold = "SFProText-Semibold",
  SFProTextRegular = "SFProText-Regular",
  SFProDisplaySemibold = "SFProDisplay-Semibold",
  SFProDisplayLight = "SFProDisplay-Light",
  SFProDisplayRegular = "SFProDisplay-Regular",
}

// A browser would thicken a face that is semibold already.
const SEMIBOLD = BROWSER ? "normal" : "600";

/**
 * Takes unscaled measures, so a caller that scaled them first would do it twice.
 */
const preset = (fontFamily: FontFamily, fontWeight: TextStyle["fontWeight"], size: number, lineHeight: number) => ({
  fontFamily,
  fontSize: scale(size),
  fontWeight,
  lineHeight: scale(lineHeight),
});

/**
 * Rows with `SEMIBOLD` differ by platform: `h3` has the weight "600" on a phone and "normal" in a
 * browser. The letter spacing of `h6` is added after the preset, so its 1.4 stays unscaled.
 */
export const typography = {
  h1: preset(FontFamily.ComfortaaRegular, "normal", 26, 32),
  h2: preset(FontFamily.ComfortaaRegular, "normal", 22, 28),
  h3: preset(FontFamily.SFProTextSemibold, SEMIBOLD, 18, 24),
  h4: preset(FontFamily.ComfortaaSemibold, SEMIBOLD, 16, 22),
  h5: preset(FontFamily.SFProTextSemibold, SEMIBOLD, 15, 20),
  h6: { ...preset(FontFamily.SFProTextSemibold, SEMIBOLD, 13, 18), letterSpacing: 1.4 },
  body: preset(FontFamily.SFProTextRegular, "normal", 16, 22),
  bodySmall: preset(FontFamily.SFProTextRegular, "normal", 14, 18),
  caption: preset(FontFamily.SFProTextRegular, "normal", 13, 18),
  dataHuge: preset(FontFamily.SFProDisplayLight, "normal", 48, 56),
  dataLarge: preset(FontFamily.SFProDisplayRegular, "normal", 34, 44),
  dataNormal: preset(FontFamily.SFProDisplayRegular, "normal", 24, 32),
};
