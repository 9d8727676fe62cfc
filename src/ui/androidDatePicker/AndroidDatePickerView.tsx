/*
 * Draws the date field and the calendar in a modal, and reports presses through its props without
 * keeping state of its own. The children function receives the view and decides which parts
 * appear; by default that is the field, and the calendar while showDatePicker is true. The
 * calendar is built from the top down: DatePicker draws the header and the weeks, Week draws its
 * seven days, and Day decides whether a press is possible. Field, month buttons and days all call
 * back to the owner, whose new props cause the next drawing.
 */
import type { ReactElement, ReactNode } from "react";
import { Keyboard, Platform, Pressable, Text, View } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { accessibility } from "../../platform/accessibility";
import { type Dayjs, dayjs, formatDate } from "../../platform/dates";
import type { CalendarDay } from "../../platform/dates/generateWeeks";
import { chosen } from "../../platform/interaction/chosen";
import { Input } from "../forms/Input";
import { Icon } from "../icons/Icon";
import { Modal } from "../modals/Modal";
import { IconNames } from "../theme/IconNames";
import { AndroidDatePickerStyle, type AndroidDatePickerStyleSchema } from "./AndroidDatePicker.style";

export interface ViewProps {
  accessibilityLabel?: string;
  /**
   * Gets the view instance, so an owner can place DateInput and DatePicker where it likes or leave
   * one out.
   */
  children?: (view: AndroidDatePickerView) => ReactNode;
  currentMonth: Dayjs;
  dateFormat: string;
  /**
   * Rows of seven days, Sunday first. Called again each time the calendar is drawn.
   */
  generateWeeks: () => CalendarDay[][];
  inputHeight?: number;
  /** Icon of the previous-month button. */
  leftIcon?: IconNames;
  /**
   * Takes the place of the default arrow; previousMonthIcon does the same for the other button and
   * then wins over leftIcon.
   */
  nextMonthIcon?: ReactElement;
  onCloseDatePicker: () => void;
  onPressNextMonth: () => void;
  onPressPreviousMonth: () => void;
  previousMonthIcon?: ReactElement;
  /** Icon of the date field. */
  rightIcon?: IconNames;
  /**
   * Only the day counts when these are compared, not the time.
   */
  selectableDates: Dayjs[];
  selectedDate?: string;
  /**
   * Already formatted for the field; empty when no date is selected, which lets the placeholder
   * show.
   */
  selectedDateString: string;
  setDatePickerVisible: (isVisible: boolean) => void;
  setSelected: (day: Dayjs, staysOpen?: boolean) => void;
  showDatePicker: boolean;
}

export const defaultProps = {
  accessibilityLabel: "Pick a date",
  // The parts can be taken off the view like this because they are arrow functions bound to it.
  // They are created once per instance, so React sees the same component type on each render and
  // does not mount the field anew.
  children: ({ DateInput, DatePicker, props }: AndroidDatePickerView) => (
    <>
      <DateInput />
      {props.showDatePicker && <DatePicker />}
    </>
  ),
  leftIcon: IconNames.APP_GO_BACK_NAVIGATE_ICON,
  rightIcon: IconNames.INPUT_DATE_PICKER_ICON,
};

export class AndroidDatePickerView extends StyledComponent<ViewProps, AndroidDatePickerStyleSchema> {
  static defaultProps = defaultProps;
  name = "DatePicker";
  defaultStyle = AndroidDatePickerStyle;

  /** iOS has no live regions. */
  componentDidUpdate({ currentMonth, showDatePicker }: ViewProps) {
    // An update that also opens or closes the calendar is passed over. Choosing January 2 on the
    // December page moves the month and closes the calendar at once, so nothing is announced.
    if (Platform.OS !== "ios" || showDatePicker !== this.props.showDatePicker) return;
    // The comparison takes in the year, so going from December 2026 to December 2027 would count
    // as a change.
    if (!currentMonth.isSame(this.props.currentMonth, "month")) accessibility.announce(this.monthTitle);
  }

  private get monthTitle() {
    // Follows the language of the app: "January 2027" in English, "enero de 2027" in Spanish.
    return formatDate(this.props.currentMonth, "MMMM YYYY", this.appState.selectedLanguage);
  }

  openCalendar = () => this.props.setDatePickerVisible(true);

  onFocus = () => {
    Keyboard.dismiss(); // or the next press on the field would find it focused already
    this.openCalendar();
  };

  DateInput = () => {
    const { accessibilityLabel, dateFormat, inputHeight, rightIcon, selectedDateString } = this.props;
    // In a browser the focus also comes by the Tab key, and comes back when the calendar closes.
    const opening = Platform.OS === "web" ? { onPress: this.openCalendar } : { onFocus: this.onFocus };
    // The placeholder is today's date, which shows the expected format by example. The soft
    // keyboard is kept away because the field is filled from the calendar, not by typing.
    return (
      <Input
        {...opening}
        accessibilityLabel={accessibilityLabel}
        height={inputHeight}
        onPressRightIcon={this.openCalendar}
        placeholder={dayjs().format(dateFormat)}
        placeholderTextColor={this.appContext.colorSchema.pages.formColors.descriptiveText}
        rightIcon={rightIcon}
        rightIconAccessibilityLabel={this.labels.androidCalendar.selectDate.accessibilityLabel}
        showSoftInputOnFocus={false}
        style={{ rightIcon: this.style.inputRightIcon }}
        value={selectedDateString}
      />
    );
  };

