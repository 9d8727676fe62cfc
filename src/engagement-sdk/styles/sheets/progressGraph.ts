/*
 * Holds the styles of the progress graph and of its date range selector, each in a plain and a
 * dark form. The plain graph styles are a constant; the dark ones are made by a function that
 * copies that constant and replaces the entries whose look differs. The selector goes the other
 * way: one private function lays it out, and both forms pass it their colours.
 */
import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { asIs, fonts, row, spreadRow, text } from "../mixins";

/**
 * The font style and weight come after the spread so that they win over anything text returns
 * under those names. It is exported without margins, and the graph's own metricHeader entry adds
 * them.
 */
export const metricHeader = {
  ...text(fonts.rounded, 26, 32),
  fontStyle: "normal",
  fontWeight: "normal",
  textAlign: "center",
} as const;

/**
 * selector is a nested sheet, apart from the flat entries, so code that overrides it replaces the
 * whole group.
 */
export const progressGraphStyles = {
  ...sheet({
    container: { width: "100%" },
    header: { fontSize: 26, fontWeight: "bold", height: 50 },
    linkDeviceBodyCopy: { textAlign: "center" },
    linkDeviceContainer: {
      alignItems: "center",
      gap: 16,
      minHeight: 330,
      justifyContent: "space-between",
      paddingHorizontal: 20,
      paddingVertical: 20,
      width: "100%",
    },
    metricHeader: { ...metricHeader, marginBottom: 12, marginHorizontal: 20 },
    selectorContainer: asIs,
  }),
  selector: sheet({ tabsContainerStyle: { marginHorizontal: 20 } }),
};

/**
 * Entries not named here, such as container, header and linkDeviceContainer, stay as in the plain
 * form. The new selector replaces the old one outright, so tabsContainerStyle and its side margin
 * of 20 are gone; selectorContainer carries that margin of 20 instead.
 */
export function progressGraphDarkModeStyles({ deviceIntegration: { progressGraphDarkMode: dark } }: SdkColors) {
  // activeTab and tab each hold a background and a border, whereas tabText is itself a colour.
  const { activeTab, tab, tabText } = dark.selector;
  return {
    ...progressGraphStyles,
    linkDeviceBodyCopy: { ...progressGraphStyles.linkDeviceBodyCopy, color: dark.linkDeviceBodyCopy },
    metricHeader: { ...progressGraphStyles.metricHeader, color: dark.metricHeader },
    selector: sheet({
      activeTabStyle: { backgroundColor: activeTab.background, borderColor: activeTab.border },
      // The two blues of the tabs are too alike to tell which one is chosen.
      activeTabTextStyle: { textDecorationLine: "underline" },

      tabStyle: { backgroundColor: tab.background, borderColor: tab.border },
      tabTextStyle: { color: tabText },
    }),
    selectorContainer: { marginHorizontal: 20 },
  };
}

/**
 * middle takes the width left beside the carets, and labelButton may shrink, so a long label gives
 * way before it pushes a caret out. The minimum of 44 both ways keeps the button from becoming
 * smaller than that around a short label.
 */
function dateRangeSelector(colors: { disabledCaret: string; enabledCaret: string; label: string }) {
  const caret = { fontSize: 24 };
  return sheet({
    container: { ...spreadRow, alignItems: "center", marginHorizontal: 10 },
    dateLabel: { ...text(fonts.regular, 16, 22), color: colors.label, textAlign: "center" },
    disabledCaret: { ...caret, color: colors.disabledCaret },
    enabledCaret: { ...caret, color: colors.enabledCaret },
    labelButton: { flexShrink: 1, justifyContent: "center", minHeight: 44, minWidth: 44 },
    middle: { ...row, columnGap: 8, flex: 1, justifyContent: "center" },
    text: { color: "blue" },
  });
}

/**
 * Both forms are built on each call, and the caller picks one. Only the enabled caret of the light
 * form follows the theme; the other colours are fixed here.
 */
export const dateRangeSelectorStyles = ({ dateRangeSelectorMode }: SdkColors) => ({
  dark: dateRangeSelector({ disabledCaret: "#999999", enabledCaret: "white", label: "white" }),
  light: dateRangeSelector({
    disabledCaret: "#666666",
    enabledCaret: dateRangeSelectorMode.enabledCaret.color,
    label: "black",
  }),
});
