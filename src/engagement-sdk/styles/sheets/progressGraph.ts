import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { fonts, spreadRow, text } from "../mixins";

export const metricHeader = {
  ...text(fonts.rounded, 26, 32),
  fontStyle: "normal",
  fontWeight: "normal",
  textAlign: "center",
} as const;

export const progressGraphStyles = {
  ...sheet({
    container: { width: "100%" },
    header: { fontSize: 26, fontWeight: "bold", height: 50 },
    linkDeviceBodyCopy: { textAlign: "center" },
    linkDeviceContainer: {
      alignItems: "center",
      height: 330,
      justifyContent: "space-between",
      paddingHorizontal: 20,
      paddingVertical: 20,
      width: "100%",
    },
    metricHeader,
  }),
  selector: sheet({ tabsContainerStyle: { marginHorizontal: 20 } }),
};

export function progressGraphDarkModeStyles({ deviceIntegration: { progressGraphDarkMode: dark } }: SdkColors) {
  const { activeTab, tab, tabText } = dark.selector;
  return {
    ...progressGraphStyles,
    linkDeviceBodyCopy: { ...progressGraphStyles.linkDeviceBodyCopy, color: dark.linkDeviceBodyCopy },
    metricHeader: { ...metricHeader, color: dark.metricHeader },
    selector: sheet({
      activeTabStyle: { backgroundColor: activeTab.background, borderColor: activeTab.border },
      tabStyle: { backgroundColor: tab.background, borderColor: tab.border },
      tabTextStyle: { color: tabText },
    }),
  };
}

function dateRangeSelector(colors: { disabledCaret: string; enabledCaret: string; label: string }) {
  const caret = { fontSize: 24, fontWeight: "bold" } as const;
  return sheet({
    container: { ...spreadRow, alignItems: "center", marginHorizontal: 10 },
    dateLabel: { color: colors.label, minWidth: 200, textAlign: "center" },
    disabledCaret: { ...caret, color: colors.disabledCaret },
    enabledCaret: { ...caret, color: colors.enabledCaret },
    text: { color: "blue" },
  });
}

export const dateRangeSelectorStyles = ({ dateRangeSelectorMode }: SdkColors) => ({
  dark: dateRangeSelector({ disabledCaret: "#999999", enabledCaret: "white", label: "white" }),
  light: dateRangeSelector({
    disabledCaret: "#666666",
    enabledCaret: dateRangeSelectorMode.enabledCaret.color,
    label: "black",
  }),
});
