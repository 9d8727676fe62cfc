import type { StyleProp, ViewStyle } from "react-native";

export interface AxisProps {
  formatLabel?: (value: number, index: number) => string | number;
  /** The values that get a label. */
  ticks?: number[];
}

export interface PlotProps {
  numberOfTicks?: number;
  xMax?: number;
  xMin?: number;
  yMax?: number;
  yMin?: number;
}

export interface ChartProps {
  /** Without it a screen reader lists the values. */
  accessibilityLabel?: string;
  onDarkBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  xAxisHeight?: number;
  yAxisProps?: AxisProps;
}
