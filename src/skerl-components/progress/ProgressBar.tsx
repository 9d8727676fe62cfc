/*
 * Shows a fraction as a bar filled from the left and tells screen readers the same value in
 * percent. The fraction is first brought into range, then rounded once, so the drawn width and the
 * announced number can't differ.
 */
import { View } from "react-native";
import { useWords } from "../language/useWords";
import { type Themed, useVariants } from "../theme";
import { Gradient } from "./Gradient";

interface Props extends Themed<"progressBar"> {
  /** What it is the progress of. */
  accessibilityLabel?: string;
  /** One colour, or the colours of a gradient in place of the slice's. */
  color?: string | string[];
  /** From 0 to 1. */
  progress: number;
  size?: "small" | "large";
}

export function ProgressBar({ accessibilityLabel, color, progress, size, styles: overrides }: Props) {
  const words = useWords();
  // Only "small" has a variant: "large" looks the same as no size.
  const styles = useVariants("progressBar", overrides, size === "small" && "small");
  // 1.3 becomes 1 and -0.2 becomes 0. `NaN` passes through both `Math` calls, and `|| 0` catches
  // it.
  const fraction = Math.max(0, Math.min(1, progress)) || 0;
  if (fraction !== progress) console.warn(`out of range percent given to ProgressBar: ${progress}`);
  const percent = Math.round(fraction * 100);
  const bar = [styles.bar, { width: `${percent}%` as const }];
  return (
    <View
      accessibilityLabel={accessibilityLabel ?? words.progress}
      accessibilityRole="progressbar"
      accessible
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={percent}
      style={styles.container}
    >
      {typeof color === "string" ? (
        <View style={[bar, { backgroundColor: color }]} />
      ) : (
        <Gradient colors={color ?? styles.barGradient} end={{ x: 1, y: 0 }} start={{ x: 0, y: 0 }} style={bar} />
      )}
    </View>
  );
}
