/*
 * Shapes of the care plan data: a program holds goals, and a goal holds the steps that lead to it.
 * An update repeats that nesting, but carries just the codes and ids that locate a step, together
 * with its status, reason and date. The article, the eligible features and the screen texts have
 * shapes of their own. The readers at the end mirror the nested shapes, so a list or object added
 * to an interface needs its counterpart there.
 */
import { asTexts, listOf, recordOf } from "../../utils/readers";

export enum GoalStatus {
  CLOSE = "CLOSED",
  OPEN = "OPEN",
}

export enum StatusReason {
  STATUS_REASON_OPEN = "DGTLMBCP",
  STATUS_REASON_DONE = "DGTLMBCM",
}

/** One step towards a goal. */
export interface CarePlanIntervention {
  /** The first detail of the first action names the step's article. */
  actions?: { actionDetail?: { topicId?: string }[] }[];
  interventionId: string;
  interventionStatus?: GoalStatus;
  memberText: string;
}

export interface CarePlanGoalEntry {
  goalCode: string;
  goalDescription: string;
  intervention?: CarePlanIntervention[];
}

export interface CarePlanProgram {
  goal?: CarePlanGoalEntry[];
  programCode: string;
}

export interface EligibleCarePlans {
  programList?: CarePlanProgram[];
}

/**
 * One program per update, though it may span several goals and steps. Unlike in the plans that are
 * read, a step's status is required here, and a reason and a date go with it.
 */
export interface CarePlanUpdate {
  programCode: string;
  goal: {
    goalCode: string;
    intervention: {
      interventionId: string;
      interventionStatus: GoalStatus;
      interventionStatusReason: StatusReason;
      /** "YYYY-MM-DD", with either status. */
      dateCompleted: string;
    }[];
  }[];
}

export interface CarePlanArticle {
  data?: { pageHtml?: { bodyHtml?: string } };
}

export interface FeatureEligibility {
  features?: string[];
}

interface Described {
  description?: { text?: string };
}

export interface CarePlanContent {
  content?: {
    /**
     * `accesibilityLabel` and `card_title` are property names of the content itself, so respelling
     * them here would look up other properties.
     */
    careplanDashboardCard?: Described & { accesibilityLabel?: string; card_title?: string; navigateBtnText?: string };
    goals?: Described & { title?: string };
    startPlan?: Described & { navigateBtnText?: string };
  };
}

/**
 * Follows the nesting down to `actionDetail`, where a step's article id sits. Plain text fields
 * such as `goalCode` are not named in it.
 */
export const asEligibleCarePlans = recordOf<EligibleCarePlans>({
  programList: listOf(
    recordOf({
      goal: listOf(
        recordOf({
          intervention: listOf(recordOf({ actions: listOf(recordOf({ actionDetail: listOf(recordOf({})) })) })),
        }),
      ),
    }),
  ),
});

export const asCarePlanArticle = recordOf<CarePlanArticle>({ data: recordOf({ pageHtml: recordOf({}) }) });

export const asFeatureEligibility = recordOf<FeatureEligibility>({ features: asTexts });

export const asCarePlanContent = recordOf<CarePlanContent>({
  content: recordOf({
    careplanDashboardCard: recordOf({ description: recordOf({}) }),
    goals: recordOf({ description: recordOf({}) }),
    startPlan: recordOf({ description: recordOf({}) }),
  }),
});
