/*
 * Draws each item as a pressable row with a label and a dot. It keeps no choice of its own: a
 * press reports the item's value and index, and the dot moves when the owner passes the new
 * `value`.
 */
import equal from "fast-deep-equal";
import type { ReactElement } from "react";
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { Dot } from "../buttons/Dot";
import { useWords } from "../language/useWords";
import { Label } from "../text/Label";
import { type Themed, useStyles } from "../theme";

/**
 * Each value must differ from the others in its JSON form too, since that text becomes the React
 * key of the row.
 */
export interface RadioItem<Value> {
  accessibilityLabel?: string;
  label: string | ReactElement;
  /** Compared by content. */
  value: Value;
}

interface Props<Value> extends Themed<"radio"> {
  disabled?: boolean;
  items: RadioItem<Value>[];
  onValueChange: (value: Value, index: number) => void;
  value?: Value;
}

/** A list of options of which one is chosen. */
export function Radio<Value>({ disabled, items, onValueChange, styles: overrides, value }: Props<Value>) {
  const styles = useStyles("radio", overrides);
  const words = useWords();

  const renderItem = (item: RadioItem<Value>, index: number) => {
    // A deep comparison, so `{ id: 1 }` matches another object with the same content. Where no
    // item equals `value`, no row is checked.
    const isChecked = equal(value, item.value);
    const key = JSON.stringify(item.value);
    // An element gives no text, so the test ID falls back to the JSON key.
    const text = typeof item.label === "string" ? item.label : undefined;
    // An element without a label of its own is read by its texts.
    const name = item.accessibilityLabel ?? text;
    // The second of three items named "Blue" is read as "Blue, 2 of 3" in English. Without a name
    // the label stays undefined, so no bare position is read in its place. Only the checked row is
    // a live region.
    return (
      <View key={key} style={styles.itemContainer}>
        <Touchable
          accessibilityLabel={name && `${name}, ${index + 1} ${words.of} ${items.length}`}
          accessibilityLiveRegion={isChecked ? "assertive" : "none"}
          accessibilityRole="radio"
          aria-checked={isChecked}
          disabled={disabled}
          isSmall
          onPress={() => onValueChange(item.value, index)}
          style={styles.itemRow}
          testID={`radio:${text ?? key}`}
        >
          <Label body styles={styles.itemLabel}>
            {item.label}
          </Label>
          <Dot disabled={disabled} selected={isChecked} styles={styles.dot} />
        </Touchable>
      </View>
    );
  };

  return (
    <View accessibilityRole="radiogroup" style={styles.container}>
      {items.map(renderItem)}
    </View>
  );
}
