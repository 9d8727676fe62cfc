/*
 * Styles the tab bar from the scheme's one tab colour, shared by label and indicator; zero border,
 * elevation and shadow keep the bar flat on each platform.
 */
import type { ColorScheme } from "../theme/colorScheme";
import { sheet } from "../theme/sheet";

export const defaultTabViewStyles = ({ tab }: ColorScheme) =>
  sheet({
    indicator: { backgroundColor: tab.primary, borderRadius: 2, height: 4 },
    indicatorContainer: { backgroundColor: "white", borderBottomWidth: 0 },
    label: {
      color: tab.primary,
      fontFamily: "SFProText-Semibold",
      fontSize: 12,
      textAlign: "center",
      textTransform: "none",
    },
    tabBar: { borderBottomWidth: 0, elevation: 0, marginHorizontal: 15, shadowOpacity: 0 },
  });
