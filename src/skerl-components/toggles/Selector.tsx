import { type AccessibilityRole, View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { Text } from "../text/Text";
import { type Themed, useStyles } from "../theme";

export interface SelectorItem {
  /** Unique within its selector. */
  label: string;
  onValueChange?: (checked: boolean) => void;
  /** Not read by a radio selector. */
  selected?: boolean;
}

interface Props extends Themed<"selector"> {
  items: SelectorItem[];
  onIndexChange?: (index: number) => void;
  onValueChange?: (checked: boolean, index: number) => void;
  selectedIndex?: number;
  /** The role of every segment. With "radio" one is chosen, by `selectedIndex`; else each is on or off by itself. */
  type?: AccessibilityRole;
}

/** A bar of equal segments. */
export function Selector({ items, onIndexChange, onValueChange, selectedIndex, type = "checkbox", ...props }: Props) {
  const styles = useStyles("selector", props.styles);
  const isRadio = type === "radio";

  const renderItem = (item: SelectorItem, index: number) => {
    const isChosen = isRadio ? index === selectedIndex : Boolean(item.selected);
    const press = () => {
      if (isRadio && isChosen) return;
      if (isRadio) onIndexChange?.(index);
      else item.onValueChange?.(!isChosen);
      onValueChange?.(!isChosen, index);
    };
    return (
      <Touchable
        accessibilityRole={type}
        aria-checked={isChosen}
        key={item.label}
        onPress={press}
        style={[styles.item, isChosen && styles.selectedItem, index === items.length - 1 && { marginRight: 0 }]}
      >
        <Text h5 style={isChosen && styles.selectedLabel} styles={styles.label}>
          {item.label}
        </Text>
      </Touchable>
    );
  };

  return (
    <View accessibilityRole={isRadio ? "radiogroup" : undefined} style={styles.container}>
      {items.map(renderItem)}
    </View>
  );
}
