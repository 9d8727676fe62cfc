/*
 * A line of text with an optional title, an icon button and an error row below. The parent owns
 * the text: typing is reported through `onChangeText` and shows once it returns as `value`. The
 * field itself keeps only the focus and the error. An error comes from `check`, which runs at
 * every change and once more when `doValidation` asks for it.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Image, type ImageSourcePropType, type KeyboardTypeOptions, Platform, TextInput, View } from "react-native";
import { useAnnouncement } from "../../platform/accessibility/useAnnouncement";
import { noOutline } from "../../platform/interaction/noOutline";
import { Touchable } from "../../platform/interaction/Touchable";
import { useKeptCaret } from "../../platform/interaction/useKeptCaret";
import { ErrorSign } from "../shared/pictures";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { H5, H6 } from "../typography/headings";
import type { textInputStyles } from "./inputs.style";

export interface TextFieldProps extends Themed<typeof textInputStyles> {
  accessibilityLabel?: string;
  /** The first time that it is true, the value is checked although nothing was typed. */
  doValidation?: boolean;
  errorLabel?: string;
  /** Takes the error away when it turns true. */
  hideErrorLabel?: boolean;
  /** A button at the end of the line, spoken as `iconLabel`. */
  icon?: ImageSourcePropType;
  iconLabel?: string;
  inputType?: KeyboardTypeOptions;
  /**
   * Only false locks the line; left out, it can be edited.
   */
  isEditable?: boolean;
  /** An empty value is an error. */
  isValidationRequired?: boolean;
  maxLength?: number;
  onChangeText?: (text: string) => void;
  onEndEditing?: () => void;
  onPressIcon?: () => void;
  /**
   * Called after each check, also when the result is the same as before. An optional field never
   * calls it.
   */
  onValidation?: (isValid: boolean) => void;
  placeholder?: string;
  title?: string;
  value?: string;
}

export function TextField(props: TextFieldProps) {
  const { doValidation, errorLabel, hideErrorLabel, icon, isValidationRequired, placeholder, title, value } = props;
  const styles = useStyles(({ textInput }) => textInput, props.styleOverrides);
  const [isFocused, setFocused] = useState(false);
  const [hasError, setHasError] = useState(false);
  // A ref, because it has to outlast renders without causing one. It is never reset, so
  // `doValidation` going true, false, true forces a single check.
  const wasForced = useRef(false);
  const caret = useKeptCaret(value);
  // The label is passed on only while the error stands.
  const announced = useAnnouncement(hasError ? errorLabel : undefined);

  // Undefined and "" are both empty, while a single space counts as filled. An optional field
  // returns before it touches the error.
  const check = (text?: string) => {
    if (!isValidationRequired) return;
    setHasError(!text);
    props.onValidation?.(Boolean(text));
  };
  // Reads the `value` of the latest render without making it a dependency of the effect below.
  const checkValue = useEffectEvent(() => check(value));

  // The ref is set only once a check really runs. If `doValidation` comes first and the field
  // becomes required later, the check still happens then.
  useEffect(() => {
    if (!doValidation || !isValidationRequired || wasForced.current) return;
    wasForced.current = true;
    checkValue();
  }, [doValidation, isValidationRequired]);

  // Stands after the forced check on purpose: when both apply in one render, the later call wins
  // and no error shows. It acts only when the prop changes, so a later check can bring the error
  // back.
  useEffect(() => {
    if (hideErrorLabel) setHasError(false);
  }, [hideErrorLabel]);

  // Checks the new text, not `value`, which still holds the text from before this change.
  const change = (text: string) => {
    props.onChangeText?.(text);
    check(text);
  };

  // On phones the input's own `onEndEditing` reports the end, so an unconditional call here would
  // report it twice.
  const blur = () => {
    setFocused(false);
    if (Platform.OS === "web") props.onEndEditing?.(); // a browser has no such event
  };

  return (
    <View style={styles.rootContainer}>
      {title ? <H5 style={styles.textFieldTitle}>{title}</H5> : null}
      <View style={styles.body}>
        <TextInput
          {...caret}
          accessibilityLabel={props.accessibilityLabel || title || value || placeholder}
          aria-invalid={hasError}
          editable={props.isEditable !== false}
          keyboardType={props.inputType ?? "default"}
          maxLength={props.maxLength}
          onBlur={blur}
          onChangeText={change}
          onEndEditing={() => props.onEndEditing?.()}
          onFocus={() => setFocused(true)}
          placeholder={placeholder}
          placeholderTextColor="#767676"
          returnKeyType="done"
          style={[isFocused ? styles.focusText : styles.nonFocusText, noOutline, icon ? styles.besideIcon : undefined]}
          value={value}
        />
        {icon ? (
          <Touchable
            accessibilityLabel={props.iconLabel}
            accessibilityRole="button"
            onPress={props.onPressIcon}
            style={styles.iconStyles}
          >
            <View style={styles.iconContainer}>
              <Image resizeMode="contain" source={icon} style={styles.icon} />
            </View>
          </Touchable>
        ) : null}
      </View>
      {hasError && (
        <View {...announced} style={styles.errorContainer}>
          <ErrorSign style={styles.alertImage} />
          <H6 accessibilityRole="text" styleOverrides={{ h6: styles.errorText }}>
            {errorLabel}
          </H6>
        </View>
      )}
    </View>
  );
}
