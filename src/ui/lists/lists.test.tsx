/*
 * Checks the list components through what a user or a screen reader meets: roles, spoken names,
 * states and texts. Most tests render a component in the app's frame, press something and count
 * the calls. Some then render again with other props in the same place, so the second half also
 * covers an update of a mounted component.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { formatLabel } from "../../app/base/formatLabel";
import { renderInApp } from "../../testing/renderInApp";
import { IconNames } from "../theme/IconNames";
import { ExpandableDropdown } from "./ExpandableDropdown";
import { ListItem } from "./ListItem";
import { ListItemWithButton } from "./ListItemWithButton";
import { MenuItem } from "./MenuItem";
import { RadioMenuItem } from "./RadioMenuItem";
import { SelectorButton } from "./SelectorButton";
import { StripesFlatList } from "./StripesFlatList";

/**
 * The value is the place in the array, so "25 miles" has the value 2.
 */
const items = ["5 miles", "10 miles", "25 miles"].map((label, value) => ({ label, value }));

test("a drop-down opens in place, closes on a choice and then reports it", () => {
  // Takes two entries per choice: the item's value, and how many "25 miles" texts are on screen
  // while the callback runs.
  const seen: unknown[] = [];
  const dropdown = (selectedLabel?: string) => (
    <ExpandableDropdown
      dropDownAccessibilityLabel="Distance."
      items={items}
      onPressItem={(item) => seen.push(item.value, screen.queryAllByText("25 miles").length)}
      placeholder="Select"
      selectedLabel={selectedLabel}
    />
  );
  renderInApp(dropdown());
  fireEvent.press(screen.getByRole("combobox", { name: "Distance. Currently selected: Select", expanded: false }));
  expect(screen.getByRole("combobox", { expanded: true })).toBeOnTheScreen();
  // The outer act holds back the redraw until the press has been handled in full.
  act(() => fireEvent.press(screen.getByRole("button", { name: "25 miles. 3 of 3", selected: false })));
  // The value is 2, and the item's text was still drawn once when the callback ran. After act it
  // is gone.
  expect(seen).toEqual([2, 1]);
  expect(screen.queryByText("25 miles")).toBeNull();

  // The drop-down shows a choice only when its parent hands the label back, so the test plays the
  // parent here.
  screen.rerender(dropdown("25 miles"));
  fireEvent.press(screen.getByRole("combobox", { name: "Distance. Currently selected: 25 miles" }));
  expect(screen.getByRole("button", { name: "25 miles. 3 of 3", selected: true })).toBeOnTheScreen();
});

test("a line that can't be pressed still has working icons", () => {
  const onPress = jest.fn();
  const onPressIconLeft = jest.fn();
  const onPressIconRight = jest.fn();
  // It is given both a right icon and a componentRight, to show that the icon takes the place of
  // the other.
  const line = (isSelfPressable: boolean) => (
    <ListItem
      componentRight={<Text>Instead</Text>}
      iconLeft={IconNames.CALL}
      iconRight={IconNames.DELETE_ICON}
      isSelfPressable={isSelfPressable}
      onPress={onPress}
      onPressIconLeft={onPressIconLeft}
      onPressIconRight={onPressIconRight}
      title="Pharmacy"
    />
  );
  // Counts the presses in the order line, left icon, right icon.
  const calls = () => [onPress, onPressIconLeft, onPressIconRight].map(({ mock }) => mock.calls.length);
  renderInApp(line(false));
  expect(screen.root.props.onClick).toBeUndefined(); // what makes a view react to a press
  fireEvent.press(screen.getByRole("button", { name: "Pharmacy" }));
  fireEvent.press(screen.getByRole("button", { name: "Double tap to select" }));
  // Both icons have reported their press, and neither press has reached the line.
  expect(calls()).toEqual([0, 1, 1]);
  expect(screen.queryByText("Instead")).toBeNull();
  screen.rerender(line(true));
  fireEvent.press(screen.root);
  // Only the first count has grown: a press on the line doesn't set off its icons.
  expect(calls()).toEqual([1, 1, 1]);
});

test("a result's button says what it selects", () => {
  const onPressButton = jest.fn();
  renderInApp(
    <ListItemWithButton buttonLabel="Select" onPressButton={onPressButton} subText={["Atlanta"]} title="Dr. Lee" />,
  );
  // The spoken name joins the button's label and the title, so that several "Select" buttons can
  // be told apart.
  fireEvent.press(screen.getByRole("button", { name: "Select Dr. Lee" }));
  expect(onPressButton).toHaveBeenCalledTimes(1);
  expect(screen.getByText("Atlanta")).toBeOnTheScreen();
});

test("a disabled selector button takes no presses", () => {
  const onPress = jest.fn();
  renderInApp(<SelectorButton isDisabled onPress={onPress} title="Select" />);
  fireEvent.press(screen.getByRole("button", { name: "Select", disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
});

test("a radio line is chosen by its mark", () => {
  const onPress = jest.fn();
  renderInApp(<RadioMenuItem isSelected={false} label="Español" onPress={onPress} />);
  // No accessibilityLabel is given, so the label itself follows the state in the mark's name.
  fireEvent.press(screen.getByRole("radio", { name: "not selected. Español" }));
  // One call shows that a press on the mark doesn't also run the handler of the line around it.
  expect(onPress).toHaveBeenCalledTimes(1);
  // The label is an H4, yet it must not be announced as a heading.
  expect(screen.queryByRole("header")).toBeNull();
});

describe("a striped list", () => {
  const data = ["One", "Two", "Three"].map((title) => ({ title, value: `${title}!` }));
  // Looks at the direct children of the list's root, which are its lines, and searches their props
  // for the stripe colour of the test's colour schema.
  const shadedLines = () =>
    screen.toJSON()?.children?.map((line: { props: object }) => JSON.stringify(line.props).includes("#eeeeee"));

  test("shades every other line", () => {
    renderInApp(<StripesFlatList additionalRowStyles={{ 0: { fontWeight: "bold" } }} data={data} />);
    expect(shadedLines()).toEqual([true, false, true]);
    expect(screen.getByText("One!")).toHaveStyle({ fontWeight: "bold" });
    expect(screen.getByText("Two!")).not.toHaveStyle({ fontWeight: "bold" });

    // The two lines left have the places 0 and 1. With alternateStripes the odd places are shaded,
    // hence false and then true.
    screen.rerender(<StripesFlatList alternateStripes data={data.slice(1)} />);
    expect(shadedLines()).toEqual([false, true]);
  });
});

test("a menu item's subtext may hold elements", () => {
  renderInApp(<MenuItem subtext={formatLabel("You have %1 now", <Text>2 orders</Text>)} title="Orders" />);
  // The title and the subtext follow each other without a space, and the element stands where %1
  // was.
  expect(screen.getByRole("button")).toHaveTextContent("OrdersYou have 2 orders now");
});
