/*
 * Renders a link that hands the step to `doLater`, or nothing where the questionnaire's features
 * don't offer it.
 */
import { BodyLink } from "../../../../../components";
import { useContent, useStyles } from "../../../../core/hooks";
import { useViewModel } from "../../../../core/useViewModel";
import type { Step } from "../../../../view-models/clinical/questionnaires/QuestionNavigationViewModel";

/** Shows only in a questionnaire that may be put off. */
export function DoLaterLink({ step }: { step: Step }) {
  const [navigation] = useViewModel("questionNavigation");
  const { doThisLater } = useContent().questionnaire.digitalQuestionnaireContent.navigationButton;
  const { doLaterLink } = useStyles().digitalQuestionnaire;
  // Checked here, so `QuestionButtons` can place the link without a condition, and after the
  // hooks, which must run on every render.
  if (!step.config.displayQuestionnaireFeatures.showDoLaterBtn) return null;
  return (
    <BodyLink onPress={() => navigation.doLater(step)} styleOverrides={{ rootContainer: doLaterLink }}>
      {doThisLater}
    </BodyLink>
  );
}
