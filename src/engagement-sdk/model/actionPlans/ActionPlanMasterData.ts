/*
 * Holds what the action-plan screens show: the member's plans beside the texts and pictures that
 * go with them. The interfaces are plain shapes for texts and picture names, while the two
 * classes, built on `withFields`, add lookups over their fields. Both classes carry a list of
 * plans and find the running one by `inProgress`, so the dashboard card and the other screens
 * agree as long as the two lists hold the same plans.
 */
import { withFields } from "../withFields";
import type { ActionPlan } from "./ActionPlan";

export interface TextElement {
  text: string;
  /** "bold" or "plain". */
  weight: string;
}

export interface ActiveActionPlanWidget {
  title: string;
  inProgressButtonText: string;
  completedButtonText: string;
  feedbackText: TextElement[];
  footerText: TextElement;
  footerCtaText: TextElement;
  step1title: string;
  step2title: string;
  step3title: string;
  step4title: string;
  step5title: string;
}

export interface InactiveActionPlanWidget {
  title: string;
  description: string;
}

/** The texts of the dashboard's card. */
export class Widget extends withFields<{
  active: ActiveActionPlanWidget;
  inactive: InactiveActionPlanWidget;
  actionPlans: ActionPlan[];
}>() {
  /**
   * Tests `inProgress` rather than the plan's `status`, just as `activeActionPlan` does. Change
   * both together, or the card may show one state and the screens another. An empty list gives
   * false.
   */
  get hasActive(): boolean {
    return this.actionPlans.some((plan) => plan.inProgress);
  }
}

export interface ActionPlanList {
  title: string;
  description: string;
  buttonText: string;
}

export interface AddDeviceScreen {
  title: string;
  /** A picture's name, not yet an address; so are the pictures below. */
  image: string;
  subtitle: string;
  description: string;
  bottomButtonText: string;
}

export interface RewardsDialog {
  title: string;
  text: string;
  image1: string;
  image2: string;
  label1: string;
  label2: string;
}

export interface ActivityDialog {
  title: string;
  text: string;
  /** Declines. */
  buttonOneText: string;
  /** Confirms. */
  buttonTwoText: string;
}

export interface Dialogs {
  monetary: RewardsDialog;
  nonMonetary: RewardsDialog;
  switchActivity: ActivityDialog;
  startChallenge: ActivityDialog;
  switchActionPlan: ActivityDialog;
}

export interface ActionPlanMasterImages {
  confettiBackground: string;
}

/** The member's plans, joined with the texts of all action-plan screens. */
export class ActionPlanMasterData extends withFields<{
  widget: Widget;
  listScreen: ActionPlanList;
  actionPlans: ActionPlan[];
  addDeviceScreen: AddDeviceScreen;
  dialogs: Dialogs;
  strings: ReadonlyMap<string, string>;
  images: ActionPlanMasterImages;
}>() {
  /**
   * Takes the first match in list order, so with two plans in progress the later one is passed
   * over. Undefined when none is.
   */
  get activeActionPlan(): ActionPlan | undefined {
    return this.actionPlans.find((plan) => plan.inProgress);
  }

  /**
   * An absent key and a key with an empty text look the same to the caller.
   */
  getStringOrEmpty(key: string): string {
    return this.strings.get(key) ?? "";
  }
}
