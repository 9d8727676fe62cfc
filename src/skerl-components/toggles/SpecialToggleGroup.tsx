/*
 * Maps a list of values to radio tiles and reports the value and position of a pressed one. The
 * choice stays with the owner, who must hand back a new `value` to move it.
 */
import type { ReactElement } from "react";
import { View } from "react-native";
import { type Themed, useStyles } from "../theme";
import { SpecialToggle } from "./SpecialToggle";

interface Props<Value> extends Themed<"specialToggleGroup"> {
  disabled?: boolean;
  items: { label: string | ReactElement; value: Value }[];
  /** Also called for the tile that is chosen already. */
  onValueChange: (value: Value, index: number) => void;
  /** Compared by identity. */
  value?: Value;
}

/** A column of tiles of which one is chosen. */
export function SpecialToggleGroup<Value>({ disabled, items, onValueChange, styles: overrides, value }: Props<Value>) {
  // Without overrides this is the shared slice, so on a rerender a tile's `useVariants` gets the
  // same `styles` object and can keep its merged result.
  const styles = useStyles("specialToggleGroup", overrides);
  return (
    <View accessibilityRole="radiogroup" style={styles.container}>
      {items.map((item, index) => {
        // Values need JSON that differs from item to item, since it identifies the tile to React.
        const key = JSON.stringify(item.value);
        return (
          <View key={key} style={styles.itemWrapper}>
            <SpecialToggle
              accessibilityRole="radio"
              disabled={disabled}
              label={item.label}
              onPress={() => onValueChange(item.value, index)}
              selected={item.value === value}
              styles={styles.specialToggle}
              testID={`specialToggle:${typeof item.label === "string" ? item.label : key}`}
            />
          </View>
        );
      })}
    </View>
  );
}
