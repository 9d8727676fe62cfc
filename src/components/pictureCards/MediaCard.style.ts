/*
 * Computes the styles of the three kinds of media card: a base in the theme's colours with the
 * entries of each kind laid over it. Picture and card sizes follow from the column width, which is
 * read on each call of `mediaCardStyles`. The root box comes in two forms, with and without a
 * shadow, and `MediaCard` uses one of them.
 */
import { getColumnWidth } from "../../platform/column";
import { merge } from "../../platform/merge";
import type { ColorScheme } from "../theme/colorScheme";
import { shadowStyles } from "../theme/shadowStyles";
import { type Overrides, type Style, sheet } from "../theme/sheet";

/**
 * The radius is half of the 40 by 40 icon box that `flex: 1` makes it fill, which gives a circle.
 * Change the two sizes together.
 */
const disc = (backgroundColor: string, borderColor: string): Style => ({
  alignItems: "center",
  backgroundColor,
  borderColor,
  borderRadius: 20,
  borderWidth: 2,
  flex: 1,
  justifyContent: "center",
});

/**
 * With a height of 40 and `bottom: -20`, half of `iconContainer` hangs below the edge of the
 * picture.
 */
const base = ({ mediaCard }: ColorScheme) =>
  sheet({
    category: { color: "#666666" },
    contentContainer: {},
    iconContainer: { bottom: -20, height: 40, position: "absolute", right: 20, width: 40 },
    iconContainerNoImage: { height: 40, width: 40 },
    iconContentSelected: { color: mediaCard.iconSelectedColor },
    iconContentUnselected: { color: mediaCard.iconUnselectedColor },
    iconSelected: disc(mediaCard.iconSelectedBackground, mediaCard.iconSelectedBorder),
    iconUnselected: disc(mediaCard.iconUnSelectedBackground, mediaCard.iconUnSelectedBorder),
    image: {},
    // The bookmark hangs over the texts that follow the picture.
    imageContainer: { zIndex: 1 },
    rootContainer: { flexDirection: "column", flexGrow: 1 },
    rootContainerSuppressShadow: {},
    title: {},
  });

export type MediaCardStyles = ReturnType<typeof base>;

/**
 * With a column of 400, `half` is 170 and the small picture is 170 by 0.75 × 170 = 127.5. The
 * vertical picture is 400 − 40 = 360 wide and 360 × 43 / 67, about 231, high.
 */
export function mediaCardStyles(colors: ColorScheme) {
  // Calls `base` anew for each kind, so the kinds don't share one base object.
  const withBase = (own: Overrides<MediaCardStyles>) => merge<MediaCardStyles>(base(colors), own);
  const width = getColumnWidth();
  // Width of a small card. Two side by side take 0.85 of the column, which leaves 60 of 400 for
  // the gaps.
  const half = 0.425 * width;
  // What the horizontal card keeps with and without its shadow. `as const` holds `"row"` as a
  // literal, where a plain string would not fit the style type.
  const row = { flexDirection: "row", margin: 20, paddingBottom: 20 } as const;
  // The vertical card keeps this ground without its shadow, while the horizontal one drops it.
  const white = { backgroundColor: "#fff", borderRadius: 10 };
  return {
    horizontal: withBase({
      contentContainer: { flex: 1, paddingRight: 20 },
      image: { borderRadius: 10 },
      imageContainer: { height: 86, width: 114 },
      rootContainer: { ...row, ...shadowStyles(colors), ...white, paddingHorizontal: 15, paddingTop: 15 },
      rootContainerSuppressShadow: row,
      title: { marginTop: 4 },
    }),
    small: withBase({
      category: { marginTop: 27 },
      contentContainer: {
        borderBottomColor: "#ccc",
        borderBottomWidth: 1,
        flexGrow: 2,
        paddingBottom: 22,
        width: half,
      },
      iconContainer: { bottom: -15 },
      image: { borderRadius: 10 },
      imageContainer: { height: 0.75 * half, width: half },
      rootContainer: { width: half },
      title: { paddingTop: 4 },
    }),
    vertical: withBase({
      contentContainer: { paddingBottom: 50, paddingHorizontal: 20, paddingTop: 40 },
      image: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
      imageContainer: { height: ((width - 40) * 43) / 67, maxWidth: "100%", width: width - 40 },
      rootContainer: { ...shadowStyles(colors), ...white },
      rootContainerSuppressShadow: white,
      title: { paddingTop: 7 },
    }),
  };
}
