/*
 * Builds the styles of the switch, the labelled row and the slider from the colour scheme. Each
 * factory reads its own branch of the scheme, and the components take types from the factories'
 * results for their overrides. Several measures here feed arithmetic in `Switch` and `Slider`, so
 * widths must stay numbers.
 */
import type { ColorScheme } from "../theme/colorScheme";
import { type Style, sheet } from "../theme/sheet";
import { defaultBodyCopyStyles } from "../typography/typography.style";

/**
 * Also the first half of the colour keys: "inactive" with "Track" reads `inactiveTrack`. A new
 * look needs its Thumb, Track and Border colours in the scheme.
 */
type Look = "active" | "activeDisabled" | "inactive" | "inactiveDisabled";

export function defaultSwitchStyles({ toggles: { switch: colors } }: ColorScheme) {
  const look = (name: Look) =>
    sheet({
      thumb: { backgroundColor: colors[`${name}Thumb`], borderRadius: 25, height: 19, left: 1, top: 2, width: 19 },
      track: {
        backgroundColor: colors[`${name}Track`],
        borderColor: colors[`${name}Border`],
        borderRadius: 25,
        borderWidth: 1,
        height: 25,
        width: 50,
      },
    });
  return {
    active: look("active"),
    activeDisabled: look("activeDisabled"),
    inactive: look("inactive"),
    inactiveDisabled: look("inactiveDisabled"),
  };
}

/**
 * `bodyCopy` and `switch` stay outside the sheet because they are whole style sets for other
 * components, not single styles.
 */
export const defaultSwitchWithLabelStyles = (colors: ColorScheme) => ({
  ...sheet({
    container: {
      alignItems: "center",
      columnGap: 10,
      flexDirection: "row",
      justifyContent: "space-between",
      minHeight: 50,
    },
  }),
  bodyCopy: defaultBodyCopyStyles(colors),
  switch: defaultSwitchStyles(colors),
});

export function sliderStyles({ slider }: ColorScheme) {
  const line: Style = { borderRadius: 1, height: 2, position: "absolute", top: 19 };
  return sheet({
    filledTrack: { ...line, backgroundColor: slider.filledTrack },
    slider: { height: 40, justifyContent: "center", width: "100%" },
    thumb: {
      alignItems: "center",
      backgroundColor: slider.thumb,
      borderRadius: 20,
      height: 40,
      justifyContent: "center",
      userSelect: "none",
      width: 40,
    },
    thumbLabel: { color: slider.thumbLabel, fontFamily: "SFProText-Regular", fontSize: 14 },
    tick: { ...line, backgroundColor: slider.tick, marginLeft: -2, width: 2 },
    unfilledTrack: { ...line, backgroundColor: slider.unfilledTrack, width: "100%" },
  });
}
