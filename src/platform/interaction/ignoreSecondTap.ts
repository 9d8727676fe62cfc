import { Platform, StyleSheet } from "react-native";

/** How long the second half of a double tap may take, in milliseconds. */
export const DOUBLE_TAP_TIME = 400;

const withoutPresses = { pointerEvents: "none" };
const { ignored } = StyleSheet.create({
  ignored: {
    animationDuration: `${DOUBLE_TAP_TIME}ms`,
    animationKeyframes: { from: withoutPresses, to: withoutPresses },
  } as object,
});

/**
 * For pages and dialogs: a browser has drawn them before the second tap of an impatient member, which was meant for what
 * was there before. So they take no presses for a moment, each time that they appear.
 */
export const ignoreSecondTap = Platform.OS === "web" && ignored;
