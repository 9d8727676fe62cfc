/*
 * Draws a row of tabs of equal width and marks the one at selectedIndex. It keeps no state: a
 * press passes the tab's index to onTabPress, and the mark moves when the caller sends a new
 * selectedIndex. Built-in styles come first in each list and themed ones later, so the theme wins.
 */
import { StyleSheet, Text, View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultSelectorStyles } from "./choices.style";

interface Props extends Themed<typeof defaultSelectorStyles> {
  borderRadius?: number;
  onTabPress?: (index: number) => void;
  selectedIndex?: number;
  /** The captions. */
  values: readonly string[];
}

/** A segmented control: a few tabs in one bar, of which one is chosen. */
export function Selector({ borderRadius = 20, onTabPress, selectedIndex = 0, styleOverrides, values }: Props) {
  const styles = useStyles(({ selectors }) => selectors, styleOverrides);
  // The radius stands before the themed style, so firstTabStyle can still change the corners. If
  // there is a single caption, it gets both first and last and is rounded on all four corners.
  const first = [{ borderBottomLeftRadius: borderRadius, borderTopLeftRadius: borderRadius }, styles.firstTabStyle];
  const last = [{ borderBottomRightRadius: borderRadius, borderTopRightRadius: borderRadius }, styles.lastTabStyle];
  return (
    <View accessibilityRole="tablist" style={[own.bar, styles.tabsContainerStyle]}>
      {values.map((caption, index) => {
        // An index outside the list simply leaves every tab inactive.
        const isActive = index === selectedIndex;
        // The caption is the React key, so captions must differ from each other. The text grows
        // with the system's font size up to 1.5 times, from 14 to 21 at most.
        return (
          <Touchable
            accessibilityRole="tab"
            aria-selected={isActive}
            key={caption}
            onPress={() => onTabPress?.(index)}
            style={[
              own.tab,
              styles.tabStyle,
              isActive && styles.activeTabStyle,
              index === 0 && first,
              index === values.length - 1 && last,
            ]}
          >
            <Text
              maxFontSizeMultiplier={1.5}
              style={[own.text, styles.tabTextStyle, isActive && styles.activeTabTextStyle]}
            >
              {caption}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const own = StyleSheet.create({
  bar: { flexDirection: "row" },
  tab: { borderWidth: 1, flex: 1, justifyContent: "center", minHeight: 44, padding: 4 },
  text: { fontFamily: "SFProText-Regular", fontSize: 14, textAlign: "center" },
});
