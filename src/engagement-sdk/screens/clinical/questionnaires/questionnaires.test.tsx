/*
 * Plays the questionnaire from the dashboard's card through the welcome page to its items, against
 * scripted replies. `openEngagementScreen` hands a test the recorded `moves`, the requests sent
 * and `show`, which puts up another screen over the same view models. So a test presses a button,
 * checks the move it asked for, and shows the next screen itself, where what was loaded, answered
 * or submitted before still counts.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Modal, Platform } from "react-native";
import { links } from "../../../../platform/links";
import { EngagementRoutes as Routes } from "../../../core/navigation/EngagementRoutes";
import { type QuestionnaireItem, QuestionType } from "../../../model/clinical/questionnaires";
import { offering } from "../../../testing/offering";
import { inTurn, type Options, openEngagementScreen, withStatus } from "../../../testing/openEngagementScreen";
import { afterYes, choice, email, group, question } from "../../../testing/questions";
import { ManageMyHealthHeader } from "../../dashboard/ManageMyHealthHeader";
import { QuestionnaireDashboard } from "./card/QuestionnaireDashboard";
import { DigitalQuestionnaire } from "./questions/DigitalQuestionnaire";
import { QuestionnaireWelcomeViewCard } from "./welcome/QuestionnaireWelcomeViewCard";

/**
 * Serves both as the params that open a screen and as those expected in `moves`, where an `index`
 * joins them for an item's screen.
 */
const CHECK_IN = { isRx: false, questionnaireId: "Questionnaire_8" };
const NOT_AVAILABLE = "This questionnaire is not available for completion.";
const toDashboard = { routeName: Routes.DASHBOARD, type: "navigate" };

beforeEach(() => jest.spyOn(console, "warn").mockImplementation(() => {}));

/** Takes the last one: a drawer's button lies over the page's. */
const press = async (name: string | RegExp, role = "button") =>
  fireEvent.press((await screen.findAllByRole(role, { name })).reverse()[0]);

/** Answers the eligibility check, whose address begins like that of every questionnaire. */
const eligibility = (reply: (...none: never[]) => unknown): Options["answers"] => ({
  "GET api/fed": ({ line }: { line: string }) => (line.endsWith("/questionnaires") ? reply() : undefined),
});
/**
 * A successful reply with an empty list: the member is not due, which differs from a check that
 * failed.
 */
const notDue = () => ({ questionnaires: [] });

const card = (
  <>
    <ManageMyHealthHeader />
    <QuestionnaireDashboard />
  </>
);

describe("the dashboard's card", () => {
  test("is reloaded after a failure, and opens the welcome page", async () => {
    // The first request fails and the second gets a usable reply, so a single reload must bring
    // the card.
    const { moves } = openEngagementScreen(card, {
      answers: { "/questionnaires": inTurn(withStatus(500), undefined) },
    });
    await press(/Reload/, "link");
    await press(/^Get Started/);
    expect(screen.getByText("Manage My Health")).toBeTruthy();
    expect(moves).toEqual([{ params: CHECK_IN, routeName: Routes.QUESTIONNAIRE_WELCOME_VIEW, type: "push" }]);
  });

  test("leaves nothing, not even its heading, for a member who isn't due", async () => {
    openEngagementScreen(card, { answers: eligibility(notDue) });
    // Seen first, so that the empty tree below is the outcome of the reply and not of a card that
    // has yet to render.
    expect(screen.getByText("Retrieving the questionnaire info..")).toBeTruthy();
    await waitFor(() => expect(screen.toJSON()).toBeNull());
  });
});

