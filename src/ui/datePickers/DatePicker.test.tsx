/*
 * Drives the date field through typing and through a mocked platform dialog, and checks what the
 * owner hears and what the field shows. The mock draws nothing but keeps the props of its latest
 * render, so a test can play the dialog by calling onChange or onFailure on them. Those calls
 * change state outside an event, which is why they are wrapped in act.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { onIPhone } from "../../testing/onIPhone";
import { renderInApp } from "../../testing/renderInApp";
import { DatePicker } from "./DatePicker";

/**
 * The name has to begin with "mock", since jest lifts jest.mock above the imports and lets its
 * factory use outer variables with that prefix.
 */
let mockDialog: { onChange(date: Date): void; onFailure(failure: object): void; value: Date } | undefined;
jest.mock("../../platform/datePicker", () => ({
  DatePicker: (props: object) => {
    mockDialog = props as typeof mockDialog;
    return null;
  },
}));

const onChange = jest.fn();
const field = () => screen.getByLabelText("Date of birth");
const openDialog = () => fireEvent.press(screen.getByRole("button", { name: "Select Date" }));

beforeEach(() => onChange.mockClear());

// A full, real date is reported twice: once as typed text and once after the strict parse accepts
// it. February 30, a month without its leading zero and a two-digit year fail the parse and are
// reported once.
test.each([
  ["02/28/1990", 2],
  ["02/30/1990", 1],
  ["2/28/1990", 1],
  ["02/28/19", 1],
])("typing %s tells the owner %d times", (text, times) => {
  renderInApp(<DatePicker accessibilityLabel="Date of birth" onChange={onChange} />);
  fireEvent.changeText(field(), text);
  expect(onChange.mock.calls).toEqual(Array(times).fill([text]));
  expect(field().props.value).toBe(text);

  openDialog();
  // Text that failed to parse leaves the dialog on its default date, so the year is 1990 for the
  // valid row alone.
  expect(mockDialog?.value.getFullYear() === 1990).toBe(times === 2);
});

test("the dialog starts from the given date and sets the field", () => {
  const selectedDate = new Date(1990, 0, 31);
  const maxDate = new Date(2020, 0, 1);
  renderInApp(
    <DatePicker accessibilityLabel="Date of birth" maxDate={maxDate} onChange={onChange} selectedDate={selectedDate} />,
  );
  openDialog();
  expect(mockDialog).toMatchObject({ maximumDate: maxDate, value: selectedDate });
  fireEvent(field(), "changeText", "03/0");
  onChange.mockClear();
  act(() => mockDialog?.onChange(new Date(1990, 2, 5)));
  expect(onChange.mock.calls).toEqual([["03/05/1990"]]);
  expect(field().props.value).toBe("03/05/1990");
});

test("a dialog that can't be opened is logged and can be tried again", () => {
  const { appContext } = renderInApp(<DatePicker accessibilityLabel="Date of birth" onChange={onChange} />);
  openDialog();
  act(() => mockDialog?.onFailure({ code: "E1", message: "No activity" }));
  expect(appContext.logger.warn).toHaveBeenCalledWith("Cannot open android date picker, error code E1", {
    message: "No activity",
  });
  expect(onChange).not.toHaveBeenCalled();

  // With the captured props cleared, the render caused by typing would fill them again if the
  // dialog were still mounted.
  mockDialog = undefined;
  fireEvent.changeText(field(), "03/0");
  expect(mockDialog).toBeUndefined();
  openDialog();
  expect(mockDialog).toBeDefined();
});

describe("on an iPhone", () => {
  onIPhone();
  const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

  test("the wheel and the steps by a day keep the sheet open, within the limits", () => {
    renderInApp(<DatePicker accessibilityLabel="Date of birth" maxDate={new Date(1990, 2, 1)} onChange={onChange} />);
    openDialog();
    act(() => mockDialog?.onChange(new Date(1990, 2, 1)));
    press("Change date back by one day");
    press("Change date forward by one day");
    press("Change date forward by one day");
    // The wheel gives March 1, the step back February 28 (1990 has no leap day), and the first
    // step forward March 1 again. The second step forward would pass maxDate, so its button is
    // disabled and adds no call.
    expect(onChange.mock.calls).toEqual([["03/01/1990"], ["02/28/1990"], ["03/01/1990"]]);
    press("Done");
    expect(screen.queryByText("Done")).toBeNull();
    expect(field().props.value).toBe("03/01/1990");
  });
});
