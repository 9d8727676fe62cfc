import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { CommonActions } from "@react-navigation/native";
import { Platform, Pressable, View, type ViewStyle } from "react-native";
import { formatText } from "../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { getOrderablePrescriptions } from "../../features/common/prescriptions/orderablePrescriptions";
import { choiceKeys } from "../../platform/interaction/choiceKeys";
import { IconNames } from "../../ui/theme/IconNames";
import { isTabBarVisible } from "./isTabBarVisible";
import { RefillBadge } from "./RefillBadge";
import { TabBarIcon } from "./TabBarIcon";
import { TabBarLabel } from "./TabBarLabel";

interface TabBarStyle {
  bar: ViewStyle;
  button: ViewStyle;
  tab: ViewStyle;
  tabs: ViewStyle;
}

const defaultStyle: StyleFunction<TabBarStyle> = ({ colorSchema }) => ({
  bar: {
    backgroundColor: colorSchema.pages.backgroundColor,
    borderTopColor: colorSchema.bottomNavigation.borderColor,
    borderTopWidth: Platform.OS === "ios" ? 0 : 1,
    elevation: 1,
    shadowOffset: { height: 2, width: 0 },
    shadowOpacity: 1,
  },
  button: { alignItems: "center", justifyContent: "space-between", minHeight: 55, paddingHorizontal: 3 },
  // In a browser a tab is at least as wide as its longest word; a phone shrinks the word.
  tab: { flex: 1, minWidth: "auto" },
  tabs: { flexDirection: "row" },
});

const icons: Record<string, IconNames | undefined> = {
  "Find Care": IconNames.INPUT_SEARCH_ICON,
  Home: IconNames.APP_MAIN_NAVIGATE_HOME_ICON,
  "ID Card": IconNames.APP_MAIN_NAVIGATE_ID_CARD,
  Pharmacy: IconNames.APP_MAIN_NAVIGATE_PHARMACY_ICON,
};

type Route = BottomTabBarProps["state"]["routes"][number];

/** The tabs of a signed-in member. */
export class TabBar extends StyledComponent<BottomTabBarProps, TabBarStyle> {
  name = "TabBar";
  defaultStyle = defaultStyle;

  private get shownRoutes() {
    return this.props.state.routes.filter(({ name }) => name !== "Pharmacy" || this.features.isRendered("PHARMACY"));
  }

  render() {
    const { insets, state } = this.props;
    if (!isTabBarVisible(state)) return null;
    const { bar, tabs } = this.style;
    return (
      <View role="navigation" style={[bar, { paddingBottom: insets.bottom }]}>
        <View role="tablist" style={tabs}>
          {this.shownRoutes.map((route, index) => this.renderTab(route, index))}
        </View>
      </View>
    );
  }

  private renderTab(route: Route, index: number) {
    const { name } = route;
    const { state } = this.props;
    const isActive = route === state.routes[state.index];
    const { button, tab } = this.style;
    const count = name === "Pharmacy" ? this.countRefills() : 0;
    return (
      <View key={name} style={tab}>
        <Pressable
          accessibilityLabel={this.getAccessibilityLabel(name, index, count)}
          aria-selected={isActive}
          hitSlop={{ bottom: 5 }} // on all other sides it would take the touches of its neighbours
          onPress={() => this.open(route, isActive)}
          role="tab"
          {...choiceKeys}
          style={button}
        >
          <TabBarIcon iconName={icons[name] ?? IconNames.APP_MAIN_NAVIGATE_MISC_ICON} isActive={isActive} />
          <TabBarLabel isActive={isActive} navRoute={name} />
        </Pressable>
        {/* Inside the button the number would seem a part of its visible name. */}
        {count > 0 && <RefillBadge count={count} />}
      </View>
    );
  }

  /** The prescriptions to refill or renew, until the member has seen them. */
  private countRefills() {
    return this.appState.isRapidRefillViewed ? 0 : getOrderablePrescriptions(this.appState).length;
  }

  /** The name of the tab, what its badge counts and its place, such as "Home, one of five". */
  private getAccessibilityLabel(name: string, index: number, count: number) {
    const texts: Record<string, string | undefined> = this.labels.tabBar.icons.accessibility;
    const badge = count ? `${formatText(this.labels.tabBar.refillCount, count)}, ` : "";
    return `${texts[name]}, ${badge}${texts[index + 1]} ${texts.of} ${texts[this.shownRoutes.length]}`;
  }

  private open(route: Route, isActive: boolean) {
    const { navigation, state } = this.props;
    this.trackEvent({ name: route.name });
    // A stack that hears this while its tab is in front goes back to its first page.
    const { defaultPrevented } = navigation.emit({ canPreventDefault: true, target: route.key, type: "tabPress" });
    if (!isActive && !defaultPrevented) {
      navigation.dispatch({ ...CommonActions.navigate(route.name), target: state.key });
    }
  }
}
