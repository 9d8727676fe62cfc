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
    let isInFront = false;
    // A screen that opens in front hears of it once more from the library.
    const turn = (isNowInFront: boolean) => {
      if (isNowInFront === isInFront) return;
      isInFront = isNowInFront;
      if (isInFront) latest.current.onFocus();
      else latest.current.onBlur?.();
    };
    const stopFocus = navigation.addListener("focus", () => turn(true));
    const stopBlur = navigation.addListener("blur", () => turn(false));
    turn(navigation.isFocused());
    return () => {
      stopFocus();
      stopBlur();
      turn(false);
    };
  }, [navigation]);

  return null;
}
