import { type Ref, useEffect, useState } from "react";
import { Keyboard, ScrollView, type ScrollViewProps, View } from "react-native";
import { type Themed, useStyles } from "../theme";
import { ANDROID } from "../theme/platform";

interface Props extends Themed<"inputScroll">, ScrollViewProps {
  ref?: Ref<ScrollView>;
}

/** Android lays its keyboard over the app: this much of it is covered. */
function useCoveredHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!ANDROID) return;
    const subscriptions = [
      Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener("keyboardDidHide", () => setHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return height;
}

/** The scroll view of a form. Every field can be brought above the keyboard; iOS scrolls to the focused one. */
export function InputScroll({ children, styles, ...props }: Props) {
  const { container } = useStyles("inputScroll", styles);
  const coveredHeight = useCoveredHeight();
  return (
    <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" style={container} {...props}>
      {children}
      {coveredHeight > 0 && <View style={{ height: coveredHeight }} />}
    </ScrollView>
  );
}
