/*
 * Turns a tree of choices into the nested items of a `ListModal` and opens it from a link or a
 * custom control. The selection belongs to the owner: a press computes a new array and passes it
 * to `onChange`, and the ticks move when `selectedValues` comes back changed. Only the visibility
 * is kept here.
 */
import { type ReactNode, useState } from "react";
import { TextLink } from "../../../ui";
import { IconNames } from "../../../ui/theme";
import { allEntriesOf, type Choice, clearGroup, entriesOf, selectedAmong, toggleChoice } from "./choices";
import { ListModal, type ListModalItem } from "./ListModal";

export interface ChoiceModalProps {
  /** The text of the link that opens the sheet, or a function that renders another control for it. */
  children?: string | ((modal: { toggleModalVisible: (isVisible: boolean) => void }) => ReactNode);
  /** Called on every press: there is no step that applies the choice. */
  onChange: (selection: string[]) => void;
  selectedValues: string[];
}

interface Props extends ChoiceModalProps {
  doneText: string;
  getFooterText: (group: Choice) => string;
  tree: Choice;
}

/** A link that opens a filter tree or a sort tree in a sheet. */
export function ChoiceModal({ children, doneText, getFooterText, onChange, selectedValues, tree }: Props) {
  const [isVisible, toggleModalVisible] = useState(false);

  const toLeafItem = (entry: Choice, group: Choice): ListModalItem => ({
    description: entry.description,
    label: entry.label,
    onPress: () => onChange(toggleChoice(selectedValues, entry, group)),
    rightIcon: selectedValues.includes(entry.value) ? IconNames.LIST_ITEM_SELECTED_ICON : undefined,
  });

  // Calls itself for entries that have children, and runs anew on each render so that the ticks
  // and the joined labels follow the selection.
  const toGroupItem = (group: Choice): ListModalItem => ({
    children: entriesOf(group).map((entry) => (entry.children ? toGroupItem(entry) : toLeafItem(entry, group))),
    description: group.description,
    label: group.label,
    labelFooter: getFooterText(group),
    rightIcon: IconNames.LIST_ITEM_NAVIGATE_ICON,
    textMiddle: selectedAmong(entriesOf(group), selectedValues)
      .map(({ label }) => label)
      .join(", "),
    value: group.value,
  });

  // The sheet hands back its own item, so the group is looked up again by value. Requiring
  // `children` keeps a leaf with the same value from matching. When no group is found, the whole
  // selection is cleared.
  const onPressFooter = (item: ListModalItem) => {
    const group = allEntriesOf(tree).find((entry) => entry.children && entry.value === item.value);
    onChange(group ? clearGroup(selectedValues, group) : []);
  };

  return (
    <>
      {typeof children === "function" ? (
        children({ toggleModalVisible })
      ) : (
        <TextLink onPress={() => toggleModalVisible(true)}>{children}</TextLink>
      )}
      <ListModal
        headerRightText={() => doneText}
        initialItem={toGroupItem(tree)}
        isVisible={isVisible}
        onClose={() => toggleModalVisible(false)}
        onPressFooter={onPressFooter}
      />
    </>
  );
}