  /**
   * A given icon element wins; the icon name is used only without one.
   */
  private drawMonthButton(label: string, onPress: () => void, icon: ReactElement | undefined, name?: IconNames) {
    const { calendarNavigationButton, calendarNavigationIcon } = this.style;
    return (
      <Pressable
        accessibilityLabel={label}
        accessibilityRole="button"
        accessible
        onPress={() => onPress()}
        style={calendarNavigationButton}
      >
        {icon ?? <Icon name={name} style={{ rootItem: calendarNavigationIcon }} />}
      </Pressable>
    );
  }

  /**
   * Called as a plain function by DatePicker, so it has no component identity of its own and is
   * drawn anew with the calendar.
   */
  HeaderBar = () => {
    const { leftIcon, nextMonthIcon, onPressNextMonth, onPressPreviousMonth, previousMonthIcon } = this.props;
    const { currentMonth: current, nextMonth, previousMonth } = this.labels.androidCalendar;
    const title = this.monthTitle;
    // The visible title is only month and year, while the label puts "Current Month" before it.
    // Being a polite live region, the title is read out after a turn of the month where the
    // platform supports that; componentDidUpdate covers iOS.
    return (
      <View style={this.style.calendarHeaderContainer}>
        {this.drawMonthButton(previousMonth.accessibilityLabel, onPressPreviousMonth, previousMonthIcon, leftIcon)}
        <View style={{ flex: 5 }}>
          <Text
            accessibilityLabel={`${current.accessibilityLabel}, ${title}`}
            accessibilityRole="header"
            accessible
            aria-level={2}
            aria-live="polite"
            style={this.style.calendarMonthYearTitleText}
          >
            {title}
          </Text>
        </View>
        {this.drawMonthButton(
          nextMonth.accessibilityLabel,
          onPressNextMonth,
          nextMonthIcon,
          IconNames.LIST_ITEM_NAVIGATE_ICON,
        )}
      </View>
    );
  };

  Day = ({ date, isSelected }: CalendarDay) => {
    const { style } = this;
    // Being choosable depends on this list alone, not on the month, so January 2 can be pressed on
    // the December page.
    const isSelectable = this.props.selectableDates.some((selectable) => selectable.isSame(date, "day"));
    // Later styles win, so a selected day shows the active colours even if it is not in the list.
    // It is then still disabled and is not marked as chosen for a screen reader. The key needs no
    // year, since the days of one week differ in month or day.
    return (
      <View
        key={date.format("MM/DD")}
        style={[
          style.calendarDayContainer,
          isSelectable && style.calendarDayCurrentMonthContainer,
          isSelected && style.calendarDaySelectedContainer,
        ]}
      >
        <Pressable
          {...chosen(isSelectable && isSelected)}
          accessibilityLabel={formatDate(date, "dddd, MMMM D, YYYY", this.appState.selectedLanguage)}
          accessibilityRole="button"
          accessible
          aria-disabled={!isSelectable}
          disabled={!isSelectable}
          onPress={() => this.props.setSelected(date)}
          style={{ flexGrow: 1, justifyContent: "center" }}
        >
          <Text
            maxFontSizeMultiplier={1.5}
            style={[
              style.calendarDayText,
              isSelectable && style.calendarDayCurrentMonthText,
              isSelected && style.calendarDaySelectedText,
            ]}
          >
            {date.date()}
          </Text>
        </Pressable>
      </View>
    );
  };

  /**
   * The first day identifies the week: a page spans six weeks at most, so no month and day occurs
   * twice on it.
   */
  Week = (week: CalendarDay[]) => (
    <View key={week[0].date.format("MM/DD")} style={this.style.calendarWeekContainer}>
      {week.map(this.Day)}
    </View>
  );

  DatePicker = () => {
    const { calendarBodyContainer, calendarContainer, modelContentContainer } = this.style;
    // Closing the modal goes straight to onCloseDatePicker and reports no date. Header and weeks
    // are called as functions, so their elements belong directly to this component.
    return (
      <Modal
        accessibilityLabel={this.props.accessibilityLabel}
        onClose={this.props.onCloseDatePicker}
        style={{ rootContainer: modelContentContainer }}
      >
        <View style={calendarContainer}>
          {this.HeaderBar()}
          <View style={calendarBodyContainer}>{this.props.generateWeeks().map(this.Week)}</View>
        </View>
      </Modal>
    );
  };

  /**
   * AndroidDatePicker hands its children on, and when it has none the function from defaultProps
   * steps in.
   */
  render() {
    return this.props.children?.(this);
  }
}
