import { type ReactNode, useEffect } from "react";
import { BackHandler } from "react-native";

interface Props {
  children: ReactNode;
  /** Answers whether the press has been dealt with. */
  onPress: () => boolean;
}

/**
 * Hears a press of the phone's back button before the navigation library does. For that it must stand around the
 * library's container: who listens last is asked first.
 */
export function PhoneBackButton({ children, onPress }: Props) {
  useEffect(() => {
    const listener = BackHandler.addEventListener("hardwareBackPress", onPress);
    return () => listener.remove();
  }, [onPress]);
  return children;
}
