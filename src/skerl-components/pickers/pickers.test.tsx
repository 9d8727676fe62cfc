/*
 * Tests the select, the looping wheel, the time parser and the time picker through what a user
 * does and what the owner hears. Scrolling is simulated by events, and the wheel's own moves are
 * read from the calls of a mocked `scrollTo`. Offsets are turned into row numbers, so the
 * expectations read as rows.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { ScrollView } from "react-native";
import { accessibility } from "../../platform/accessibility";
import { Field, Select, TimePicker, timeParser, WheelPicker } from "..";
import { scale } from "../theme/scale";

/**
 * The first item's two labels differ, so a test can tell the closed field ("AM") from the row
 * ("Morning").
 */
const items = [
  { inputLabel: "AM", label: "Morning", value: 1 },
  { label: "Evening", value: 2 },
];

// Undoes the spies, so a simulated screen reader doesn't reach the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * Holds the value as a real owner would, since `Select` doesn't store a choice. `Field` adds the
 * label whose press opens the picker.
 */
function Owner({ disabled }: { disabled?: boolean }) {
  const [value, setValue] = useState<number>();
  return (
    <Field label="When">
      <Select disabled={disabled} items={items} onValueChange={setValue} pickerTitle="Time" value={value} />
    </Field>
  );
}

describe("a select", () => {
  const getField = () => screen.getByRole("spinbutton", { name: "Time" });

  test("opens by its field's label, takes an item and gives it up for the placeholder", () => {
    render(<Owner />);
    fireEvent.press(screen.getByText("When"));
    fireEvent.press(screen.getByLabelText("Morning"));
    expect(getField()).toHaveAccessibilityValue({ text: "AM" });
    fireEvent.press(screen.getByLabelText("Select an item..."));
    fireEvent.press(screen.getByRole("button", { name: "Done" }));
    // The visible text sits in a part hidden from accessibility, which queries may skip unless
    // told otherwise.
    expect(screen.getByTestId("selectInput", { includeHiddenElements: true })).toHaveTextContent("Select an item...");
    expect(screen.queryByTestId("wheelPicker")).toBeNull();
  });

  test("stays closed while disabled", () => {
    // Tries both ways in: the label, which goes through the handle, and the field itself.
    render(<Owner disabled />);
    fireEvent.press(screen.getByText("When"));
    fireEvent.press(getField());
    expect(screen.queryByTestId("wheelPicker")).toBeNull();
  });

  test("without a placeholder reports its first item once", () => {
    const onValueChange = jest.fn();
    // Each call builds new items and a new handler while the value stays undefined. A report that
    // depended on their identity would come twice.
    const select = () => (
      <Select items={[...items]} onValueChange={(...all) => onValueChange(...all)} placeholder={null} />
    );
    render(select());
    screen.rerender(select());
    expect(onValueChange.mock.calls).toEqual([[1, 0]]);
  });

  test("asks the user of a screen reader to confirm, and closes at the second activation", async () => {
    jest.spyOn(accessibility, "isScreenReaderEnabled").mockResolvedValue(true);
    const announce = jest.spyOn(accessibility, "announce");
    render(<Owner />);
    fireEvent.press(getField());
    // The asynchronous `act` waits for the query about the screen reader to settle. At first 2
    // differs from the undefined value, so the select announces; the second time it equals the
    // value, so the picker closes.
    await act(async () => fireEvent(screen.getByLabelText("Evening"), "accessibilityAction"));
    expect(announce).toHaveBeenCalledWith("activate again to confirm selection");
    await act(async () => fireEvent(screen.getByLabelText("Evening"), "accessibilityAction"));
    expect(screen.queryByTestId("wheelPicker")).toBeNull();
  });
});

describe("a looping wheel of twelve", () => {
  // Three copies make rows 0 to 35, of which 12 to 23 are the middle one: value 3 stands at row
  // 15.
  const twelve = Array.from({ length: 12 }, (_, value) => ({ label: `No. ${value}`, value }));
  const onValueChange = jest.fn();
  const wheel = (value: number) => <WheelPicker items={twelve} loop onValueChange={onValueChange} value={value} />;
  const send = (event: string, row = 0) =>
    fireEvent(screen.UNSAFE_getByType(ScrollView), event, { nativeEvent: { contentOffset: { y: row * scale(33) } } });
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);
  // Rounding removes the error that dividing scaled heights may leave.
  const getMoves = () => scrollTo.mock.calls.map(([to]) => Math.round((to as { y: number }).y / scale(33)));

  beforeEach(() => {
    jest.clearAllMocks();
    render(wheel(3));
  });

  // Value 5 lies at 12 + 5 = 17. Coming to rest there is the wheel's own doing and no choice of
  // the user.
  test("follows its owner without a report", () => {
    screen.rerender(wheel(5));
    send("momentumScrollEnd", 17);
    expect(getMoves()).toEqual([17]);
    expect(onValueChange).not.toHaveBeenCalled();
  });

  // The new value arrives during the drag and must not pull the wheel away. It rests at row 16,
  // which is item 16 - 12 = 4.
  test("stays under the finger, and reports the row that it rests on after a turn back", () => {
    send("scrollBeginDrag");
    screen.rerender(wheel(5));
    for (const row of [16, 17, 16]) send("scroll", row);
    send("scrollEndDrag");
    send("momentumScrollEnd", 16);
    expect(getMoves()).toEqual([]);
    expect(onValueChange.mock.calls).toEqual([[4, 16]]);
  });

  // While scrolling, rows 10 and 26 are left alone, but 9 jumps to 21 and 27 to 15, one copy of
  // twelve rows away. At rest row 11 moves as well, to 23, and that row is the one reported.
  test("returns to its middle copy near either end and at rest", () => {
    send("scrollBeginDrag");
    send("scrollEndDrag");
    for (const row of [10, 9, 26, 27]) send("scroll", row);
    send("momentumScrollEnd", 11);
    expect(getMoves()).toEqual([21, 15, 23]);
    expect(onValueChange.mock.calls).toEqual([[11, 23]]);
  });
});

// The parser checks the form and not the range: "19:75 AM" passes, while small letters, a minute
// of one digit or a stray space are refused.
test.each<[string | undefined, object | undefined]>([
  ["12:30 PM", { amPm: "PM", hours: "12", minutes: "30" }],
  ["19:75 AM", { amPm: "AM", hours: "19", minutes: "75" }],
  ...["12:30 pm", "1:5 PM", "112:30 PM", "1:30  PM", " 1:30 PM", "1:30 PM ", undefined].map(
    (text): [string | undefined, undefined] => [text, undefined],
  ),
])("timeParser(%j)", (text, parts) => expect(timeParser(text)).toEqual(parts));

// The hour and minute wheels loop, so each text occurs three times and the first is pressed. "7"
// alone reports nothing; "05" completes the time with the initial PM. "soon" leaves it as it was,
// and "8:15 AM" is reported back although the owner sent it.
test("a time picker reports nothing until hour and minute are set, and ignores a value that is no time", () => {
  const onValueChange = jest.fn();
  const picker = (value?: string) => <TimePicker onValueChange={(time) => onValueChange(time)} value={value} />;
  render(picker());
  fireEvent.press(screen.getAllByText("7")[0]);
  expect(onValueChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getAllByText("05")[0]);
  screen.rerender(picker("soon"));
  screen.rerender(picker("8:15 AM"));
  expect(onValueChange.mock.calls).toEqual([["7:05 PM"], ["8:15 AM"]]);
});
