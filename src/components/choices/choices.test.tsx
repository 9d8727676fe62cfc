/*
 * Checks the choice controls as a screen reader meets them: found by role, name and state, then
 * pressed or adjusted. Callbacks are mocks whose calls are compared in full, so a missing or extra
 * report fails too. The select list is tested in both of its forms, with the platform switched for
 * one test.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Platform } from "react-native";
import { Picker } from "../../platform/picker";
import { CheckBox, RadioButton, SelectList, Selector, Slider, SpecialToggle, Switch, SwitchWithLabel } from "..";

/**
 * The one prop that the table passes to every control. The other props are fixed in each row.
 */
type Control = { onPress: () => void };

// Also puts back the platform that the iOS test replaces, so that the tests after it don't run as
// iOS.
afterEach(() => jest.restoreAllMocks());

// Each row gives a role, the spoken name and a component. The names differ because some controls
// add their state to them, as in "selected Walk" and "Walk, on".
test.each([
  ["checkbox", "Walk", (props: Control) => <CheckBox {...props} isChecked label="Walk" />],
  ["radio", "Walk", (props: Control) => <RadioButton {...props} label="Walk" selected />],
  ["radio", "selected Walk", (props: Control) => <SpecialToggle {...props} content="Walk" selected />],
  ["switch", "Walk, on", (props: Control) => <Switch {...props} accessibilityLabel="Walk" value />],
  ["switch", "Walk", (props: Control) => <SwitchWithLabel {...props} label="Walk" value />],
])("a %s named %s tells its state and reports a press", (role, name, Widget) => {
  const onPress = jest.fn();
  render(<Widget onPress={onPress} />);
  fireEvent.press(screen.getByRole(role, { checked: true, name }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("a disabled row says that it isn't linked and takes no press", () => {
  const onPress = jest.fn();
  render(<SwitchWithLabel disabled label="Steps" onPress={onPress} />);
  // The query itself is an assertion: it throws unless the row is both disabled and described as
  // "Not Linked".
  fireEvent.press(screen.getByRole("switch", { disabled: true, value: { text: "Not Linked" } }));
  expect(onPress).not.toHaveBeenCalled();
});

test("a selector marks its tab and reports the pressed one", () => {
  const onTabPress = jest.fn();
  render(<Selector onTabPress={onTabPress} selectedIndex={1} values={["Week", "Month"]} />);
  expect(screen.getByRole("tab", { selected: true })).toHaveTextContent("Month");
  fireEvent.press(screen.getByRole("tab", { name: "Week" }));
  expect(onTabPress.mock.calls).toEqual([[0]]);
});

describe("a select list", () => {
  // The array index becomes the value, so "Week" has the falsy value 0 and must still be picked.
  const items = ["Week", "Month"].map((label, value) => ({ label, value }));

  test("shows its placeholder until an item is picked, the first one included", () => {
    const onSelectItem = jest.fn();
    render(<SelectList items={items} onSelectItem={onSelectItem} placeholder="Choose" />);
    // A function rather than a constant, so that the options are read anew after the pick.
    const labels = () => screen.UNSAFE_getByType(Picker).props.options.map(({ label }: { label: string }) => label);
    expect(labels()).toEqual(["Choose", "Week", "Month"]);
    // Calls the picker's onChange with a label, as a real pick would. No selectedItem is passed
    // back, so the placeholder goes away through the list's own state.
    fireEvent(screen.UNSAFE_getByType(Picker), "change", "Week", 1);
    expect(onSelectItem.mock.calls).toEqual([[items[0]]]);
    expect(labels()).toEqual(["Week", "Month"]);
    expect(screen.getByLabelText("Press to select a new option. Currently selected: Week")).toBeOnTheScreen();
  });

  test("on iOS steps through its items with arrows that stop at the ends", () => {
    jest.replaceProperty(Platform, "OS", "ios");
    const onSelectItem = jest.fn();
    render(<SelectList items={items} onSelectItem={onSelectItem} />);
    fireEvent.press(screen.getByRole("spinbutton"));
    // Starting with no choice, Previous lands on "Week", the first Next on "Month", and the second
    // stays there but reports it again. Done then closes the panel.
    for (const name of ["Select Previous", "Select Next", "Select Next", "Done"]) {
      fireEvent.press(screen.getByRole("button", { name }));
    }
    expect(onSelectItem.mock.calls.map(([{ label }]) => label)).toEqual(["Week", "Month", "Month"]);
    expect(screen.queryByText("Done")).toBeNull();
  });
});

test("a screen reader moves a slider in whole values up to its end", () => {
  const onValueChange = jest.fn();
  render(<Slider maximumValue={5} minimumValue={1} onValueChange={onValueChange} value={4} />);
  // The value prop stays at 4 throughout, so the slider has to remember its own value: 4 goes to
  // 5, stays at 5 at the end, and returns to 4. The step at the end is reported as well.
  for (const actionName of ["increment", "increment", "decrement"]) {
    fireEvent(screen.getByRole("adjustable"), "accessibilityAction", { nativeEvent: { actionName } });
  }
  expect(onValueChange.mock.calls).toEqual([[5], [5], [4]]);
});
