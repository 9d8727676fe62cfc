/*
 * Draws a card with a title, a body text and a close button, laid out in the page and not in an
 * `Overlay`. It holds no state: the close button just runs `onPressClose`, and the owner has to
 * take the hint away.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { CloseButton } from "../shared/CloseButton";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "../typography/BodyCopy";
import { H5 } from "../typography/headings";
import type { defaultSkerlTooltipStyles } from "./overlays.style";

interface Props extends Themed<typeof defaultSkerlTooltipStyles> {
  body?: string;
  onPressClose?: () => void;
  /**
   * Comes after the theme's container style in the array, so it wins where both set the same key.
   */
  style?: StyleProp<ViewStyle>;
  title: string;
}

/** A hint on a card, in the flow of the page. */
export function SkerlTooltip({ body, onPressClose, style, styleOverrides, title }: Props) {
  const styles = useStyles(({ tooltip }) => tooltip, styleOverrides);
  return (
    <View style={[styles.container, style]}>
      <H5 style={styles.title} testID={title}>
        {title}
      </H5>
      <BodyCopy>{body}</BodyCopy>
      <CloseButton iconStyle={styles.close} onPress={onPressClose} style={styles.closeContainer} />
    </View>
  );
}
