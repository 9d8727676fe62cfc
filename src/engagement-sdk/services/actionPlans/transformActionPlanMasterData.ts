/*
 * Builds the action plan model from the member's plans and the content document. The plans are
 * joined with their content first, and the same joined array then goes both to the widget and to
 * the top-level list. Everything else is copied out of the content by small helpers that read
 * through gaps and put empty texts where a text is missing, so consumers need no checks of their
 * own for those fields.
 */
import {
  ActionPlanMasterData,
  type ActiveActionPlanWidget,
  type ActivityDialog,
  type RewardsDialog,
  Widget,
} from "../../model/actionPlans/ActionPlanMasterData";
import type { ActionPlansContent, RewardsDialogContent } from "../../model/actionPlans/ActionPlansContent";
import { recordsOf, textOf } from "../../utils/answers";
import type { Pictures } from "../ServiceContext";
import { type PlanWithTasks, transformActionPlan } from "./transformActionPlan";

/** Joins the member's plans with their texts. A plan without texts is left out. */
export function transformActionPlanMasterData(plans: PlanWithTasks[], content: ActionPlansContent, pictures: Pictures) {
  const actionPlans = plans.flatMap((entry) => {
    // Matched on the content's `id`; the first record wins if two share it. The result keeps the
    // order of `plans`, and content that no plan names is not used.
    const planContent = recordsOf(content.actionPlans).find(({ id }) => id === entry.plan.actionPlanId);
    return planContent ? [transformActionPlan(entry, planContent, pictures)] : [];
  });
  // `widget`, `addDeviceScreen` and `dialogs` must be present, as their members are read directly.
  // The parts inside them, such as `widget.active` or a single dialog, may be absent.
  const { addDeviceScreen, dialogs, listScreen, widget } = content;
  return new ActionPlanMasterData({
    widget: new Widget({
      active: transformActiveWidget(widget.active),
      inactive: { title: textOf(widget.inactive?.title), description: textOf(widget.inactive?.desc) },
      actionPlans,
    }),
    listScreen: texts(listScreen, "title", "description", "buttonText"),
    actionPlans,
    addDeviceScreen: {
      ...texts(addDeviceScreen, "title", "subtitle", "description", "bottomButtonText"),
      image: textOf(addDeviceScreen.image?.url),
    },
    dialogs: {
      monetary: transformRewardsDialog(dialogs.monetary, "rewards"),
      nonMonetary: transformRewardsDialog(dialogs.nonMonetary, "elite"),
      switchActivity: transformActivityDialog(dialogs.switchActivity),
      startChallenge: transformActivityDialog(dialogs.startChallenge),
      switchActionPlan: transformActivityDialog(dialogs.switchActionPlan),
    },
    strings: new Map(Object.entries(content.stringResources ?? {})),
    images: { confettiBackground: textOf(content.imageResources?.confettiBackground?.url) },
  });
}

/**
 * Without a widget this still gives the full shape: empty texts and no feedback elements.
 */
const transformActiveWidget = (widget?: ActiveActionPlanWidget): ActiveActionPlanWidget => ({
  ...texts(widget, "title", "inProgressButtonText", "completedButtonText"),
  feedbackText: recordsOf(widget?.feedbackText).map((element) => texts(element, "text", "weight")),
  footerText: texts(widget?.footerText, "text", "weight"),
  footerCtaText: texts(widget?.footerCtaText, "text", "weight"),
  ...texts(widget, "step1title", "step2title", "step3title", "step4title", "step5title"),
});

/**
 * `second` picks the key for both `image2` and `label2`, so picture and label stay a pair: "elite"
 * reads `images.elite.url` and `labels.elite`. The first pair comes from `basic` in both kinds of
 * dialog.
 */
const transformRewardsDialog = (
  dialog: RewardsDialogContent | undefined,
  second: "rewards" | "elite",
): RewardsDialog => ({
  ...texts(dialog, "title", "text"),
  image1: textOf(dialog?.images?.basic?.url),
  image2: textOf(dialog?.images?.[second]?.url),
  label1: textOf(dialog?.labels?.basic),
  label2: textOf(dialog?.labels?.[second]),
});

const transformActivityDialog = (dialog?: ActivityDialog): ActivityDialog =>
  texts(dialog, "title", "text", "buttonOneText", "buttonTwoText");

/** The named texts; a missing one is empty. */
function texts<T extends object, Name extends keyof T>(record: T | undefined, ...names: Name[]) {
  // `Object.fromEntries` loses the key names, so the cast restores them. It holds because each
  // name gets an entry: `texts(undefined, "title")` gives `{ title: "" }`.
  return Object.fromEntries(names.map((name) => [name, textOf(record?.[name])])) as Record<Name, string>;
}
