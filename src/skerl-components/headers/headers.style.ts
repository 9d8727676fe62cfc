/*
 * Builds the default styles of the three headers from the component colours. Each function takes
 * its own section of the colours and returns its parts under the key with which the header looks
 * them up.
 */
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { parts } from "../theme/parts";
import { scale, spacing } from "../theme/scale";
import { fill } from "../theme/shapes";
import { typography } from "../theme/typography";

/**
 * Before scaling, the padding takes 36 of the least height of 57, so text taller than 21 makes the
 * band grow.
 */
export const makeSubsectionHeaderStyles = ({ subsectionHeader: colors }: ComponentsColors) => ({
  subsectionHeader: parts({
    container: {
      backgroundColor: colors.containerBackground,
      justifyContent: "center",
      minHeight: scale(57),
      paddingHorizontal: spacing.u20,
      paddingVertical: scale(18),
    },
    headerText: { color: colors.headerText, marginBottom: undefined, textTransform: "uppercase" },
  }),
});

/**
 * The header reads `paddingTop` as a number, so a percentage would count as 0 there.
 */
export const makeLandingScreenHeaderStyles = ({ landingScreenHeader: colors }: ComponentsColors) => ({
  landingScreenHeader: parts({
    container: { backgroundColor: colors.containerBackground, paddingTop: scale(10) },
    titleContainer: {
      backgroundColor: colors.titleBackground,
      justifyContent: "center",
      minHeight: scale(52),
      paddingHorizontal: scale(20),
    },
    titleText: { ...typography.h2, color: colors.titleText, maxFontSizeMultiplier: 1.5 },
  }),
});

/**
 * "cover" keeps the picture's proportions and crops what runs over.
 */
export const makeInternalScreenHeaderStyles = ({ internalScreenHeader: colors }: ComponentsColors) => ({
  internalScreenHeader: parts({
    container: { ...fill, backgroundColor: colors.containerBackground },
    image: { height: "100%", resizeMode: "cover", width: "100%" },
  }),
});
