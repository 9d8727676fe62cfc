/*
 * Makes the styles of the wheel, the time picker and the select from the theme's colours. One row
 * height ties them together: it sizes the rows, the band that marks the choice and the wheel's
 * window, and it is handed out as `ITEM_HEIGHT` for the wheel's scroll arithmetic.
 */
import type { makeTextInputStyles } from "../forms/forms.style";
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { overridesFor, parts } from "../theme/parts";
import { ANDROID } from "../theme/platform";
import { scale, spacing } from "../theme/scale";
import { fill, row, square } from "../theme/shapes";

/**
 * `WheelPicker` takes row n to lie at n times this height. A row of another height would drift
 * away from the band as the wheel turns.
 */
const ITEM_HEIGHT = scale(33);

/** The band around the selected row, and what lies above and below it. */
const overlay = (borderColor: string) =>
  parts({
    overlay: fill,
    overlayFade: { flex: 1 },
    overlaySelected: { borderBottomWidth: 1, borderColor, borderTopWidth: 1, height: ITEM_HEIGHT },
  });

/**
 * The window is seven rows high, and the wheel pads its content by three rows at either end, so
 * even the first and last row can reach the middle. If a row measures 33, the window is 231, the
 * band starts at (231 - 33) / 2 = 99, and row 0 at offset 0 starts at 3 * 33 = 99 too.
 */
export const makeWheelPickerStyles = ({ wheelPicker }: ComponentsColors) => ({
  wheelPicker: {
    ITEM_HEIGHT,
    fadeGradient: wheelPicker.fadeGradient,
    ...parts({
      container: { height: Math.floor(7 * ITEM_HEIGHT), justifyContent: "center", overflow: "hidden" },
      scrollContentContainer: { alignItems: "center", paddingHorizontal: 15 },
      item: { alignSelf: "stretch", height: ITEM_HEIGHT, justifyContent: "center" },
      itemText: { color: wheelPicker.itemText.text, marginTop: ANDROID ? -2 : 0, textAlign: "center" },
      itemTextDisabled: { color: wheelPicker.itemTextDisabled.text },
    }),
    ...overlay(wheelPicker.overlaySelected.border),
  },
});

/**
 * This band spans the three wheels together. It has the height of their own bands, so the lines
 * meet.
 */
export const makeTimePickerStyles = ({ timePicker }: ComponentsColors) => ({
  timePicker: {
    ITEM_HEIGHT,
    ...parts({ container: { ...row, justifyContent: "center" } }),
    ...overlay(timePicker.overlaySelected.border),
  },
});

/**
 * `hasError` and `disabled` hold only what differs from the base, here the icon's colour.
 * `PickerSheet` also reads `disabled.inputIcon` directly to dim an arrow, so that part must stay.
 * The wheel's thicker lines lie within the band's height and don't move the rows.
 */
export const makeSelectStyles = ({ backdrop, select }: ComponentsColors) => ({
  select: {
    ...parts({
      container: { marginBottom: scale(5) },
      inputIcon: { ...square(scale(20)), color: select.inputIcon.fill },
      modalContainer: { alignSelf: "stretch", backgroundColor: select.modalContainer.background },
      modalHeaderContainer: {
        backgroundColor: select.modalHeaderContainer.background,
        justifyContent: "center",
        marginBottom: 1,
        minHeight: scale(75),
        paddingHorizontal: spacing.u20,
        paddingVertical: scale(25),
      },
      modalHeaderText: { color: select.modalHeaderText.text, marginBottom: 0 },
      modalButton: { alignSelf: "flex-end", paddingHorizontal: spacing.u20, paddingVertical: spacing.u15 },
      modalButtonDoneText: { color: select.modalButtonDoneText.text, textTransform: "uppercase" },
    }),
    input: overridesFor<typeof makeTextInputStyles>(),
    pickerSelect: parts({ chevronContainer: row, toolbar: { ...row, justifyContent: "space-between" } }),
    backdropColor: backdrop.backdrop,
    // Above the button lies the wheel, which keeps its own touches.
    modalButtonSlop: { bottom: spacing.u15, left: spacing.u20, right: spacing.u20 },
    wheelPicker: overridesFor<typeof makeWheelPickerStyles>({
      container: { marginHorizontal: spacing.u30 },
      overlaySelected: {
        borderBottomWidth: 2,
        borderColor: select.wheelPicker.overlaySelected.border,
        borderTopWidth: 2,
      },
    }),
    hasError: parts({ inputIcon: { color: select.inputIcon.fillError } }),
    disabled: parts({ inputIcon: { color: select.inputIcon.fillDisabled } }),
  },
});
