/*
 * Wraps the platform's date wheel in a sheet with two buttons that move the date by one day. The
 * sheet holds no date itself: the wheel and the buttons both call onChange, and the owner must
 * pass the new value back before the next step can build on it. The button that closes the sheet
 * calls onCancel, which leaves the changes already reported in place.
 */
import { Pressable, type TextStyle, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { DatePicker, type DatePickerProps } from "../../platform/datePicker";
import { dayjs } from "../../platform/dates";
import { DropDownModal } from "../dropDowns/DropDownModal";
import { Icon } from "../icons/Icon";
import { IconNames } from "../theme/IconNames";

interface DateWheelSheetStyle {
  datePickerIOSNavigationIcon: TextStyle;
  disabledStep: ViewStyle;
  step: ViewStyle;
}

const defaultStyle: StyleFunction<DateWheelSheetStyle> = ({ colorSchema }) => ({
  datePickerIOSNavigationIcon: { color: colorSchema.dropDown.iOS.header.textColor, fontSize: 24 },
  disabledStep: { opacity: 0.3 },
  step: { alignItems: "center", height: 44, justifyContent: "center", width: 44 },
});

/** An iPhone's date wheel in its sheet. Each turn of the wheel and each step by a day is a change; the sheet stays. */
export class DateWheelSheet extends StyledComponent<DatePickerProps & { value: Date }, DateWheelSheetStyle> {
  name = "DatePicker";
  defaultStyle = defaultStyle;

  /**
   * Works out the target day first, so that the same value decides whether the button is enabled
   * and what it reports. The limits are compared by calendar day, ignoring the time, and are
   * themselves allowed: with value and maximumDate both on March 1, a step of 1 gives March 2 and
   * is disabled, while a step of -1 stays enabled unless minimumDate forbids it.
   */
  private renderStep(days: number, icon: IconNames, accessibilityLabel: string) {
    const { maximumDate, minimumDate, onChange, value } = this.props;
    const { datePickerIOSNavigationIcon, disabledStep, step } = this.style;
    const day = dayjs(value).add(days, "day");
    const isOutside = Boolean(
      (minimumDate && day.isBefore(minimumDate, "day")) || (maximumDate && day.isAfter(maximumDate, "day")),
    );
    return (
      <Pressable
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="button"
        disabled={isOutside}
        onPress={() => onChange(day.toDate())}
        style={[step, isOutside && disabledStep]}
      >
        <Icon name={icon} style={{ rootItem: datePickerIOSNavigationIcon }} />
      </Pressable>
    );
  }

  render() {
    // The sheet's own className and style are held back, so they aren't spread onto the platform
    // wheel with the rest.
    const { className, style, ...wheel } = this.props;
    const { done, navigationDates } = this.labels.datePicker;
    return (
      <DropDownModal
        buttons={
          <>
            {this.renderStep(-1, IconNames.APP_GO_BACK_NAVIGATE_ICON, navigationDates.goBackOneDayAccessibilityLabel)}
            {this.renderStep(1, IconNames.LIST_ITEM_NAVIGATE_ICON, navigationDates.goForwardOneDayAccessibilityLabel)}
          </>
        }
        doneText={done}
        onClose={wheel.onCancel}
        title={wheel.accessibilityLabel}
      >
        <DatePicker {...wheel} />
      </DropDownModal>
    );
  }
}
