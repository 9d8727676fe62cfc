/*
 * Runs the user name, password and answer rules against tables of inputs, with the real English
 * labels. For the checklists, `broken` turns the failing rules into their positions, so reordering
 * the rules changes the expected numbers. The answers are tested through
 * `areSecurityQuestionsValid`, which gives one verdict for all pairs.
 */
import { buildLabelTree } from "../../../labels";
import { areSecurityQuestionsValid } from "./answerRules";
import { passwordValidatorsWithLabels, usernameValidatorsWithLabels } from "./credentialRules";
import type { Rule } from "./Rule";

const labels = buildLabelTree("EN");

/** The places in the checklist, counted from 1. */
const broken = (rules: Rule[], input: string, secondaryInput?: string) =>
  rules.flatMap(({ isValid }, index) => (isValid(input, secondaryInput) ? [] : [index + 1]));

// The empty name breaks 2, 3 and 6 as well as the length, because those patterns need at least one
// character.
test.each([
  ["maria.g", []],
  ["a".repeat(19), []],
  ["abc12345", []],
  ["", [1, 2, 3, 6]],
  ["maria", [1]],
  ["a".repeat(20), [1]],
  ["maria g", [2, 6]],
  ["1maria", [3]],
  ["ab12345", [4]],
  [".maria", [5]],
  ["maria.", [5]],
  ["maria_g", [6]],
  ["maríag", [6]],
])("the user name %p breaks the rules %p", (username, rules) => {
  expect(broken(usernameValidatorsWithLabels(labels), username)).toEqual(rules);
});

test.each([
  ["Sunny1!x", []],
  ["SuuUny1!", []],
  ["", [1, 2]],
  ["Sunny1#x", [1]],
  ["sunny1!x", [1]],
  ["SUNNY1!X", [1]],
  ["Sunnyy!x", [1]],
  ["Sunny1!", [2]],
  ["Sunny\u00a01!", [3]],
  ["Sun1!RIA", [4]],
  ["Sunnny1!", [5]],
])("Maria's password %p breaks the rules %p", (password, rules) => {
  expect(broken(passwordValidatorsWithLabels(labels), password, "Maria.g")).toEqual(rules);
});

// `town?` passes because an answer is compared only with its own question, here `pet?`. ` ames `
// fails because, trimmed and in lower case, it equals the other pair's `Ames`.
test.each([
  ["Biscuit", true],
  [" $*?| ", true],
  ["town?", true],
  ["Rex", false],
  ["    ", false],
  [" Rex ", false],
  ["PET? ", false],
  ["St. Bernard", false],
  [" ames ", false],
])("the answer %p beside Ames is valid: %p", (answer, isValid) => {
  const pairs = [
    { answer, question: "pet?" },
    { answer: "Ames", question: "town?" },
  ];
  expect(areSecurityQuestionsValid(pairs, labels)).toBe(isValid);
});

test("an answer needs its question", () => {
  expect(areSecurityQuestionsValid([{ answer: "Biscuit", question: "" }], labels)).toBe(false);
});
