import { Platform } from "react-native";

const onMouseDown = (event: { preventDefault(): void }) => event.preventDefault();

/** For controls that belong to a text field: in a browser, too, pressing them leaves the typing where it is. */
export const keepFocus = Platform.OS === "web" ? { onMouseDown } : {};
