import { Text, View } from "react-native";
import { growing } from "../shared/growing";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultDataBlockStyles } from "./DataBlock.style";

interface Props extends Themed<typeof defaultDataBlockStyles> {
  label: string;
  values: string[];
}

/** One row of a table, in columns of equal width. */
export function DataBlock({ label, styleOverrides, values }: Props) {
  const styles = useStyles(({ dataBlock }) => dataBlock, styleOverrides);
  return (
    <View style={growing(styles.container)}>
      <Text accessibilityRole="text" maxFontSizeMultiplier={1.5} style={styles.label} testID={label}>
        {label}
      </Text>
      {values.map((value, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a value has no identity but its column.
        <Text key={column} maxFontSizeMultiplier={1.5} style={styles.value}>
          {value}
        </Text>
      ))}
    </View>
  );
}
