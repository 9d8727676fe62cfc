/*
 * Draws a cross inside a touchable; the caller's props are spread last, so they can replace the
 * role and `isTiny`.
 */
import { Touchable, type TouchableProps } from "../../platform/interaction/Touchable";
import { CloseIcon } from "../icons";
import type { Style } from "../theme/parts";

interface Props extends TouchableProps {
  accessibilityLabel: string;
  iconStyle: Style;
}

/** The cross of drawers, alerts and the tooltip. */
export const CloseButton = ({ iconStyle, ...props }: Props) => (
  <Touchable accessibilityRole="button" isTiny {...props}>
    <CloseIcon style={iconStyle} />
  </Touchable>
);
