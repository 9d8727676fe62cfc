/*
 * Stacks an optional logo and an optional title bar in a themed container. An empty title draws no
 * bar.
 */
import { type ReactNode, useContext } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Text } from "../text/Text";
import { type Themed, useStyles } from "../theme";

interface Props extends Themed<"landingScreenHeader"> {
  brandLogo?: ReactNode;
  title?: string;
}

/** The top of a landing screen, clear of the status bar: a logo above a coloured title bar. */
export function LandingScreenHeader({ brandLogo, styles, title }: Props) {
  const { container, titleContainer, titleText } = useStyles("landingScreenHeader", styles);
  // Without a provider the context is null and the inset counts as 0. The container takes the
  // larger of its own padding and the inset, not their sum: 10 and 47 give 47.
  const inset = useContext(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <View style={[container, { paddingTop: Math.max(Number(container.paddingTop) || 0, inset) }]}>
      {brandLogo}
      {title ? (
        <View style={titleContainer}>
          <Text accessibilityRole="header" styles={titleText}>
            {title}
          </Text>
        </View>
      ) : null}
    </View>
  );
}
