/*
 * Builds the whole tree of styles by calling one maker after another and spreading their results
 * into a single flat object. Each maker returns its slices under their own names, and nearly all
 * take the same colour table; the few called without it don't depend on colours. The makers don't
 * see each other's results, so their order matters only if two return the same key. In that case
 * the later one silently replaces the earlier, which is why slice names have to be unique across
 * the package. The count of slices in the theme's test guards against such a loss.
 */
import { makeInlineAlertStyles, makePageAlertStyles } from "../alerts/alerts.style";
import { makeButtonStyles, makeCircleStyles, makeDotStyles } from "../buttons/buttons.style";
import { makeCardStyles, makeSwiperStyles } from "../cards/cards.style";
import { makeDatePickerStyles } from "../dates/dates.style";
import {
  makeCheckboxStyles,
  makeFieldErrorStyles,
  makeFieldStyles,
  makeRadioStyles,
  makeTextInputStyles,
} from "../forms/forms.style";
import {
  makeInternalScreenHeaderStyles,
  makeLandingScreenHeaderStyles,
  makeSubsectionHeaderStyles,
} from "../headers/headers.style";
import { makeInputScrollStyles } from "../layout/layout.style";
import { makeLinkStyles, makeNavigationLinkStyles } from "../links/links.style";
import {
  makeDrawerCloseButtonStyles,
  makeDrawerContainerStyles,
  makeDrawerHeaderStyles,
  makeDrawerStyles,
  makePopupStyles,
} from "../overlays/overlays.style";
import { makeSelectStyles, makeTimePickerStyles, makeWheelPickerStyles } from "../pickers/pickers.style";
import { makeProgressBarStyles } from "../progress/progress.style";
import { makeTextInvertedStyles, makeTextStyles } from "../text/text.style";
import {
  makeSelectorStyles,
  makeSpecialToggleGroupStyles,
  makeSpecialToggleStyles,
  makeToggleOptionGroupStyles,
  makeToggleOptionStyles,
  makeToggleSwitchStyles,
} from "../toggles/toggles.style";
import { makeUserToggleDrawerStyles, makeUserToggleStyles } from "../users/users.style";
import type { ComponentsColors } from "./defaultComponentsColors";
import { makeAccordionStyles, makeExampleStylesSimple, makeTabsStyles } from "./spare.style";

/** A fresh tree of styles in the given colours: one slice per component, and the text presets. */
export const makeStyles = (colors: ComponentsColors) => ({
  ...makeAccordionStyles(colors),
  ...makeButtonStyles(colors),
  ...makeCardStyles(colors),
  ...makeCheckboxStyles(colors),
  ...makeCircleStyles(colors),
  ...makeDatePickerStyles(colors),
  ...makeDrawerStyles(colors),
  ...makeDrawerHeaderStyles(colors),
  ...makeDrawerCloseButtonStyles(),
  ...makeDrawerContainerStyles(colors),
  ...makeDotStyles(colors),
  ...makeExampleStylesSimple(colors),
  ...makeFieldErrorStyles(colors),
  ...makeFieldStyles(colors),
  ...makeInlineAlertStyles(colors),
  ...makeInputScrollStyles(),
  ...makeInternalScreenHeaderStyles(colors),
  ...makeLandingScreenHeaderStyles(colors),
  ...makeLinkStyles(colors),
  ...makeNavigationLinkStyles(colors),
  ...makePageAlertStyles(colors),
  ...makePopupStyles(colors),
  ...makeProgressBarStyles(colors),
  ...makeRadioStyles(colors),
  ...makeSelectStyles(colors),
  ...makeSelectorStyles(colors),
  ...makeSpecialToggleStyles(colors),
  ...makeSpecialToggleGroupStyles(colors),
  ...makeSubsectionHeaderStyles(colors),
  ...makeSwiperStyles(colors),
  ...makeTabsStyles(colors),
  ...makeTextInputStyles(colors),
  ...makeTextInvertedStyles(colors),
  ...makeTextStyles(colors),
  ...makeTimePickerStyles(colors),
  ...makeToggleOptionGroupStyles(colors),
  ...makeToggleOptionStyles(colors),
  ...makeToggleSwitchStyles(colors),
  ...makeUserToggleStyles(colors),
  ...makeUserToggleDrawerStyles(colors),
  ...makeWheelPickerStyles(colors),
});

/**
 * Follows from the makers, so a slice added to the spread above is typed everywhere without a
 * second declaration. Changing what a maker returns changes this type too, and with it the names
 * and overrides that components may use.
 */
export type Styles = ReturnType<typeof makeStyles>;
