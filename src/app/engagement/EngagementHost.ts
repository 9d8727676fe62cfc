import type { Navigator } from "../../navigation/tree/Navigator";
import type { MedicaidAppContext } from "../context/MedicaidAppContext";

export type SkerlColors = Record<"error" | "info" | "primary" | "success", string>;

/** What the health dashboard uses of the application context. */
export interface EngagementHost
  extends Pick<
    MedicaidAppContext,
    | "content"
    | "features"
    | "getAnalyticsService"
    | "getNavigationHandler"
    | "getServiceConfig"
    | "getServiceProvider"
    | "getSessionHandler"
    | "isMockMode"
    | "labels"
    | "logger"
    | "sampleAnswers"
    | "state"
  > {
  engagement?: RunningEngagement;
  readonly skerlColors: SkerlColors;
}

/** The dashboard, from when it is first opened until the app ends. */
export interface RunningEngagement {
  readonly stack: Navigator;
  /** Hands over a new configuration. */
  update(): void;
  /** The same, if the member, their gateway or the sample switch isn't what the last one says. */
  updateIfStale(): void;
  forgetMember(): void;
}
