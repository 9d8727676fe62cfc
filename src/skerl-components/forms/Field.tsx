import { type ReactElement, type ReactNode, type RefObject, useMemo, useState } from "react";
import { type AccessibilityRole, View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { forFingersOnly, stateProps } from "../accessibility/ariaProps";
import { Label } from "../text/Label";
import { type Themed, useVariants } from "../theme";
import { type ControlAccessibility, type ControlHandle, FieldContext } from "./FieldContext";
import { FieldError } from "./FieldError";

interface Props extends Themed<"field"> {
  /** Of the label, in place of the role that the control reports. */
  accessibilityRole?: AccessibilityRole;
  /** One control. */
  children?: ReactNode;
  /** Concerns the label only. */
  disabled?: boolean;
  errorMessage?: string;
  inverted?: boolean;
  label?: string | ReactElement;
  testID?: string;
  /** "checkbox" puts the control before the label, "checkboxGroup" makes a row of a list. */
  type?: "checkbox" | "checkboxGroup" | "plain";
}

/** A control with its label and its error line. Pressing the label operates the control. */
export function Field(props: Props) {
  const { children, disabled, errorMessage, inverted, label, testID, type = "plain" } = props;
  const styles = useVariants("field", props.styles, type !== "plain" && type, inverted && "inverted");
  const [holder, setRef] = useState<RefObject<ControlHandle | null>>();
  const [control, setAccessibilityProps] = useState<ControlAccessibility>({});

  const role = props.accessibilityRole ?? control.accessibilityRole;
  const state = { ...control.accessibilityState, disabled: disabled ?? control.accessibilityState?.disabled };
  const isLabelPressable = Boolean(label && holder?.current?.handleLabelPress);
  // Without a label to stand for it, a hidden control would be out of reach.
  const isControlHidden = isLabelPressable && Boolean(control.hideChildren);
  const hasError = Boolean(errorMessage);
  const context = useMemo(
    () => ({ hasError, isControlHidden, setAccessibilityProps, setRef }),
    [hasError, isControlHidden],
  );

  const text = (
    <Label h5 styles={styles.label}>
      {label}
    </Label>
  );
  return (
    <View style={styles.container}>
      <View style={styles.innerContainer}>
        {isLabelPressable ? (
          <Touchable
            {...stateProps(state)}
            accessibilityRole={role}
            disabled={disabled || undefined}
            isSmall={isControlHidden}
            onPress={() => holder?.current?.handleLabelPress?.()}
            style={styles.labelContainer}
            tabIndex={role ? undefined : forFingersOnly.tabIndex}
            testID={testID}
          >
            {text}
          </Touchable>
        ) : (
          text
        )}
        <View aria-hidden={isControlHidden}>
          <FieldContext value={context}>{children}</FieldContext>
        </View>
      </View>
      <FieldError errorMessage={errorMessage} inverted={inverted} styles={styles.fieldError} />
    </View>
  );
}
