/*
 * Shows an error message beside an icon, or nothing when the message is missing or empty, and asks
 * for screen reader focus when an error appears.
 */
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { useAccessibility } from "../accessibility/useAccessibility";
import { Text } from "../text/Text";
import { type Themed, useVariants } from "../theme";
import { BROWSER } from "../theme/platform";

interface Props extends Themed<"fieldError"> {
  errorMessage?: string;
  inverted?: boolean;
}

/** Takes the screen reader when it appears. A browser reads it out instead. */
export function FieldError({ errorMessage, inverted, styles: overrides }: Props) {
  const { container, ErrorIcon, icon, label } = useVariants("fieldError", overrides, inverted && "inverted");
  const { setAccessibilityFocus } = useAccessibility();
  const line = useRef<View>(null);
  const hasError = Boolean(errorMessage);

  // Runs after the line is in place, so the ref is filled. It depends on whether there is an
  // error, not on the text: swapping one message for another does not move the focus again.
  useEffect(() => {
    if (hasError) setAccessibilityFocus(line);
  }, [hasError, setAccessibilityFocus]);

  // Must stay below the hooks, which have to run in every render.
  if (!hasError) return null;
  return (
    <View accessibilityRole={BROWSER ? "alert" : undefined} accessible ref={line} style={container}>
      <ErrorIcon fill="currentColor" style={icon} />
      <Text caption styles={label}>
        {errorMessage}
      </Text>
    </View>
  );
}
