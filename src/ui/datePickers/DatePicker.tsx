/*
 * Joins a text field and a platform date dialog around two pieces of state: the text as typed and
 * the last valid date. Typing reports the raw text at once and, when it parses strictly, goes on
 * through selectDate, which rewrites the text and reports it again. A choice in the dialog enters
 * at selectDate directly. The dialog is mounted only while showDatePicker is true, so closing it
 * means unmounting it.
 */
import { Platform, type TextInputProps, type TextStyle, type ViewStyle } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { DatePicker as PlatformDatePicker } from "../../platform/datePicker";
import { dayjs } from "../../platform/dates";
import { Input } from "../forms/Input";
import { IconNames } from "../theme/IconNames";
import { DateWheelSheet } from "./DateWheelSheet";

interface DatePickerStyle {
  rightIconContainer: ViewStyle;
  textInput: TextStyle;
}

const defaultStyle = () => ({ rightIconContainer: {}, textInput: { marginRight: 0 } });

/**
 * Taken once when the module loads and shared by all fields that get no selectedDate.
 */
const appStart = new Date();

interface Props extends Pick<TextInputProps, "onBlur" | "onFocus"> {
  accessibilityLabel: string;
  /** How the field writes and reads its date. */
  dateFormat?: string;
  inputHeight?: number;
  maxDate?: Date;
  minDate?: Date;
  /** Receives the field's text, whether it is a date or not yet. */
  onChange: (text: string) => void;
  /** Today's date unless given. */
  placeholder?: string;
  /** The date that the dialog starts from. Read once. */
  selectedDate?: Date;
}

/**
 * The date and the text may disagree: after "03/0" is typed, the text is "03/0" while the date
 * stays at the last valid one, which the dialog then starts from.
 */
interface State {
  selectedDate: Date;
  selectedDateString: string;
  showDatePicker: boolean;
}

/** A date to type or to choose in the platform's dialog. */
export class DatePicker extends StyledComponent<Props, DatePickerStyle, State> {
  static defaultProps = { dateFormat: "MM/DD/YYYY", inputHeight: 40, placeholder: "", selectedDate: appStart };
  name = "DatePicker";
  defaultStyle = defaultStyle;
  /**
   * The text starts empty even when a selectedDate is given, so the field shows its placeholder
   * until a date is typed or chosen.
   */
  state: State = {
    selectedDate: this.props.selectedDate ?? appStart,
    selectedDateString: "",
    showDatePicker: false,
  };

  /**
   * Sets date, text and dialog visibility in one update, then tells the owner in the setState
   * callback, once the new text is in place. Unless the caller passes true, the dialog closes.
   */
  selectDate = (selectedDate: Date, showDatePicker = false) => {
    const selectedDateString = dayjs(selectedDate).format(this.props.dateFormat);
    this.setState({ selectedDate, selectedDateString, showDatePicker }, () => this.props.onChange(selectedDateString));
  };

  onChangeText = (text: string) => {
    this.setState({ selectedDateString: text });
    this.props.onChange(text);
    // The third argument makes the parse strict. With MM/DD/YYYY, "02/28/1990" passes, while
    // "2/28/1990" and "02/30/1990" don't; a loose parse could roll the latter over into March.
    const date = dayjs(text, this.props.dateFormat ?? "", true);
    if (date.isValid()) this.selectDate(date.toDate());
  };

  closePicker = () => this.setState({ showDatePicker: false });

  /**
   * Closing resets showDatePicker, so the next press on the icon mounts the dialog anew and tries
   * again.
   */
  onFailure = ({ code, message }: { code?: string; message?: string }) => {
    this.logger.warn(`Cannot open android date picker, error code ${code}`, { message });
    this.closePicker();
  };

  render() {
    const { accessibilityLabel, dateFormat, inputHeight, maxDate, minDate, onBlur, onFocus, placeholder } = this.props;
    const { selectedDate, selectedDateString, showDatePicker } = this.state;
    const { rightIconContainer, textInput } = this.style;
    // The wheel reports each turn as a change, so on iOS selectDate keeps the sheet open;
    // elsewhere the first choice closes the dialog.
    const isWheel = Platform.OS === "ios";
    const Dialog = isWheel ? DateWheelSheet : PlatformDatePicker;
    return (
      <>
        <Input
          accessibilityLabel={accessibilityLabel}
          height={inputHeight}
          onBlur={onBlur}
          onChangeText={this.onChangeText}
          onFocus={onFocus}
          onPressRightIcon={() => this.setState({ showDatePicker: true })}
          placeholder={placeholder || dayjs().format(dateFormat)}
          // a date in the colour of the text would look like the member's own
          placeholderTextColor={this.appContext.colorSchema.pages.formColors.descriptiveText}
          rightIcon={IconNames.INPUT_DATE_PICKER_ICON}
          rightIconAccessibilityLabel={this.labels.datePicker.rightIconAccessibilityLabel}
          style={{ rightIconContainer, textInput }}
          value={selectedDateString}
        />
        {showDatePicker && (
          <Dialog
            accessibilityLabel={accessibilityLabel}
            maximumDate={maxDate}
            minimumDate={minDate}
            onCancel={this.closePicker}
            onChange={(date) => this.selectDate(date, isWheel)}
            onFailure={this.onFailure}
            value={selectedDate}
          />
        )}
      </>
    );
  }
}
