/*
 * Draws a hairline across its container, with the theme's colour and spacing unless
 * `styleOverrides` changes them.
 */
import { View } from "react-native";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { horizontalRuleStyles } from "./layout.style";

export function HorizontalRule({ styleOverrides }: Themed<typeof horizontalRuleStyles>) {
  const styles = useStyles(({ horizontalRule }) => horizontalRule, styleOverrides);
  return <View style={styles.horizontalRule} />;
}
