/*
 * Builds the default styles of the picture components, with one function for each. Only the hero
 * image takes colours from the scheme, and the others are fixed.
 */
import { Dimensions } from "react-native";
import type { ColorScheme } from "../theme/colorScheme";
import { sheet } from "../theme/sheet";

export function heroImageStyles({ heroImage }: ColorScheme) {
  // Read whenever the function runs, not once when the module loads.
  const { height } = Dimensions.get("window");
  return sheet({
    headerContainer: { alignItems: "center", flexDirection: "row", paddingHorizontal: 20, paddingTop: 36 },
    headerContainerCenter: { alignItems: "center", flex: 1 },
    headerContainerLeft: { width: 44 },
    headerContainerRight: { width: 44 },
    headerIcon: { color: heroImage.headerIcon, fontSize: 24 },
    headerText: { color: heroImage.headerText, textAlign: "center" },
    imageBackgroundImageStyle: { height, position: "absolute", top: 0 },
    imageBackgroundStyle: { backgroundColor: "#666666", flexGrow: 1 },
    rootContainer: {},
  });
}

/**
 * The height follows from the width: 360 wide gives 240 high.
 */
export const headerImageStyles = () =>
  sheet({ headerImage: { aspectRatio: 1.5, flexDirection: "row", width: "100%" } });

/**
 * The percentage refers to the button container's own height, so one of 44 moves up by 22. A
 * transform doesn't change the layout, so what follows keeps its place.
 */
export const programHeaderStyles = () =>
  sheet({ buttonContainer: { marginHorizontal: 20, transform: [{ translateY: "-50%" }] }, container: {} });

/**
 * The triangle is a view without size, drawn by its left border: 40 wide and 25 + 25 = 50 high.
 * The margin of 12 shifts it 6 to the right of the centre, as its weight lies on the left.
 */
export const videoMaskStyles = () =>
  sheet({
    maskContainer: {
      alignItems: "center",
      backgroundColor: "rgba(0,0,0,0.5)",
      justifyContent: "center",
      position: "absolute",
      width: "100%",
      zIndex: 100,
    },
    playIconContainer: {
      alignItems: "center",
      backgroundColor: "transparent",
      borderColor: "white",
      borderRadius: 50,
      borderWidth: 1,
      height: 85,
      justifyContent: "center",
      width: 85,
    },
    playIconTriangle: {
      borderBottomColor: "transparent",
      borderBottomWidth: 25,
      borderLeftColor: "white",
      borderLeftWidth: 40,
      borderRightWidth: 0,
      borderTopColor: "transparent",
      borderTopWidth: 25,
      height: 0,
      marginLeft: 12,
      width: 0,
    },
  });
