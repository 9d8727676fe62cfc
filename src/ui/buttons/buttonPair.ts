import type { ViewStyle } from "react-native";
import { isTextLarge } from "../elements/isTextLarge";

const width = isTextLarge ? "100%" : "47.5%";

/** Two buttons side by side with a gap between them; one under the other where the member reads large text. */
export const buttonPair: Record<"button" | "row", ViewStyle> = {
  button: { flexBasis: width, flexGrow: 0, flexShrink: 0, width },
  row: { flexDirection: "row", flexWrap: "wrap", rowGap: 12 },
};
