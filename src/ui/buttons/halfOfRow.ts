import type { ViewStyle } from "react-native";

/** The container of one of two buttons in a row; what remains is the gap between them. */
export const halfOfRow: ViewStyle = { flexBasis: "47.5%", flexGrow: 0, flexShrink: 0, width: "47.5%" };
