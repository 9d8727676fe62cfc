/*
 * Draws a notice as a row of an icon, two texts and an optional cross over a tinted layer, and
 * moves the screen reader to it after the first render. One flag settles both whether the texts
 * form a single element and which ref takes the focus. No state is kept here: a press on the cross
 * only calls `onDismiss`, so the owner has to remove the alert.
 */
import { type ReactElement, useEffect, useRef } from "react";
import { type Text, View } from "react-native";
import { AccessibilityWrapper } from "../accessibility/AccessibilityWrapper";
import { useAccessibility } from "../accessibility/useAccessibility";
import { CloseButton } from "../buttons/CloseButton";
import { useWords } from "../language/useWords";
import { Label } from "../text/Label";
import { type Themed, useVariants } from "../theme";
import { ANDROID } from "../theme/platform";

export interface PageAlertProps extends Themed<"pageAlert"> {
  /** Lets the screen reader of iOS reach title and body one by one. */
  accessibleChildren?: boolean;
  body?: string | ReactElement;
  /** Adds a cross. */
  onDismiss?: () => void;
  title?: string;
  type?: "info" | "error" | "success";
}

/** A notice across the page, which takes the screen reader when it appears. */
export function PageAlert({ accessibleChildren, body, onDismiss, styles: overrides, title, type }: PageAlertProps) {
  // The icon is taken out because it is a component, not a style. "info" or no type gives false,
  // which selects no variant and leaves the base look.
  const { AlertIcon, ...styles } = useVariants(
    "pageAlert",
    overrides,
    (type === "error" || type === "success") && type,
  );
  const words = useWords();
  const { setAccessibilityFocus } = useAccessibility();
  const wrapper = useRef<View>(null);
  const titleText = useRef<Text>(null);
  const bodyText = useRef<Text>(null);
  const isOneElement = ANDROID || !accessibleChildren;

  // Once the wrapper stops being an element of its own, the title takes the focus instead.
  // `setAccessibilityFocus` stays the same function, so a new title or body alone does not move
  // the focus again.
  useEffect(() => setAccessibilityFocus(isOneElement ? wrapper : titleText), [isOneElement, setAccessibilityFocus]);

  return (
    <View style={styles.container}>
      <View style={styles.background} />
      <AlertIcon fill="currentColor" style={styles.alertIcon} />
      <AccessibilityWrapper
        accessibilityRole="alert"
        accessible={isOneElement}
        fieldRefs={[titleText, bodyText]}
        ref={wrapper}
        style={styles.infoContainer}
      >
        <Label accessibilityRole="header" h5 ref={titleText} styles={styles.titleText}>
          {title}
        </Label>
        <Label bodySmall ref={bodyText} styles={styles.bodyText}>
          {body}
        </Label>
      </AccessibilityWrapper>
      {onDismiss && (
        <CloseButton
          accessibilityLabel={words.dismissAlert}
          iconStyle={styles.closeIcon}
          onPress={onDismiss}
          style={styles.closeButton}
        />
      )}
    </View>
  );
}
