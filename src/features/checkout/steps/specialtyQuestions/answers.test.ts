/*
 * Checks the rules for a complete set of answers and the way one answer is written into the
 * records, without rendering anything. The small builders make questions in a given state,
 * `isComplete` runs them through `areQuestionsAnswered`, and the tables list input against the
 * expected verdict. The clock is fixed for the whole file, since the date rule compares with
 * today.
 */
import { AnswerType, type SpecialtyPrescriptionQuestion } from "../../../../types";
import { allergies, dosesLeft, dosesOf, recordOf } from "../../testing/specialtyOrder";
import { withAnswer } from "./answers";
import { areQuestionsAnswered } from "./areQuestionsAnswered";

const typed = (answerType: AnswerType, answerText: string) => ({ answerText, answerType });
const doses = (count: string, date: string) => dosesLeft(dosesOf("A", 0, count, date));
/**
 * Option 5 stands alone, while option 6 opens a text question that is still empty. So 5 completes
 * the question, and 5 with 6 doesn't.
 */
const symptoms = (...answersSelected: number[]) => ({
  answerOptions: [{ id: 5 }, { id: 6, questions: [typed(AnswerType.TEXT, "")] }],
  answersSelected,
  answerType: AnswerType.CHECKBOX,
  questionId: 4,
});
/**
 * The question under test sits in the second record, behind one that is already complete, so a
 * check that stopped at the first record would wrongly pass.
 */
const isComplete = (question: SpecialtyPrescriptionQuestion) =>
  areQuestionsAnswered([recordOf([], allergies("No")), recordOf([], question)], "DOSIS RESTANTES");

// Late in the evening: west of Greenwich, the UTC day has moved on.
beforeAll(() => jest.useFakeTimers({ now: new Date(2030, 1, 14, 23, 30) }));
afterAll(() => jest.useRealTimers());

test.each([
  [AnswerType.TEXT, [" "], [""]],
  [AnswerType.NUMBER, ["007", "0"], ["", "12a", "-1", "1.5", " 1"]],
  [
    AnswerType.DATE,
    ["02/14/2030", "1/5/2099"],
    ["", "02/13/2030", "13/01/2031", "02/30/2031", "2031-01-05", "1/5/99", "1/5/2099 "],
  ],
])("what a %s question accepts", (type, accepted, refused) => {
  // Filtering both lists together catches errors either way: a refused text that passes adds an
  // entry, an accepted one that fails leaves a gap.
  expect([...accepted, ...refused].filter((text) => isComplete(typed(type, text)))).toEqual(accepted);
});

test.each([
  ["no choice", allergies(), false],
  ["an id of 0, which is no choice", { ...allergies(), answerOptions: [{ id: 0 }] }, false],
  ["Yes without its details", allergies("Yes"), false],
  ["Yes with its details", allergies("Yes", "Nuts"), true],
  ["no box", symptoms(), false],
  ["a box", symptoms(5), true],
  ["a box that asks for more", symptoms(5, 6), false],
  ["no doses and no date", doses("0", ""), true],
  ["no doses and a date that is none", doses("0", "soon"), false],
  ["doses and no date", doses("3", ""), false],
  ["doses and a date", doses("3", "3/1/2030"), true],
  ["a date alone", doses("", "3/1/2030"), false],
  ["doses in words", doses("three", "3/1/2030"), false],
  ["the first of two drugs alone", dosesLeft(dosesOf("A", 0, "0"), dosesOf("B", 1)), false],
  ["a question of an unknown type", {}, true],
])("completeness with %s", (_, question, expected) => {
  expect(isComplete(question)).toBe(expected);
});

// If the translated indicator weren't matched, no count would be found, the date would be
// required, and the empty date would make this false.
test("the dose count is also recognised by its name in the member's language", () => {
  expect(isComplete(JSON.parse(JSON.stringify(doses("0", "")).replace("DOSE LEFT", "DOSIS RESTANTES")))).toBe(true);
});

// The answer carries a copy of the question with no box ticked, yet 6 survives: `withAnswer` uses
// that copy to find the question and toggles the ids in the stored one. The first "5" turns [6]
// into [6, 5], the second turns it back into [6].
test("an answer reaches only its member, and a box is cleared by the second press", () => {
  const records = [recordOf([], symptoms(6)), { ...recordOf([], symptoms(6)), memberUid: "2" }];
  const answer = { memberUid: "2", question: symptoms(), value: "5" };
  const once = withAnswer(records, answer);
  expect(once.map(({ prescriptionQuestions }) => prescriptionQuestions)).toEqual([[symptoms(6)], [symptoms(6, 5)]]);
  expect(withAnswer(once, answer)).toEqual(records);
});
