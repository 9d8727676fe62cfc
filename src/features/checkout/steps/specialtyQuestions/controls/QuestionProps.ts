import type { SpecialtyPrescriptionQuestion } from "../../../../../types";
import type { Answer } from "../answers";

/** Whose questions these are, and where the answers go. */
export interface AnswerProps {
  memberUid?: string;
  onAnswer: (answer: Answer) => void;
  /** Every keystroke in a text field. `onAnswer` follows when the member leaves it. */
  onType: (draft: Answer) => void;
}

export interface QuestionProps extends AnswerProps {
  hasSmallTitle?: boolean;
  question: SpecialtyPrescriptionQuestion;
}

export const getQuestionKey = ({ questionId, questionId2 }: SpecialtyPrescriptionQuestion) =>
  `${questionId} ${questionId2}`;