describe("the welcome page", () => {
  const welcome = <QuestionnaireWelcomeViewCard />;

  test("opened by a link, loads the check-in once the member is known to be due", async () => {
    const { moves, sentTo } = openEngagementScreen(welcome, { params: { id: "Questionnaire_8" } });
    await press(/^Start Now/);
    // The order matters here: the eligibility check goes out before the questionnaire is asked
    // for. The pattern cuts each line up to its "v1".
    expect(sentTo("/questionnaires").map(({ line }) => line.replace(/.*v1/, ""))).toEqual([
      "/questionnaires",
      "/questionnaires/Questionnaire_8?isRx=false",
    ]);
    // The link brought nothing but an `id`, yet the move carries `questionnaireId` and `isRx`,
    // along with the index of the first item.
    expect(moves).toEqual([
      { params: { ...CHECK_IN, index: 0 }, routeName: Routes.DIGITAL_QUESTIONNAIRE, type: "navigate" },
    ]);
  });

  // Both replies must end alike: a check that fails is treated as one that says no.
  test.each([
    ["is not due", notDue],
    ["can't be checked", () => new Response(null, { status: 500 })],
  ])("refuses a member who %s the check-in, but not the assessment", async (_name, reply) => {
    const { show } = openEngagementScreen(welcome, { answers: eligibility(reply), params: { id: "Questionnaire_8" } });
    await screen.findByText(NOT_AVAILABLE);
    // The refusing reply still stands, but this questionnaire gets its start button all the same.
    show(welcome, { id: "Questionnaire_18" });
    await screen.findByRole("button", { name: /^Start Now/ });
    // The button awaited above means that the notice had gone, so the one found here is new and
    // not left over from the first id.
    show(welcome, { id: "Questionnaire_99" });
    await screen.findByText(NOT_AVAILABLE);
  });

  test("an opt-out that fails is tried again, and then takes the card away", async () => {
    // The member confirms once and presses Try Again once, which makes the two requests expected
    // below.
    const { moves, sentTo, show } = openEngagementScreen(card, {
      answers: { optout: inTurn(withStatus(500), undefined) },
    });
    await press(/^Get Started/);
    // The press on the card asked for this page with the same params; `show` now puts it up.
    show(welcome, CHECK_IN);
    await press(/^Don’t show me this again/);
    await press("Yes, don’t show me this again");
    await press("Try Again");
    // `moves[0]` is the push to the welcome page, so the opt-out's own move comes second.
    await waitFor(() => expect(moves[1]).toEqual(toDashboard));
    expect(sentTo("Questionnaire_8/optout")).toHaveLength(2);
    // Checked without waiting: the card must know of the opt-out from the model, not from a new
    // request.
    show(card);
    expect(screen.toJSON()).toBeNull();
  });

  test.each([
    ["dials while the line is open", "Monday-Sunday", true],
    ["shows the hours while it is closed", "Holidays", false],
  ])("the nurse link %s", async (_name, scheduleDay, dials) => {
    // Spying on a method that is already a spy gives back the same mock, so `mockClear` keeps the
    // dialling of the first case out of the second.
    const open = jest.spyOn(links, "open").mockClear().mockResolvedValue();
    // From 12 a.m. to 12 a.m. must count as the whole day. With "Monday-Sunday" the line is then
    // open whenever the test runs, and with "Holidays" it is closed.
    const entry = { closeTime: "12 a.m.", openTime: "12 a.m.", scheduleDay, timeZone: "ET" };
    // The same entry comes twice, but the closed case expects its hours on the screen just once.
    const answer = { hours: { regularHoursOfOperation: [entry, entry] }, phone: "8005550111" };
    openEngagementScreen(welcome, { answers: offering({ programs: { CSMNGT: { answer } } }), params: CHECK_IN });
    await press("Need help? Talk to a nurse", "link");
    // The number arrives as bare digits and is dialled with hyphens.
    expect(open.mock.calls).toEqual(dials ? [["tel:800-555-0111"]] : []);
    expect(screen.queryAllByText("Holidays 12:00 am-12:00 am ET")).toHaveLength(dials ? 0 : 1);
  });
});

