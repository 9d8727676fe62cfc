import { Platform, type TextProps } from "react-native";

/** For short texts in a narrow place: a phone shrinks them until they fit, a browser needs a second line. */
export const wholeText: TextProps =
  Platform.OS === "web" ? { numberOfLines: 2 } : { adjustsFontSizeToFit: true, numberOfLines: 1 };
