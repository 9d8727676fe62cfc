/*
 * Runs the questionnaire view model against a started SDK with canned replies and checks what it
 * shows, keeps and submits. Each test builds items, loads them through `start`, answers by link
 * id, then reads the state or the last posted record. Because the view model, its branching and
 * its conversion to records all run together, an expected list also pins the order in which
 * answers were written.
 */
import {
  type QuestionnaireItem,
  type QuestionnaireResponse,
  QuestionType,
} from "../../../model/clinical/questionnaires";
import { type Options, startSdk, withStatus } from "../../../testing/openEngagementScreen";
import { afterYes, choice, codesOf, email, enabledBy, group, question } from "../../../testing/questions";
import { getQuestions } from "./items";

/**
 * The caller's replies are spread last, so they win over the default questionnaire under the same
 * key. Loading is awaited because answers can only be matched to loaded items.
 */
async function start(item: QuestionnaireItem[], answers?: Options["answers"]) {
  const { sdk, sentTo } = startSdk({ answers: { "GET api/fed": { item }, ...answers } });
  const detail = sdk.getViewModel("questionDetail");
  await detail.loadQuestionnaire("Questionnaire_18");
  return {
    /** A list names options by what they show. */
    answer(linkId: string, given: string | string[]) {
      // An answer is saved with its top-level item as well as its question, so a question inside a
      // group has to be found through that group. An unknown link id saves nothing.
      for (const item of detail.state.items) {
        const question = getQuestions(item).find((each) => each.linkId === linkId);
        // A question without options yields undefined here and falls back to the text; with
        // options, an empty list stays an empty list.
        const options = question?.answerOption?.filter((option) => given.includes(option.valueCoding?.display ?? ""));
        if (question) detail.saveAnswer({ item, question, value: options ?? String(given) });
      }
    },
    detail,
    kept: () => detail.state.answers.map(({ question }) => question.linkId),
    async submit() {
      await detail.submitAnswer("Questionnaire_18");
      // Takes the latest POST; if none was sent, the result is an empty list.
      return (sentTo("POST").pop()?.record as QuestionnaireResponse | undefined)?.item ?? [];
    },
  };
}

describe("branching", () => {
  // The last two rows answer "No" and still expect the item, because an expression that throws
  // shows it.
  test.each([
    ["a radio button's code", "radio-button", ["Yes"], `${codesOf("a")} = 'Y'`, true],
    ["its concept, which is not compared", "radio-button", ["Yes"], `${codesOf("a")} = 'yes'`, false],
    ["a drop-down's answer", "drop-down", ["No"], `${codesOf("a")} = 'N'`, true],
    ["another of its options", "drop-down", ["No"], `${codesOf("a")} contains 'Y'`, false],
    ["a count of check boxes", "check-box", ["Yes", "No"], `${codesOf("a")}.count() > 1`, true],
    ["an empty result", "radio-button", ["Yes"], `${codesOf("other")} = 'Y'`, false],
    ["an expression that can't be parsed", "radio-button", ["No"], "%resource.item.where(", true],
    ["an unknown variable", "radio-button", ["No"], "%member.age > 65", true],
  ])("%s", async (_name, control, chosen, expression, isShown) => {
    const { answer, detail } = await start([choice("a", control), enabledBy(expression, choice("b"))]);
    answer("a", chosen);
    // Only b can follow a, so index 1 means that b applies and undefined that it is disabled.
    expect(detail.getNextIndex(0)).toBe(isShown ? 1 : undefined);
  });

  test("a changed answer in a group takes back its follow-ups, and theirs", async () => {
    const { answer, detail, kept } = await start([
      choice("first"),
      group("g", choice("a")),
      afterYes("a", group("h", choice("b"))),
      afterYes("b", email("c")),
      choice("last"),
    ]);
    for (const linkId of ["first", "a", "b", "last"]) answer(linkId, ["Yes"]);
    answer("c", "mistyped");
    // Disables h, and then c, because b's answer no longer counts. Both directly follow g as
    // conditional items, so their answers are removed; "last" has no condition and ends that run.
    // The changed answer moves to the end of the list.
    answer("a", ["No"]);
    expect(kept()).toEqual(["first", "last", "a"]);
    expect([detail.getNextIndex(1), detail.allowSubmitCall()]).toEqual([4, true]);
  });

  test("a later item that no longer applies keeps its answer, which is not sent and blocks nothing", async () => {
    // The unconditional b stands between a and c, so c is no direct follow-up of a and its answer
    // survives.
    const { answer, detail, kept, submit } = await start([choice("a"), choice("b"), afterYes("a", email("c"))]);
    answer("a", ["Yes"]);
    answer("c", "mistyped");
    expect(detail.allowSubmitCall()).toBe(false);
    answer("a", ["No"]);
    expect([kept(), detail.allowSubmitCall()]).toEqual([["c", "a"], true]);
    // Arrays must match in length here, so a record for c would fail the test.
    expect(await submit()).toMatchObject([{ linkId: "a" }]);
  });
});

test("records stand in the order of writing; an empty list is an answer, an empty text is none", async () => {
  const text = (linkId: string) => question(linkId, QuestionType.STRING);
  const { answer, submit } = await start([
    group("g", text("a"), text("b")),
    choice("c", "check-box"),
    group("h", text("d")),
  ]);
  answer("a", "one");
  answer("b", "two");
  answer("d", "erased");
  answer("c", []);
  // Rewriting a moves it behind b and c, so group g comes after c in the result, with b before a
  // inside it.
  answer("a", "three");
  // The erased text replaces an earlier answer, which leaves group h with nothing given and
  // therefore without a record.
  answer("d", "");
  const record = (linkId: string) => ({
    extension: [{ url: "conceptCode", valueString: `c-${linkId}` }],
    linkId,
    text: `Question ${linkId}`,
  });
  expect(await submit()).toEqual([
    { ...record("c"), answer: [] },
    {
      ...record("g"),
      item: [
        { ...record("b"), answer: [{ valueString: "two" }] },
        { ...record("a"), answer: [{ valueString: "three" }] },
      ],
    },
  ]);
});

test("display items give the notes and no screens", async () => {
  const note = (fields: object) => question("n", QuestionType.DISPLAY, fields);
  const { detail } = await start([
    note({ introText: "old" }),
    note({ closingText: "bye" }),
    choice("a"),
    note({ closingText: "unread", introText: "hello" }),
  ]);
  // "hello" replaces "old" as the later intro. "unread" is passed over because a closing text only
  // counts on a note without an intro, so "bye" stays.
  expect(detail.state).toMatchObject({
    displayNote: { introText: "hello", outroText: "bye" },
    items: [{ linkId: "a" }],
  });
});

const onFile = (...addresses: string[]) => ({ email: addresses.map((emailAddress) => ({ emailAddress })) });

test.each([
  ["one of two on file", " Ana@b.org", onFile("x@b.org", "ANA@b.org"), false],
  ["none of those on file", "ana@b.org", onFile("x@b.org", "y@b.org"), true],
  ["typed, with no record on file", "ana@b.org", withStatus(404), true],
  ["not typed", "", withStatus(404), false],
  ["not to be compared", "ana@b.org", withStatus(500), false],
])("an e-mail address that is %s", async (_name, typed, reply, isNew) => {
  const { answer, detail } = await start([email("e")], { "/email": reply });
  answer("e", typed);
  expect(await detail.hasNewEmailAddress()).toBe(isNew);
});
