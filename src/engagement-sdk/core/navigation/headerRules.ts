/*
 * Decides by route name what the stack's header shows: whether there is a header or a back button,
 * which title it has, and which button stands on the right. These are plain lists and functions
 * without hooks, so the caller passes in the content and the translated label.
 */
import { IconNames } from "../../../components/icon/IconNames";
import type { Content } from "../../content";
import type { Params } from "../EngagementConfig";
import type { RightButton } from "./EngagementHeader";
import { EngagementRoutes as Routes } from "./EngagementRoutes";

/** These screens draw their own title and way back. */
export const withoutHeader: readonly string[] = [
  Routes.DASHBOARD,
  Routes.ACTION_PLAN_PROGRESS,
  Routes.ACTION_PLAN_SETUP,
];

/** These are left by their own buttons. */
export const withoutBackButton: readonly string[] = [
  Routes.CAREPLAN_COMPLETED,
  Routes.CPCC_APPOINTMENT_CONFIRMATION,
  Routes.DIGITAL_QUESTIONNAIRE,
];

/**
 * Gives an empty string for an unknown key or a value that isn't text, so callers can chain
 * fallbacks with `||`.
 */
const textAt = (texts: object, key: unknown) => {
  const text: unknown = (texts as Params)[String(key)];
  return typeof text === "string" ? text : "";
};

/** Empty where the screen's view-model publishes the title. */
export function getTitle(route: string, params: Params, { questionnaire, screenTitles }: Content): string {
  const title = textAt(screenTitles, route);
  switch (route) {
    // The questionnaire's own title goes first here, and `questionnaireId` goes before `id`. In
    // the cases below, the screen's fixed title goes before the parameter.
    case Routes.DIGITAL_QUESTIONNAIRE:
    case Routes.QUESTIONNAIRE_WELCOME_VIEW:
      return (
        textAt(questionnaire.digitalQuestionnaireContent.navHeaderTitle, params.questionnaireId ?? params.id) || title
      );
    case Routes.ACTION_PLAN_CHALLENGE:
    case Routes.ACTION_PLAN_MEALPLAN:
      return title || textAt(params, "title");
    case Routes.HEALTH_NEWS_TOPIC_LANDING_PAGE:
      return title || textAt(params, "categoryName");
    default:
      return title;
  }
}

export function getRightButton(route: string, searchLabel: string): RightButton | undefined {
  const search = {
    accessibilityLabel: searchLabel,
    name: IconNames.SEARCH,
    screen: Routes.HEALTH_NEWS_SEARCH,
  } as const;
  if (route === Routes.HEALTH_NEWS_FEED) return { ...search, analyticTag: "My Health News - For You - Search Icon" };
  // Same button, but with no tag, so its press isn't tracked. Other routes get `undefined` and no
  // button.
  if (route === Routes.HEALTH_NEWS_TOPIC_LANDING_PAGE) return search;
}
