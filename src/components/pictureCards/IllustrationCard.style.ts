/*
 * Computes the styles of the illustration cards: a shared base with the entries of each kind laid
 * over it. Sizes are shares of the column width and of the window height. Both are read while
 * `illustrationCardStyles` runs, so after a change of the window it has to be called again to give
 * new sizes.
 */
import { Dimensions } from "react-native";
import { getColumnWidth } from "../../platform/column";
import { merge } from "../../platform/merge";
import { type Style, sheet } from "../theme/sheet";

/**
 * Common ground of all kinds. A change here reaches each kind that doesn't set the same key
 * itself.
 */
const base = sheet({
  buttonPosition: { bottom: 20, left: 20, position: "absolute", width: "100%" },
  buttonSize: { width: "100%" },
  content: { color: "white", marginBottom: 20 },
  contentContainer: { flexGrow: 1, padding: 20 },
  icon: {},
  imageBackground: { bottom: 0, position: "absolute", right: 0 },
  imageOverlay: { backgroundColor: "#00000066", flexGrow: 1, width: "100%" },
  // The fill keeps the white texts readable until the picture is there.
  rootContainer: { backgroundColor: "#222222", borderRadius: 8, flexGrow: 1, overflow: "hidden" },
  title: { color: "white", marginBottom: 10 },
});

/**
 * `own` comes second, so its values win over the base. `Key` keeps the names that a kind adds,
 * such as `topWrapper`, in the result type; with plain strings as keys a misspelt name would pass
 * the type check.
 */
const withBase = <Key extends string>(own: Record<Key, Style>) => merge<typeof base & typeof own>(base, own);

/**
 * With a column of 400 and a window height of 800, `wide` is 360. The centred card is then at
 * least 0.66 × 360 = 237.6 high, with 0.012 × 800 = 9.6 above its title, and the small vertical
 * card is 0.4 × 400 = 160 wide with a picture box 0.55 × 400 = 220 high.
 */
export function illustrationCardStyles() {
  const width = getColumnWidth();
  // Feeds the upper paddings and margins of `largeHorizontalCenter` and nothing else.
  const { height } = Dimensions.get("window");
  // Outer width of `largeHorizontal2` and `largeHorizontalCenter`; the picture of
  // `largeHorizontal` takes the full column instead.
  const wide = 0.9 * width;
  // The selectors in `IllustrationCard` read these names, so both change together. In the centred
  // and the small kind `position: "relative"` takes the picture box back into the flow, against
  // the `absolute` of the base, because there it holds the texts and gives the card its height.
  return {
    largeHorizontal: withBase({
      imageBackground: { height: width, minHeight: "100%", width },
      internalImageContainer: { paddingBottom: 27 },
    }),
    // A card that grows, with content that grows, takes all the height that a scrolling page offers.
    largeHorizontal2: withBase({
      contentContainer: { flexGrow: 0, paddingBottom: 48 },
      description: { color: "white", maxWidth: wide, textAlign: "center" },
      headerText: { color: "white", fontSize: 18, minWidth: 100, paddingHorizontal: 6, textAlign: "center" },
      iconWrapper: { bottom: 10, position: "absolute" },
      imageBackground: { height: wide, width: wide },
      internalImageContainer: {},
      rootContainer: { borderRadius: 12, borderWidth: 1, flexGrow: 0, height: 200, width: wide },
      title: { marginTop: 15, maxWidth: wide },
      topWrapper: {
        backgroundColor: "black",
        borderBottomLeftRadius: 4,
        borderBottomRightRadius: 4,
        borderColor: "black",
        borderWidth: 5,
        height: 35,
        justifyContent: "center",
      },
    }),
    largeHorizontalCenter: withBase({
      buttonContainer: { alignItems: "center", paddingTop: 0.012 * height },
      content: {
        fontFamily: "SFProText-Regular",
        fontSize: 14,
        letterSpacing: 0,
        paddingTop: 0.006 * height,
        textAlign: "center",
      },
      contentContainer: { paddingTop: 0.012 * height },
      imageBackground: { flexGrow: 1, minHeight: 0.66 * wide, position: "relative", width: wide },
      rootContainer: { justifyContent: "flex-end", minHeight: 0.66 * wide, width: wide },
      text: { color: "white", textAlign: "center" },
      title: {
        fontFamily: "SFProText-Regular",
        fontSize: 24,
        letterSpacing: 0,
        marginTop: 0.012 * height,
        textAlign: "center",
      },
      topWrapper: {
        alignSelf: "center",
        backgroundColor: "#00000090",
        borderBottomLeftRadius: 8,
        borderBottomRightRadius: 8,
        height: 30,
        justifyContent: "center",
        minWidth: 0.25 * width,
        paddingHorizontal: 10,
      },
    }),
    smallVertical: withBase({
      content: { minWidth: 0.25 * width, paddingTop: 5 },
      imageBackground: { flexGrow: 1, height: 0.55 * width, position: "relative", width: 0.4 * width },
      internalImageContainer: { paddingHorizontal: 20, paddingTop: 45 },
      rootContainer: { width: 0.4 * width },
      title: { fontFamily: "SFProText-Bold", fontSize: 18, letterSpacing: 0.07, lineHeight: 24, width: 0.3 * width },
    }),
  };
}

/**
 * Derived from the function, so a new key is written in one place and reaches the types by itself.
 */
type Slices = ReturnType<typeof illustrationCardStyles>;

/** The style keys of all kinds together. */
export type IllustrationCardStyles = Slices["largeHorizontal2"] & Slices["largeHorizontalCenter"];
