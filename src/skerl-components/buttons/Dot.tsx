/*
 * Draws a bordered disc, with a smaller one inside only while selected. The disabled styles come
 * last in their arrays, so their values win.
 */
import { View } from "react-native";
import { type Themed, useStyles } from "../theme";

interface Props extends Themed<"dot"> {
  disabled?: boolean;
  selected?: boolean;
}

/** The mark of a radio option. */
export function Dot({ disabled, selected, styles: overrides }: Props) {
  const styles = useStyles("dot", overrides);
  return (
    <View style={[styles.dotOuter, disabled && styles.disabledDotOuter]}>
      {selected && <View style={[styles.dotInner, disabled && styles.disabledDotInner]} />}
    </View>
  );
}
