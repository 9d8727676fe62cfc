import { isOptionChosen } from "../../../../app/shared/isOptionChosen";
import { AnswerType, type SpecialtyPrescriptionQuestion, type SpecialtyQuestion } from "../../../../types";

type Question = SpecialtyPrescriptionQuestion;

export interface Answer {
  memberUid?: string;
  question: Question;
  /** The `id` of an option as text, or what the member typed. */
  value: string;
}

export const getSelectedAnswers = (question: Question) =>
  (question.answerOptions ?? []).filter((option) => isOptionChosen(option, question));

function setAnswer(value: string, question: Question): Question {
  const id = Number(value);
  if (question.answerType === AnswerType.CHECKBOX) {
    const { answersSelected: ids = [] } = question;
    return { ...question, answersSelected: ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id] };
  }
  if (question.answerType === AnswerType.RADIO_QUESTION) {
    const answerOptions = question.answerOptions?.map(({ selected: _, ...option }) =>
      option.id === id ? { ...option, selected: true } : option,
    );
    const answerText = answerOptions?.find((option) => option.id === id)?.responseText;
    return { ...question, answerId: id, answerOptions, answerText };
  }
  return { ...question, answerText: value };
}

/** The questions about doses have the same `questionId` for every drug; only `questionId2` tells them apart. */
const isSameQuestion = (one: Question, other: Question) =>
  one.questionId === other.questionId && one.questionId2 === other.questionId2;

/** The list with the first match answered, at whatever depth; nothing when it holds no such question. */
function setPrescriptionQuestions(answer: Answer, questions: Question[] = []): Question[] | undefined {
  return replaceFirst(questions, (question) => {
    if (isSameQuestion(question, answer.question)) return setAnswer(answer.value, question);
    const answerOptions = replaceFirst(question.answerOptions ?? [], (option) => {
      const followUps = setPrescriptionQuestions(answer, option.questions);
      return followUps && { ...option, questions: followUps };
    });
    return answerOptions && { ...question, answerOptions };
  });
}

function replaceFirst<T>(list: T[], getReplacement: (item: T) => T | undefined): T[] | undefined {
  for (const [index, item] of list.entries()) {
    const replacement = getReplacement(item);
    if (replacement) return [...list.slice(0, index), replacement, ...list.slice(index + 1)];
  }
  return undefined;
}

/** A copy of the records with one more answer. Questions that it doesn't touch keep their identity. */
export const withAnswer = (records: SpecialtyQuestion[], answer: Answer): SpecialtyQuestion[] =>
  records.map((record) => {
    if (record.memberUid !== answer.memberUid) return record;
    const prescriptionQuestions = setPrescriptionQuestions(answer, record.prescriptionQuestions);
    return prescriptionQuestions ? { ...record, prescriptionQuestions } : record;
  });
