/*
 * Builds the style sheet of the activity card. Four colours come from the scheme's `activityCard`
 * part and the shadow from the scheme as a whole, while the sizes, spacing and the white of the
 * inner box are fixed here.
 */
import type { ColorScheme } from "../theme/colorScheme";
import { shadowStyles } from "../theme/shadowStyles";
import { sheet } from "../theme/sheet";

export function defaultStyles(colors: ColorScheme) {
  const { background, currentValue, goalValue, metric } = colors.activityCard;
  // In `rootContainer` the shadow is spread first, so the entries after it win if both set the
  // same property.
  return sheet({
    currentValue: {
      color: currentValue,
      fontFamily: "SFProText-Semibold",
      fontSize: 50,
      letterSpacing: -3.13,
      textAlign: "center",
    },
    goalValue: { color: goalValue, fontFamily: "SFProText-Light", fontSize: 50, letterSpacing: 0.2 },
    icon: { height: 90, width: 105 },
    keyActivityContainer: {
      alignItems: "center",
      backgroundColor: "#fff",
      flexDirection: "row",
      marginHorizontal: 20,
      marginTop: 20,
      paddingHorizontal: 20,
    },
    link: { marginHorizontal: 20, marginTop: 20 },
    linkIcon: {},
    linkText: {},
    metric: { color: metric, paddingBottom: 24, paddingHorizontal: 20, paddingTop: 8, textAlign: "center" },
    rootContainer: {
      ...shadowStyles(colors),
      alignItems: "center",
      backgroundColor: background,
      paddingBottom: 30,
      paddingTop: 26,
    },
  });
}
