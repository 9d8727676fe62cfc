/*
 * Draws the same series as a line chart and as a bar chart with shared axes, and lets a button
 * switch both between a light and a dark background.
 */
import { useState } from "react";
import { View } from "react-native";
import { Button, ButtonType, SkerlBarChart, SkerlLineChart } from "../../../components";

const NAVY = "#113966";

/**
 * Twelve entries, one for each month letter below. The seventh is a missing value and the eighth a
 * real zero, so the two can be compared.
 */
const chart = { data: [3000, 2550, 1010, 940, 2095, 2185, undefined, 0, 535, 2200, 1100, 1234], yMax: 5000 };

/**
 * Months count from 0, so 0 gives "J" and 11 gives "D". A value of 3000 reads "3,000".
 */
const axes = {
  xAxisProps: { formatLabel: (month: number) => "JFMAMJJASOND"[month] },
  yAxisProps: { formatLabel: (value: number) => value.toLocaleString("en-US") },
};

export function DemoCharts() {
  const [isDark, setDark] = useState(false);
  return (
    <View style={{ backgroundColor: isDark ? NAVY : "transparent", gap: 20, justifyContent: "center", padding: 20 }}>
      <Button
        buttonText={isDark ? "Light" : "Dark"}
        onPress={() => setDark(!isDark)}
        type={isDark ? ButtonType.SMALL_SECONDARY_ACTIVE : ButtonType.SMALL_PRIMARY_ACTIVE}
      />
      <SkerlLineChart
        {...axes}
        backgroundColor={isDark ? NAVY : "white"}
        lineChartProps={chart}
        onDarkBackground={isDark}
      />
      <SkerlBarChart {...axes} barChartProps={chart} onDarkBackground={isDark} />
    </View>
  );
}
