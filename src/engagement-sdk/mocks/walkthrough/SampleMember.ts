import type { GoalStatus } from "../../model/clinical/carePlans";
import { library } from "./library/library";

export interface ActivityProgress {
  status: "Active" | "Completed";
  createdTMS: string;
}

export interface ActivePlan {
  actionPlanId: string;
  createdTMS: string;
  /** By activity id. */
  activities: Map<string, ActivityProgress>;
}

/** What the member has done since signing in. A new one has saved one article and follows no plan. */
export class SampleMember {
  activePlan?: ActivePlan;
  plansStarted = 0;
  /** The ids of the plans that were finished and rated, once for each time. */
  plansCompleted: string[] = [];
  hasAnsweredMessage = false;

  /** Topic ids, in the order of saving. */
  saved = new Set([library.EN.medicines.id]);
  read = new Set<string>();
  thumbs = new Map<string, string>();
  /** Interest codes. */
  interests?: string[];

  /** The day of completion by activity code. */
  reportedActivities = new Map<string, string>();

  /** A tracker that was just linked and measures what another one measures already. */
  competingTracker?: string;

  /** The ids of the questionnaires that were submitted or declined. */
  closedQuestionnaires = new Set<string>();
  /** By the id of a care plan's intervention. */
  goalStatuses = new Map<string, GoalStatus>();
  /** The slot ids of calls with a pharmacist. */
  bookedSlots = new Set<string>();
}
