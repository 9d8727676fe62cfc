import {
  AnswerType,
  type SpecialtyAnswer,
  type SpecialtyPrescriptionQuestion,
  type SpecialtyQuestion,
} from "../../../../types";
import { getSelectedAnswers } from "./answers";
import { getTextRule, isTextValid, type QuestionGroup } from "./textRules";

function isAnswered(question: SpecialtyPrescriptionQuestion, group: QuestionGroup): boolean {
  const areFollowUpsAnswered = (options: SpecialtyAnswer[], isAboutDoses = false) =>
    options.every(({ questions = [] }) => isGroupAnswered({ ...group, isAboutDoses, questions }));

  switch (question.answerType) {
    case AnswerType.CHECKBOX:
    case AnswerType.RADIO_QUESTION: {
      const chosen = getSelectedAnswers(question);
      return chosen.length > 0 && areFollowUpsAnswered(chosen);
    }
    // Nobody chooses an option of this one: all that stands under it is asked.
    case AnswerType.DOSE_LEFT_QUESTIONS:
      return areFollowUpsAnswered(question.answerOptions ?? [], true);
    default: {
      const rule = getTextRule(question, group);
      return !rule || isTextValid(rule, question.answerText);
    }
  }
}

const isGroupAnswered = (group: QuestionGroup) => group.questions.every((question) => isAnswered(question, group));

/** Whether every question that the member sees has a valid answer. One of an unknown type holds nothing up. */
export const areQuestionsAnswered = (records: SpecialtyQuestion[], doseLeftLabel: string) =>
  records.every(({ prescriptionQuestions: questions }) => isGroupAnswered({ doseLeftLabel, questions }));
