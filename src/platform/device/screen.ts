import { Dimensions, Platform } from "react-native";

/** The least width of a tablet held upright, as Android defines it. */
const TABLET_WIDTH = 600;

/** In a browser the window stands for the screen: the app gets no more of a monitor than that. */
export const getScreenSize = () => Dimensions.get(Platform.OS === "web" ? "window" : "screen");

export function isTablet(): boolean {
  if (Platform.OS === "ios") return Platform.isPad;
  const { height, width } = getScreenSize();
  return Math.min(height, width) >= TABLET_WIDTH;
}
