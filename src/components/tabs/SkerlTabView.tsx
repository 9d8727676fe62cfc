/*
 * Shows one of several pages under a bar of tabs, with the owner holding the index. A tap goes
 * through `jumpTo` and a swipe through `Pager`, and both end in `onIndexChange`; nothing moves
 * here until the owner passes a new `navigationState`. The component itself remembers only which
 * tabs have been shown, for lazy rendering. Layout that the bar depends on is kept apart from the
 * themed styles, which are applied after it.
 */
import { Fragment, type ReactNode, useRef } from "react";
import { Platform, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { Pager } from "../../platform/pager/Pager";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultTabViewStyles } from "./SkerlTabView.style";

/**
 * `key` must be unique among the routes: it identifies the tab and the page to React, marks a page
 * as shown and is what `jumpTo` looks up.
 */
interface TabRoute {
  key: string;
  title?: string;
}

interface Props<Route extends TabRoute> extends Themed<typeof defaultTabViewStyles> {
  /** Renders a page when its tab is first shown, and keeps it. */
  lazy?: boolean;
  navigationState: { index: number; routes: readonly Route[] };
  onIndexChange: (index: number) => void;
  /**
   * Gets `jumpTo` so that a page can lead to another tab by key without knowing its position.
   */
  renderScene: (route: Route, jumpTo: (key: string) => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
  swipeEnabled?: boolean;
}

/** Pages under a bar of tabs. A tap on a tab or a swipe asks the owner for another `index`. */
export function SkerlTabView<Route extends TabRoute>(props: Props<Route>) {
  const { lazy, navigationState, onIndexChange, renderScene, style, styleOverrides, swipeEnabled } = props;
  const { index, routes } = navigationState;
  const styles = useStyles(({ tabView }) => tabView, styleOverrides);
  // `add` returns the set itself, so this both records the current tab and yields all those shown
  // so far. With `lazy` and tabs a, b and c, going from a to c renders a and c, and b stays empty
  // until its turn. Keys rather than positions keep this right when routes are reordered.
  const shown = useRef(new Set<string>()).current.add(routes[index]?.key);

  const jumpTo = (key: string) => {
    const position = routes.findIndex((route) => route.key === key);
    // An unknown key gives -1 and is ignored, and so is the current tab, so the owner hears only
    // of real changes.
    if (position >= 0 && position !== index) onIndexChange(position);
  };

  // A browser's keyboard can scroll only what it can focus.
  const panel = (position: number) =>
    Platform.OS === "web"
      ? ({ "aria-label": routes[position].title, role: "tabpanel", tabIndex: position === index ? 0 : -1 } as const)
      : {};

  // The indicator's container comes first in the bar, which puts its background behind the tabs.
  return (
    <View style={[own.fill, style]}>
      <View accessibilityRole="tablist" style={[own.bar, styles.tabBar]}>
        <View style={[StyleSheet.absoluteFill, styles.indicatorContainer]} />
        {routes.map(({ key, title }, position) => (
          <Touchable
            accessibilityRole="tab"
            aria-selected={position === index}
            key={key}
            onPress={() => jumpTo(key)}
            style={[own.tab, routes.length > 3 && own.crowded]}
          >
            <Text maxFontSizeMultiplier={1.5} style={styles.label}>
              {title}
            </Text>
            {position === index && <View style={[own.indicator, styles.indicator]} />}
          </Touchable>
        ))}
      </View>
      <Pager
        index={index}
        onIndexChange={onIndexChange}
        pageProps={panel}
        swipeEnabled={swipeEnabled}
        testID="tabPages"
      >
        {routes.map((route) => (
          <Fragment key={route.key}>{(!lazy || shown.has(route.key)) && renderScene(route, jumpTo)}</Fragment>
        ))}
      </Pager>
    </View>
  );
}

/**
 * A `flexBasis` of 0 gives up to three tabs equal widths. From four on, `crowded` starts each from
 * the width of its text instead, and free space is then shared out.
 */
const own = StyleSheet.create({
  bar: { flexDirection: "row" },
  /** Equal shares would break a long word at large text. */
  crowded: { flexBasis: "auto" },
  fill: { flex: 1 },
  indicator: { bottom: 0, left: 0, position: "absolute", right: 0 },
  tab: {
    flexBasis: 0,
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: "center",
    minHeight: 48,
    paddingHorizontal: 4,
    paddingVertical: 8,
  },
});
