import { Dimensions, Platform, StatusBar } from "react-native";

let firstWindowWidth: number | undefined;

/** The window's width when the styles were first built; a rotation doesn't change it. */
export const getFirstWindowWidth = () => (firstWindowWidth ??= Dimensions.get("window").width);

/** A browser takes Android's value. */
export const perPlatform = <const Value>({ android, ios }: { android: Value; ios: Value }) =>
  Platform.OS === "ios" ? ios : android;

export const getAndroidStatusBarHeight = () => perPlatform({ android: StatusBar.currentHeight ?? 0, ios: 0 });
