/*
 * Drives both date pickers through accessible names, as a screen reader user would, and checks
 * which days reach `onSelectDate` and which stay marked. The widget language is shared by the
 * tests, so it is put back after each one.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { widgetLanguage } from "../../platform/locale/widgetLanguage";
import { DatePicker, ExpandableDatePicker } from "..";

/**
 * A string must match the whole name, a pattern only a part. The query throws unless exactly one
 * button matches.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole("button", { name }));
/**
 * Takes in every button on screen, so it lists days alone only while the arrows are hidden.
 */
const getDays = () => screen.getAllByRole("button").map(({ props }) => props.accessibilityLabel);

// Wrapped in `act` because a calendar that is still mounted may render again when the language
// changes.
afterEach(() => act(() => widgetLanguage.next("en")));

// The first "Select" comes before any press on a day and must give nothing, although March 14 is
// marked. April 3 lies past `maxDate`, so the second "Select" still hands over April 2.
test("with its button a date picker hands over the last allowed day that was pressed, and nothing before", () => {
  const onSelectDate = jest.fn();
  render(
    <DatePicker
      buttonText="Select"
      maxDate="2024-04-02"
      onSelectDate={onSelectDate}
      selectedDate={{ "2024-03-14": {} }}
      showActionButton
    />,
  );
  press("Select");
  press(/March 20,/);
  press("Next month");
  press(/April 2,/);
  press(/April 3,/);
  press("Select");
  expect(onSelectDate.mock.calls).toEqual([["2024-04-02"]]);
});

test("without it the day is handed over at once and is the only one marked, in Spanish too", () => {
  const onSelectDate = jest.fn();
  widgetLanguage.next("es");
  render(<DatePicker onSelectDate={onSelectDate} selectedDate={{ "2024-03-14": { selected: true } }} />);
  expect(screen.getByRole("header")).toHaveTextContent("Marzo de 2024");
  press(/ 20 de marzo/);
  expect(screen.getByRole("button", { selected: true })).toHaveAccessibleName("miércoles, 20 de marzo de 2024");
  expect(onSelectDate.mock.calls).toEqual([["2024-03-20"]]);
});

// With weeks that start on Thursday, March 27 ends the week before `minDate`, which has no day to
// choose, so the strip must move on to March 28. The other two dates are the first and last day of
// that same week.
test.each(["2024-03-27", "2024-03-28", "2024-04-03"])(
  "the strip for %s holds the seven days that can be chosen",
  (day) => {
    const onSelectDate = jest.fn();
    render(
      <ExpandableDatePicker
        firstDay={4}
        hideArrows
        maxDate="2024-04-03"
        minDate="2024-03-28"
        monthFormat=" "
        onSelectDate={onSelectDate}
        selectedDate={{ [day]: {} }}
      />,
    );
    const days = getDays();
    expect([days.length, days[0], days[6]]).toEqual([7, "Thursday, March 28, 2024", "Wednesday, April 3, 2024"]);
    expect(screen.queryByRole("header")).toBeNull();
    press(/April 1,/);
    expect(onSelectDate.mock.calls).toEqual([["2024-04-01"]]);
    // The press was reported, but `selectedDate` is unchanged, so the mark must not have moved.
    expect(screen.getByRole("button", { name: /April 1,/ })).not.toBeSelected();
  },
);
