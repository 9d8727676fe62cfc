/*
 * Builds a form's text field out of TextField, an error line and a list of suggestions. The owner
 * holds the text and the error message; the component holds the focus, whether the list is open,
 * and a count of attempts. Typing marks the field as edited, and leaving an edited field raises
 * the count, which lets the error line announce an unchanged message again. On Android the input
 * is wrapped in a pressable element that speaks for it.
 */
import { type ComponentProps, useMemo } from "react";
import {
  type BlurEvent,
  type FocusEvent,
  Platform,
  Pressable,
  type TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { StyledComponent, type StyledProps, type StyleFunction } from "../../app/base/StyledComponent";
import { useUntilPressEnds } from "../../platform/interaction/useUntilPressEnds";
import { InlineAlert } from "../alerts/InlineAlert";
import { TextField, type TextFieldProps } from "../elements/TextField";
import { AutoCompleteSuggestions, type SuggestionItem } from "./AutoCompleteSuggestions";

interface FormFieldStyle {
  containerStyle: ViewStyle;
  errorMessage: TextStyle;
  errorMessageContainer: ViewStyle;
  formFieldLabel: TextStyle;
  inputContainerStyle: ViewStyle;
  inputContainerStyleHasError: ViewStyle;
  inputStyle: TextStyle;
  inputStyleHasFocus: ViewStyle;
  rootContainer: ViewStyle;
  warningIcon: TextStyle;
}

const defaultStyle: StyleFunction<FormFieldStyle> = ({ colorSchema }) => {
  const { formField } = colorSchema.pages.formColors;
  return {
    containerStyle: {},
    errorMessage: {},
    errorMessageContainer: { marginTop: 6 },
    formFieldLabel: {
      color: formField.inputLabels,
      fontFamily: colorSchema.typeFace,
      fontSize: 16,
      fontWeight: "500",
    },
    inputContainerStyle: { borderColor: formField.inputBorders, borderRadius: 10, borderWidth: 1 },
    inputContainerStyleHasError: { borderColor: formField.inputErrorBorders },
    inputStyle: { color: formField.inputTexts, fontFamily: colorSchema.typeFace, fontSize: 14, minHeight: 20 },
    // the outline makes the border thicker without moving anything
    inputStyleHasFocus: {
      borderColor: formField.inputBordersFocused,
      outlineColor: formField.inputBordersFocused,
      outlineStyle: "solid",
      outlineWidth: 1,
    },
    rootContainer: { flexDirection: "column" },
    warningIcon: {},
  };
};

interface Props extends Omit<TextFieldProps, "onChangeText" | "provideRef"> {
  autoCompleteItems?: SuggestionItem[];
  errorMessage?: string;
  /** Turning it on moves the focus into the field. */
  isFocus?: boolean;
  label?: string;
  onChangeText: (text: string) => void;
  onPressAutoCompleteItem?(data: SuggestionItem["data"]): void;
  /** Receives the inner input, and null when it goes. */
  provideRef?: (input: TextInput | null) => void;
}

interface State {
  /** How often the member has left the field with another text in it. */
  attempts: number;
  isFocus: boolean;
  /**
   * Turned off when a suggestion is taken and on again by the next typed text.
   */
  showAutoCompleteItems: boolean;
}

interface ErrorLineProps extends Pick<ComponentProps<typeof InlineAlert>, "style" | "subject"> {
  attempts: number;
  containerStyle: ViewStyle;
  id: string;
  message: string;
}

/**
 * Often comes and goes as the member leaves the field, so with a press on what stands beneath it. After another attempt
 * the same error is announced again.
 */
function ErrorLine({ attempts, containerStyle, id, message, ...props }: ErrorLineProps) {
  // Message and count travel as one object, so the text and its occasion change together. The memo
  // keeps that object the same until one of them differs, and a render for another reason brings
  // the hook no new value.
  const line = useUntilPressEnds(useMemo(() => ({ attempts, text: message }), [attempts, message]));
  // Asks the held line and not the message: the message may already be empty while the old line
  // still has to keep its place under the finger.
  if (!line.text) return null;
  return (
    <View id={id} style={containerStyle}>
      <InlineAlert alertType="error" occasion={line.attempts} useMiniIcon {...props}>
        {line.text}
      </InlineAlert>
    </View>
  );
}

/**
 * Shared by all the fields, so each gets an error id of its own: "form-field-error-1", then
 * "form-field-error-2".
 */
let count = 0;

/** The labelled text field of every form, with its error line and suggestions. */
export class FormField extends StyledComponent<Props, FormFieldStyle, State> {
  static defaultProps = {
    accessibilityHint: "",
    accessibilityLabel: "",
    autoCompleteItems: [] as SuggestionItem[],
    errorMessage: "",
    importantForAccessibility: "no",
    label: "",
    multiline: false,
    onPressAutoCompleteItem: () => {},
    textAlignVertical: "center",
  } as const;
  name = "FormField";
  defaultStyle = defaultStyle;
  state = { attempts: 0, isFocus: false, showAutoCompleteItems: true };
  input: TextInput | null = null;
  /**
   * Set by typing, cleared on leaving the field and by a new error. Nothing drawn depends on it
   * directly, so it needs no render.
   */
  private isEdited = false;
  private readonly errorId = `form-field-error-${++count}`;

  /**
   * Follows changes of the isFocus prop, with undefined counting as false. Turning it on also
   * focuses the input; turning it off only removes the highlight. An unchanged prop returns early,
   * so the focus that the member moves by hand is left alone.
   */
  componentDidUpdate({ errorMessage, isFocus: before }: Readonly<Props & StyledProps<FormFieldStyle>>) {
    if (errorMessage !== this.props.errorMessage) this.isEdited = false; // the new one has just been announced
    const { isFocus = false } = this.props;
    if (isFocus === (before ?? false)) return;
    this.setState({ isFocus });
    if (isFocus) this.input?.focus();
  }

  /**
   * A field and not an inline function, because TextField attaches the ref it gets at mounting and
   * doesn't follow a later one.
   */
  private keepInput = (input: TextInput | null) => {
    this.input = input;
    this.props.provideRef?.(input);
  };

  onBlur = (event: BlurEvent) => {
    // Copied before the reset, since the setState function may run only after isEdited is false
    // again. An edited field adds 1, an untouched one adds 0: entering and leaving without typing
    // announces nothing.
    const attempt = Number(this.isEdited);
    this.isEdited = false;
    this.setState(({ attempts }) => ({ attempts: attempts + attempt, isFocus: false }));
    this.props.onBlur?.(event);
  };

  /**
   * The mark is set before the owner hears of the text. If the owner answers with a new error,
   * componentDidUpdate clears the mark, and leaving the field doesn't announce that error a second
   * time.
   */
  onChangeText = (text: string) => {
    this.isEdited = true;
    this.props.onChangeText(text);
    this.setState({ showAutoCompleteItems: true });
  };

  onFocus = (event: FocusEvent) => {
    this.setState({ isFocus: true });
    this.props.onFocus?.(event);
  };

  /**
   * Passes the text straight to the owner instead of through the handler above, which would mark
   * the field as edited and open the list again. The owner gets the text first, then the data of
   * the item.
   */
  onPressAutoCompleteItem = ({ data, display }: SuggestionItem) => {
    this.props.onChangeText(display);
    this.props.onPressAutoCompleteItem?.(data);
    this.setState({ showAutoCompleteItems: false });
  };

  /**
   * Takes out the props that are meant for this component and passes the rest on. The handlers
   * come after the spread, so the owner's onBlur, onFocus and onChangeText are reached through the
   * methods above and don't replace them.
   */
  InputField = () => {
    const {
      autoCompleteItems: _items,
      className: _className,
      errorMessage,
      isFocus: _isFocus,
      onPressAutoCompleteItem: _onPress,
      style: _style,
      ...props
    } = this.props;
    const { accessibilityLabel, containerStyle, inputContainerStyle, inputStyle, label, labelStyle, placeholder } =
      props;
    const { style } = this;
    const name = accessibilityLabel || label;
    // A placeholder goes with the first letter, so it names a field only on Android, where the wrapper speaks, too.
    let spoken = name;
    // With neither an accessibilityLabel nor a label, a placeholder "City" names the field in a
    // browser, and without that a general label does. On iOS the name stays empty in this case.
    if (Platform.OS === "web") spoken ||= placeholder || this.labels.formField.accessibilityLabel;
    if (Platform.OS === "android" && placeholder) spoken = "";
    // Ties the input to the error line in a browser, where the id must be the one that render
    // gives to ErrorLine.
    const error = errorMessage ? { "aria-describedby": this.errorId, "aria-invalid": true } : undefined;
    // Among the container's styles the later ones win, so a focused field with an error has the
    // border colour of the focus.
    return (
      <TextField
        {...error}
        {...props}
        accessibilityLabel={spoken}
        // In a browser the focus comes back to the field after the busy sign or a message.
        blurOnSubmit={Platform.OS === "web" ? false : undefined}
        containerStyle={[style.containerStyle, containerStyle]}
        inputContainerStyle={[
          style.inputContainerStyle,
          inputContainerStyle,
          errorMessage ? style.inputContainerStyleHasError : undefined,
          this.state.isFocus && style.inputStyleHasFocus,
        ]}
        inputStyle={[style.inputStyle, inputStyle]}
        labelStyle={[style.formFieldLabel, labelStyle]}
        onBlur={this.onBlur}
        onChangeText={this.onChangeText}
        onFocus={this.onFocus}
        placeholderTextColor={
          props.placeholderTextColor ?? this.appContext.colorSchema.pages.formColors.descriptiveText
        }
        provideRef={this.keepInput}
      />
    );
  };

  /** Screen readers meet one element that tells what the field is for and holds; pressing it starts the typing. */
  AndroidFormField = () => {
    // Reads the error before the hint: "Required" and "Two letters" become "Required Two letters",
    // and an empty one leaves no gap. The value of a secureTextEntry field is withheld, so a
    // password is not read aloud.
    const { accessibilityHint, accessibilityLabel, errorMessage, label, secureTextEntry, value } = this.props;
    return (
      <Pressable
        accessibilityHint={[errorMessage, accessibilityHint].filter(Boolean).join(" ")}
        accessibilityLabel={`${accessibilityLabel || label || " "}, ${this.labels.formField.accessibilityLabel}`}
        accessibilityRole="text"
        // an empty text, for Android keeps the last one when it gets none
        accessibilityValue={{ text: (!secureTextEntry && value) || "" }}
        accessible
        onPress={() => this.input?.focus()}
      >
        {this.InputField()}
      </Pressable>
    );
  };

  /**
   * ErrorLine is rendered even without a message, because its hook has to stay mounted to hold
   * back a line that is about to go. The suggestions are mounted only while there are items.
   */
  render() {
    const { accessibilityLabel, autoCompleteItems = [], errorMessage = "", label } = this.props;
    const { errorMessage: messageStyle, errorMessageContainer, rootContainer, warningIcon } = this.style;
    return (
      <View style={rootContainer}>
        {Platform.OS === "android" ? this.AndroidFormField() : this.InputField()}
        <ErrorLine
          attempts={this.state.attempts}
          containerStyle={errorMessageContainer}
          id={this.errorId}
          message={errorMessage}
          style={{ errorMessage: messageStyle, warningIcon }}
          subject={accessibilityLabel || label}
        />
        {autoCompleteItems.length > 0 && (
          <AutoCompleteSuggestions
            isVisible={this.state.showAutoCompleteItems}
            items={autoCompleteItems}
            onPressItem={this.onPressAutoCompleteItem}
          />
        )}
      </View>
    );
  }
}
