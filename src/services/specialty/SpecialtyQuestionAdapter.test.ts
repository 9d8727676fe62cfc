/*
 * Takes one nested question through the adapter and back: read from the gateway's shape, answered
 * as a screen would, then written out again.
 */
import { SpecialtyQuestionAdapter } from "./SpecialtyQuestionAdapter";

/**
 * TEXT_DATE is read as a DATE question with an empty answer.
 */
const nextDose = { answerType: "TEXT_DATE", questionId: 3, questionId2: 30 };
/**
 * The drug's sub-questions are moved under a made-up answer option, which has a null id and takes
 * 20, the drug's `questionId2`, as `id2`.
 */
const drug = {
  answerId: -999,
  answerType: null,
  prescription: { name: "ZETIA" },
  questionId2: 20,
  subQuestions: [nextDose],
};
const dosesLeft = {
  answerOption: [{ answerOptionId: 7, answerText: "Yes", checked: false, questions: [drug] }],
  answerType: "SINGLE_SELECT",
  nonClinicalIndicator: true,
  responseFieldIdentifier: "DOSE LEFT IND",
};
const member = { person: { dateOfBirth: "1984-06-12", firstName: "Maria" }, prescriptionQuestions: [dosesLeft] };

test("the doses-left question gets the nesting that the screens expect, and goes back with its answers", () => {
  const questions = SpecialtyQuestionAdapter.fromDTO(member);
  const [question] = questions.prescriptionQuestions;
  const item = question.answerOptions?.[0].questions?.[0];
  expect(questions.personInfo).toEqual({ dob: "1984-06-12", firstName: "Maria" });
  expect(question).toMatchObject({
    answerOptions: [{ id: 7, responseText: "Yes" }],
    answerType: "DOSE_LEFT_QUESTIONS",
  });
  expect(item).toMatchObject({
    answerOptions: [{ id: null, id2: 20, questions: [{ answerText: "", answerType: "DATE", questionId: 3 }] }],
    answerType: "DOSE_LEFT_QUESTIONS",
    prescription: { drugInfo: { name: "ZETIA" } },
  });

  // Writes into the object inside `questions`, so `toDTO` sees the answer. If the nesting were
  // missing, the text would land in a throwaway record and the last check would fail.
  Object.assign(item?.answerOptions?.[0].questions?.[0] ?? {}, { answerText: "01/05/2099" });
  // On the way back the drug's `answerId` of -999 is sent as text in `userResponse`.
  const answered = {
    answerOption: [{ questions: [{ ...nextDose, userResponse: "01/05/2099" }] }],
    userResponse: "-999",
  };
  expect(SpecialtyQuestionAdapter.toDTO(questions)).toMatchObject({
    ...member,
    prescriptionQuestions: [{ ...dosesLeft, answerOption: [{ answerOptionId: 7, questions: [answered] }] }],
  });
});
