/*
 * Renders the fields and the calendar and works them through their spoken names, as a screen
 * reader's user would. The cases cover when a required field is checked, which days can be chosen,
 * and the Spanish names. A `maxDate` in the past fixes the month that opens, whatever day the
 * tests run.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { DateField, DatePicker, TextField } from "..";

/**
 * `getByRole` throws unless exactly one button matches, so each press also proves that the button
 * is there.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole("button", { name }));

test("a required field is checked once when asked, and then at every change", () => {
  const onValidation = jest.fn();
  const field = (doValidation: boolean) => (
    <TextField
      doValidation={doValidation}
      errorLabel="Required"
      isValidationRequired
      onValidation={onValidation}
      title="Doctor"
      value=""
    />
  );
  render(field(false));
  expect(screen.queryByText("Required")).toBeNull();
  // The second true must not check again, which the single `[false]` in the list of calls
  // confirms.
  for (const doValidation of [true, false, true]) screen.rerender(field(doValidation));
  expect(screen.getByText("Required")).toBeOnTheScreen();

  // `value` stays "" here, so the error can only go because the typed text itself is checked.
  fireEvent.changeText(screen.getByLabelText("Doctor"), "A");
  expect(screen.queryByText("Required")).toBeNull();
  expect(onValidation.mock.calls).toEqual([[false], [true]]);
});

test("a date field takes an allowed day from its calendar and drops its error", () => {
  const onSelectDate = jest.fn();
  render(
    <DateField
      datePickerButton="Select"
      doValidation
      errorLabel="Required"
      icon={{ uri: "calendar.png" }}
      isValidationRequired
      maxDate="2024-04-02"
      minDate="2024-03-10"
      onSelectDate={onSelectDate}
    />,
  );
  press("Calendar, choose a date");
  // One day after `maxDate`. March 9 below is one day before `minDate`, so pressing it selects
  // nothing and "Select" stays without effect.
  expect(screen.getByRole("button", { name: /APRIL 3,/ })).toBeDisabled();
  press(/previous month/);
  press(/MARCH 9,/);
  press("Select");
  expect(onSelectDate).not.toHaveBeenCalled();

  // `minDate` itself can be chosen.
  press("SUNDAY, MARCH 10, 2024");
  press("Select");
  expect(onSelectDate.mock.calls).toEqual([["03/10/2024"]]);
  expect(screen.queryByText(/MARCH|Required/)).toBeNull();
});

test("the Spanish calendar has its own names, starts on Monday and shows one month only", () => {
  render(<DatePicker language="ES" maxDate="2024-09-30" onClose={jest.fn()} onSelectDate={jest.fn()} />);
  expect(screen.getByRole("header", { name: "Septiembre 2024" })).toBeOnTheScreen();
  // The lists in `languages` start with Sunday, "DLMMJVS"; from Monday on, that reads "LMMJVSD".
  const initials = screen.getAllByText(/^[A-Z]$/, { includeHiddenElements: true });
  expect(initials.map(({ props }) => props.children).join("")).toBe("LMMJVSD");
  // September has 30 days, so a higher count would mean days of a neighbouring month.
  expect(screen.getAllByRole("button", { name: / de 2024$/ })).toHaveLength(30);
});
