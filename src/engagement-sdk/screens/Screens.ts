import type { ComponentType } from "react";
import type { MountedRoute } from "../core/navigation/EngagementRoutes";
import type { QuestionnaireId } from "../model/clinical/questionnaires";

/** Loaders of screens, by route. A screen takes no props: it reads its parameters with `useNavigationParams`. */
export type Screens = { [Route in MountedRoute]?: () => ComponentType };

export interface CardProps {
  ActionPlansCarousel: object;
  CarePlanDashboard: object;
  CpccDashboard: object;
  DeviceSourceCard: { inActionPlan: boolean };
  FeaturedPrograms: object;
  HealthNewsCards: object;
  InterestsCards: object;
  QuestionnaireDashboard: { questionnaireType: QuestionnaireId };
  YourHealth: object;
}

/** Loaders of the dashboard's cards. A card whose feature is off is never loaded. */
export type Cards = { [Name in keyof CardProps]?: () => ComponentType<CardProps[Name]> };
