/*
 * Builds the sheets for the small tile in its plain and selected state, and one for the other
 * kinds of card. Both tile sheets come from the same function and differ in their colours and in
 * the two icon entries, so a widget can swap one for the other.
 */
import { getColumnWidth } from "../../platform/column";
import type { ColorScheme } from "../theme/colorScheme";
import { sheet } from "../theme/sheet";
import { tileWidth } from "./tileWidth";

/**
 * The width is 28% of the column but at least 100, then widened with the font scale. A column of
 * 375 gives 105 and one of 320 gives 100 instead of 89.6. At a font scale of 1.2 the 105 becomes
 * 126.
 */
const tile = ({ background, border, content, title }: ColorScheme["card"]["small"]["selected"]) =>
  sheet({
    content: { color: content, flexWrap: "wrap", paddingTop: 15 },
    icon: { color: "white" },
    iconContainer: {},
    rootContainer: {
      backgroundColor: background,
      borderColor: border,
      borderRadius: 8,
      borderWidth: 1,
      justifyContent: "space-evenly",
      minHeight: 105,
      shadowColor: "black",
      shadowOffset: { height: 1, width: 0 },
      shadowOpacity: 0.2,
      shadowRadius: 3,
      width: tileWidth(Math.max(0.28 * getColumnWidth(), 100)),
    },
    title: {
      color: title,
      fontFamily: "SFProText-Regular",
      fontSize: 14,
      paddingHorizontal: 4,
      textAlign: "center",
      textAlignVertical: "center",
      width: "100%",
    },
  });

export const cardSmallStyles = ({ card }: ColorScheme) => tile(card.small.unSelected);

/**
 * The spread comes first, so icon and iconContainer replace the plain entries whole. The return
 * type holds this sheet to the same shape as the plain one.
 */
export const cardSmallStylesSelected = ({ card }: ColorScheme): ReturnType<typeof tile> => ({
  ...tile(card.small.selected),
  icon: { color: card.small.selected.iconContainerBackground },
  iconContainer: { alignItems: "center", justifyContent: "center", marginVertical: 5 },
});

/** For the kinds that have no look yet; no widget reads it. */
export const placeholderCardStyles = ({ card }: ColorScheme) =>
  sheet({
    content: { color: card.small.unSelected.content, width: 0.5 * getColumnWidth() },
    icon: { backgroundColor: "red" },
    iconContainer: {},
    rootContainer: { borderRadius: 8 },
    title: { color: card.small.unSelected.title, width: 0.4 * getColumnWidth() },
  });
