import { type Ref, useCallback, useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View, type ViewProps } from "react-native";
import { Gradient } from "../progress/Gradient";
import { type Themed, useVariants } from "../theme";
import { ANDROID, BROWSER } from "../theme/platform";
import { useWheel } from "./useWheel";
import { WheelRow } from "./WheelRow";

export interface WheelItem<Value> {
  accessibilityLabel?: string;
  label: string;
  value: Value;
}

interface Props<Value> extends Themed<"wheelPicker"> {
  accessibilityLabel?: string;
  disabled?: boolean;
  items: WheelItem<Value>[];
  /** The first item follows the last. */
  loop?: boolean;
  /** `index` is the wheel's row: a looping wheel counts over three copies of its items. */
  onValueChange: (value: Value, index: number) => void;
  ref?: Ref<View>;
  testID?: string;
  value?: Value;
}

const steps: Record<string, number | undefined> = { ArrowDown: 1, ArrowUp: -1 };

/** A wheel of items whose row in the middle band is the choice. */
export function WheelPicker<Value>(props: Props<Value>) {
  const { accessibilityLabel, disabled = false, items, loop = false, onValueChange, ref, testID, value } = props;
  const styles = useVariants("wheelPicker", props.styles);
  const rowHeight = styles.ITEM_HEIGHT;
  const rows = loop ? [...items, ...items, ...items] : items;
  const index = items.findIndex((item) => item.value === value);
  const selectedRow = (loop ? items.length : 0) + index;

  // The rows keep one handler, so that a new value renders two of them and not all.
  const latest = useRef({ onValueChange, rows });
  useEffect(() => {
    latest.current = { onValueChange, rows };
  });
  const choose = useCallback((row: number) => {
    const item = latest.current.rows[row];
    if (item) latest.current.onValueChange(item.value, row);
  }, []);
  const wheel = useWheel({ count: items.length, isChosen: index >= 0, loop, onRest: choose, rowHeight, selectedRow });

  const onKeyDown = (event: KeyboardEvent) => {
    const step = steps[event.key];
    if (!step || disabled) return;
    event.preventDefault();
    choose(selectedRow + step);
  };

  // On a phone each row is activated by itself; in a browser the wheel is one control, turned by the arrow keys.
  const presence: ViewProps = BROWSER
    ? { accessibilityRole: "spinbutton", "aria-valuenow": index, tabIndex: disabled ? -1 : 0, ...{ onKeyDown } }
    : { accessibilityRole: "combobox", accessible: ANDROID || disabled };

  return (
    <View
      {...presence}
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      aria-valuetext={rows[selectedRow]?.label}
      ref={ref}
      style={styles.container}
      testID={testID}
    >
      <ScrollView
        {...wheel}
        {...(BROWSER && { "aria-hidden": true, style: own.snapping, tabIndex: -1 })}
        contentContainerStyle={[styles.scrollContentContainer, { paddingVertical: 3 * rowHeight }]}
        decelerationRate="fast"
        nestedScrollEnabled
        scrollEnabled={!disabled}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToOffsets={rows.map((_, row) => row * rowHeight)}
      >
        {rows.map((item, row) => (
          <WheelRow
            accessibilityLabel={item.accessibilityLabel}
            disabled={disabled}
            isSelected={row === selectedRow}
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is its position, and items repeat
            key={row}
            label={item.label}
            onPress={choose}
            row={row}
            styles={styles}
          />
        ))}
      </ScrollView>
      <View style={[styles.overlay, own.untouchable]}>
        <Gradient colors={styles.fadeGradient} style={styles.overlayFade} />
        <View style={styles.overlaySelected} />
        <Gradient colors={[...styles.fadeGradient].reverse()} style={styles.overlayFade} />
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  snapping: { scrollSnapType: "y mandatory" } as object,
  untouchable: { pointerEvents: "none" },
});
