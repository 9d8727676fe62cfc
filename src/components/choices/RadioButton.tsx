/*
 * Draws one radio button as a row with its label and a ring, which is filled while selected is
 * true. It holds no state and knows nothing of its neighbours, so the caller must see to it that
 * one button of a group is selected. A press only calls onPress.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { useWords } from "../language/useWords";
import { growing } from "../shared/growing";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "../typography/BodyCopy";
import type { radioButtonStyles } from "./choices.style";

interface Props extends Themed<typeof radioButtonStyles> {
  accessibilityLabel?: string;
  label?: string;
  onPress: () => void;
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function RadioButton({ accessibilityLabel, label, onPress, selected = false, style, styleOverrides }: Props) {
  const styles = useStyles(({ radioButtons }) => radioButtons, styleOverrides);
  const words = useWords();
  // The state is given to screen readers twice, as aria-checked and as a translated text value.
  // The caller's style comes after rootContainer and so wins over it, and selectedOuterStyles
  // likewise recolours the ring that radioButtonShape draws.
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel || label}
      accessibilityRole="radio"
      accessibilityValue={{ text: selected ? words.selected : words.notSelected }}
      aria-checked={selected}
      dims={false}
      onPress={onPress}
    >
      <View style={growing([styles.rootContainer, style])}>
        {label ? <BodyCopy style={styles.label}>{label}</BodyCopy> : null}
        <View style={[styles.radioButtonShape, selected && styles.selectedOuterStyles]}>
          {selected && <View style={styles.radioButtonFiller} />}
        </View>
      </View>
    </Touchable>
  );
}
