/*
 * Checks the choosing controls from outside, by firing the events of the picker or pressing
 * buttons and comparing what reaches the owner's callbacks. The owner is played by rerender: until
 * a test passes a new value, the control has to go on showing the old one. The first tests see the
 * picker drawn in place, while the iPhone block goes through the field and its sheet.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Picker } from "../../platform/picker";
import { onIPhone } from "../../testing/onIPhone";
import { renderInApp } from "../../testing/renderInApp";
import { DropDown } from "./DropDown";
import { Selector } from "./Selector";

/**
 * Ben and Cy share the value 8 on purpose, to show which of two equal values is handed over.
 */
const items = [
  { id: 1, label: "Ann", value: 7 },
  { id: 2, label: "Ben", value: 8 },
  { id: 3, label: "Cy", value: 8 },
];

test("a drop-down hands over the first item with the picked value", () => {
  const onChange = jest.fn();
  renderInApp(<DropDown items={items} onChange={onChange} value={7} />);
  // The event carries index 2, which would be Cy, yet Ben is expected: the text "8" decides and
  // the first match wins. The "9" belongs to no item, so it must not add a second call.
  fireEvent(screen.getByLabelText("Select Option"), "valueChange", "8", 2);
  fireEvent(screen.getByLabelText("Select Option"), "valueChange", "9", 0);
  expect(onChange.mock.calls).toEqual([[items[1]]]);
});

test("a drop-down shows the item that its owner names", () => {
  // Without Cy the values are unique, so the selected index follows from the value alone: 8 is at
  // 1 and 7 at 0.
  const pair = items.slice(0, 2);
  renderInApp(<DropDown items={pair} onChange={() => {}} value={8} />);
  expect(screen.getByLabelText("Select Option").props).toMatchObject({ enabled: true, selected: 1 });
  screen.rerender(<DropDown isDisabled items={pair} onChange={() => {}} value={7} />);
  expect(screen.getByLabelText("Select Option").props).toMatchObject({ enabled: false, selected: 0 });
});

// Missing, empty and unknown are the three ways to match no item; 9 is unknown because the list
// holds just Ann with 7.
test.each([undefined, "", 9])("with the value %p a drop-down shows that nothing is chosen", (value) => {
  const onChange = jest.fn();
  renderInApp(<DropDown items={items.slice(0, 1)} onChange={onChange} placeholder="Select date" value={value} />);
  const picker = screen.getByLabelText("Select Option");
  expect(picker.props).toMatchObject({ items: [{ label: "Select date" }, { label: "Ann" }], selected: 0 });
  // Picking the placeholder must stay silent, so the one call expected below comes from Ann's "7".
  fireEvent(picker, "valueChange", picker.props.items[0].value, 0);
  fireEvent(picker, "valueChange", "7", 1);
  expect(onChange.mock.calls).toEqual([[items[0]]]);
});

test("another element may stand in for a drop-down", () => {
  renderInApp(<DropDown androidComponent={<Text>Calendar</Text>} items={items} onChange={() => {}} />);
  expect(screen.getByText("Calendar")).toBeOnTheScreen();
  expect(screen.queryByLabelText("Select Option")).toBeNull();
});

test("a selector reports every press and marks what its owner says", () => {
  const onPress = jest.fn();
  renderInApp(<Selector activeIndex={0} labels={["Card", "Bank"]} onPress={onPress} />);
  // activeIndex stays 0 throughout, so this press hits the button that is already active and must
  // be reported all the same.
  fireEvent.press(screen.getByRole("button", { name: "Card", selected: true }));
  fireEvent.press(screen.getByRole("button", { name: "Bank", selected: false }));
  expect(onPress.mock.calls).toEqual([
    [0, "Card"],
    [1, "Bank"],
  ]);
});

describe("on an iPhone", () => {
  onIPhone();
  const field = () => screen.getByRole("combobox", { name: "Member" });

  test("the field opens a wheel, whose turns count at once, until Done", () => {
    const [onChange, onClose] = [jest.fn(), jest.fn()];
    // The androidComponent is passed along to show that an iPhone ignores it: the combobox is
    // there nonetheless.
    const props = { androidComponent: <Text>Calendar</Text>, items: items.slice(0, 2), onChange, onClose };
    renderInApp(<DropDown {...props} placeholder="Choose" title="Member" />);
    expect(field()).toHaveAccessibilityValue({ text: "Choose" });
    fireEvent.press(field());
    // Fired on the Picker component itself, whose onChange takes the value as text. The change
    // counts before "Done" is pressed.
    fireEvent(screen.UNSAFE_getByType(Picker), "change", "8");
    expect(onChange.mock.calls).toEqual([[items[1]]]);

    // The owner takes over the 8 here. Without this step, onClose would report undefined, the
    // value it still had.
    screen.rerender(<DropDown {...props} displayValue="Ben" title="Member" value={8} />);
    fireEvent.press(screen.getByRole("button", { name: "Done" }));
    expect(onClose.mock.calls).toEqual([[8]]);
    expect(field()).toBeCollapsed();
    expect(field()).toHaveAccessibilityValue({ text: "Ben" });
  });

  test("a disabled one stays closed", () => {
    renderInApp(<DropDown isDisabled items={items} onChange={() => {}} title="Member" />);
    // The press must neither open the sheet nor leave its "Done" button in the tree.
    fireEvent.press(field());
    expect(screen.queryByText("Done")).toBeNull();
  });
});
