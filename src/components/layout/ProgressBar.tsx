/*
 * Draws progress as two parts side by side, a gradient for what is done and a plain rest, with the
 * number before or after the bar if wanted. One value feeds the text, both widths and what a
 * screen reader says.
 */
import { Text, View } from "react-native";
import { LinearGradient } from "../../platform/gradient";
import { useWords } from "../language/useWords";
import { useColorScheme, useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { progressBarStyles } from "./layout.style";

/**
 * `LARGE` is 0 and thus falsy, so compare with the member and don't test for truth. A bar without
 * a type is drawn small.
 */
export enum ProgressBarType {
  LARGE,
  SMALL,
}

export enum ShowPercentage {
  NONE,
  LEFT,
  RIGHT,
}

interface Props extends Themed<typeof progressBarStyles> {
  /** From 0 to 100; shown as it is given. */
  percentageComplete?: number;
  showPercentage?: ShowPercentage;
  type?: ProgressBarType;
}

export function ProgressBar({ percentageComplete, showPercentage = ShowPercentage.NONE, styleOverrides, type }: Props) {
  const styles = useStyles(({ progressBar }) => progressBar, styleOverrides);
  // The gradient runs from `dark` on the left to `light` on the right.
  const { dark, light } = useColorScheme().progressBar.filledGradient;
  const words = useWords();
  // Undefined and NaN become 0. For 42.5 the text says "42.5%" and the widths are 42.5% and 57.5%,
  // while the spoken value is rounded to 43.
  const percent = percentageComplete || 0;
  // With a number beside it the bar asks for 85% of the row, and without one for all of it.
  return (
    <View
      accessibilityLabel={words.percentageComplete}
      accessibilityRole="progressbar"
      accessible
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(Math.min(Math.max(percent, 0), 100))} // a phone takes whole numbers only
      style={styles.rootContainer}
    >
      {showPercentage === ShowPercentage.LEFT && <Text style={styles.text}>{`${percent}%`}</Text>}
      <View
        style={[
          styles.progessBarContainer,
          type === ProgressBarType.LARGE ? styles.large : styles.small,
          { width: showPercentage === ShowPercentage.NONE ? "100%" : "85%" },
        ]}
      >
        <LinearGradient
          colors={[dark, light]}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={[styles.progressBarFilled, { width: `${percent}%` }]}
        />
        <View style={[styles.progressBarUnfilled, { width: `${100 - percent}%` }]} />
      </View>
      {showPercentage === ShowPercentage.RIGHT && (
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>{`${percent}%`}</Text>
      )}
    </View>
  );
}
