/*
 * Describes the content document for action plans and reads an unknown answer into that shape. The
 * readers are nested like the document: `asRewardsDialog` serves both rewards dialogs,
 * `asPlansDocument` covers the whole, and the exported `asActionPlansContent` adds the check for
 * parts that can't be left out. Pictures here are records with a `url`, where the model in
 * `ActionPlanMasterData` holds plain strings, so a conversion lies between the two.
 */
import { asFlag, listOf, type Reader, recordOf } from "../../utils/readers";
import type { Images } from "./ActionPlan";
import type { ActionPlanList, ActiveActionPlanWidget, ActivityDialog, AddDeviceScreen } from "./ActionPlanMasterData";

interface Picture {
  url: string;
}

export interface StepContent {
  /** The task's id. */
  id: string;
  stepTitle: string;
  description: string;
}

export interface PlanContent {
  id: string;
  planName: string;
  widgetSubtitle: string;
  planListSubtitle: string;
  planDetailTitle: string;
  planDetailDesc: string;
  deviceRequired?: boolean;
  /**
   * The record may be absent, and so may any one picture in it, so a lookup takes the form
   * `images?.card?.url`.
   */
  images?: Partial<Record<keyof Images, Picture>>;
  steps?: StepContent[];
}

export interface RewardsDialogContent {
  title: string;
  text: string;
  /**
   * Keyed by name, while `RewardsDialog` has two numbered places for pictures and two for labels.
   */
  images?: { basic?: Picture; rewards?: Picture; elite?: Picture };
  labels?: { basic?: string; rewards?: string; elite?: string };
}

/** The content document behind `ActionPlanMasterData`. */
export interface ActionPlansContent {
  actionPlans?: PlanContent[];
  widget: { active?: ActiveActionPlanWidget; inactive?: { title: string; desc: string } };
  listScreen: ActionPlanList;
  addDeviceScreen: Omit<AddDeviceScreen, "image"> & { image?: Picture };
  dialogs: {
    monetary?: RewardsDialogContent;
    nonMonetary?: RewardsDialogContent;
    switchActivity?: ActivityDialog;
    startChallenge?: ActivityDialog;
    switchActionPlan?: ActivityDialog;
  };
  stringResources?: Record<string, string>;
  imageResources?: { confettiBackground?: Picture };
}

const asRewardsDialog = recordOf<RewardsDialogContent>({
  images: recordOf({ basic: recordOf({}), elite: recordOf({}), rewards: recordOf({}) }),
  labels: recordOf({}),
});

/**
 * Names the fields that are flags, lists or records; plain texts such as `planName` are not
 * listed. A new flag, list or record belongs here as well as in its interface.
 */
const asPlansDocument = recordOf<ActionPlansContent>({
  actionPlans: listOf(
    recordOf<PlanContent>({
      deviceRequired: asFlag,
      images: recordOf({
        card: recordOf({}),
        current: recordOf({}),
        details: recordOf({}),
        inactive: recordOf({}),
        progress: recordOf({}),
      }),
      steps: listOf(recordOf({})),
    }),
  ),
  addDeviceScreen: recordOf({ image: recordOf({}) }),
  dialogs: recordOf({
    monetary: asRewardsDialog,
    nonMonetary: asRewardsDialog,
    startChallenge: recordOf({}),
    switchActionPlan: recordOf({}),
    switchActivity: recordOf({}),
  }),
  imageResources: recordOf({ confettiBackground: recordOf({}) }),
  listScreen: recordOf({}),
  stringResources: recordOf({}),
  widget: recordOf({
    active: recordOf({ feedbackText: listOf(recordOf({})), footerCtaText: recordOf({}), footerText: recordOf({}) }),
    inactive: recordOf({}),
  }),
});

/** Without one of these parts no plan can be shown, so such an answer is none, and isn't kept. */
export const asActionPlansContent: Reader<ActionPlansContent> = (value) => {
  const content = asPlansDocument(value);
  // Tests presence, not content: `{}` is truthy, so a widget with neither `active` nor `inactive`
  // passes, while a document lacking `listScreen` gives undefined. `actionPlans` isn't tested, so
  // callers must expect it to be absent.
  return content?.addDeviceScreen && content.dialogs && content.listScreen && content.widget ? content : undefined;
};