describe("an item of the check-in", () => {
  // Opens the check-in at `index` with the given items. The card is awaited first, then the
  // questionnaire is loaded into the model, and only then does the item's screen show, so it finds
  // its item at once.
  async function openCheckIn(item: QuestionnaireItem[], answers?: Options["answers"], index = 0) {
    // The key ends in a slash, which keeps these items from answering the eligibility check. A
    // test's own `answers` are spread last and win over a default with the same key.
    const opened = openEngagementScreen(card, {
      answers: { "GET api/fed/clinical/v1/questionnaires/": { item }, ...answers },
    });
    await screen.findByText("Get Started");
    const detail = opened.sdk.getViewModel("questionDetail");
    await act(() => detail.loadQuestionnaire("Questionnaire_8"));
    opened.show(<DigitalQuestionnaire />, { ...CHECK_IN, index });
    return { ...opened, detail };
  }

  test("the first must be answered; Next skips what doesn't apply; leaving forgets the answers", async () => {
    // `b` applies only after a Yes to `a`, so answering No must take Next from index 0 straight to
    // 2.
    const { close, detail, moves, tracked } = await openCheckIn([choice("a"), afterYes("a", choice("b")), choice("c")]);
    await press("Next");
    // Without an answer the first Next goes nowhere.
    expect(moves).toEqual([]);
    await press(/No$/, "radio");
    await press("Next");
    expect(moves).toEqual([
      { params: { ...CHECK_IN, index: 2 }, routeName: Routes.DIGITAL_QUESTIONNAIRE, type: "push" },
    ]);
    const pageView = [Routes.DIGITAL_QUESTIONNAIRE, "pelora | post discharge check in | questionnaire"];
    // Next was pressed twice but is tracked once: the press without an answer leaves no entry.
    expect(tracked).toEqual([
      pageView,
      [...pageView, { "a.questionnaireScreen": "a" }],
      [Routes.DIGITAL_QUESTIONNAIRE, "Post Discharge Check In - Questionnaire - a - Next Button"],
    ]);
    close();
    // Closing the first screen drops the answers but keeps the three loaded items.
    expect([detail.hasAnswers(), detail.state.items.length]).toEqual([false, 3]);
  });

  test("with nothing left that applies it is the last; a failed submit is repeated, and the care plan follows", async () => {
    // An entry that only displays something: its closing text belongs to the last screen, and it
    // doesn't count as an item to go on to.
    const closing = question("z", QuestionType.DISPLAY, { closingText: "Thank you" });
    const { moves, sentTo, show } = await openCheckIn([choice("a"), afterYes("a", choice("b")), closing], {
      "POST api/fed": inTurn(withStatus(500), undefined),
    });
    await press(/Yes$/, "radio");
    // After Yes, `b` is still to come, so this isn't the last screen. No leaves nothing that
    // applies, and the same screen becomes the last, though two entries follow in the list.
    expect(screen.queryByText("Thank you")).toBeNull();
    await press(/No$/, "radio");
    expect(screen.getByText("Thank you")).toBeTruthy();
    await press("Submit");
    await press("Try Again");
    await waitFor(() => expect(moves).toHaveLength(2));
    expect(moves).toMatchObject([toDashboard, { params: { id: "PDCP" }, routeName: Routes.CAREPLAN_START }]);
    // `toMatchObject` also compares the lengths of arrays, so neither the skipped `b` nor the
    // display entry `z` may be sent.
    const sent = { item: [{ answer: [{ valueCoding: { code: "no", display: "No" } }], linkId: "a" }] };
    // The repeated request must carry the same record as the failed one: a failure may not lose
    // the answers.
    expect(sentTo("Questionnaire_8?isRx=false")).toMatchObject([{ record: sent }, { record: sent }]);
    // Once submitted, the check-in is no longer offered, and the card is empty without a new
    // request.
    show(card);
    expect(screen.toJSON()).toBeNull();
  });

  test("Cancel leaves at once without an answer, and asks even after a mistyped one", async () => {
    const items = [choice("a"), email("b"), choice("c")];
    // Starts at the second item, where there is a field to type in and a screen before and after
    // it.
    const unanswered = await openCheckIn(items, {}, 1);
    await press("Cancel");
    expect(unanswered.moves).toEqual([toDashboard]);
    unanswered.close();

    const { detail, moves, sentTo } = await openCheckIn(items, {}, 1);
    // Not an email address, so it can't be submitted, but it still counts as an answer that could
    // be lost.
    fireEvent.changeText(screen.getByLabelText("Question b"), "ana");
    expect(screen.getByText("Please enter valid question b")).toBeTruthy();
    await press("Cancel");
    // Pressed in the drawer, Submit must send nothing while the answer is mistyped. Cancel then
    // asks again, and Discard leaves without the answer.
    await press("Submit");
    await press("Cancel");
    await press("Discard");
    expect([moves, sentTo("POST api/fed"), detail.hasAnswers()]).toEqual([[toDashboard], [], false]);
  });

  test("on an iPhone, no modal opens while the drawer's closes: it would be refused", async () => {
    await openCheckIn([choice("a"), choice("b")], { "POST api/fed": withStatus(500) });
    await press(/Yes$/, "radio");
    await press("Cancel");
    // Replaced only once the drawer is open, so just the closing and what follows run as on iOS.
    const os = jest.replaceProperty(Platform, "OS", "ios");
    await press("Submit");
    // Checked right after the press, without waiting: the loading indicator may not open a `Modal`
    // either.
    expect(screen.UNSAFE_queryAllByType(Modal).length).toBe(0);
    await screen.findByText("Try Again");
    // The offer to try again is on the screen by now, and it too must do without a `Modal`.
    expect(screen.UNSAFE_queryAllByType(Modal).length).toBe(0);
    os.restore();
  });

  test("the last one names a mistyped answer of an earlier screen", async () => {
    const { detail } = await openCheckIn([email("a"), choice("b")], {}, 1);
    const [item] = detail.state.items;
    // Written straight to the model, as the second screen has no field for `a`. A question outside
    // a group is its own item, hence the same object twice.
    act(() => detail.saveAnswer({ item, question: item, value: "ana" }));
    expect(screen.getByText("Please enter valid question a")).toBeTruthy();
    expect(screen.getByRole("button", { disabled: true, name: "Submit" })).toBeTruthy();
  });
});

