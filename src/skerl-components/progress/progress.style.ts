/*
 * Makes the progress bar's slice: the container, the bar that fills it, the gradient's colours and
 * a small variant.
 */
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { parts } from "../theme/parts";
import { scale } from "../theme/scale";

/**
 * Shared so that bar and container match; `small` therefore has to change both heights.
 */
const track = { borderRadius: scale(20), height: scale(10) };

export const makeProgressBarStyles = ({ progressBar }: ComponentsColors) => ({
  progressBar: {
    ...parts({
      container: { ...track, backgroundColor: progressBar.background, marginBottom: scale(14) },
      bar: { ...track, alignSelf: "flex-start" },
    }),
    barGradient: progressBar.barGradient,
    small: parts({ bar: { height: scale(5) }, container: { height: scale(5) } }),
  },
});
