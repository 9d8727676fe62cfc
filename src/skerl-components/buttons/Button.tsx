/*
 * Draws a pressable button whose look follows from its flags. Loading counts as disabled for both
 * presses and colours, and swaps the title for a spinner in the title's colour. The title still
 * serves as the label meanwhile, unless another one is given, so a screen reader can name the
 * button.
 */
import { ActivityIndicator } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { Text } from "../text/Text";
import { type Themed, useVariants } from "../theme";

interface Props extends Themed<"button"> {
  accessibilityHint?: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  /** Wins over `transparent`. */
  inverted?: boolean;
  /** Shows a spinner in place of the title and takes no presses. */
  loading?: boolean;
  onPress?: () => void;
  small?: boolean;
  testID?: string;
  title: string;
  transparent?: boolean;
}

/**
 * Picks one colour variant, with `inverted` checked first: an inverted, transparent button that is
 * loading gets "invertedDisabled". A plain active button gives false and keeps the base colours.
 * The names must match the keys in `makeButtonStyles`.
 */
function getLook({ inverted, transparent }: Props, isInactive: boolean) {
  if (inverted) return isInactive ? "invertedDisabled" : "inverted";
  if (transparent) return isInactive ? "transparentDisabled" : "transparent";
  return isInactive && "disabled";
}

export function Button(props: Props) {
  const {
    accessibilityHint,
    accessibilityLabel,
    disabled = false,
    loading = false,
    onPress,
    small,
    testID,
    title,
  } = props;
  const isInactive = disabled || loading;
  const styles = useVariants("button", props.styles, small && "small", getLook(props, isInactive));
  return (
    <Touchable
      accessibilityHint={accessibilityHint}
      accessibilityLabel={accessibilityLabel ?? title}
      accessibilityRole="button"
      aria-busy={loading || undefined}
      disabled={isInactive}
      isSmall
      onPress={onPress}
      style={styles.container}
      testID={testID}
    >
      {loading ? (
        <ActivityIndicator aria-hidden color={styles.text.color} />
      ) : (
        <Text h5 styles={styles.text}>
          {title}
        </Text>
      )}
    </Touchable>
  );
}
