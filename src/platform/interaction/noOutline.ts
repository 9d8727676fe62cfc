import { Platform } from "react-native";

/** For a field whose frame shows the focus: takes away the browser's own ring. */
export const noOutline: object = Platform.OS === "web" ? { outlineStyle: "none" } : {};
