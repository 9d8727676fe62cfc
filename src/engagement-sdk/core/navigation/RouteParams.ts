/*
 * Ties routes to the parameters they are opened with, at the type level alone, so no value is
 * checked at run time. The groups by area merge into `AllParams`, where `RouteParams` looks a
 * route up. From that entry the types at the end work out whether a caller may leave `params` out:
 * one required field is enough to make them mandatory.
 */
import type { ImageSourcePropType } from "react-native";
import type { PageAlertProps } from "../../../components";
import type { Activity } from "../../model/actionPlans/Activity";
import type { AppointmentType } from "../../model/clinical/appointments";
import type { CarePlanGoalEntry, CarePlanIntervention } from "../../model/clinical/carePlans";
import type { QuestionnaireId } from "../../model/clinical/questionnaires";
import type { MetricType } from "../../model/devices/MetricType";
import type { EngagementRoutes as Routes } from "./EngagementRoutes";

/**
 * Shared by the article, recipe and video routes. `topicId` is required, so none of the three
 * opens without `params`.
 */
interface NewsItemParams {
  topicId: string;
  author?: string;
  /** Absent for an item that was opened from the news. */
  fromActionPlan?: "single-day" | "multi-day";
  showChallengeModal?: boolean;
  actionPlanActivity?: Activity;
  actionPlanId?: string;
  taskId?: string;
  /** Hides the thumbs and the bookmark. */
  hideActions?: boolean;
}

interface NewsParams {
  [Routes.HEALTH_NEWS_DETAIL_ARTICLE]: NewsItemParams;
  [Routes.HEALTH_NEWS_DETAIL_RECIPE]: NewsItemParams;
  [Routes.HEALTH_NEWS_DETAIL_VIDEO]: NewsItemParams;
  [Routes.HEALTH_NEWS_SEARCH_RESULTS]: { query: string };
  /**
   * The header shows `categoryName` when the content has no fixed title for this route.
   */
  [Routes.HEALTH_NEWS_TOPIC_LANDING_PAGE]: { author?: string; categoryId?: string; categoryName?: string };
}

/**
 * Only the route with `path` insists on `params`; the others here can be opened bare.
 */
interface RewardsParams {
  [Routes.BADGES_ABOUT]: { achievementId?: string };
  [Routes.INCENTIVES]: { path: string };
  [Routes.MY_REWARDS]: { id?: number; label?: string; selfReportedMessage?: string };
  [Routes.REWARDS_DOLLARS_ACTIVITIES]: { benefitType?: string };
  [Routes.REWARDS_POINTS_ACTIVITIES]: { milestoneCd?: string };
  [Routes.SELF_REPORTED]: { activityId?: string; navigateToActivityTracker?: boolean };
}

interface ProgramParams {
  [Routes.PHG_GUIDELINES]: { code?: string };
  [Routes.PHG_PATIENT_SAFETY]: { code?: string };
  [Routes.PROGRAM_DETAIL]: { programId: string };
}

interface MultiDayParams {
  fromInAppModal?: boolean;
  inProgress?: boolean;
  taskId?: string;
  /**
   * Becomes the header's title on the challenge and meal-plan routes when the content has none for
   * them.
   */
  title?: string;
}

/**
 * Each entry has a required id, so `params` can't be left out for these routes.
 */
interface ActionPlanParams {
  [Routes.ACTION_PLAN_ADD_DEVICE]: { actionPlanId: string };
  [Routes.ACTION_PLAN_CHALLENGE]: MultiDayParams & { challengeId: string };
  [Routes.ACTION_PLAN_MEALPLAN]: MultiDayParams & { mealPlanId: string };
  [Routes.ACTION_PLAN_SETUP]: { actionPlanId: string };
  [Routes.ACTION_PLAN_STEP]: { stepId: string };
  [Routes.ACTIVITY_RATE]: { activityId: string; image?: ImageSourcePropType };
}

interface DeviceParams {
  [Routes.MANAGE_DEVICE_ADD]: { pageAlert?: PageAlertProps };
  [Routes.MANAGE_DEVICE_ADD_SPECIAL]: { deviceType: string; isReconnect?: boolean };
  [Routes.MANAGE_DEVICE_CONFLICT]: {
    deviceName: string;
    deviceType: string;
    pageAlert?: PageAlertProps;
    supportedMetrics?: MetricType[];
  };
  [Routes.MANAGE_DEVICE_LANDING]: { metricCategory?: string };
}

/**
 * With every field optional, a route that takes just these can be opened without `params`.
 */
interface QuestionnaireParams {
  appointment?: { appointmentType: AppointmentType };
  index?: number;
  isRx?: boolean;
  questionnaireId?: QuestionnaireId;
}

interface ClinicalParams {
  [Routes.ADA_GINA_SCREEN]: QuestionnaireParams;
  [Routes.CAREPLAN_GOAL_DETAILS]: { data: CarePlanIntervention; topicId?: string };
  [Routes.CAREPLAN_GOALS]: { carePlanName?: string; planDetails?: CarePlanGoalEntry[] };
  [Routes.CAREPLAN_START]: { id?: string };
  [Routes.CPCC_APPOINTMENT_CONFIRMATION]: { appointmentType: AppointmentType; showEmailLink?: boolean };
  /**
   * Here `id` is an appointment type, not a free string as in the care-plan start route.
   */
  [Routes.CPCC_SCHEDULE_APPOINTMENT]: { id: AppointmentType };
  [Routes.DIGITAL_QUESTIONNAIRE]: QuestionnaireParams;
  /** A link into the app names the questionnaire by `id`. */
  [Routes.QUESTIONNAIRE_WELCOME_VIEW]: QuestionnaireParams & { id?: string };
}

/**
 * An interface can't extend two others that give one key incompatible types, so a route listed
 * twice with different parameters fails to compile.
 */
interface AllParams extends NewsParams, RewardsParams, ProgramParams, ActionPlanParams, DeviceParams, ClinicalParams {}

/** What a route is opened with. A route that isn't listed here takes nothing. */
export type RouteParams<Route extends Routes> = Route extends keyof AllParams
  ? AllParams[Route]
  : Record<string, never>;

/** `params` may be left out where the route needs none of them. */
type WithParams<Route extends Routes> =
  Record<string, never> extends RouteParams<Route> ? { params?: RouteParams<Route> } : { params: RouteParams<Route> };

/**
 * A tuple to spread as rest arguments, so that the argument itself becomes optional, not just its
 * content. The program detail route needs `programId`, which gives `[options: ...]`; a route that
 * isn't listed gives `[options?: ...]`.
 */
export type NavigateOptions<Route extends Routes> =
  Record<string, never> extends RouteParams<Route> ? [options?: WithParams<Route>] : [options: WithParams<Route>];

/**
 * The same rule for callers that pass the route's name and its parameters in one object.
 */
export type RouteFields<Route extends Routes> = { routeName: Route } & WithParams<Route>;
