/*
 * Exhibits of menu rows, list items, a dropdown, a striped list and tabs. Components that need a
 * selection get it from a small wrapper with its own state, Question or Languages; the rest are
 * drawn from fixed props.
 */
import { useState } from "react";
import { View } from "react-native";
import {
  ExpandableDropdown,
  ListItem,
  ListItemWithButton,
  MenuItem,
  P,
  RadioMenuItem,
  StripesFlatList,
  TopTab,
} from "../../ui";
import { IconNames } from "../../ui/theme/IconNames";
import type { Exhibits } from "../Exhibit";

/**
 * The value of a question is its position in the list, so reordering the list changes the values.
 */
const questions = [
  "What was the name of your first pet?",
  "In which city did your parents meet?",
  "What was the make of your first car?",
  "Who was your favorite teacher?",
  "What is your oldest cousin's first name?",
  "What was your dream job as a child?",
].map((label, value) => ({ label, value }));

/**
 * When isOpen is set, the second question starts as selected, so the open list has a selection to
 * show. Otherwise the placeholder stands until an item is picked.
 */
function Question({ isOpen = false }: { isOpen?: boolean }) {
  const [selectedLabel, select] = useState(isOpen ? questions[1].label : undefined);
  return (
    <ExpandableDropdown
      dropDownAccessibilityLabel="Security question"
      items={questions}
      label="Security question"
      onPressItem={({ label }) => select(label)}
      placeholder="Select a question"
      ref={(dropdown) => {
        // The callback is a new function at each render, so React calls it again after each one,
        // first with null for the old one, hence the check on dropdown. The isExpanded test keeps
        // an open list from being toggled shut, and a closed one is opened again after a later
        // render. The timeout lets React finish its commit before the state changes.
        if (isOpen && dropdown && !dropdown.state.isExpanded) setTimeout(dropdown.toggleModal);
      }}
      selectedLabel={selectedLabel}
    />
  );
}

/**
 * The label is both the key and the stored choice, so exactly one of the two rows is selected.
 */
function Languages() {
  const [chosen, choose] = useState("English");
  return ["English", "Español"].map((label) => (
    <RadioMenuItem isSelected={label === chosen} key={label} label={label} onPress={() => choose(label)} />
  ));
}

/**
 * The Total row is at index 2, the key under which the list exhibit passes its bold style. A row
 * inserted above it would need that key moved too.
 */
const data = [
  { title: "Prescription", value: "1234567" },
  { title: "Prescriber", value: "Dr. Alexandra Montgomery-Washington" },
  { title: "Total", value: "$0.00" },
];

export const lists: Exhibits = {
  MenuItem: () => (
    <MenuItem
      iconLeft={IconNames.PLAN_BENEFITS}
      iconRight={IconNames.LIST_ITEM_NAVIGATE_ICON}
      subtext="What your plan covers"
      title="Benefits"
    />
  ),
  RadioMenuItem: () => <Languages />,
  ExpandableDropdown: () => <Question />,
  "ExpandableDropdown, open": () => <Question isOpen />,
  ListItem: () => (
    <ListItem
      iconLeft={IconNames.MAP_MARKER_ICON}
      iconRight={IconNames.LIST_ITEM_NAVIGATE_ICON}
      title="Corner Pharmacy"
    >
      <P>100 Peachtree Street, Atlanta, GA 30303</P>
    </ListItem>
  ),
  ListItemWithButton: () => (
    <ListItemWithButton
      buttonLabel="Select"
      subText={["100 Peachtree Street", "Atlanta, GA 30303"]}
      title="1. Dr. Dana Whitfield"
    />
  ),
  StripesFlatList: () => <StripesFlatList additionalRowStyles={{ 2: { fontWeight: "bold" } }} data={data} />,
  TopTab: () => (
    <View style={{ flexDirection: "row" }}>
      <TopTab focused label="Ready for refill" />
      <TopTab label="All others" />
    </View>
  ),
};
