/*
 * Renders fields, check boxes and radio groups and checks what a screen reader finds and what the
 * callbacks receive. The cases share the mocks, the timer mode and the widget language, so the
 * hook after each case puts all three back.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { accessibility } from "../../platform/accessibility";
import { widgetLanguage } from "../../platform/locale/widgetLanguage";
import { CheckBox, Field, Radio } from "..";

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  // The language lives outside the components. Without this reset, a case that runs after the
  // Spanish one would look for English names and meet Spanish ones.
  act(() => widgetLanguage.next("en"));
});

test("a screen reader meets a field's label as its check box; a disabled field stops the label only", () => {
  const onPress = jest.fn();
  const field = (checked: boolean, disabled?: boolean) => (
    <Field disabled={disabled} label="Remind me" type="checkbox">
      <CheckBox checked={checked} onPress={() => onPress(checked)} testID="box" />
    </Field>
  );
  render(field(false));
  screen.rerender(field(true));
  // Only one of the two is exposed: the box itself is hidden here, which is why its test ID needs
  // `includeHiddenElements` below.
  expect(screen.getAllByRole("checkbox")).toHaveLength(1);
  fireEvent.press(screen.getByRole("checkbox", { checked: true, name: "Remind me" }));
  expect(onPress.mock.calls).toEqual([[true]]);

  screen.rerender(field(false, true));
  fireEvent.press(screen.getByRole("checkbox", { disabled: true }));
  fireEvent.press(screen.getByTestId("box", { includeHiddenElements: true }));
  // The press on the label added nothing, while the press on the box added `false`.
  expect(onPress.mock.calls).toEqual([[true], [false]]);
});

test("a check box in a field without a label stays within reach", () => {
  render(
    <Field>
      <CheckBox accessibilityLabel="Remind me" />
    </Field>,
  );
  expect(screen.getByRole("checkbox", { name: "Remind me" })).toBeOnTheScreen();
});

test("an error takes the screen reader when it appears, not when its text changes", async () => {
  jest.useFakeTimers();
  jest.spyOn(accessibility, "isScreenReaderEnabled").mockResolvedValue(true);
  const focus = jest.spyOn(accessibility, "focus");
  render(<Field label="Phone" />);
  const calls = [];
  for (const errorMessage of ["", "Too short", "Too long"]) {
    screen.rerender(<Field errorMessage={errorMessage} label="Phone" />);
    await jest.advanceTimersByTimeAsync(500);
    calls.push(focus.mock.calls.length);
  }
  // An empty message counts as no error. The first real one brings the focus calls to 2, and its
  // replacement adds none.
  expect(calls).toEqual([0, 2, 2]);
});

test("radio values compare by content, and options say their place in the member's language", () => {
  const onValueChange = jest.fn();
  const items = ["Mañana", "Tarde", "Noche"].map((label, id) => ({ label, value: { id } }));
  render(<Radio items={items} onValueChange={onValueChange} value={{ id: 1 }} />);
  act(() => widgetLanguage.next("es"));
  expect(screen.getByRole("radio", { checked: true })).toHaveAccessibleName("Tarde, 2 de 3");
  fireEvent.press(screen.getByTestId("radio:Noche"));
  // The callback gets the item's value and its index. `{ id: 1 }` above is a new object, so
  // comparing by reference would check no radio.
  expect(onValueChange.mock.calls).toEqual([[{ id: 2 }, 2]]);
});
