/*
 * Joins three wheels into one time text and reports it. The parts are kept apart in `time`; a new
 * `value` from the owner replaces them, a turn of a wheel replaces one, and an effect reports the
 * joined text when it differs from the last.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useWords } from "../language/useWords";
import { type Themed, useStyles } from "../theme";
import { type ParsedTime, timeParser } from "./timeParser";
import { WheelPicker } from "./WheelPicker";

const toItems = (texts: string[]) => texts.map((text) => ({ label: text, value: text }));

/**
 * These texts must equal those that `timeParser` yields, since a wheel finds its row by `===`.
 * Hours have no leading zero and minutes do: "07" would match no hour.
 */
const items = {
  amPm: toItems(["AM", "PM"]),
  hours: toItems(Array.from({ length: 12 }, (_, index) => String(index + 1))),
  minutes: toItems(Array.from({ length: 60 }, (_, index) => String(index).padStart(2, "0"))),
};

interface Props extends Themed<"timePicker"> {
  disabled?: boolean;
  /** Called at first and at every change, but not before both hour and minute are set. */
  onValueChange: (time: string) => void;
  testID?: string;
  /** As "7:05 PM". A text of another form changes nothing. */
  value?: string;
}

/** A time of day on three wheels. */
export function TimePicker({ disabled, onValueChange, styles: overrides, testID, value }: Props) {
  const styles = useStyles("timePicker", overrides);
  const words = useWords();
  const [time, setTime] = useState<Partial<ParsedTime>>(() => timeParser(value) ?? { amPm: "PM" });
  const [lastValue, setLastValue] = useState(value);
  // State is set during the render, so the wheels don't first appear with the old time. Storing
  // `lastValue` ends the repetition, and a render with an unchanged `value` leaves the user's
  // turns alone.
  if (value !== lastValue) {
    setLastValue(value);
    setTime(timeParser(value) ?? time);
  }

  // The parts are strings, so the minute "00" is truthy and counts as set.
  const text = time.hours && time.minutes && `${time.hours}:${time.minutes} ${time.amPm}`;
  const report = useEffectEvent(onValueChange);
  useEffect(() => {
    if (text) report(text);
  }, [text]);

  return (
    <View style={styles.container} testID={testID}>
      {(["hours", "minutes", "amPm"] as const).map((part) => (
        <WheelPicker
          accessibilityLabel={words[part]}
          disabled={disabled}
          items={items[part]}
          key={part}
          loop={part !== "amPm"}
          onValueChange={(next) => setTime((current) => ({ ...current, [part]: next }))}
          value={time[part]}
        />
      ))}
      <View style={[styles.overlay, own.untouchable]}>
        <View style={styles.overlayFade} />
        <View style={styles.overlaySelected} />
        <View style={styles.overlayFade} />
      </View>
    </View>
  );
}

/**
 * The overlay is drawn over the wheels, so touches have to pass through it.
 */
const own = StyleSheet.create({ untouchable: { pointerEvents: "none" } });
