/*
 * Turns a list of dates into a drop-down whose entries name the weekday, and reports the choice in
 * one fixed form. Each text is read into a day, which then yields a localized label for the eye
 * and an "MM/DD/YYYY" value for the code. The current `date` takes the same path, so the two are
 * compared as values and never as labels.
 */
import type { ReactElement } from "react";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { hasLargeText } from "../../../app/base/StyledComponent";
import { getColumnWidth } from "../../../platform/column";
import { formatDate, readDay } from "../../../platform/dates";
import { DropDown } from "../../../ui/dropDowns/DropDown";
import { IconNames } from "../../../ui/theme";

const VALUE = "MM/DD/YYYY";
const WIDTH_FOR_LONG_DAYS = 360;

/** The platform's list gives a day one line and cuts off the rest. */
const getDayPattern = () =>
  hasLargeText() || getColumnWidth() < WIDTH_FOR_LONG_DAYS ? "ddd, MMM D" : "dddd, MMMM DD, YYYY";

export interface DayDropDownProps {
  androidComponent?: ReactElement;
  /** Like `dates`, in ISO or as "MM/DD/YYYY". */
  date?: string;
  dates: string[];
  /** Gets the day as "MM/DD/YYYY". */
  onChangeDate: (date: string) => void;
  texts: Record<"accessibilityLabel" | "placeholder", string>;
}

/** A list of days, each written out with its weekday. */
export class DayDropDown extends BaseComponent<DayDropDownProps> {
  render() {
    const { androidComponent, date, dates, onChangeDate, texts } = this.props;
    const { selectedLanguage } = this.appState;
    // A text that yields no day becomes an empty array, which `flatMap` drops, so the list may be
    // shorter than `dates`.
    const items = dates
      .flatMap((text) => readDay(text, VALUE) ?? [])
      .map((day) => ({ label: formatDate(day, getDayPattern(), selectedLanguage), value: day.format(VALUE) }));
    // Both sides are rewritten first: "2099-06-05" finds the entry "06/05/2099". A date that isn't
    // in the list leaves `chosen` undefined, and with it both the value and the displayed text.
    const chosen = items.find(({ value }) => value === readDay(date, VALUE)?.format(VALUE));
    return (
      <DropDown
        accessibilityLabel={texts.accessibilityLabel}
        androidComponent={androidComponent}
        displayValue={chosen?.label}
        hasCustomRightIconForAndroid
        hasIconSeparator
        items={items}
        onChange={({ value }) => onChangeDate(value)}
        placeholder={texts.placeholder}
        rightIconName={IconNames.INPUT_DATE_PICKER_ICON}
        value={chosen?.value}
      />
    );
  }
}