describe("the health assessment", () => {
  // The welcome page comes first because it loads the assessment; its start button shows that the
  // items are there before the first question is put up.
  async function openAssessment(item: QuestionnaireItem[]) {
    const opened = openEngagementScreen(<QuestionnaireWelcomeViewCard />, {
      answers: { "GET api/fed": { item } },
      params: { id: "Questionnaire_18" },
    });
    await screen.findByText("Start Now");
    opened.show(<DigitalQuestionnaire />, { index: 0, questionnaireId: "Questionnaire_18" });
    return opened;
  }

  test("can be left without submitting: at once without an answer, else after a question", async () => {
    const { close, moves } = await openAssessment([choice("a"), choice("b")]);
    await press("Cancel");
    expect(moves).toEqual([toDashboard]);
    close();

    const answered = await openAssessment([choice("a"), choice("b")]);
    await press(/Yes$/, "radio");
    // On the first item Back does the same as Cancel: with an answer given it asks, and nothing
    // moves until Discard.
    answered.pressBack();
    expect(answered.moves).toEqual([]);
    await press("Discard");
    expect([answered.moves, answered.sentTo("POST api/fed")]).toEqual([[toDashboard], []]);
  });

  test("writes a phone number's hyphens, also after a correction", async () => {
    const validation = { inputValidation: { id: "phone", regexExpression: "^\\d{3}-\\d{3}-\\d{4}$" } };
    await openAssessment([question("phone", QuestionType.STRING, validation)]);
    const field = screen.getByLabelText("Question phone");
    // In turn the typed text lacks both hyphens, the second and the first, as after deleting one.
    for (const typed of ["4045550123", "404-5550123", "404555-0123"]) {
      fireEvent.changeText(field, typed);
      expect(field).toHaveDisplayValue("404-555-0123");
    }
  });

  test("names a date after its question", async () => {
    await openAssessment([question("visit", QuestionType.DATE)]);
    await press(/date/i);
    // One is the heading of the screen, the other the title of the open calendar.
    expect(screen.getAllByText("Question visit")).toHaveLength(2);
    expect(screen.queryByText("Discharge date")).toBeNull();
  });
});

describe("the medication review", () => {
  const appointment = { appointmentType: "CPCC_CMR" };
  const params = { appointment, index: 0, isRx: true, questionnaireId: "Questionnaire_22" };
  // The dashboard comes first, then the confirmation above it. `showEmailLink` is true after an
  // email was submitted and false when the review is put off.
  const toConfirmation = (showEmailLink: boolean) => [
    toDashboard,
    { params: { ...appointment, showEmailLink }, routeName: Routes.CPCC_APPOINTMENT_CONFIRMATION, type: "navigate" },
  ];

  test("loads itself, ignores Back, and submits a text that is still being typed, once", async () => {
    // The first load fails, so the questions appear only after Reload. The email question sits in
    // a group, which adds a level to the record sent.
    const { moves, pressBack, sentTo } = openEngagementScreen(<DigitalQuestionnaire />, {
      answers: { "GET api/fed": inTurn(withStatus(500), { item: [group("g", email("e"))] }) },
      params,
    });
    await press(/Reload/, "link");
    // Editing is never ended here, so the text is only a draft when Submit is pressed, and the
    // button has to save it.
    fireEvent.changeText(await screen.findByLabelText("Question e"), "new@example.org");
    // Must leave no trace: the moves expected below are those of the submit alone.
    pressBack();
    const submit = screen.getByRole("button", { name: "Submit" });
    fireEvent.press(submit);
    // Pressed again before the first request is answered; the single record below shows that the
    // second press sent nothing.
    fireEvent.press(submit);
    await waitFor(() => expect(moves).toEqual(toConfirmation(true)));
    expect(sentTo("POST api/fed")).toMatchObject([
      { record: { item: [{ item: [{ answer: [{ valueString: "new@example.org" }] }] }] } },
    ]);
  });

  test("can be put off, even when it doesn't load", async () => {
    // No questionnaire ever arrives, so the link has to be there beside the error as well.
    const { moves } = openEngagementScreen(<DigitalQuestionnaire />, {
      answers: { "GET api/fed": withStatus(500) },
      params,
    });
    await press("I'll do this later", "link");
    expect(moves).toEqual(toConfirmation(false));
  });
});
