import { View, type ViewProps } from "react-native";
import { type Themed, useStyles } from "../theme";

interface Props extends Themed<"card">, ViewProps {
  mode?: "header" | "footer";
}

/** A block that runs from edge to edge at the top or the bottom of a card. */
export function CardContent({ mode = "header", style, styles: overrides, ...props }: Props) {
  const styles = useStyles("card", overrides);
  const end = mode === "header" ? styles.fullContentHeaderContainer : styles.fullContentFooterContainer;
  return <View {...props} style={[styles.fullContentContainer, end, style]} />;
}
