/*
 * Joins the content's validation text and the question's own text, and gives the same string to
 * the announcement hook, so what is announced matches what is shown.
 */
import { H6 } from "../../../../../components";
import { useAnnouncement } from "../../../../../platform/accessibility/useAnnouncement";
import { useContent, useStyles } from "../../../../core/hooks";
import type { QuestionnaireItem } from "../../../../model/clinical/questionnaires";
import { textOf } from "../../../../utils/answers";

/** Asks the member to correct a typed answer. */
export function ErrorLine({ question }: { question: QuestionnaireItem }) {
  const { validation } = useContent().questionnaire.digitalQuestionnaireContent.inputUI;
  const { displayErrorLabel } = useStyles().digitalQuestionnaire;
  // Nothing is put between the two parts, so `validation` must end in its own space.
  const text = validation + textOf(question.text).toLowerCase();
  return (
    <H6 accessibilityRole="alert" {...useAnnouncement(text)} styleOverrides={{ h6: displayErrorLabel }}>
      {text}
    </H6>
  );
}
