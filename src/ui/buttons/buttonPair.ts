import type { ViewStyle } from "react-native";
import type { StyleInput } from "../../app/base/StyledComponent";

/** Two buttons side by side with a gap between them; one under the other where the member reads large text. */
export function buttonPair({ isTextLarge }: StyleInput): Record<"button" | "row", ViewStyle> {
  const width = isTextLarge ? "100%" : "47.5%";
  return {
    button: { flexBasis: width, flexGrow: 0, flexShrink: 0, width },
    row: { flexDirection: "row", flexWrap: "wrap", rowGap: 12 },
  };
}
