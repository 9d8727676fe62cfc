import { type ReactNode, useEffect, useRef } from "react";
import { View, type ViewProps } from "react-native";
import { useAccessibility } from "../accessibility/useAccessibility";
import { CloseButton } from "../buttons/CloseButton";
import type { IconComponent } from "../icons";
import { useWords } from "../language/useWords";
import { type Themed, useVariants } from "../theme";
import { ANDROID } from "../theme/platform";

interface Props extends Themed<"inlineAlert"> {
  /** With "none" the alert isn't read out when it appears. */
  accessibilityLiveRegion?: ViewProps["accessibilityLiveRegion"];
  /** Lets the screen reader of iOS reach the children one by one. A link among them needs it. */
  accessibleChildren?: boolean;
  children?: ReactNode;
  icon?: IconComponent;
  /** Adds a cross. The alert never removes itself. */
  onDismiss?: () => void;
  type?: "info" | "error";
}

/** A box with a coloured bar and an icon, among the other contents of a screen. */
export function InlineAlert(props: Props) {
  const { accessibilityLiveRegion = "polite", accessibleChildren, children, onDismiss, type } = props;
  const styles = useVariants("inlineAlert", props.styles, type === "error" && "error");
  const Icon = props.icon ?? styles.AlertIcon;
  const words = useWords();
  const { announceForAccessibility } = useAccessibility();
  const box = useRef<View>(null);

  useEffect(() => {
    if (accessibilityLiveRegion !== "none") announceForAccessibility(box);
  }, [accessibilityLiveRegion, announceForAccessibility]);

  return (
    <View
      accessibilityLiveRegion={accessibilityLiveRegion}
      accessibilityRole="alert"
      accessible={ANDROID || !(accessibleChildren || onDismiss)}
      ref={box}
      style={styles.container}
    >
      <View style={styles.colorBar} />
      <Icon fill="currentColor" style={styles.icon} />
      <View style={styles.contentContainer}>{children}</View>
      {onDismiss && (
        <CloseButton
          accessibilityLabel={words.dismissAlert}
          iconStyle={styles.closeIcon}
          onPress={onDismiss}
          style={styles.closeButton}
          testID="dismissAlertButton"
        />
      )}
    </View>
  );
}
