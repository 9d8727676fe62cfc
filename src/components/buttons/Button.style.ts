/*
 * Makes one style sheet for each combination of button size and look. `buttonSheet` joins the
 * measures of a size with a set of colours, and `buttonStyles` feeds it the colours of the scheme,
 * adjusting the text of inactive looks first.
 */
import { Platform } from "react-native";
import { legible } from "../../platform/colors/legible";
import type { ColorScheme } from "../theme/colorScheme";
import { sheet } from "../theme/sheet";

interface Colors {
  background?: string;
  border: string;
  text: string;
}

const sizes = {
  large: { box: { minHeight: 44, minWidth: 225, paddingVertical: 5 }, rowHeight: 40 },
  small: { box: { minHeight: 30, minWidth: 142, paddingVertical: Platform.OS === "ios" ? 5 : 0 }, rowHeight: 30 },
};

/**
 * `stretchGuard` is the row around the pressable box. Its `alignItems` keeps the box at its own
 * height when the row is stretched by its parent.
 */
const buttonSheet = (size: keyof typeof sizes, { background, border, text }: Colors) =>
  sheet({
    buttonContainer: {
      ...sizes[size].box,
      backgroundColor: background,
      borderColor: border,
      borderRadius: 20,
      borderWidth: 1,
      flexBasis: "auto",
      flexShrink: 1,
      justifyContent: "center",
      paddingHorizontal: 14,
    },
    buttonText: {
      color: text,
      fontFamily: "SFProText-Semibold",
      fontSize: 15,
      letterSpacing: 0.06,
      textAlign: "center",
    },
    stretchGuard: {
      alignItems: "flex-start",
      flex: 1,
      flexDirection: "row",
      flexWrap: "wrap",
      minHeight: sizes[size].rowHeight,
    },
  });

/**
 * With no background the button lets what lies behind it show through. It also cannot go through
 * `pale`, which needs a background to judge the text against.
 */
const white = { border: "#fff", text: "#fff" };

/** Inactive buttons still take presses, so their text must be readable. */
const pale = (colors: Required<Colors>) => ({ ...colors, text: legible(colors.text, colors.background) });

/**
 * `Button` finds its sheet by these names through its `slices` table, so a new or renamed key has
 * to be entered there as well.
 */
export const buttonStyles = ({ button: { primary, secondary } }: ColorScheme) => ({
  largePrimaryActive: buttonSheet("large", primary.active),
  largePrimaryInactive: buttonSheet("large", pale(primary.inactive)),
  largeSecondaryActive: buttonSheet("large", secondary.active),
  largeSecondaryInactive: buttonSheet("large", pale(secondary.inactive)),
  largeSecondaryWhite: buttonSheet("large", white),
  smallPrimaryActive: buttonSheet("small", primary.active),
  smallPrimaryInactive: buttonSheet("small", pale(primary.inactive)),
  smallSecondaryActive: buttonSheet("small", secondary.active),
  smallSecondaryInactive: buttonSheet("small", pale(secondary.inactive)),
  smallSecondaryWhite: buttonSheet("small", white),
});

export type ButtonStyles = ReturnType<typeof buttonSheet>;
