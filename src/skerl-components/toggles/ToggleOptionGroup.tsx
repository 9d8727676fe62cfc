import { View } from "react-native";
import { Text } from "../text/Text";
import { type Themed, useStyles } from "../theme";
import { ToggleOption } from "./ToggleOption";

interface Props extends Themed<"toggleOptionGroup"> {
  headerText?: string;
  items: { label: string; value: boolean }[];
  onValueChange: (value: boolean, index: number) => void;
}

/** A titled column of switches. Without items not even the title shows. */
export function ToggleOptionGroup({ headerText, items, onValueChange, styles: overrides }: Props) {
  const styles = useStyles("toggleOptionGroup", overrides);
  if (items.length === 0) return null;
  return (
    <View style={styles.container}>
      {headerText?.trim() ? (
        <Text h5 styles={styles.groupLabel}>
          {headerText}
        </Text>
      ) : null}
      {items.map(({ label, value }, index) => (
        <ToggleOption
          index={index}
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is known by its position, and labels may repeat
          key={index}
          label={label}
          onValueChange={onValueChange}
          styles={styles.toggleOption}
          value={value}
        />
      ))}
    </View>
  );
}
