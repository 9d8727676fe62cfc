import { Dimensions, Platform } from "react-native";
import { getColumnWidth } from "../column";

/** The least width of a tablet held upright, as Android defines it. */
const TABLET_WIDTH = 600;

/** In a browser the app's column stands for the screen: the app gets no more of a monitor than that. */
export const getScreenWidth = () => (Platform.OS === "web" ? getColumnWidth() : Dimensions.get("screen").width);

export const isTablet = () =>
  Platform.OS === "ios" ? Platform.isPad : Math.min(getScreenWidth(), Dimensions.get("screen").height) >= TABLET_WIDTH;
