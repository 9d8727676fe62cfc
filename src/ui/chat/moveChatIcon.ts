import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from "react-native";
import { ChatIcon } from "./ChatIcon";

/** Tells the chat button how a page was scrolled. */
export function moveChatIcon({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
  const { contentOffset, velocity } = nativeEvent;
  ChatIcon.changeYPosition(Platform.OS === "ios" ? contentOffset.y : 6 * (velocity?.y ?? contentOffset.y));
}
