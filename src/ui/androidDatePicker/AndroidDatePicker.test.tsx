/*
 * Exercises the date picker through its rendered output, and the week calculation directly. The
 * picker tests look for what a screen reader would find, that is roles, labels and states, so a
 * change of wording in the labels shows up here too. They cover choosing, turning months,
 * languages, announcements and an owner that controls the calendar.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { accessibility } from "../../platform/accessibility";
import { dayjs } from "../../platform/dates";
import { generateWeeks } from "../../platform/dates/generateWeeks";
import { onIPhone } from "../../testing/onIPhone";
import { renderInApp } from "../../testing/renderInApp";
import { Languages } from "../../types";
import { AndroidDatePicker } from ".";

const onSelectDate = jest.fn();
/**
 * Two dates in December and one in January, so that a single calendar page shows choosable days of
 * two months.
 */
const dates = ["12/05/2026", "12/06/2026", "01/02/2027"];
const open = () => fireEvent(screen.getByLabelText("Pick a date"), "focus");
const day = (name: string) => screen.getByRole("button", { name });

// The mock is shared by the whole module, so calls from one test would otherwise count in the
// next.
beforeEach(() => onSelectDate.mockClear());

test("only the given dates can be chosen, whatever month they lie in", () => {
  renderInApp(<AndroidDatePicker date="12/05/2026" dates={dates} onSelectDate={onSelectDate} />);
  expect(screen.getByLabelText("Pick a date").props.value).toBe("12/05/2026");
  open();
  expect(screen.getByRole("header", { name: "Current Month, December 2026" })).toBeOnTheScreen();
  // Day labels end in the four-digit year, which keeps the month buttons out of the count. The
  // December page runs from November 29 to January 2, so all three dates are on it.
  expect(screen.getAllByRole("button", { disabled: false, name: /\d{4}$/ })).toHaveLength(3);
  expect(day("Saturday, December 5, 2026").props.accessibilityState).toMatchObject({ selected: true });
  fireEvent.press(day("Monday, December 7, 2026"));
  expect(onSelectDate).not.toHaveBeenCalled();
  fireEvent.press(day("Saturday, January 2, 2027"));
  expect(onSelectDate.mock.calls).toEqual([["01/02/2027"]]);
  expect(screen.queryByRole("header")).toBeNull();
  // The owner's date is still December 5, yet the calendar reopens in January, because choosing a
  // day also moves the month shown.
  open();
  expect(screen.getByRole("header", { name: /January 2027/ })).toBeOnTheScreen();
});

test("the months go round the turn of the year, and months and days are named in Spanish for Spanish readers", () => {
  // With no choosable dates the days are drawn all the same, disabled but still labelled.
  renderInApp(<AndroidDatePicker date="20261205" dateParseFormat="YYYYMMDD" dates={[]} />, {}, Languages.ES);
  open();
  fireEvent.press(screen.getByRole("button", { name: "Próximo Mes" }));
  expect(screen.getByRole("header", { name: "Mes Actual, enero de 2027" })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("button", { name: "Mes Anterior" }));
  expect(screen.getByRole("header", { name: "Mes Actual, diciembre de 2026" })).toBeOnTheScreen();
  expect(day("martes, 15 de diciembre de 2026")).toBeOnTheScreen();
});

describe("on an iPhone", () => {
  onIPhone();

  test("VoiceOver hears of another month", () => {
    const announce = jest.spyOn(accessibility, "announce");
    renderInApp(<AndroidDatePicker date="12/05/2026" dates={dates} showDatePicker />);
    fireEvent.press(screen.getByRole("button", { name: "Next Month" }));
    // The announcement is the bare title, without the "Current Month" prefix that the header's
    // label carries.
    expect(announce.mock.calls).toEqual([["January 2027"]]);
  });
});

test("an owner opens and closes the calendar itself", () => {
  const onCloseDatePicker = jest.fn();
  // No date is given, so the calendar starts in today's month and the header has to be looked up
  // without a name.
  renderInApp(
    <AndroidDatePicker dates={dates} onCloseDatePicker={onCloseDatePicker} showDatePicker>
      {({ DatePicker }) => <DatePicker />}
    </AndroidDatePicker>,
  );
  expect(screen.queryByRole("button", { name: "Select Date" })).toBeNull();
  fireEvent.press(screen.getByTestId("backdrop", { includeHiddenElements: true }));
  expect(onCloseDatePicker).toHaveBeenCalledTimes(1);
  // Closing only notifies the owner. The calendar stays until the owner passes a false
  // showDatePicker.
  expect(screen.getByRole("header")).toBeOnTheScreen();
});

// February 2026 starts on a Sunday and fills four weeks exactly. August 2026 starts on a Saturday
// and ends on a Monday, which takes six.
test.each([
  ["2026-02", 4, "2026-02-01", "2026-02-28"],
  ["2026-03", 5, "2026-03-01", "2026-04-04"],
  ["2026-08", 6, "2026-07-26", "2026-09-05"],
])("the weeks of %s", (month, count, first, last) => {
  // A day in the middle of the month shows that any day of it serves to name the month.
  const middle = dayjs(`${month}-15`, "YYYY-MM-DD");
  const weeks = generateWeeks(middle, middle.date(10));
  const days = weeks.flat();
  expect(weeks.map((week) => week.length)).toEqual(Array(count).fill(7));
  expect([days[0], days[days.length - 1]].map(({ date }) => date.format("YYYY-MM-DD"))).toEqual([first, last]);
  expect(days.filter(({ isCurrentMonth }) => isCurrentMonth)).toHaveLength(middle.daysInMonth());
  expect(days.filter(({ isSelected }) => isSelected).map(({ date }) => date.date())).toEqual([10]);
});
