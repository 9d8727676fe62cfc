import { Platform } from "react-native";
import { getColumnWidth } from "../../platform/column";

let firstWindowWidth: number | undefined;

/** The window's width when the styles were first built; a rotation doesn't change it. */
export const getFirstWindowWidth = () => (firstWindowWidth ??= getColumnWidth());

/** A browser takes Android's value. */
export const perPlatform = <const Value>({ android, ios }: { android: Value; ios: Value }) =>
  Platform.OS === "ios" ? ios : android;
