/*
 * Turns the theme's colours into the style slices of the toggles. Each exported factory returns a
 * single key, the one its component passes to `useStyles` or `useVariants`. Parts directly in a
 * slice are its base, while groups such as `selected` or `disabled` are variants merged over it on
 * request. Where one component contains another, its slice has a place for the inner one's
 * overrides, which it hands down as `styles`.
 */
import { TOUCH_HEIGHT } from "../../platform/interaction/touchArea";
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { overridesFor, parts } from "../theme/parts";
import { ANDROID } from "../theme/platform";
import { scale, spacing } from "../theme/scale";
import { centered, disc, row, ruleBelow, shadow, square } from "../theme/shapes";

/**
 * The hidden overflow cuts the outer segments to the bar's round corners. The right margin of 1
 * leaves a gap between segments, and `Selector` sets it to 0 on the last.
 */
export const makeSelectorStyles = ({ selector }: ComponentsColors) => ({
  selector: parts({
    container: {
      borderRadius: spacing.u20,
      flexDirection: "row",
      marginBottom: spacing.u30,
      minHeight: TOUCH_HEIGHT,
      overflow: "hidden",
    },
    item: { ...centered, backgroundColor: selector.item.background, flex: 1, marginRight: 1 },
    selectedItem: { backgroundColor: selector.selectedItem.background },
    // A segment is too narrow for larger words.
    label: { color: selector.label.text, marginBottom: 0, maxFontSizeMultiplier: 1.25, textAlign: "center" },
    selectedLabel: { color: selector.selectedLabel.text },
  }),
});

/**
 * Half of this also rounds the radio dot. Unscaled that is 21, more than the 12 that a square of
 * 24 needs to become a circle.
 */
const CIRCLE = scale(42);

/**
 * Serves the selected and the unselected look, so both colour tables need these four entries.
 */
const tileLook = (colors: ComponentsColors["specialToggle"]["unselected"]) =>
  parts({
    container: { backgroundColor: colors.background },
    circle: { backgroundColor: colors.circleBackground, borderColor: colors.circleBorder },
    label: { color: colors.label },
  });

/**
 * The disabled variants set just the opacity, so the colours of the selected or unselected look
 * remain. `SpecialToggle` decides the order of merging, not the order of the keys here.
 */
export const makeSpecialToggleStyles = ({ specialToggle }: ComponentsColors) => ({
  specialToggle: {
    ...parts({
      container: { ...row, borderRadius: spacing.u30, marginBottom: spacing.u10, padding: spacing.u10 },
      circle: { ...centered, ...disc(CIRCLE), borderWidth: 2, marginRight: spacing.u10 },
      checkMark: { ...square(scale(24)), color: specialToggle.selected.checkMark },
      label: { flexShrink: 1, marginBottom: undefined },
    }),
    radio: parts({ checkMark: { backgroundColor: specialToggle.selected.checkMark, borderRadius: CIRCLE / 2 } }),
    selected: tileLook(specialToggle.selected),
    unselected: tileLook(specialToggle.unselected),
    disabledSelected: parts({ container: { opacity: specialToggle.disabledSelected.opacity } }),
    disabledUnselected: parts({ container: { opacity: specialToggle.disabledUnselected.opacity } }),
    withShadow: parts({ container: { ...shadow(specialToggle.shadow, 8, 10), elevation: 4 } }),
  },
});

/**
 * The rule belongs to the wrapper, not the tile, so the tile's own bottom margin lies between the
 * two.
 */
export const makeSpecialToggleGroupStyles = ({ specialToggleGroup }: ComponentsColors) => ({
  specialToggleGroup: {
    ...parts({
      container: { marginBottom: scale(5) },
      itemWrapper: { ...ruleBelow(specialToggleGroup.border), marginBottom: scale(10) },
    }),
    specialToggle: overridesFor<typeof makeSpecialToggleStyles>(),
  },
});

/**
 * `ToggleSwitch` calculates with the container's width and the thumb's width and margin, so these
 * must be numbers. Unscaled, the thumb spans 1 to 23 when off and 27 to 49 when on; Android's
 * narrower track, centred from 12.5 to 37.5, lets it stick out at either end.
 */
export const makeToggleSwitchStyles = ({ backdrop, toggleSwitch }: ComponentsColors) => ({
  toggleSwitch: {
    ...parts({
      container: { activeOpacity: 0.9, height: scale(24), justifyContent: "center", width: scale(50) },
      track: {
        ...(ANDROID ? { height: scale(15), width: scale(25) } : { height: scale(24), width: "100%" }),
        alignSelf: "center",
        backgroundColor: toggleSwitch.inactiveTrackColor,
        borderRadius: scale(12),
        overflow: "hidden",
        position: "absolute",
      },
      activeTrack: { backgroundColor: toggleSwitch.activeTrackColor, height: "100%" },
      thumb: {
        ...disc(scale(22)),
        backgroundColor: toggleSwitch.thumbColor,
        elevation: 2,
        margin: 1,
        shadowColor: backdrop.backdrop,
        shadowOffset: { height: 1, width: 1 },
        shadowOpacity: 0.5,
        zIndex: 2,
      },
      activeThumb: { borderRadius: scale(11), flex: 1 },
    }),
    disabled: parts({ activeTrack: { opacity: 0.5 }, track: { backgroundColor: toggleSwitch.disabledTrackColor } }),
  },
});

/**
 * `labelRight` reverses the row on screen while the label stays first in the tree. With `flex: 1`
 * the label takes the width that the switch leaves.
 */
export const makeToggleOptionStyles = ({ toggleOption }: ComponentsColors) => ({
  toggleOption: {
    ...parts({
      container: { ...row, justifyContent: "space-between", marginBottom: spacing.u10, minHeight: scale(50) },
      label: { activeOpacity: 0.5, flex: 1 },
      labelText: { color: toggleOption.labelText },
    }),
    switch: overridesFor<typeof makeToggleSwitchStyles>(),
    labelRight: parts({ container: { flexDirection: "row-reverse" } }),
  },
});

/**
 * These overrides replace the bottom margin that a lone toggle option has, since here a rule
 * separates the rows.
 */
export const makeToggleOptionGroupStyles = ({ toggleOptionGroup }: ComponentsColors) => ({
  toggleOptionGroup: {
    ...parts({
      container: { marginBottom: spacing.u30 },
      groupLabel: { color: toggleOptionGroup.groupLabelText, marginBottom: 0 },
    }),
    toggleOption: overridesFor<typeof makeToggleOptionStyles>({
      container: { ...ruleBelow(toggleOptionGroup.toggleOptionBorder), marginBottom: 0 },
      switch: { container: {} },
    }),
  },
});
