/*
 * Builds the default styles of the choice controls, with one function for each control. Each takes
 * its own part of the colour scheme and returns a sheet, and the components use the types of these
 * functions for their styleOverrides. Renaming a style here therefore also affects the component
 * that reads it and any override that names it.
 */
import { Platform } from "react-native";
import { legible } from "../../platform/colors/legible";
import type { ColorScheme } from "../theme/colorScheme";
import { type Style, sheet } from "../theme/sheet";

const RING_WIDTH = Platform.OS === "ios" ? 2.2 : 2;

/**
 * A radius of at least half the size gives a circle, as with 24 and 12 or 40 and 30. A smaller one
 * gives a rounded square, as with 24 and 3 for the check box.
 */
const centered = (size: number, borderRadius: number): Style => ({
  alignItems: "center",
  borderRadius,
  height: size,
  justifyContent: "center",
  width: size,
});

/**
 * Spread after centered in most sheets, and the two set different properties, so neither undoes
 * the other.
 */
const outlined = (backgroundColor: string, borderColor: string, borderWidth = 2): Style => ({
  backgroundColor,
  borderColor,
  borderWidth,
});

/**
 * Checked and unchecked are two complete styles, of which the component uses one. They must keep
 * the same size and border width, or the row would shift on a press.
 */
export const checkBoxStyles = ({ checkBox }: ColorScheme) =>
  sheet({
    iconContainerChecked: { ...centered(24, 3), ...outlined(checkBox.backgroundSelected, checkBox.borderSelected) },
    iconContainerUnchecked: {
      ...centered(24, 3),
      ...outlined(checkBox.backgroundUnselected, checkBox.borderUnselected),
    },
    label: { marginLeft: 10 },
    rootContainer: {
      alignItems: "center",
      flexDirection: "row",
      flexGrow: 1,
      flexShrink: 1,
      minHeight: 44,
      minWidth: 44,
    },
  });

/**
 * React Native counts the border as part of the width. A ring of 24 with a border of 2 leaves 20
 * inside, so the filler of 16 has a gap of 2 all round. The selected style holds only a colour,
 * because it is laid over radioButtonShape.
 */
export const radioButtonStyles = ({ horizontalSeparators, radioButton }: ColorScheme) =>
  sheet({
    label: { marginRight: 10, marginVertical: 6 },
    radioButtonFiller: { ...centered(16, 8), backgroundColor: radioButton.backgroundSelected },
    radioButtonShape: {
      ...centered(24, 12),
      ...outlined(radioButton.backgroundUnselected, radioButton.borderUnselected, RING_WIDTH),
    },
    rootContainer: {
      alignItems: "center",
      borderBottomColor: horizontalSeparators,
      borderBottomWidth: 1,
      flexDirection: "row",
      height: 50,
      justifyContent: "space-between",
    },
    selectedOuterStyles: { borderColor: radioButton.borderSelected },
  });

/**
 * The white background of rootContainer is always covered by one of the two background styles that
 * the component puts after it. Android draws the shadow from elevation, iOS from the shadow
 * properties.
 */
export function specialToggleStyles({ specialToggle: colors }: ColorScheme) {
  // Font and alignment common to both text styles, which replace each other and so must each be
  // complete.
  const content: Style = { fontFamily: "SFProText-Regular", fontSize: 16, textAlign: "center" };
  return sheet({
    iconToggle: { height: 22, width: 22 },
    rootContainer: {
      ...outlined("#ffffff", "#eeeeee", 1),
      alignItems: "center",
      borderRadius: 60,
      elevation: 3,
      flexDirection: "row",
      marginVertical: 6,
      padding: 6,
      shadowColor: "#000",
      shadowOffset: { height: 1, width: 0 },
      shadowOpacity: 0.22,
      shadowRadius: 2.22,
    },
    selectedIconOuterStyles: { borderColor: colors.iconBorderSelected },
    specialIconToggleFiller: { ...centered(40, 30), backgroundColor: colors.iconBackgroundSelected },
    specialIconToggleShape: {
      ...centered(44, 40),
      ...outlined(colors.buttonBackgroundUnSelected, colors.iconBorderUnselected, RING_WIDTH),
    },
    specialToggleBackgroundSelected: { backgroundColor: colors.buttonBackgroundSelected },
    specialToggleBackgroundUnSelected: { backgroundColor: colors.buttonBackgroundUnSelected },
    specialToggleContentContainer: { flex: 1, justifyContent: "center", paddingLeft: 10, paddingRight: 20 },
    specialToggleSelectedContent: { ...content, color: "#ffffff" },
    specialToggleUnSelectedContent: { ...content, color: legible("#9e9e9e", colors.buttonBackgroundUnSelected) },
  });
}

/**
 * When selected, the border has the colour of the background, so the ring vanishes but the button
 * stays 40 wide. The reward ring has no offsets and is centred by its container: 40 less two
 * borders of 2 leaves 36, so a ring of 34 sits 1 inside the edge.
 */
export const toggleableIconStyles = ({ toggleableIcon: { rewardDecorator, selected, unselected } }: ColorScheme) =>
  sheet({
    containerSelected: { ...centered(40, 20), ...outlined(selected.background, selected.background) },
    containerUnselected: { ...centered(40, 20), ...outlined(unselected.background, unselected.icon) },
    iconSelected: { color: selected.icon },
    iconUnselected: { color: unselected.icon },
    rewardDecorator: {
      ...centered(34, 30),
      borderColor: rewardDecorator,
      borderStyle: "solid",
      borderWidth: 2,
      position: "absolute",
    },
  });

/**
 * The empty styles add nothing by default. The selector still reads them, so an override for the
 * first tab, the last tab or the bar has a name to go by.
 */
export const defaultSelectorStyles = ({
  selector: { activeTab, activeTabText, inactiveTab, inactiveTabText },
}: ColorScheme) =>
  sheet({
    activeTabStyle: { backgroundColor: activeTab.background, borderColor: activeTab.border },
    activeTabTextStyle: { color: activeTabText },
    firstTabStyle: {},
    lastTabStyle: {},
    tabStyle: { backgroundColor: inactiveTab.background, borderColor: inactiveTab.border },
    tabsContainerStyle: {},
    tabTextStyle: { color: legible(inactiveTabText, inactiveTab.background) },
  });

/**
 * Derived from the function, so it follows any style added or removed above.
 */
export type SelectorStyles = ReturnType<typeof defaultSelectorStyles>;
