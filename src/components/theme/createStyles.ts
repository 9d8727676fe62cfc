/*
 * Builds the complete tree of widget styles for one colour scheme and lays a host's overrides over
 * it. Each style factory gets the colours it needs and returns a fresh sheet; `defaultTree` hangs
 * these sheets under the keys by which widgets look them up, and `merge` then applies the
 * overrides. The tree's type is taken from its value, so selectors and overrides are checked
 * against the very keys that are built. A widget reads its slice through `useStyles`, which merges
 * the widget's own overrides in a second step.
 */
import { merge } from "../../platform/merge";
import { defaultAccordionStyles } from "../accordion/Accordion.style";
import {
  apiErrorStyles,
  defaultBannerAlertStyle,
  defaultPageAlertStyles,
  inlineAlertStyles,
} from "../alerts/alerts.style";
import { badge1Styles, badge2Styles } from "../badges/Badge.style";
import { buttonStyles } from "../buttons/Button.style";
import { defaultStyles as activityCardStyles } from "../cards/ActivityCard.style";
import { cardSmallStyles, cardSmallStylesSelected, placeholderCardStyles } from "../cards/Card.style";
import {
  defaultCardLargeHorizontal2Styles,
  defaultCardLargeHorizontalStyles,
} from "../cards/CardLargeHorizontal.style";
import { defaultCardSmallStyles } from "../cards/CardSmall.style";
import { defaultDataBlockStyles } from "../cards/DataBlock.style";
import { defaultSkerlBarChartStyle, defaultSkerlLineChartStyle } from "../charts/charts.style";
import * as choices from "../choices/choices.style";
import { defaultStyles as selectListStyles } from "../choices/SelectList.style";
import * as images from "../images/images.style";
import { defaultDatePickerStyles, textInputStyles } from "../inputs/inputs.style";
import * as layout from "../layout/layout.style";
import { bodyLinkStyles, navigationLinkStyles } from "../links/links.style";
import * as overlays from "../overlays/overlays.style";
import { illustrationCardStyles } from "../pictureCards/IllustrationCard.style";
import { informationCardStyles } from "../pictureCards/InformationCard.style";
import { mediaCardStyles } from "../pictureCards/MediaCard.style";
import { defaultSwitchStyles, defaultSwitchWithLabelStyles, sliderStyles } from "../switches/switches.style";
import { defaultTabViewStyles } from "../tabs/SkerlTabView.style";
import * as typography from "../typography/typography.style";
import type { ColorScheme } from "./colorScheme";
import type { Overrides } from "./sheet";

/**
 * Runs every factory anew on each call, so a new colour scheme needs a new tree. Where two keys
 * share a look, the factory is called once for each of them: `toggles.switch` and
 * `toggles.userToggle` start out equal but are separate slices, so a track width of 70 set on the
 * first leaves the second at 50. The same holds for `specialToggle` and `toggles.specialToggle`:
 * overriding one doesn't change the other. Factories called without `colors` give the same sheet
 * for every scheme. The empty objects under `links` have no default look, but their keys exist for
 * selectors and overrides.
 */
