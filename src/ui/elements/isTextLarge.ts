import { PixelRatio } from "react-native";

/** Whether the member reads such large text that what stands side by side must go one under the other. */
export const isTextLarge = PixelRatio.getFontScale() > 1.4;
