/*
 * Builds the styles of buttons, circles and dots from the theme's colours. Buttons and circles
 * have a base look plus variants for size and colour, which the components select by key; a dot
 * has separate disabled styles instead.
 */
import { legible } from "../../platform/colors/legible";
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { parts } from "../theme/parts";
import { scale, spacing } from "../theme/scale";
import { centered, disc, square } from "../theme/shapes";

type ButtonColors = ComponentsColors["button"]["base"];

/**
 * Sets colours only, so a look combines with either button size.
 */
const look = ({ background, border, text }: ButtonColors) =>
  parts({ container: { backgroundColor: background, borderColor: border }, text: { color: text } });

/** A member must be able to read what a button will do once it is enabled. */
const paleLook = (colors: ButtonColors) => look({ ...colors, text: legible(colors.text, colors.background) });

export const makeButtonStyles = ({ button }: ComponentsColors) => ({
  button: {
    ...parts({
      container: {
        ...centered,
        ...look(button.base).container,
        borderRadius: spacing.u40,
        borderWidth: spacing.u1,
        marginBottom: spacing.u20,
        marginHorizontal: spacing.u20,
        minHeight: spacing.u40,
        paddingHorizontal: spacing.u20,
        paddingVertical: spacing.u10,
      },
      text: { color: button.base.text, marginBottom: undefined, textAlign: "center" },
    }),
    small: parts({
      container: {
        alignSelf: "center",
        marginHorizontal: undefined,
        minHeight: spacing.u30,
        minWidth: scale(140),
        paddingHorizontal: spacing.u10,
        paddingVertical: spacing.u5,
      },
      text: {},
    }),
    disabled: paleLook(button.baseDisabled),
    transparent: look(button.transparent),
    transparentDisabled: look(button.transparentDisabled),
    inverted: look(button.inverted),
    invertedDisabled: paleLook(button.invertedDisabled),
  },
});

/**
 * Both sizes are given before scaling. The inner square should fit the disc by its diagonal: 24
 * has one of about 34, within 40, and 15 has one of about 21, within 24.
 */
const circleSize = (diameter: number, inner: number) =>
  parts({ container: disc(scale(diameter)), inner: square(scale(inner)) });

const circleLook = ({ background, border }: ComponentsColors["circle"]["base"]) =>
  parts({ container: { backgroundColor: background, borderColor: border } });

/**
 * Medium is the base rather than a variant, because `Circle` passes on only "large" and "small" as
 * names. A circle without a size is therefore medium.
 */
export function makeCircleStyles({ circle }: ComponentsColors) {
  const medium = circleSize(40, 24);
  return {
    circle: {
      ...parts({
        container: { ...centered, ...medium.container, ...circleLook(circle.base).container, borderWidth: 2 },
        inner: { ...centered, ...medium.inner },
      }),
      large: circleSize(56, 28),
      small: circleSize(24, 15),
      dark: circleLook(circle.dark),
      inverted: circleLook(circle.inverted),
    },
  };
}

/**
 * The numbers depend on each other: with a scale of 1, 24 less a border of 2 and a padding of 2 on
 * both sides leaves 16, just the inner disc. The theme's outer styles are spread before the border
 * width and padding, so they cannot change those two.
 */
export const makeDotStyles = ({ dot: { base } }: ComponentsColors) => ({
  dot: parts({
    dotOuter: { ...centered, ...disc(scale(24)), ...base.dotOuter, borderWidth: 2, padding: scale(2) },
    dotInner: { ...disc(scale(16)), ...base.dotInner },
    disabledDotOuter: { ...base.disabledDotOuter },
    disabledDotInner: { ...base.disabledDotInner },
  }),
});
