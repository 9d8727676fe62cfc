/*
 * Gives drawings one path to the SVG library's elements, with `Text` renamed to keep it apart from
 * React Native's.
 */
import type { ComponentProps, ComponentType, PropsWithChildren } from "react";
import { type Svg, Defs as UntypedDefs } from "react-native-svg";

export {
  Circle,
  ClipPath,
  Ellipse,
  G,
  Line,
  LinearGradient,
  Path,
  Polygon,
  Polyline,
  RadialGradient,
  Rect,
  Stop,
  Svg,
  Text as SvgText,
  Use,
} from "react-native-svg";

/** The package's types for a browser forget its children. */
export const Defs = UntypedDefs as ComponentType<PropsWithChildren>;

/**
 * Derived from the component, which exports its props here.
 */
export type SvgProps = ComponentProps<typeof Svg>;
