import { Dimensions, Platform, useWindowDimensions } from "react-native";

/**
 * In a wide browser window the app stands in a centred column. `public/index.html` gives the page this width and keeps
 * modals inside, so only code that calculates with the width needs this module, in place of `Dimensions`.
 */
export const MAX_COLUMN_WIDTH = 480;

const narrow = (windowWidth: number) => (Platform.OS === "web" ? Math.min(windowWidth, MAX_COLUMN_WIDTH) : windowWidth);

/** The width that the app has now: on a phone the window's. */
export const getColumnWidth = () => narrow(Dimensions.get("window").width);

/** The same, and the component renders again when it changes. */
export const useColumnWidth = () => narrow(useWindowDimensions().width);
