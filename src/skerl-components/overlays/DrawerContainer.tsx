/*
 * Wraps a drawer's content in one view, whose style comes from the theme, the caller's overrides
 * and, when `inverted` is set, the variant of that name.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { type Themed, useVariants } from "../theme";

interface Props extends Themed<"drawerContainer"> {
  children?: ReactNode;
  inverted?: boolean;
}

/** The sheet of a drawer. */
export function DrawerContainer({ children, inverted, styles }: Props) {
  const { container } = useVariants("drawerContainer", styles, inverted && "inverted");
  return <View style={container}>{children}</View>;
}
