import { fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderInApp } from "../../testing/renderInApp";
import { DropDown } from "./DropDown";
import { Selector } from "./Selector";

const items = [
  { id: 1, label: "Ann", value: 7 },
  { id: 2, label: "Ben", value: 8 },
  { id: 3, label: "Cy", value: 8 },
];

test("a drop-down hands over the first item with the picked value", () => {
  const onChange = jest.fn();
  renderInApp(<DropDown items={items} onChange={onChange} value={7} />);
  fireEvent(screen.getByLabelText("Select Option"), "valueChange", "8", 2);
  fireEvent(screen.getByLabelText("Select Option"), "valueChange", "9", 0);
  expect(onChange.mock.calls).toEqual([[items[1]]]);
});

test("a drop-down shows the item that its owner names", () => {
  const pair = items.slice(0, 2);
  renderInApp(<DropDown items={pair} onChange={() => {}} value={8} />);
  expect(screen.getByLabelText("Select Option").props).toMatchObject({ enabled: true, selected: 1 });
  screen.rerender(<DropDown isDisabled items={pair} onChange={() => {}} value={7} />);
  expect(screen.getByLabelText("Select Option").props).toMatchObject({ enabled: false, selected: 0 });
});

test.each([undefined, "", 9])("with the value %p a drop-down shows that nothing is chosen", (value) => {
  const onChange = jest.fn();
  renderInApp(<DropDown items={items.slice(0, 1)} onChange={onChange} placeholder="Select date" value={value} />);
  const picker = screen.getByLabelText("Select Option");
  expect(picker.props).toMatchObject({ items: [{ label: "Select date" }, { label: "Ann" }], selected: 0 });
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
  fireEvent.press(screen.getByRole("button", { name: "Card", selected: true }));
  fireEvent.press(screen.getByRole("button", { name: "Bank", selected: false }));
  expect(onPress.mock.calls).toEqual([
    [0, "Card"],
    [1, "Bank"],
  ]);
});
