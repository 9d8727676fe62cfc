/*
 * Builds the `datePicker` styles that both date pickers read: the container's background and
 * direction, and the action button's margin and least width.
 */
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { parts } from "../theme/parts";
import { scale, spacing } from "../theme/scale";

export const makeDatePickerStyles = ({ datePicker }: ComponentsColors) => ({
  datePicker: parts({
    button: { marginTop: spacing.u20, minWidth: scale(140) },
    container: { backgroundColor: datePicker.container.backgroundColor, flexDirection: "column" },
  }),
});
