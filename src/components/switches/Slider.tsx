/*
 * Lets the user pick a whole number between two bounds by dragging a thumb, by arrow keys on the
 * web or by a screen reader's actions. The state is a share of the track from 0 to 1, and the
 * value, the thumb's place and its label in per cent are all derived from it. A moving drag
 * changes only that share; its release and each key step end in `rest`, which reports the value.
 */
import { useRef, useState } from "react";
import { PanResponder, Platform, Text, View } from "react-native";
import { useWords } from "../language/useWords";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { sliderStyles } from "./switches.style";

const TICKS = [20, 40, 60, 80, 100];

const directions: Record<string, number | undefined> = {
  ArrowDown: -1,
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  decrement: -1,
  increment: 1,
};

interface Props extends Themed<typeof sliderStyles> {
  accessibilityLabel?: string;
  maximumValue: number;
  minimumValue: number;
  /** Receives a whole number whenever the thumb is let go. */
  onValueChange?: (value: number) => void;
  /** Where the thumb starts; later values don't move it. */
  value: number;
}

/**
 * `share || 0` turns NaN into 0, as when both bounds and the value are equal and the division is 0
 * / 0.
 */
const clamp = (share: number) => Math.min(Math.max(share || 0, 0), 1);

export function Slider({
  accessibilityLabel,
  maximumValue,
  minimumValue,
  onValueChange,
  styleOverrides,
  value,
}: Props) {
  const styles = useStyles(({ sliders }) => sliders, styleOverrides);
  const words = useWords();
  const range = maximumValue - minimumValue;
  /** How far along the track the thumb is, from 0 to 1. */
  const [share, setShare] = useState(clamp((value - minimumValue) / range));
  // Where the thumb last came to rest. `dx` counts from the start of the drag, so it must be added
  // to this and not to the moving `share`, which already contains it.
  const restingShare = useRef(share);
  const [width, setWidth] = useState(0);
  // The way the thumb's left edge can travel: a track of 338 and a thumb of 40 give 300. It is 0
  // until the first layout.
  const length = Math.max(width - (Number(styles.thumb.width) - 2), 0);

  // Rounds to whole per cents first, so the value agrees with the label on the thumb: from 0 to
  // 200, a place of 0.333 shows 33 and gives 66, not 67.
  const valueAt = (place: number) => Math.round(minimumValue + (Math.round(100 * place) / 100) * range);
  // `|| 1` avoids a division by zero before the track has a width.
  const draggedTo = (dx: number) => clamp(restingShare.current + dx / (length || 1));
  const rest = (place: number) => {
    restingShare.current = place;
    setShare(place);
    onValueChange?.(valueAt(place));
  };

  // The responder must outlive the renders of a drag, or it loses the distance.
  const drag = { move: (dx: number) => setShare(draggedTo(dx)), release: (dx: number) => rest(draggedTo(dx)) };
  // The responder is created once and would keep the first render's closures; through this ref it
  // reaches the current width, bounds and callback.
  const latestDrag = useRef(drag);
  latestDrag.current = drag;
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onPanResponderMove: (_, { dx }) => latestDrag.current.move(dx),
      onPanResponderRelease: (_, { dx }) => latestDrag.current.release(dx),
      // When the gesture is taken away, a distance of 0 puts the thumb back where it last rested,
      // and nothing is reported.
      onPanResponderTerminate: () => latestDrag.current.move(0),
      onPanResponderTerminationRequest: () => false,
      onStartShouldSetPanResponder: () => true,
    }),
  );

  /** For screen readers and arrow keys: a tenth of the track, and at least one whole value. */
  const nudge = (name: string) => {
    const direction = directions[name];
    // With a range of 5 a step is 1 / 5, one whole value; with a range of 200 it is 0.1, which is
    // 20. Unknown names have no direction and do nothing.
    if (direction) rest(clamp(share + direction * Math.max(0.1, 1 / range)));
  };

  const onKeyDown = (event: KeyboardEvent) => {
    if (directions[event.key]) event.preventDefault(); // the page would scroll
    nudge(event.key);
  };

  return (
    <View
      accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
      accessibilityLabel={accessibilityLabel ?? words.slider}
      accessibilityRole="adjustable"
      accessible
      aria-valuemax={Math.round(maximumValue)}
      aria-valuemin={Math.round(minimumValue)}
      aria-valuenow={valueAt(share)}
      onAccessibilityAction={({ nativeEvent }) => nudge(nativeEvent.actionName)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.slider}
      {...(Platform.OS === "web" && { onKeyDown, tabIndex: 0 })}
    >
      <View style={styles.unfilledTrack} />
      <View style={[styles.filledTrack, { width: share * length + 1 }]} />
      {TICKS.map((percent) => (
        <View key={percent} style={[styles.tick, { left: `${percent}%` }]} />
      ))}
      <View {...panHandlers} hitSlop={2} style={[styles.thumb, { left: share * length }]} testID="sliderThumb">
        <Text maxFontSizeMultiplier={1.3} style={styles.thumbLabel}>
          {Math.round(100 * share)}
        </Text>
      </View>
    </View>
  );
}