const defaultTree = (colors: ColorScheme) => ({
  accordion: defaultAccordionStyles(colors),
  activityCard: activityCardStyles(colors),
  apiError: apiErrorStyles(),
  badges: { badge1: badge1Styles(), badge2: badge2Styles() },
  bannerAlert: defaultBannerAlertStyle(colors),
  barChart: defaultSkerlBarChartStyle(),
  bottomDrawer: overlays.defaultBottomDrawerStyle(colors),
  buttons: buttonStyles(colors),
  card: {
    large: placeholderCardStyles(colors),
    largeHorizontal: placeholderCardStyles(colors),
    largeHorizontalSelected: placeholderCardStyles(colors),
    largeSelected: placeholderCardStyles(colors),
    medium: placeholderCardStyles(colors),
    mediumSelected: placeholderCardStyles(colors),
    small: cardSmallStyles(colors),
    smallSelected: cardSmallStylesSelected(colors),
  },
  cardLargeHorizontal: defaultCardLargeHorizontalStyles(colors),
  cardLargeHorizontal2: defaultCardLargeHorizontal2Styles(colors),
  cardSmall: defaultCardSmallStyles(colors),
  checkbox: choices.checkBoxStyles(colors),
  dataBlock: defaultDataBlockStyles(colors),
  datepicker: defaultDatePickerStyles(colors),
  emptyStateBlock: layout.emptyStateBlockStyles(colors),
  header: { subsection: layout.defaultSubsectionHeaderStyles(colors) },
  headerImage: images.headerImageStyles(),
  heroImage: images.heroImageStyles(colors),
  horizontalRule: layout.horizontalRuleStyles(colors),
  illustrationCards: illustrationCardStyles(),
  informationCards: informationCardStyles(),
  inlineAlert: inlineAlertStyles(),
  lineChart: defaultSkerlLineChartStyle(),
  links: {
    bodyLinks: bodyLinkStyles(colors),
    featureLinks: {},
    large: {},
    medium: {},
    navigationLink: navigationLinkStyles(colors),
    small: {},
  },
  loadingIndicator: overlays.modalLoadingIndicatorStyles(colors),
  loadingIndicator2: overlays.componentLoadingIndicatorStyles(colors),
  mediaCards: mediaCardStyles(colors),
  modal: overlays.modalStyles(),
  moveToTop: layout.moveToTopStyles(),
  pageAlert: defaultPageAlertStyles(colors),
  popup: overlays.defaultPopupStyles(colors),
  programHeader: images.programHeaderStyles(),
  progressBar: layout.progressBarStyles(colors),
  radioButtons: choices.radioButtonStyles(colors),
  selectList: selectListStyles(),
  selectors: choices.defaultSelectorStyles(colors),
  sliders: sliderStyles(colors),
  specialToggle: choices.specialToggleStyles(colors),
  tabView: defaultTabViewStyles(colors),
  textInput: textInputStyles(colors),
  toggleableIcon: choices.toggleableIconStyles(colors),
  toggles: {
    specialToggle: choices.specialToggleStyles(colors),
    switch: defaultSwitchStyles(colors),
    switchWithLabel: defaultSwitchWithLabelStyles(colors),
    userToggle: defaultSwitchStyles(colors),
  },
  tooltip: overlays.defaultSkerlTooltipStyles(colors),
  typography: {
    bodyCopy: typography.defaultBodyCopyStyles(colors),
    bodyCopyWithLinks: typography.defaultBodyCopyWithLinksStyles(colors),
    bulletItem: typography.bulletItemStyles(colors),
    caption: typography.captionStyles(colors),
    displayText2: typography.displayText2Styles(colors),
    footNote: typography.footNoteStyles(colors),
    h1: typography.h1Styles(colors),
    h2: typography.h2Styles(colors),
    h3: typography.h3Styles(colors),
    h4: typography.h4Styles(colors),
    h5: typography.h5Styles(colors),
    h6: typography.h6Styles(colors),
  },
  videoMask: images.videoMaskStyles(),
  zeroDataBlock: layout.zeroDataBlockStyles(colors),
});

/**
 * Follows the value of `defaultTree`, so a key added there is at once known to selectors and
 * overrides, and one renamed there breaks its users at compile time. `Overrides` makes each key
 * optional on the way down and stops where a `Style` fits the node. An empty slice such as
 * `links.small` already counts as such a node, since a `Style` fits `{}`; its override therefore
 * takes style properties directly instead of named styles.
 */
export type ComponentStyles = ReturnType<typeof defaultTree>;

/** One style sheet per kind of widget, made from a colour scheme, with the host's overrides on top. */
export const createStyles = (colors: ColorScheme, overrides?: Overrides<ComponentStyles>) =>
  merge<ComponentStyles>(defaultTree(colors), overrides);
