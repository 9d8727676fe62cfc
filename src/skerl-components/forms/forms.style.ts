/*
 * Builds the theme entries for the checkbox, field, field error, radio and text input from the
 * component colours. Base parts come first, and variants such as `inverted` or `checkbox` repeat
 * only what differs. The components pick variants by name through `useVariants`, so these keys
 * must match the names they pass. Some entries are no styles at all: icon components, and
 * overrides meant for a nested component.
 */
import type { makeDotStyles } from "../buttons/buttons.style";
import { CheckIcon, ErrorIcon } from "../icons";
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { overridesFor, parts } from "../theme/parts";
import { scale, spacing } from "../theme/scale";
import { centered, row, ruleBelow, square } from "../theme/shapes";
import { FontFamily, typography } from "../theme/typography";

/**
 * `CheckIcon` sits among the styles because `CheckBox` takes the icon from there. The icon is
 * filled with `currentColor`, so the `color` given here is what paints the mark, and `inverted`
 * needs to change no more than that.
 */
export const makeCheckboxStyles = ({ checkbox: { base, inverted } }: ComponentsColors) => ({
  checkbox: {
    ...parts({
      container: {
        ...centered,
        ...square(scale(24)),
        backgroundColor: base.background,
        borderColor: base.border,
        borderWidth: 2,
      },
      icon: { ...square(scale(15)), color: base.iconFill },
    }),
    CheckIcon,
    checked: parts({ container: { backgroundColor: base.checked.background } }),
    inverted: parts({
      container: { backgroundColor: inverted.background, borderColor: inverted.border },
      icon: { color: inverted.iconFill },
    }),
  },
});

/**
 * `flexShrink` lets a long message wrap beside its icon instead of running out of the row.
 */
export const makeFieldErrorStyles = ({ fieldError: { base, inverted } }: ComponentsColors) => ({
  fieldError: {
    ...parts({
      container: { flexDirection: "row" },
      label: { color: base.label, flexShrink: 1, letterSpacing: 0 },
      icon: { ...square(scale(16)), color: base.label, marginRight: scale(5) },
    }),
    ErrorIcon,
    inverted: parts({ icon: { color: inverted.label }, label: { color: inverted.label } }),
  },
});

/**
 * `fieldError` holds overrides that `Field` hands on to its `FieldError`, not styles for the field
 * itself.
 */
export function makeFieldStyles({ field: { base, inverted } }: ComponentsColors) {
  // Shared by both checkbox layouts, so that their labels look the same.
  const lightLabel = { ...typography.body, color: base.labelLight.color, marginBottom: 0 };
  // `Field` renders the label before the control. The `checkbox` type turns the row round to put
  // the box first, while `checkboxGroup` keeps the order and lets the label fill the row, which
  // pushes the box to the far end.
  return {
    field: {
      ...parts({
        container: { marginBottom: spacing.u20 },
        innerContainer: {},
        labelContainer: {},
        label: { color: base.label.color },
      }),
      fieldError: overridesFor<typeof makeFieldErrorStyles>({ container: { flexDirection: "row" } }),
      checkbox: parts({
        innerContainer: { flexDirection: "row-reverse" },
        labelContainer: { flex: 1, marginLeft: spacing.u10 },
        label: lightLabel,
      }),
      checkboxGroup: parts({
        container: { marginBottom: 0 },
        innerContainer: { ...row, ...ruleBelow(base.checkboxGroup.borderColor), minHeight: scale(50) },
        labelContainer: { flex: 1 },
        label: lightLabel,
      }),
      inverted: parts({ label: { color: inverted.label.color } }),
    },
  };
}

/**
 * `itemLabel` takes the free width, so the dots line up at the end of the rows. `dot` starts
 * without overrides and is handed to `Dot`, where a theme can add its own.
 */
export const makeRadioStyles = ({ radio: { base } }: ComponentsColors) => ({
  radio: {
    ...parts({
      container: { marginBottom: scale(5) },
      itemContainer: ruleBelow(base.itemContainer.borderColor),
      itemRow: { ...row, minHeight: scale(40), paddingVertical: scale(9) },
      itemLabel: { color: base.itemLabel.color, flex: 1, paddingTop: scale(2) },
    }),
    dot: overridesFor<typeof makeDotStyles>(),
  },
});

/**
 * Called once for the base colours and once for the inverted ones, so that both looks have the
 * same three states. Each state sets a single property, which lets `InputFrame` lay several over
 * one another.
 */
const inputStates = (colors: ComponentsColors["textInput"]["base"]) =>
  parts({
    focused: { borderColor: colors.inputFocusedBorder },
    error: { borderColor: colors.inputErrorBorder },
    disabled: { color: colors.inputDisabledBorder },
  });

/**
 * Text may grow to twice its size with the system's font setting, hence a least height instead of
 * a fixed one. `placeholderTextColor` is set for `inverted` alone; otherwise the fallback in
 * `InputFrame` applies. The accessories are absolutely positioned, so they take no width from the
 * input.
 */
export const makeTextInputStyles = ({ textInput: { base, inverted } }: ComponentsColors) => ({
  input: {
    ...parts({
      container: { justifyContent: "center" },
      accessoryStartContainer: { left: 0, position: "absolute", zIndex: 1 },
      accessoryEndContainer: { position: "absolute", right: 0 },
      input: {
        ...ruleBelow(base.inputBorder),
        color: base.input,
        fontFamily: FontFamily.SFProTextRegular,
        fontSize: scale(16),
        fontWeight: "normal",
        marginBottom: scale(5),
        maxFontSizeMultiplier: 2,
        minHeight: scale(40),
        paddingHorizontal: scale(10),
        paddingVertical: scale(9),
      },
    }),
    ...inputStates(base),
    inverted: {
      ...parts({
        input: {
          borderColor: inverted.inputBorder,
          color: inverted.input,
          placeholderTextColor: inverted.placeholderText,
        },
      }),
      ...inputStates(inverted),
    },
  },
});
