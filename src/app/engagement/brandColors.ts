/*
 * Spreads one brand colour, `primary`, over three sets of overrides: the colour scheme of the
 * dashboard's screens, the title styles of the reward pages and the colours of the widgets. The
 * first two are pure functions whose results go into each configuration that getEngagementConfig
 * builds. The widget colours take another way: initializeComponents hands them to
 * PeloraComponents. Of the host's colours only `primary` is read here; inactive buttons use fixed
 * colours instead.
 */
import { type ComponentsConfig, PeloraComponents } from "../../components/theme/PeloraComponents";
import type { EngagementConfig } from "../../engagement-sdk";
import type { SdkColorOverrides } from "../../engagement-sdk/styles";
import { readable } from "../../engagement-sdk/styles/mixins";
import type { SkerlColors } from "./EngagementHost";

/**
 * Border and text of an inactive secondary button. An active one takes `primary` in the same two
 * places, so a brand whose `primary` has this very value would show both states alike.
 */
const INACTIVE = "#0099cc";
/**
 * Background and border of an inactive primary button. Both take the same value, as they do in the
 * active state, so no separate edge shows.
 */
const GREY = "#e4e4e4";

/** Where the dashboard's screens take the brand's colour. */
export const engagementColorScheme = ({ primary }: SkerlColors): SdkColorOverrides => ({
  actionPlans: {
    challenge: { daySectionHeader: primary },
    headerCard: { iconContainerBackgroundColor: primary },
    progress: { stepCardIconInProgress: primary, yourDevicesIcon: primary },
    rateActivity: { accomplishment: { header: primary } },
    step: { action: primary },
  },
  actionPlansCarousel: { activeDot: primary, inactiveDotBorderColor: primary, menuIcon: primary },
  carePlan: { article: { heading: primary }, goal: { goalCompleted: primary, interventionLink: primary } },
  common: { links: primary },
  cpcc: {
    controlColor: primary,
    moreTextColor: primary,
    selectedSlotBackgroundColor: primary,
    slotBorderColor: primary,
    textColor: primary,
    titleTextColor: primary,
  },
  dashboard: {
    addDeviceTitle: primary,
    descriptionLink: primary,
    header: { backgroundColor: primary },
    healthNews: {
      topicLandingPage: { mediaCardTitle: { color: primary } },
      healthNewsRecipe: { nutritionInformationTitleIcon: { color: primary } },
      healthNewsFeed: { whatsNewHeader: { color: primary } },
    },
    scrollToTopBackgroundColor: primary,
  },
  dateRangeSelectorMode: { enabledCaret: { color: primary } },
  healthNews: { backgroundColor: primary, newsFeedHeaderCardTitle: { color: primary } },
  programs: {
    phgProgram: { titleBorder: { borderTopColor: primary } },
    programDetail: { phoneIcon: { backgroundColor: primary } },
  },
  questionnaire: {
    adaGinaColors: { titleColor: primary },
    calendarViewColors: { questionTextColor: primary },
    nurseLineViewColors: { bodyTextColor: primary, textColor: primary },
    questionNavigationColors: { drawerTitleColor: primary },
    welcomeViewColors: { linkText: primary },
  },
  rewards: {
    collectRewardsPoints: { allMilestoneCompleted: { backgroundColor: primary } },
    rewardItem: { header: readable(primary), title: primary },
  },
});

/** The titles of the reward pages look like those of all other pages. */
export function engagementStyles({ primary }: SkerlColors): EngagementConfig["styleOverrides"] {
  // The colour goes through `readable`, as the reward item's header does in the colour scheme, so
  // both get the same result for one `primary`. React Native finds a font by its name, so this one
  // has to match a font that is bundled with the app.
  const title = { color: readable(primary), fontFamily: "Comfortaa-Regular" };
  // Both places share one `title` object. Copy it before giving either of them a style of its own,
  // or the other changes too.
  return { earnRewards: { pageSummary: { title }, selfReported: { titleStyles: title } } };
}

/**
 * The keys are those of the library's ComponentsConfig type, so keep their spelling,
 * `largeHorzontal` included. Checkboxes and radio buttons have a `primary` border in both states;
 * the background is what sets the selected one apart.
 */
const componentColors = ({ primary }: SkerlColors): ComponentsConfig["colorOverrides"] => ({
  accordion: { iconColor: primary },
  activityCard: { currentValue: primary },
  barChart: { onLight: { barGradientEnd: primary, barGradientStart: primary } },
  button: {
    primary: { active: { background: primary, border: primary }, inactive: { background: GREY, border: GREY } },
    secondary: { active: { border: primary, text: primary }, inactive: { border: INACTIVE, text: INACTIVE } },
  },
  card: {
    large: { selected: { background: primary, border: primary } },
    largeHorzontal: { selected: { background: primary, border: primary } },
    medium: { selected: { background: primary, border: primary } },
    small: {
      selected: { background: primary, border: primary, iconContainerBackground: primary },
      unSelected: { iconContainerBackground: primary },
    },
  },
  checkBox: { backgroundSelected: primary, borderSelected: primary, borderUnselected: primary },
  datepicker: { closeIcon: primary, selectedDay: primary },
  loadingIndicator: { color: primary },
  lineChart: { onLight: { line: primary } },
  links: { bodyLink: { icon: primary, text: primary } },
  mediaCard: {
    iconSelectedBackground: primary,
    iconSelectedBorder: primary,
    iconUnSelectedBorder: primary,
    iconUnselectedColor: primary,
  },
  primary,
  radioButton: { backgroundSelected: primary, borderSelected: primary, borderUnselected: primary },
  selector: { activeTab: { background: primary, border: primary } },
  slider: { filledTrack: primary, thumb: primary, tick: primary },
  specialToggle: { buttonBackgroundSelected: primary },
  tab: { primary },
  toggleableIcon: { selected: { background: primary }, unselected: { icon: primary } },
  toggles: { switch: { activeBorder: primary, activeTrack: primary } },
  tooltip: { close: primary, title: primary },
  typography: { h1: primary, headerEmphasized: primary },
});

/** Gives the dashboard's widgets the brand's colour. Only the first call counts. */
export const initializeComponents = (colors: SkerlColors) =>
  PeloraComponents.initialize({ colorOverrides: componentColors(colors) });
