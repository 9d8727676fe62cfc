/*
 * Builds one tree of styles by handing the same colour scheme to the builders in `sheets`.
 * `createStyles` calls it with a complete scheme, in which a host's colours are already merged,
 * and then lays the host's style overrides over the result. Colours thus come first and single
 * styles second, so a style override wins over a colour. Entries without a call, such as
 * `inAppModal` and `yourHealth`, don't depend on the scheme: they are built once when their module
 * loads, and every tree made here starts from the same objects. Don't change those in place, as
 * the change would show in other trees too.
 */
import type { SdkColors } from "./defaultSdkColors";
import { actionPlansCarouselStyles, actionPlansHeaderCardStyles, inAppModalStyles } from "./sheets/actionPlanCards";
import { actionPlansStyles } from "./sheets/actionPlans";
import { activityRateStyles } from "./sheets/activities";
import {
  cpccAppointmentCalendarStyles,
  cpccConfirmationCardStyles,
  cpccConfirmationStyles,
  cpccScheduleAppointmentStyles,
} from "./sheets/appointments";
import { aboutBadgesStyles, badgesStyles } from "./sheets/badges";
import { carePlanStyles } from "./sheets/carePlan";
import { cpccCardStyles, questionnaireCardStyles } from "./sheets/clinicalCards";
import { htmlStyles, imageIconHeaderStyles, nextStepStyles } from "./sheets/contentPage";
import {
  dashboardHeaderStyles,
  dashboardStyles,
  interestCardStyles,
  interestSelectionStyles,
  manageMyHealthHeaderStyles,
  yourHealthStyles,
} from "./sheets/dashboard";
import { createDevicesStyles } from "./sheets/devices";
import { healthNewsStyles } from "./sheets/healthNews";
import { featuredProgramsStyles, programsStyles } from "./sheets/programs";
import { dateRangeSelectorStyles } from "./sheets/progressGraph";
import {
  adaGinaStyles,
  digitalQuestionnaireStyles,
  nurseHelpLineLinkStyles,
  questionDetailStyles,
  talkToNurseViewStyles,
  welcomeViewStyles,
} from "./sheets/questionnaire";
import { earnRewardsStyles } from "./sheets/rewards";
import { headerStyles, rootContainerStyles, scrollToTopStyles, statusStyles, wideButtonStyles } from "./sheets/shell";

/** The named styles of every engagement screen. Hosts override them by key path, so keys keep their spelling. */
export const defaultStyles = (colors: SdkColors) => ({
  aboutBadges: aboutBadgesStyles(colors),
  actionPlans: actionPlansStyles(colors),
  actionPlansCarousel: actionPlansCarouselStyles(colors),
  actionPlansHeaderCard: actionPlansHeaderCardStyles(colors),
  activity: { rate: activityRateStyles(colors) },
  badges: badgesStyles(colors),
  common: {
    header: headerStyles(colors),
    html: htmlStyles(colors),
    imageIconHeader: imageIconHeaderStyles,
    nextStep: nextStepStyles,
    status: statusStyles,
    wideButton: wideButtonStyles,
  },
  carePlan: carePlanStyles(colors),
  cpccCardStyles: cpccCardStyles(colors),
  cpccAppointmentCalendarStyles: cpccAppointmentCalendarStyles(colors),
  cpccScheduleAppointmentStyles: cpccScheduleAppointmentStyles(colors),
  cpccConfirmationStyles: cpccConfirmationStyles(colors),
  cpccConfirmationCardStyles: cpccConfirmationCardStyles(colors),
  dashboard: dashboardStyles(colors),
  dashboardHeader: dashboardHeaderStyles(colors),
  dateRangeSelector: dateRangeSelectorStyles(colors),
  devices: createDevicesStyles(colors),
  earnRewards: earnRewardsStyles(colors),
  featuredPrograms: featuredProgramsStyles(colors),
  healthNews: healthNewsStyles(colors),
  interestCard: interestCardStyles(colors),
  interestSelection: interestSelectionStyles(colors),
  manageMyHealthHeader: manageMyHealthHeaderStyles(colors),
  programs: programsStyles(colors),
  rootContainer: rootContainerStyles(colors),
  scrollToTop: scrollToTopStyles(colors),
  yourHealth: yourHealthStyles,
  inAppModal: inAppModalStyles,
  questionnaire: questionnaireCardStyles(colors),
  welcomeView: welcomeViewStyles(colors),
  adaGina: adaGinaStyles(colors),
  digitalQuestionnaire: digitalQuestionnaireStyles(colors),
  questionDetail: questionDetailStyles(colors),
  talkToNurseView: talkToNurseViewStyles(colors),
  nurseHelpLineLink: nurseHelpLineLinkStyles(colors),
});

/**
 * Inferred from the function, so the tree needs no second declaration: a new entry or a new key in
 * a sheet reaches `SdkStyleOverrides` by itself. Leave `defaultStyles` without a wide return type
 * such as a `Record`, which would erase the key names that overrides are checked against. A
 * builder that renames a key changes this type as well, and a host that overrides the old name no
 * longer compiles.
 */
export type SdkStyles = ReturnType<typeof defaultStyles>;
