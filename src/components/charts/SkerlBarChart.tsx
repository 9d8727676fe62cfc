/*
 * Draws one bar per value, each over a background bar that reaches up to the maximum. The values
 * and their categories are prepared first and passed to ChartFrame, which returns the measured
 * plot to the drawing function. Bars and category labels both take their places from the same
 * bands, so a label stays centred under its bar.
 */
import { useId } from "react";
import { bandScale } from "../../platform/charts/scales";
import { Defs, G, LinearGradient, Path, Rect, Stop } from "../../platform/svg";
import type { ColorScheme } from "../theme/colorScheme";
import { useColorScheme, useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { ChartFrame } from "./ChartFrame";
import { CustomGrid, dashed } from "./CustomGrid";
import type { defaultSkerlBarChartStyle } from "./charts.style";
import type { AxisProps, ChartProps, PlotProps } from "./types";

/**
 * Left free at the right of the plot: a width of 320 leaves 310 for the bands.
 */
const RIGHT_INSET = 10;

export interface SkerlBarChartProps extends ChartProps, Themed<typeof defaultSkerlBarChartStyle> {
  /** One bar per value; a missing one counts as 0. */
  barChartProps: PlotProps & { data: (number | null | undefined)[] };
  colors?: ColorScheme["barChart"]["onLight"];
  /** `data` and `xAccessor` give each bar the category that `ticks` and `formatLabel` know it by; else its index does. */
  xAxisProps?: AxisProps & { data?: number[]; xAccessor?: (item: number, index: number) => number };
}

/** The outline of a bar with a round top, or nothing when it is no taller than that top. */
function roundBar(left: number, width: number, top: number, zero: number): string | undefined {
  // With left 0, width 20, top 105 and zero 205 the radius is 10: the sides rise to 115 and an arc
  // closes the top at 105. A top of 200 gives nothing, as 210 is past 205. A negative value ends
  // below zero and gives nothing either.
  const radius = width / 2;
  if (top + radius >= zero) return undefined;
  return `M${left} ${zero}V${top + radius}a${radius} ${radius} 0 0 1 ${width} 0V${zero}z`;
}

export function SkerlBarChart({
  barChartProps,
  colors,
  styleOverrides,
  xAxisProps = {},
  ...props
}: SkerlBarChartProps) {
  const styles = useStyles(({ barChart }) => barChart, styleOverrides);
  const scheme = useColorScheme().barChart[props.onDarkBackground ? "onDark" : "onLight"];
  const { axisLabel, backgroundBar, barGradientEnd, barGradientStart } = colors ?? scheme;
  // In a browser the name of a gradient holds for the whole page.
  const gradient = `gradient${useId().replace(/\W/g, "")}`;

  // Array.from also visits the holes of a sparse array, which map would skip. NaN becomes 0 as
  // well, so it can't spoil the maximum.
  const values = Array.from(barChartProps.data, (value) => value || 0);
  // The defaults keep 0 inside the range, because bars start there: 40 and 60 give 0 to 60, and -5
  // and 10 give -5 to 10.
  const { numberOfTicks, yMax = Math.max(0, ...values), yMin = Math.min(0, ...values) } = barChartProps;
  const { data = values, xAccessor = (_, index) => index } = xAxisProps;
  // Bars and categories are matched by index, so data needs one item per value in the same order.
  // Without an accessor the index is the category, even when data is given.
  const categories = data.map(xAccessor);
  const bands = (width: number) => bandScale(values.length, width - RIGHT_INSET, values.length < 20 ? 0.7 : 0.5, 0.2);

  // The category has to be a known one, as indexOf gives -1 for others. That is why given ticks
  // are filtered before they reach the frame. Of equal categories the first one counts.
  const centerOf = (category: number, width: number) => {
    const { bandWidth, start } = bands(width);
    return start(categories.indexOf(category)) + bandWidth / 2;
  };

  return (
    <ChartFrame
      {...props}
      labelColor={axisLabel}
      numberOfTicks={numberOfTicks}
      points={values.map((value, index) => [categories[index], value, index])}
      styles={{ column: styles.chartcontainer, container: styles.container, plot: styles.chart }}
      x={centerOf}
      xAxisProps={{ ...xAxisProps, ticks: xAxisProps.ticks?.filter((tick) => categories.includes(tick)) ?? categories }}
      yRange={[yMin, yMax]}
    >
      {(plot) => {
        // Same bands as in centerOf, for the same width.
        const { bandWidth, start } = bands(plot.width);
        const [zero, top] = [plot.y(0), plot.y(yMax)];
        return (
          <>
            <Defs>
              <LinearGradient id={gradient} x1="0%" x2="100%" y1="0%" y2="100%">
                <Stop offset="0%" stopColor={barGradientStart} />
                <Stop offset="85%" stopColor={barGradientEnd} />
              </LinearGradient>
            </Defs>
            <CustomGrid {...plot} oddSvg={dashed} onDarkBackground={props.onDarkBackground} />
            {values.map((value, index) => {
              // A value above a given yMax is cut to it, so its bar ends level with the background
              // bar.
              const bar = roundBar(start(index), bandWidth, plot.y(Math.min(value, yMax)), zero);
              return (
                <G key={start(index)}>
                  <Rect fill={backgroundBar} height={zero - top} width={bandWidth} x={start(index)} y={top} />
                  {bar && <Path d={bar} fill={`url(#${gradient})`} />}
                </G>
              );
            })}
          </>
        );
      }}
    </ChartFrame>
  );
}
