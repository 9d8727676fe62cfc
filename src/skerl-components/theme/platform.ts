/*
 * Flags for the current platform, set once when the module loads.
 */
import { Platform } from "react-native";

export const ANDROID = Platform.OS === "android";
export const IOS = Platform.OS === "ios";
export const BROWSER = Platform.OS === "web";
