import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useRef } from "react";

interface Props {
  onBlur?: () => void;
  onFocus: () => void;
}

/** Tells when the screen around it comes to the front and when it leaves. Draws nothing. */
export function ScreenFocus(props: Props) {
  const navigation = useContext(NavigationContext);
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    if (!navigation) return;
    const stopFocus = navigation.addListener("focus", () => latest.current.onFocus());
    const stopBlur = navigation.addListener("blur", () => latest.current.onBlur?.());
    if (navigation.isFocused()) latest.current.onFocus();
    return () => {
      stopFocus();
      stopBlur();
      latest.current.onBlur?.();
    };
  }, [navigation]);

  return null;
}
