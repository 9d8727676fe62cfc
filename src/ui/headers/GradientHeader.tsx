/*
 * Draws a colour gradient with an optional title and the children below it, inside an outer view
 * that casts the shadow. The colours come from the app's colour schema unless the owner gives its
 * own.
 */
import type { ReactNode } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { LinearGradient } from "../../platform/gradient";
import { H1 } from "../typography/H1";

interface GradientHeaderStyle {
  rootContainer: ViewStyle;
  shadowContainer: ViewStyle;
  title: TextStyle;
}

/**
 * The shadow needs both sets of values: Android goes by `elevation`, iOS by the offset, opacity
 * and radius. The outer view has a background because Android casts no elevation shadow for a view
 * without one.
 */
const defaultStyle: StyleFunction<GradientHeaderStyle> = ({ colorSchema }) => ({
  rootContainer: { flexGrow: 0, flexShrink: 0 },
  shadowContainer: {
    backgroundColor: colorSchema.pages.backgroundColor,
    elevation: 3,
    shadowColor: colorSchema.pages.formColors.formField.inputBorders,
    shadowOffset: { height: 4, width: 1 },
    shadowOpacity: 0.4,
    shadowRadius: 2,
  },
  title: {
    color: colorSchema.pageHeader.title,
    fontSize: 24,
    marginBottom: 10,
    marginHorizontal: 20,
    marginTop: 12,
  },
});

interface Point {
  x: number;
  y: number;
}

interface Props {
  children?: ReactNode;
  gradientColors?: [string, string];
  gradientEnd?: Point;
  gradientStart?: Point;
  title?: string;
}

/** The title banner of a landing page. */
export class GradientHeader extends StyledComponent<Props, GradientHeaderStyle> {
  /**
   * Only x changes between the two points, so the colours run across the width; an end of x 0 and
   * y 1 would run them downwards.
   */
  static defaultProps = { gradientEnd: { x: 1, y: 0 }, gradientStart: { x: 0, y: 0 } };
  name = "GradientHeader";
  defaultStyle = defaultStyle;

  render() {
    const { children, gradientColors, gradientEnd, gradientStart, title } = this.props;
    const { bannerHeading } = this.appContext.colorSchema.pages;
    // The style is renamed because `title` is already the text. An empty text draws no heading at
    // all, so its margins take up no room either.
    const { rootContainer, shadowContainer, title: titleStyle } = this.style;
    return (
      <View style={shadowContainer}>
        <LinearGradient
          colors={gradientColors ?? [bannerHeading.gradientStart, bannerHeading.gradientEnd]}
          end={gradientEnd}
          start={gradientStart}
          style={rootContainer}
        >
          {title ? <H1 style={{ h1: titleStyle }}>{title}</H1> : null}
          {children}
        </LinearGradient>
      </View>
    );
  }
}
