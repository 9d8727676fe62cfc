/*
 * Draws a row of two tabs for a tab navigator and keeps no state of its own. The navigator passes
 * in its state, from which the selected tab is read; a press asks it to navigate, and the changed
 * state then draws the row anew.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { Pressable, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { choiceKeys } from "../../platform/interaction/choiceKeys";
import { TopTab } from "../../ui/lists/TopTab";

interface PrescriptionsTabBarStyle {
  bar: ViewStyle;
  tab: ViewStyle;
}

/**
 * With a basis of 0 both tabs get equal widths: 150 each in a bar of 300. With "auto" only the
 * spare room is shared, so contents of 100 and 160 leave 40 and become 120 and 180.
 */
const defaultStyle: StyleFunction<PrescriptionsTabBarStyle> = ({ colorSchema, isTextLarge }) => ({
  bar: {
    borderBottomColor: colorSchema.menus.menuItems.borders,
    borderBottomWidth: 1,
    flexDirection: "row",
    marginHorizontal: 20,
  },
  // Large words need the width that they have, not half of the bar.
  tab: { alignItems: "center", flexBasis: isTextLarge ? "auto" : 0, flexGrow: 1 },
});

/** Chooses between the prescriptions that can be ordered in the app and those of other pharmacies. */
export class PrescriptionsTabBar extends StyledComponent<BottomTabBarProps, PrescriptionsTabBarStyle> {
  name = "PrescriptionsTabBar";
  defaultStyle = defaultStyle;

  render() {
    const { navigation, state } = this.props;
    const texts = this.labels.pharmacy.prescriptions.navigator;
    // The order must match the navigator's routes, since entries are paired with
    // `state.routeNames` by index alone: swapping the two here would make each label open the
    // other's page.
    const tabs = [
      { label: texts.actionableTabHeader, spoken: texts.accessibilityLabels.actionableTabHeader },
      { label: texts.nonActionableTabHeader, spoken: texts.accessibilityLabels.nonActionableTabHeader },
    ];
    return (
      <View role="tablist" style={this.style.bar}>
        {tabs.map(({ label, spoken }, index) => (
          <Pressable
            accessibilityLabel={spoken}
            aria-selected={state.index === index}
            key={state.routeNames[index]}
            onPress={() => navigation.navigate(state.routeNames[index])}
            role="tab"
            {...choiceKeys}
            style={this.style.tab}
          >
            <TopTab focused={state.index === index} label={label} />
          </Pressable>
        ))}
      </View>
    );
  }
}
