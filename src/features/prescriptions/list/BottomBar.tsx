/*
 * Frames the content it is given in a padded bar, coloured with the start of the theme's header
 * gradient, that separates it from the rows above.
 */
import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";

interface BottomBarStyle {
  rootContainer: ViewStyle;
}

/**
 * The offset comes after the spread so that it replaces one set by the theme's shadow; its height
 * of -4 casts the shadow upwards, over the rows.
 */
const defaultStyle: StyleFunction<BottomBarStyle> = ({ colorSchema }) => ({
  rootContainer: {
    ...colorSchema.shadow,
    backgroundColor: colorSchema.headerGradient.startColor,
    gap: 10,
    paddingHorizontal: colorSchema.pages.layout.paddingHorizontal,
    paddingVertical: 12,
    shadowOffset: { height: -4, width: 0 },
  },
});

/** Holds the next step under a list. */
export class BottomBar extends StyledComponent<{ children: ReactNode }, BottomBarStyle> {
  name = "BottomBar";
  defaultStyle = defaultStyle;

  render() {
    return <View style={this.style.rootContainer}>{this.props.children}</View>;
  }
}
