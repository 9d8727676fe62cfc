/*
 * Keeps the state behind the calendar, namely the month shown and whether it is open, and leaves
 * the drawing to AndroidDatePickerView. Dates come in as text, are parsed here for the view, and
 * go back to the owner as text in dateFormat. The selected date itself is not kept here: it stays
 * with the owner, so a choice is marked only once the owner passes it back as date.
 */
import { NavigableComponent } from "../../app/base/NavigableComponent";
import { type Dayjs, dayjs, readDate } from "../../platform/dates";
import { generateWeeks } from "../../platform/dates/generateWeeks";
import type { AndroidDatePickerStyleSchema } from "./AndroidDatePicker.style";
import { AndroidDatePickerView, type ViewProps } from "./AndroidDatePickerView";

interface Props extends Partial<Omit<ViewProps, "selectedDate" | "selectedDateString">> {
  /** The selected date; empty for none. */
  date?: string;
  /**
   * Used for the text in the field as well as for the date reported to the owner.
   */
  dateFormat?: string;
  /** How `date` and `dates` are written. */
  dateParseFormat?: string;
  /** The dates that can be chosen. */
  dates: string[];
  /** Receives the chosen date in `dateFormat`. */
  onSelectDate?: (date: string) => void;
}

interface State {
  currentMonth: Dayjs;
  showDatePicker: boolean;
}

/** A calendar in which only certain dates can be chosen. Its owner may open and close it by `showDatePicker`. */
export class AndroidDatePicker extends NavigableComponent<Props, State, AndroidDatePickerStyleSchema> {
  static defaultProps = { date: "", dateFormat: "MM/DD/YYYY" };
  /**
   * The calendar starts in the month of the selected date, or in today's month if there is none.
   * Later changes of date do not move it.
   */
  state: State = { currentMonth: this.readDate(this.props.date) ?? dayjs(), showDatePicker: false };

  private readDate(text?: string): Dayjs | undefined {
    const { dateParseFormat } = this.props;
    // Empty text takes the second path even when a parse format is set, so that no date is made
    // from nothing.
    return text && dateParseFormat ? dayjs(text, dateParseFormat) : readDate(text, "MM/DD/YYYY");
  }

  private moveMonth(step: number) {
    // Builds on the latest state, so quick presses add up: two steps from December 2026 lead to
    // February 2027.
    this.setState(({ currentMonth }) => ({ currentMonth: currentMonth.add(step, "month") }));
  }

  generateWeeks = () => generateWeeks(this.state.currentMonth, this.readDate(this.props.date));

  onCloseDatePicker = () => this.setState({ showDatePicker: false });

  onPressNextMonth = () => this.moveMonth(1);

  onPressPreviousMonth = () => this.moveMonth(-1);

  setDatePickerVisible = (showDatePicker: boolean) => this.setState({ showDatePicker });

  setSelected = (day: Dayjs, showDatePicker = false) => {
    // Month and visibility change in one update. The view relies on this to tell a choice from a
    // turn of the month.
    this.setState({ currentMonth: day, showDatePicker });
    this.props.onSelectDate?.(day.format(this.props.dateFormat));
  };

  render() {
    const { date, dateFormat = "", dates } = this.props;
    // The order of the spreads matters: the owner's props come last, so a given showDatePicker
    // beats the state. A handler the owner passes, such as onCloseDatePicker, likewise replaces
    // the one here, and the state then no longer changes through it.
    return (
      <AndroidDatePickerView
        dateFormat={dateFormat}
        generateWeeks={this.generateWeeks}
        onCloseDatePicker={this.onCloseDatePicker}
        onPressNextMonth={this.onPressNextMonth}
        onPressPreviousMonth={this.onPressPreviousMonth}
        selectableDates={dates.flatMap((text) => this.readDate(text) ?? [])}
        selectedDate={date}
        selectedDateString={this.readDate(date)?.format(dateFormat) ?? ""}
        setDatePickerVisible={this.setDatePickerVisible}
        setSelected={this.setSelected}
        {...this.state}
        {...this.props}
      />
    );
  }
}
