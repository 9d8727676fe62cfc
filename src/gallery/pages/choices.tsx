/*
 * Shows the choice controls in working order. The controls are controlled components, so small
 * wrappers hold the selected value in state and pass it back after each press. The long-text
 * CheckBox has no wrapper and no handler, as it is there for its layout.
 */
import { useState } from "react";
import { CheckBox, RadioButtonGroup, RadioButtonSelector, TagButtonGroup } from "../../ui";
import { ToggleSwitch } from "../../ui/choices/ToggleSwitch";
import { IconNames } from "../../ui/theme/IconNames";
import type { Exhibits } from "../Exhibit";

const languages = ["English", "Español"];

/**
 * isVertical is passed on even when undefined, so the first exhibit shows the group's own default
 * direction and the second sets it to false. The selection is an index into `languages`, starting
 * at 0 for "English".
 */
function Choice({ isVertical }: { isVertical?: boolean }) {
  const [index, setIndex] = useState(0);
  return (
    <RadioButtonGroup
      activeIndex={index}
      isVertical={isVertical}
      onPress={setIndex}
      radioButtonGroupTitle="Language"
      radioButtonItems={languages}
    />
  );
}

function Tick() {
  const [isChecked, setChecked] = useState(true);
  return <CheckBox isChecked={isChecked} label="Remember my username" onPress={() => setChecked(!isChecked)} />;
}

function Toggle({ disabled }: { disabled?: boolean }) {
  const [value, setValue] = useState(true);
  return <ToggleSwitch accessibilityLabel="Text message" disabled={disabled} onChangeValue={setValue} value={value} />;
}

/**
 * Two separate selectors act as one group because both compare their item with the same `chosen`.
 * Pressing the "work" radio calls choose("work"), which selects that card and clears "home" in the
 * same render.
 */
function Addresses() {
  const [chosen, choose] = useState("home");
  const card = (item: string, content: string[]) => (
    <RadioButtonSelector
      accessibilityLabel={`Edit ${item}`}
      actionText="Edit"
      content={content}
      isSelected={item === chosen}
      item={item}
      lowerRightIconName={IconNames.LIST_ITEM_NAVIGATE_ICON}
      onActionPress={() => {}}
      onRadioPress={choose}
    />
  );
  return (
    <>
      {card("home", ["Maria Lopez", "100 Peachtree Street", "Atlanta, GA 30303"])}
      {card("work", ["Maria Lopez", "2 Main Street", "Athens, GA 30601"])}
    </>
  );
}

/**
 * The labels in state are the only source: the buttons are built from them on each render, so
 * removing a label removes its button.
 */
function Tags() {
  const [labels, setLabels] = useState(["Ready for refill", "Specialty", "Fulfilled by mail"]);
  // Compares with the label, which works because each button's `value` is its label. Pressing
  // "Specialty" leaves "Ready for refill" and "Fulfilled by mail". Equal labels would be removed
  // together.
  const remove = (value: string) => setLabels(labels.filter((label) => label !== value));
  const buttons = labels.map((label) => ({
    iconName: IconNames.DISMISS_ACTION_ICON,
    label,
    onPress: remove,
    value: label,
  }));
  return <TagButtonGroup areIconsJustifiedRight buttons={buttons} title="Filters" />;
}

export const choices: Exhibits = {
  RadioButtonGroup: () => <Choice />,
  "RadioButtonGroup, horizontal": () => <Choice isVertical={false} />,
  RadioButtonSelector: () => <Addresses />,
  CheckBox: () => <Tick />,
  "CheckBox, long text": () => (
    <CheckBox label="I have read how my health information is used, and I agree that my plan may send me messages." />
  ),
  ToggleSwitch: () => <Toggle />,
  "ToggleSwitch, disabled": () => <Toggle disabled />,
  TagButtonGroup: () => <Tags />,
};
