/*
 * Builds the style sheets of the overlays, most of them from the colours of a `ColorScheme`. They
 * are functions, so the colours are taken in when a sheet is built and not when the module loads.
 * `Modal`, `Popup`, the tooltip and the loading indicators import them as types only, to name the
 * keys that `styleOverrides` may take, and get the finished styles through `useStyles`.
 */
import type { ColorScheme } from "../theme/colorScheme";
import { floatingShadow } from "../theme/shadowStyles";
import { type Style, sheet } from "../theme/sheet";

/**
 * Pins a box to the bottom edge; `left` and `right` both at 0 stretch it over the full width.
 */
const atBottom: Style = { bottom: 0, left: 0, position: "absolute", right: 0 };

/**
 * Takes no colours, as those of the title bar are fixed. `overflow: "hidden"` clips that bar to
 * the rounded corners of the card.
 */
export const modalStyles = () =>
  sheet({
    contentContainer: {},
    rootContainer: { borderRadius: 10, height: "auto", overflow: "hidden", width: "auto" },
    rootContainerFixedBottom: { ...atBottom, padding: 0, width: "100%" },
    titleContainer: { backgroundColor: "#286ce2", padding: 12 },
    titleText: { color: "#ffffff", fontFamily: "SFProText-Regular", fontSize: 16, textAlign: "center" },
  });

/**
 * The card is 335 wide but never wider than its parent: a parent of 320 gives 320. `flexShrink: 1`
 * lets a tall card give way when height is short. The colour of `overlay` has an alpha of 00, so
 * just the card itself is seen.
 */
export const defaultPopupStyles = ({ primary }: ColorScheme) =>
  sheet({
    body: { textAlign: "center" },
    buttonContainer: {
      alignItems: "center",
      columnGap: 8,
      flexDirection: "row",
      flexWrap: "wrap",
      justifyContent: "space-evenly",
      marginTop: 12,
      rowGap: 14,
    },
    container: {
      ...floatingShadow,
      backgroundColor: "white",
      borderRadius: 20,
      flexShrink: 1,
      maxWidth: "100%",
      padding: 20,
      width: 335,
    },
    overlay: { alignItems: "center", backgroundColor: "#00000000", justifyContent: "center" },
    title: { color: primary, fontSize: 20, marginBottom: 12, textAlign: "center" },
  });

/**
 * In `dialog` the own `shadowOffset` has to follow the spread of `floatingShadow` to win over it;
 * its height of -3 throws the shadow upwards, away from the bottom edge. The close button is out
 * of the flow and takes no room, so the titles keep 55 free on their right.
 */
export function defaultBottomDrawerStyle({ header, typography }: ColorScheme) {
  // Shared by both tooltip texts; the header changes the font family alone.
  const text: Style = {
    color: typography.bodyCopy,
    fontFamily: "SFProText-Regular",
    fontSize: 16,
    lineHeight: 20,
    marginBottom: 10,
  };
  return sheet({
    closeButton: { position: "absolute", right: 20, top: 29 },
    closeIcon: { color: header.subsection.text, fontSize: 20 },
    container: { backgroundColor: "#00000033" },
    dialog: {
      ...atBottom,
      ...floatingShadow,
      backgroundColor: "white",
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      padding: 20,
      shadowOffset: { height: -3, width: 3 },
    },
    titleContainer: { alignItems: "center", columnGap: 10, flexDirection: "row", marginBottom: 15, minHeight: 38 },
    titleText: { color: "#333333", flexShrink: 1, fontFamily: "SFProText-Regular", fontSize: 30, marginRight: 55 },
    titleTextSmall: {
      color: typography.mutedText,
      flexShrink: 1,
      fontFamily: "SFProText-Bold",
      fontSize: 16,
      marginRight: 55,
    },
    tooltipBody: text,
    tooltipHeader: { ...text, fontFamily: "SFProText-Bold" },
  });
}

/**
 * The close button lies out of the flow in the top right corner, so the title keeps a margin on
 * that side. `minHeight` holds the card's size when the body is short.
 */
export const defaultSkerlTooltipStyles = ({ tooltip }: ColorScheme) =>
  sheet({
    close: { color: tooltip.close, fontSize: 18 },
    closeContainer: { position: "absolute", right: 12, top: 12 },
    container: { ...floatingShadow, backgroundColor: "white", borderRadius: 10, minHeight: 102, padding: 20 },
    title: { color: tooltip.title, marginBottom: 5, marginRight: 20 },
  });

/**
 * Just the spinner's colour, since the box around it is styled by `Modal`.
 */
export const modalLoadingIndicatorStyles = ({ loadingIndicator }: ColorScheme) =>
  sheet({ indicator: { color: loadingIndicator.color } });

/**
 * The full width of the text makes `textAlign` centre it in the whole box.
 */
export const componentLoadingIndicatorStyles = ({ loadingIndicator, typography }: ColorScheme) =>
  sheet({
    indicator: { color: loadingIndicator.color },
    indicatorText: {
      color: typography.bodyCopy,
      fontFamily: "SFProText-Regular",
      fontSize: 14,
      marginTop: 10,
      textAlign: "center",
      width: "100%",
    },
    rootContainer: {
      backgroundColor: "#fff",
      borderRadius: 5,
      padding: 20,
      shadowColor: "#cccccc",
      shadowOffset: { height: 2, width: 0 },
      shadowOpacity: 0.26,
      shadowRadius: 6,
    },
  });
