/*
 * Renders the choice controls inside the app wrapper and checks them the way a screen reader meets
 * them, by role, spoken name and state. The controls take what they show from props, so a press is
 * expected to reach the owner's handler, and a changed look is expected after a rerender. Handlers
 * are jest mocks, and their recorded arguments are compared with the index, item, action or value
 * that the owner should receive.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderInApp } from "../../testing/renderInApp";
import { RadioButtonGroup } from "../radioButtonGroup";
import { IconNames } from "../theme/IconNames";
import { CheckBox } from "./CheckBox";
import { RadioButtonSelector } from "./RadioButtonSelector";
import { TagButtonGroup } from "./TagButtonGroup";
import { ToggleSwitch } from "./ToggleSwitch";

test("a radio group tells which option is active and leaves the choice to its owner", () => {
  const onPress = jest.fn();
  const options = ["Text", "Voice"];
  renderInApp(<RadioButtonGroup activeIndex={0} onPress={onPress} radioButtonItems={options} />);
  fireEvent.press(screen.getByRole("radio", { name: "not selected. Voice" }));
  expect(onPress).toHaveBeenCalledWith(1);
  // The press on Voice reported index 1, yet Text is still the selected one, because activeIndex
  // is still 0 and the group keeps no choice of its own.
  expect(screen.getByRole("radio", { name: "selected. Text" })).toBeOnTheScreen();
  // An option that is already active must still report its press, here with index 0.
  fireEvent.press(screen.getByText("Text"));
  expect(onPress).toHaveBeenLastCalledWith(0);

  screen.rerender(<RadioButtonGroup activeIndex={1} onPress={onPress} radioButtonItems={options} />);
  expect(screen.getByRole("radio", { name: "selected. Voice" })).toBeOnTheScreen();
});

test("a radio group draws what its owner wants for an option", () => {
  renderInApp(
    <RadioButtonGroup
      customButton={({ buttonInfo, index }) => <Text>{`${index} ${buttonInfo}`}</Text>}
      radioButtonItems={["Card"]}
    />,
  );
  // A custom button gets both the index and the item, and replaces the standard drawing entirely,
  // including its radio role.
  expect(screen.getByText("0 Card")).toBeOnTheScreen();
  expect(screen.queryByRole("radio")).toBeNull();
});

test("a card hands back its item and its action", () => {
  const onActionPress = jest.fn();
  const onRadioPress = jest.fn();
  // The empty middle entry must drop out of the spoken name, so the three entries are read as
  // "Maria, Atlanta" without a doubled comma.
  const card = (hasRadioButtons: boolean) => (
    <RadioButtonSelector
      accessibilityLabel="Edit address"
      action="edit"
      content={["Maria", "", "Atlanta"]}
      hasRadioButtons={hasRadioButtons}
      item={7}
      onActionPress={onActionPress}
      onRadioPress={onRadioPress}
    />
  );
  renderInApp(card(true));
  fireEvent.press(screen.getByRole("radio", { name: "not selected. Maria, Atlanta" }));
  fireEvent.press(screen.getByRole("button", { name: "Edit address" }));
  // Each mock holds a list of argument lists, so [[7]] is one call with the item and [["edit"]]
  // one call with the action. A press that reached both handlers would add an entry and fail here.
  expect([onRadioPress.mock.calls, onActionPress.mock.calls]).toEqual([[[7]], [["edit"]]]);

  screen.rerender(card(false));
  expect(screen.queryByRole("radio")).toBeNull();
});

test("a tag hands its value to its own handler", () => {
  const onPress = jest.fn();
  const tag = { iconName: IconNames.DISMISS_ACTION_ICON, label: "Specialty", onPress, value: 3 };
  renderInApp(<TagButtonGroup buttons={[tag]} />);
  fireEvent.press(
    screen.getByRole("button", { name: "Specialty filter enabled. Select to remove Button", selected: true }),
  );
  expect(onPress).toHaveBeenCalledWith(3);
});

test("a tick is spoken by its label, whatever is drawn", () => {
  const onPress = jest.fn();
  renderInApp(
    <CheckBox isChecked label="Remember me" onPress={onPress}>
      <Text>Remember</Text>
    </CheckBox>,
  );
  // The label is for speech alone when children are given; drawing it as well would show the words
  // twice.
  expect(screen.queryByText("Remember me")).toBeNull();
  fireEvent.press(screen.getByRole("checkbox", { name: "Remember me", checked: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("a switch reports its new value; when disabled it says so", () => {
  const onChangeValue = jest.fn();
  renderInApp(<ToggleSwitch accessibilityLabel="E-mail" onChangeValue={onChangeValue} value={false} />);
  fireEvent(screen.getByRole("switch", { name: "E-mail" }), "valueChange", true);
  expect(onChangeValue).toHaveBeenCalledWith(true);

  screen.rerender(<ToggleSwitch accessibilityLabel="E-mail" disabled onChangeValue={onChangeValue} value />);
  expect(screen.getByLabelText("E-mail, disabled")).toBeDisabled();
  // A disabled switch is found by a label that carries its state in words, and must no longer
  // answer to the switch role.
  expect(screen.queryByRole("switch")).toBeNull();
});

test("custom options may be records, and follow their owner's state through a stable function", () => {
  const cards = [{ name: "Visa" }, { name: "Amex" }];
  // This variable lives outside the props, while renderCard and cards keep their identity. A group
  // that skipped drawing because its props are equal would go on showing "Visa chosen" after the
  // change.
  let chosen = "Visa";
  const renderCard = ({ buttonInfo: { name } }: { buttonInfo: { name: string } }) => (
    <Text>{name === chosen ? `${name} chosen` : name}</Text>
  );
  renderInApp(<RadioButtonGroup customButton={renderCard} radioButtonItems={cards} />);
  chosen = "Amex";
  screen.rerender(<RadioButtonGroup customButton={renderCard} radioButtonItems={cards} />);
  expect(screen.getByText("Amex chosen")).toBeOnTheScreen();
});
