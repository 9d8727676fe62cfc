/*
 * Draws the label of a tab and a small triangle below it, both coloured by whether the tab is
 * focused. It keeps no state and handles no press: the focus comes in as a prop.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { NavigableComponent } from "../../app/base/NavigableComponent";
import type { StyleFunction } from "../../app/base/StyledComponent";

interface TopTabStyle {
  activeTabContainer: ViewStyle;
  activeTabIndicator: ViewStyle;
  activeTabLabel: TextStyle;
  rootContainer: ViewStyle;
  tabContainer: ViewStyle;
  tabIndicator: ViewStyle;
  tabLabel: TextStyle;
}

/**
 * Two tabs share the window's width less the page's padding: with a window of 400 and a padding of
 * 20, each gets (400 - 40) / 2 = 180. Large text gives a tab the whole width instead. The
 * indicator is a box without size, so its borders of 10 meet as a triangle 20 wide and 10 high
 * that points down.
 */
const defaultStyle: StyleFunction<TopTabStyle> = ({ colorSchema, isTextLarge, windowWidth }) => {
  const { activeBackgroundColor, activeTextColor, inactiveBackgroundColor, inactiveTextColor } = colorSchema.topTabs;
  return {
    activeTabContainer: { backgroundColor: activeBackgroundColor },
    activeTabIndicator: { borderTopColor: activeBackgroundColor },
    activeTabLabel: { color: activeTextColor },
    rootContainer: {
      alignItems: "center",
      width: isTextLarge ? "100%" : (windowWidth - 2 * colorSchema.pages.layout.paddingHorizontal) / 2,
    },
    tabContainer: {
      alignItems: "center",
      backgroundColor: inactiveBackgroundColor,
      flexGrow: 1,
      justifyContent: "center",
      paddingVertical: 15,
      width: "100%",
    },
    tabIndicator: {
      borderColor: "transparent",
      borderLeftWidth: 10,
      borderRightWidth: 10,
      borderTopWidth: 10,
      height: 0,
      width: 0,
    },
    tabLabel: { color: inactiveTextColor, fontSize: 16, fontWeight: "600", textAlign: "center" },
  };
};

interface Props {
  accessibilityLabel?: string;
  focused?: boolean;
  label?: string;
}

/** The label of a tab at the top of a page, with a pointer under the open one. The tab bar takes the presses. */
export class TopTab extends NavigableComponent<Props, object, TopTabStyle> {
  name = "TopTab";
  defaultStyle = defaultStyle;

  render() {
    const { accessibilityLabel, focused, label } = this.props;
    const {
      activeTabContainer,
      activeTabIndicator,
      activeTabLabel,
      rootContainer,
      tabContainer,
      tabIndicator,
      tabLabel,
    } = this.style;
    // Later entries of a style array win, and a false one is ignored, so the active colours go
    // over the inactive ones. The indicator is drawn for an unfocused tab too, with transparent
    // borders: it keeps its 10 of height, and the tabs don't jump when the focus moves.
    return (
      <View style={rootContainer}>
        <View style={[tabContainer, focused && activeTabContainer]}>
          <Text accessibilityLabel={accessibilityLabel} style={[tabLabel, focused && activeTabLabel]}>
            {label}
          </Text>
        </View>
        <View style={[tabIndicator, focused && activeTabIndicator]} />
      </View>
    );
  }
}
