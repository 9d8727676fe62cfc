/*
 * What the inputs share: `value` comes in, and changes go out through `onAnswer`.
 */
import type { QuestionnaireItem } from "../../../../model/clinical/questionnaires";
import type { Answer } from "../../../../view-models/clinical/questionnaires/answers";

export interface InputProps {
  onAnswer: (value: Answer["value"]) => void;
  question: QuestionnaireItem;
  /** What the model holds. */
  value?: Answer["value"];
}
