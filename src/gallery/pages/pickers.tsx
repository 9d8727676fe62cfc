/*
 * Exhibits of pickers for states, payment kinds and dates. Small wrappers hold the selection and
 * pass it back, so a choice stays visible; DatePicker is the exception, as it gets an empty
 * handler and no value.
 */
import { useState } from "react";
import { AndroidDatePicker, DatePicker, Selector } from "../../ui";
import { DropDown } from "../../ui/dropDowns/DropDown";
import { IconNames } from "../../ui/theme/IconNames";
import type { Exhibits } from "../Exhibit";

const items = ["Georgia", "Maryland", "New Jersey"].map((label) => ({ label, value: label }));

/**
 * hasIcon switches on the custom icon and its separator together. onChange stores the label, which
 * works because label and value are equal in items; if they ever differ, the value must be stored
 * instead.
 */
function States({ hasIcon, isDisabled }: { hasIcon?: boolean; isDisabled?: boolean }) {
  const [value, setValue] = useState("Georgia");
  return (
    <DropDown
      accessibilityLabel="State"
      hasCustomRightIconForAndroid={hasIcon}
      hasIconSeparator={hasIcon}
      isDisabled={isDisabled}
      items={items}
      onChange={({ label }) => setValue(label)}
      rightIconName={IconNames.INPUT_DATE_PICKER_ICON}
      value={value}
    />
  );
}

/**
 * The selection is an index into labels and starts at the first one.
 */
function Payments({ labels }: { labels: string[] }) {
  const [index, setIndex] = useState(0);
  return <Selector activeIndex={index} labels={labels} onPress={setIndex} />;
}

const dates = ["03/05/2027", "03/06/2027", "03/07/2027", "03/30/2027", "04/01/2027"];

/**
 * The starting date is one of dates, written the same way. The list has gaps, such as from the 7th
 * to the 30th.
 */
function Shipping() {
  const [date, setDate] = useState("03/06/2027");
  return <AndroidDatePicker accessibilityLabel="Shipping date" date={date} dates={dates} onSelectDate={setDate} />;
}

export const pickers: Exhibits = {
  DropDown: () => <States />,
  "DropDown, own icon": () => <States hasIcon />,
  "DropDown, disabled": () => <States hasIcon isDisabled />,
  Selector: () => <Payments labels={["Credit card", "Bank account"]} />,
  "Selector, three": () => <Payments labels={["Card", "Bank", "Gift"]} />,
  DatePicker: () => <DatePicker accessibilityLabel="Date of birth" onChange={() => {}} />,
  AndroidDatePicker: () => <Shipping />,
};
