/*
 * Shows the chosen item in an input frame and opens a panel to choose another: `PickerSheet` on
 * iOS, `WheelModal` elsewhere. The value belongs to the owner: a choice goes out through
 * `onValueChange` and appears once it returns as `value`. Only the open state lives here, and only
 * `focus` and `close` change it, whether the call comes from a press, the field's label or the
 * handle. A choice leaves the panel open, except when Android's screen reader activates the chosen
 * row again.
 */
import { type Ref, useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import { Text, View } from "react-native";
import { accessibility } from "../../platform/accessibility";
import { spoken } from "../../platform/accessibility/spoken";
import { Touchable } from "../../platform/interaction/Touchable";
import { useAccessibility } from "../accessibility/useAccessibility";
import { FieldContext, useField } from "../forms/FieldContext";
import { InputFrame } from "../forms/InputFrame";
import { ChevronDownIcon } from "../icons";
import { useWords } from "../language/useWords";
import { type Themed, useVariants } from "../theme";
import { ANDROID, BROWSER, IOS } from "../theme/platform";
import { PickerSheet, type PickerSheetOptions } from "./PickerSheet";
import { WheelModal } from "./WheelModal";

export interface SelectItem<Value> {
  /** What the closed field shows in place of `label`. */
  inputLabel?: string;
  label: string;
  /**
   * Compared by `===`, so an object must keep its identity between renders. Of two items with
   * equal values the first is shown.
   */
  value: Value;
}

export interface SelectHandle {
  focus(): void;
  handleLabelPress(): void;
  togglePicker(): void;
}

interface Props<Value> extends Themed<"select">, PickerSheetOptions {
  accessibilityHint?: string;
  /** Without it, `pickerTitle`. */
  accessibilityLabel?: string;
  disabled?: boolean;
  doneText?: string;
  items: SelectItem<Value>[];
  /**
   * Called at every closing, whether or not the value has changed.
   */
  onClose?: () => void;
  onOpen?: () => void;
  /** `index` counts the picker's rows. With a placeholder that is the first, and its value is undefined. */
  onValueChange: (value: Value | undefined, index: number) => void;
  pickerTitle?: string;
  /** "" for none; null for none, with the first item chosen automatically. */
  placeholder?: string | null;
  ref?: Ref<SelectHandle>;
  testID?: string;
  value?: Value;
}

/** A field that shows the chosen item and opens a picker for another. */
export function Select<Value>({
  accessibilityHint,
  accessibilityLabel,
  disabled = false,
  doneText,
  items,
  onClose,
  onOpen,
  onValueChange,
  pickerTitle,
  placeholder: givenPlaceholder,
  ref,
  styles: overrides,
  testID,
  value,
  ...sheetOptions
}: Props<Value>) {
  const words = useWords();
  const { hasError } = useContext(FieldContext);
  // An error outranks the disabled look: a field with both gets the `hasError` variant.
  const styles = useVariants("select", overrides, hasError ? "hasError" : disabled && "disabled");
  const { setAccessibilityFocus } = useAccessibility();
  const [isOpen, setOpen] = useState(false);
  const field = useRef<View>(null);

  // Only undefined brings the default text. `??` would replace null too, and null has a meaning of
  // its own below.
  const placeholder = givenPlaceholder === undefined ? words.selectAnItem : givenPlaceholder;
  const match = items.find((item) => item.value === value);
  // An empty string doesn't count here: the field then stays blank until the user chooses. With no
  // items there is no first one to take.
  const takesFirst = !match && placeholder === null && items.length > 0;
  const shown = takesFirst ? items[0] : match;
  const text = shown && (shown.inputLabel ?? shown.label);

  // The effect depends on the value and not on the item, since an owner may build its `items` anew
  // at each render. A rebuilt `{ value: 1 }` is another object, but 1 is still 1, so nothing is
  // reported twice.
  const shownValue = shown?.value;
  // Reads the latest handler without making it a dependency of the effect. The index 0 is right
  // because a null placeholder adds no row.
  const report = useEffectEvent((first?: Value) => onValueChange(first, 0));
  useEffect(() => {
    if (takesFirst) report(shownValue);
  }, [shownValue, takesFirst]);

  // Outside the browser both `onFocus` and `onPress` lead here, so the check of `isOpen` keeps a
  // field that is already open from calling `onOpen` again.
  const focus = () => {
    if (disabled || isOpen) return;
    setOpen(true);
    onOpen?.();
  };

  const close = () => {
    setOpen(false);
    setAccessibilityFocus(field);
    onClose?.();
  };

  useField(ref, { focus, handleLabelPress: focus, togglePicker: isOpen ? close : focus });

  /** With Android's screen reader the first activation of a row chooses it, and the second closes the picker. */
  const guideScreenReader = async (isChosenAlready: boolean) => {
    // A failed query counts as no screen reader, so the choice itself goes on as usual.
    if (!ANDROID || !(await accessibility.isScreenReaderEnabled().catch(() => false))) return;
    if (isChosenAlready) close();
    else accessibility.announce(words.confirmSelection);
  };

  // A placeholder with text becomes row 0 and moves the items down by one: the first item then
  // reports index 1.
  const panel = {
    doneText: doneText || words.done,
    isOpen,
    items: placeholder ? [{ label: placeholder, value: undefined }, ...items] : items,
    label: pickerTitle ?? accessibilityLabel,
    onClose: close,
    onValueChange(next: Value | undefined, index: number) {
      // The comparison is made before the owner learns of the choice. With 1 chosen, activating 2
      // asks for confirmation; once the owner has passed 2 back, activating it again closes the
      // panel.
      void guideScreenReader(next === value);
      onValueChange(next, index);
    },
    styles,
    value: shownValue,
  };

  return (
    <View style={styles.container} testID={testID}>
      <Touchable
        // In a browser the name must hold what the field shows, and the focus returns here after each choice.
        {...spoken(accessibilityLabel ?? pickerTitle, text ?? (BROWSER && placeholder ? placeholder : undefined))}
        {...(BROWSER
          ? { accessibilityRole: "button", "aria-haspopup": "dialog" }
          : { accessibilityRole: "spinbutton", onFocus: focus })}
        accessibilityHint={accessibilityHint}
        dims={false}
        disabled={disabled}
        onPress={focus}
        ref={field}
      >
        <View aria-hidden>
          <InputFrame
            accessoryEnd={<ChevronDownIcon fill="currentColor" style={styles.inputIcon} />}
            disabled={disabled}
            focused={isOpen}
            styles={styles.input}
          >
            {({ maxFontSizeMultiplier, placeholderTextColor, style }) => (
              <Text
                maxFontSizeMultiplier={maxFontSizeMultiplier}
                style={[style, !shown && { color: placeholderTextColor }]}
                testID="selectInput"
              >
                {text ?? placeholder}
              </Text>
            )}
          </InputFrame>
        </View>
      </Touchable>
      {IOS ? <PickerSheet {...panel} {...sheetOptions} /> : <WheelModal {...panel} title={pickerTitle} />}
    </View>
  );
}
