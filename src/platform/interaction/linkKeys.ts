import { Platform } from "react-native";

const onKeyDown = ({ currentTarget, key }: KeyboardEvent) => key === "Enter" && (currentTarget as HTMLElement).click();

/** For controls with the role of a link: a browser presses only real links by Enter. */
export const linkKeys = Platform.OS === "web" ? { onKeyDown } : {};
