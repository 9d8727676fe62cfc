import { useEffect } from "react";
import { Platform } from "react-native";
import { accessibility } from ".";

const isBrowser = Platform.OS === "web";

/**
 * Has a screen reader speak a text when it appears or changes. Spread the result on the element that shows it: a
 * browser reads that by itself.
 */
export function useAnnouncement(text: string | undefined): { role?: "alert" } {
  useEffect(() => {
    if (text && !isBrowser) accessibility.announce(text);
  }, [text]);
  return isBrowser ? { role: "alert" } : {};
}
