import { Pressable, Text } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import type { IconNames } from "../../../ui/theme";
import type { MedicaidPrescriptionItemStyleSchema } from "./MedicaidPrescriptionItem.style";

interface Props {
  icon: IconNames;
  /** What a screen reader says. */
  label: string;
  onPress: () => void;
  rowStyle: MedicaidPrescriptionItemStyleSchema;
  text?: string;
}

/** The button of a prescription's row. It skips a change of the cart that is about another row. */
export class RowButton extends BaseComponent<Props> {
  render() {
    const { icon, label, onPress, rowStyle, text } = this.props;
    return (
      <Pressable
        accessibilityLabel={label}
        accessibilityRole="button"
        onPress={onPress}
        style={[rowStyle.actionButton, !text && rowStyle.bin]}
      >
        {this.getIcon(icon, { style: rowStyle.actionIcon })}
        {text ? <Text style={rowStyle.actionText}>{text}</Text> : null}
      </Pressable>
    );
  }
}
