/*
 * Lays out the value axis, the plot and the category axis, and leaves the drawing to a function
 * given as children. The first render has no size: it lays out hidden value labels, whose width
 * decides what is left for the plot. The layout event then stores the plot's size, and the next
 * render places the labels and calls children with the ticks, the width and the value scale.
 */
import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { linearScale, roundTicks } from "../../platform/charts/scales";
import { G, Svg } from "../../platform/svg";
import { useWords } from "../language/useWords";
import type { AxisProps, ChartProps } from "./types";

/**
 * Keeps the highest value this far below the top edge of the plot.
 */
const TOP_INSET = 5;
/** Room around the plot for markers that sit on its edge. */
const BLEED = 8;
/**
 * Fixed sizes let a label be centred without measuring it: half the height or width is taken off
 * its position.
 */
const LABEL_BOX = { height: 20, width: 60 };

interface Plot {
  ticks: number[];
  width: number;
  y: (value: number) => number;
}

interface Props extends ChartProps {
  children: (plot: Plot) => ReactNode;
  labelColor: string;
  numberOfTicks?: number;
  /** Category and value of what is measured, for screen readers. */
  points: [category: number, value: number, index: number][];
  styles: Record<"column" | "container" | "plot", StyleProp<ViewStyle>>;
  /** Where a category stands in a plot of this width. */
  x: (category: number, width: number) => number;
  /**
   * The ticks serve as React keys, so they must differ from one another.
   */
  xAxisProps: AxisProps & { ticks: number[] };
  yRange: [number, number];
}

/** The two axes of a chart around its plot. Labels and plot share one scale, so they can't drift apart. */
export function ChartFrame(props: Props) {
  const {
    children,
    labelColor,
    numberOfTicks = 4,
    points,
    styles,
    x,
    xAxisHeight = 20,
    xAxisProps,
    yAxisProps,
    yRange,
  } = props;
  const words = useWords();
  const [{ height, width }, setSize] = useState({ height: 0, width: 0 });
  // The range runs from the bottom up because y grows downwards. With a height of 205 and values
  // from 0 to 100, 0 lands at 205, 50 at 105 and 100 at 5.
  const y = linearScale(yRange, [height, TOP_INSET]);
  const ticks = yAxisProps?.ticks ?? roundTicks(...yRange, numberOfTicks);
  const formatX = xAxisProps.formatLabel ?? String;
  const formatY = yAxisProps?.formatLabel ?? String;
  // The index here is the item's place in the data, while an axis label passes its place among the
  // ticks.
  const values = points.map(([category, value, index]) => `${formatX(category, index)}: ${formatY(value, index)}`);

  const label = (text: string | number) => (
    <Text maxFontSizeMultiplier={1.3} numberOfLines={1} style={[own.label, { color: labelColor }]}>
      {text}
    </Text>
  );

  // Both axes are hidden from screen readers, since the label already speaks every point; a label
  // from the caller replaces that text whole. The Svg starts 8 above the plot and its group moves
  // back down by 8, so children draw in plot coordinates and a marker at the very bottom isn't cut
  // off.
  return (
    <View
      accessibilityLabel={props.accessibilityLabel ?? [words.chart, ...values].join(". ")}
      accessibilityRole="image"
      accessible
      style={[styles.container, props.style]}
    >
      <View aria-hidden style={height === 0 && own.unplaced}>
        {/* Each label takes no height, so all start at the top and the widest gives the axis its width. */}
        {ticks.map((tick, index) => (
          <View key={tick} style={[own.yLabel, { top: y(tick) - LABEL_BOX.height / 2 }]}>
            {label(formatY(tick, index))}
          </View>
        ))}
      </View>
      <View aria-hidden style={styles.column}>
        <View onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)} style={styles.plot} testID="plot">
          {width > 0 && (
            <View style={own.drawing}>
              <Svg height={height + 2 * BLEED} width={width}>
                <G transform={`translate(0 ${BLEED})`}>{children({ ticks, width, y })}</G>
              </Svg>
            </View>
          )}
        </View>
        <View style={{ height: xAxisHeight }}>
          {width > 0 &&
            xAxisProps.ticks.map((tick, index) => (
              <View
                key={tick}
                style={[own.xLabel, { left: x(tick, width) - LABEL_BOX.width / 2, top: xAxisHeight / 4 + 2 }]}
              >
                {label(formatX(tick, index))}
              </View>
            ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The negative margin cancels the height of a value label, and the opacity hides labels that have
 * no place yet while they still give the axis its width.
 */
const own = StyleSheet.create({
  drawing: { position: "absolute", top: -BLEED },
  label: { fontFamily: "SFProText-Regular", fontSize: 10 },
  unplaced: { opacity: 0 },
  xLabel: { alignItems: "center", position: "absolute", width: LABEL_BOX.width },
  yLabel: {
    alignItems: "flex-end",
    height: LABEL_BOX.height,
    justifyContent: "center",
    marginBottom: -LABEL_BOX.height,
  },
});
