/*
 * Turns the colours of a scheme into the style sheets for text, one factory for each kind of text.
 * Most factories start from `face` and add what is special to them.
 */
import type { ColorScheme } from "../theme/colorScheme";
import { type Style, sheet } from "../theme/sheet";

const face = (fontFamily: string, fontSize: number, lineHeight: number, color: string): Style => ({
  color,
  fontFamily,
  fontSize,
  lineHeight,
});

export const h1Styles = ({ typography }: ColorScheme) =>
  sheet({ h1: face("Comfortaa-Regular", 26, 32, typography.h1) });

export const h2Styles = ({ typography }: ColorScheme) =>
  sheet({ h2: face("Comfortaa-Regular", 22, 28, typography.h2) });

export const h3Styles = ({ typography }: ColorScheme) =>
  sheet({ h3: face("SFProText-Semibold", 18, 24, typography.h3) });

export const h4Styles = ({ typography }: ColorScheme) => sheet({ h4: face("Comfortaa-Bold", 16, 22, typography.h4) });

export const h5Styles = ({ typography }: ColorScheme) =>
  sheet({ h5: face("SFProText-Semibold", 15, 20, typography.h5) });

export const h6Styles = ({ typography }: ColorScheme) =>
  sheet({
    h6: { ...face("SFProText-Semibold", 13, 18, typography.h6), letterSpacing: 1.4, textTransform: "uppercase" },
  });

/**
 * `accessibilityField` is the box of one by one that `BodyCopy` gives the links it repeats for a
 * screen reader: part of the layout, but practically unseen.
 */
export const defaultBodyCopyStyles = ({ typography }: ColorScheme) =>
  sheet({
    accessibilityField: { alignSelf: "flex-end", height: 1, width: 1 },
    bodyCopy: { ...face("SFProText-Regular", 16, 22, typography.bodyCopy), flexShrink: 1 },
  });

export const footNoteStyles = ({ typography }: ColorScheme) =>
  sheet({ footNote: { ...face("SFProText-Regular", 14, 18, typography.bodyCopy), flexShrink: 1 } });

export const captionStyles = ({ typography }: ColorScheme) =>
  sheet({ caption: { ...face("SFProText-Regular", 13, 14, typography.caption), letterSpacing: 0.6 } });

export const displayText2Styles = ({ typography }: ColorScheme) =>
  sheet({ displayText2: face("Comfortaa-Regular", 34, 44, typography.displayText2) });

/**
 * `bodyCopy` is empty because it is handed to `BodyCopy` as an override: the usual look stays
 * until a host adds to it. `bodyLink` names no font, since a nested text inherits the one around
 * it.
 */
export const defaultBodyCopyWithLinksStyles = ({ links }: ColorScheme) =>
  sheet({ bodyCopy: {}, bodyLink: { color: links.bodyLink.icon, textDecorationLine: "underline" } });

/**
 * The bullet is only 6 high but has the line height of body copy, 22, which keeps it level with
 * the first line of its text.
 */
export const bulletItemStyles = ({ typography }: ColorScheme) =>
  sheet({
    bullet: { color: typography.bodyCopy, fontSize: 6, lineHeight: 22 },
    bulletContainer: { marginRight: 10 },
    bulletTextContainer: { flexShrink: 1 },
    rootContainer: { flexDirection: "row", flexGrow: 1, flexShrink: 1 },
  });
