/*
 * Style factories for the blocks of this folder, each turning a colour scheme into a sheet. A
 * component gets its sheet through `useStyles` and takes only the type from here, so a key has to
 * keep the name that the component reads. The two cards for empty content share one base.
 */
import { StyleSheet } from "react-native";
import type { ColorScheme } from "../theme/colorScheme";
import { shadowStyles } from "../theme/shadowStyles";
import { type Style, sheet } from "../theme/sheet";

/**
 * `overflow: "hidden"` clips both parts to the round ends of the bar. The width of 80% gives way
 * to the one that `ProgressBar` sets after it.
 */
export const progressBarStyles = ({ progressBar }: ColorScheme) =>
  sheet({
    large: { height: 10 },
    progessBarContainer: {
      backgroundColor: progressBar.unfilled,
      borderRadius: 20,
      flexDirection: "row",
      flexShrink: 1,
      overflow: "hidden",
      width: "80%",
    },
    progressBarFilled: { borderRadius: 20 },
    progressBarUnfilled: {},
    rootContainer: { alignItems: "center", columnGap: 8, flexDirection: "row" },
    small: { height: 5 },
    text: { color: "white", fontFamily: "SFProText-Semibold", fontSize: 20, letterSpacing: 0 },
  });

/**
 * The line has no content to give it a width, so without `stretch` it would vanish in a parent
 * that centres its children.
 */
export const horizontalRuleStyles = ({ horizontalSeparators }: ColorScheme) =>
  sheet({
    horizontalRule: {
      alignSelf: "stretch",
      borderBottomColor: horizontalSeparators,
      borderBottomWidth: StyleSheet.hairlineWidth,
      marginVertical: 8,
    },
  });

export const defaultSubsectionHeaderStyles = ({ header: { subsection } }: ColorScheme) =>
  sheet({
    container: {
      backgroundColor: subsection.background,
      height: 54,
      justifyContent: "center",
      paddingHorizontal: 20,
      paddingVertical: 6,
    },
    h6: { color: subsection.text },
  });

export const moveToTopStyles = () =>
  sheet({ icon: { height: 40, width: 40 }, rootContainer: { alignItems: "flex-end", padding: 10 } });

/**
 * The shadow is spread first, so the card's own values win where both set the same key. Children
 * are centred, and those that should fill the width or start at the left have to say so
 * themselves.
 */
const emptyCard = (colors: ColorScheme): Style => ({
  ...shadowStyles(colors),
  alignItems: "center",
  backgroundColor: colors.activityCard.background,
  flexGrow: 1,
  padding: 20,
});

/**
 * The picture fills a box of 240 by 90, which narrows with the card on a small screen.
 */
export const emptyStateBlockStyles = (colors: ColorScheme) =>
  sheet({
    buttonContainer: { width: "100%" },
    image: { height: "100%", width: "100%" },
    imageContainer: { alignItems: "center", height: 90, justifyContent: "center", maxWidth: "100%", width: 240 },
    rootContainer: emptyCard(colors),
    text: { marginVertical: 20, textAlign: "center" },
  });

/**
 * `line` stretches against the card's centring, so all lines start at the left. The marker keeps
 * its 18 however long the text is, which gives every bullet the same indent.
 */
export const zeroDataBlockStyles = (colors: ColorScheme) =>
  sheet({
    bullets: { alignSelf: "flex-start" },
    line: { alignSelf: "stretch", flexDirection: "row" },
    marker: { flexShrink: 0, width: 18 },
    rootContainer: emptyCard(colors),
    title: { alignSelf: "flex-start", marginBottom: 10, marginTop: 20, textAlign: "center" },
  });
