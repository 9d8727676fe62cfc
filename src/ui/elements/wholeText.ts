import { Platform, type TextProps } from "react-native";

/** For short texts in a narrow place: a phone shrinks them until they fit, a browser takes more lines. */
export const wholeText: TextProps = Platform.OS === "web" ? {} : { adjustsFontSizeToFit: true, numberOfLines: 1 };
