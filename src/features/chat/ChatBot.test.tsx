/*
 * Drives the whole chat screen against scripted answers, with fake timers in place of real
 * waiting. Most tests open the screen, choose a topic and let polls pass, then compare what is on
 * screen with the requests sent. The order of answers given to inTurn is the order of the
 * requests, so an extra or missing poll shifts all that follows.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { FlatList } from "react-native";
import { ChatBotActions } from "../../navigation/actions";
import { accessibility } from "../../platform/accessibility";
import type { Answers } from "../../testing/answers";
import { inTurn, lateAnswer, lostConnection, openScreen } from "../../testing/openScreen";
import { Languages, StateLob } from "../../types";
import { ChatBlurb } from "./blurbs/ChatBlurb";
import { ChatBot } from "./ChatBot";
import { ConversationRow } from "./ConversationRow";
import { BlurbType } from "./conversation/ConversationEntry";

const topic = { code: "BEN", name: "Benefits" };
const hours = { regularHoursOfOperation: [{ closeTime: "19:00:00-04:00", openTime: "08:00:00-04:00" }] };
/**
 * The closed topic stands first on purpose, so that the test of the order can see it move to the
 * end.
 */
const chatDetails = [
  { availableNow: false, chatHours: hours, topic: { code: "BILL", name: "Billing" } },
  { availableNow: true, topic },
];

/**
 * Builds a gateway response. The last argument overrides the metadata, for instance to change the
 * sender to the survey.
 */
const turn = (conversationState: string, nextPosition = 0, uiBlocks: object[] = [], more = {}) => ({
  conversationMetadata: {
    agentName: "Noor Haddad",
    conversationState,
    nextPosition,
    targetedSrc: "LIVEAGENT",
    ...more,
  },
  uiBlocks,
});
const says = (text: string) => ({ messageType: "AGENT", text: { text } });
/**
 * The scale type doubles as the question's id, so a sent answer shows which question it belongs
 * to.
 */
const asks = (scaleType: string, ...answers: string[]) => ({
  items: answers.map((text) => ({ metadata: { questionId: scaleType }, text })),
  messageType: "SURVEY",
  scaleType,
  title: `A ${scaleType} question`,
});
const joined = turn("AGENT_JOINED", 1);

/**
 * The async variant also lets promises settle between timers; even 0 milliseconds is enough to
 * deliver an answer that is ready.
 */
const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * Three seconds cover one round of polling.
 */
const poll = () => pass(3000);
/**
 * Takes the last match, because earlier topics and answers stay in the conversation with the same
 * names.
 */
const button = (name: string | RegExp) => screen.getAllByRole("button", { name }).at(-1) as never;
async function press(name: string | RegExp) {
  fireEvent.press(button(name));
  await pass(1);
}
const field = () => screen.queryByPlaceholderText("Type to chat with an agent");
const type = (text: string) => fireEvent.changeText(field() as never, text);

/**
 * Opens the screen and waits for the topics. Given answers replace the defaults by request name,
 * and bodies filters the sent requests when it is called, so it also sees those sent later.
 */
async function open(answers: Answers = {}, stateLob = StateLob.IA) {
  const all = {
    CLOSE_CHAT: turn("CLOSE"),
    GET_CHAT_HOURS: { chatDetails },
    REFRESH_CHAT: joined,
    SEND_CHAT: joined,
    START_CHAT: turn("OPEN"),
    ...answers,
  };
  const opened = openScreen(<ChatBot />, all, ({ state }) => {
    state.memberContext = { stateLob };
  });
  await pass();
  const bodies = (request: string) => opened.sent.filter(({ name }) => name === request).map(({ record }) => record);
  return { ...opened, bodies };
}

/** Up to the response to the first poll. */
async function start(answers?: Answers) {
  const opened = await open(answers);
  await press(/Benefits/);
  await poll();
  return opened;
}

// Pins the clock, since the tests compare time lines such as 10:00 AM.
beforeEach(() => jest.useFakeTimers({ now: new Date("2024-07-01T10:00:00-04:00") }));
afterEach(() => jest.useRealTimers());

test("a member chats, answers the survey and is offered the topics again", async () => {
  const announce = jest.spyOn(accessibility, "announce");
  const survey = { agentName: "Survey", targetedSrc: "SURVEY" };
  const { bodies, moves, pressBack } = await start({
    REFRESH_CHAT: inTurn(
      turn("AGENT_JOINED", 1, [says("Hello")]),
      turn("SURVEY_START", 2, [asks("numeric", "1", "2")], survey),
      turn("SURVEY_START", 3, [asks("boolean", "Yes", "No")], survey),
      turn("SURVEY_START", 4, [says("Why?")], survey),
      turn("SURVEY_END", 5, [], survey),
    ),
  });
  expect(announce).toHaveBeenLastCalledWith("You are now chatting with Noor\nMessage from agent,  Hello");
  expect(screen.queryByText("Connecting...")).toBeNull();
  // The field is still empty here, so this press must send nothing; the list of sent messages
  // below starts with "Hi".
  await press("Send your message");
  type("Hi");
  await press("Send your message");
  await poll();
  // A question with options takes the text field away; the open question "Why?" brings it back.
  expect(field()).toBeNull();
  await press("Rate, 2");
  // One answer closes the whole question, including the option that was not chosen.
  expect(button("Rate, 1")).toBeDisabled();
  await poll();
  await press("No");
  await poll();
  type("Because");
  await press("Send your message");
  await poll();
  // One poll more than there are answers: the chat ended with position 5, so no request with that
  // position may follow.
  await poll();

  expect(bodies("START_CHAT")).toMatchObject([{ liveChatInfo: { topic } }]);
  // Each poll asks from the position that the previous response gave, starting with the 0 from the
  // start of the chat.
  expect(bodies("REFRESH_CHAT")).toEqual([0, 1, 2, 3, 4].map((nextPosition) => ({ nextPosition })));
  const message = (text: string, metadata: object) => ({ messages: [{ metadata, text, value: text }] });
  expect(bodies("SEND_CHAT")).toEqual([
    message("Hi", {}),
    message("2", { data: { questionId: "numeric", type: "SURVEY" } }),
    message("No", { data: { questionId: "boolean", type: "SURVEY" } }),
    message("Because", { data: { type: "SURVEY" } }),
  ]);
  // The end closes the chat once and loads the topics a second time.
  expect([bodies("CLOSE_CHAT").length, bodies("GET_CHAT_HOURS").length]).toEqual([1, 2]);
  // With no chat running, back leaves at once without a question.
  pressBack();
  expect(moves).toEqual(["back"]);
});

// The button carries the app's Spanish word, but the gateway gets the option's own text: "Yes" or
// "SI". If no option means yes, as with "Up" and "Down", the caption itself is sent, without a
// question id.
test.each([
  [["Yes", "No"], "Yes", { questionId: "boolean" }],
  [["NO", "SI"], "SI", { questionId: "boolean" }],
  [["Up", "Down"], "Sí", {}],
])("with the options %j a Spanish yes is sent as %j", async (options, text, metadata) => {
  const { appContext, bodies } = await start({
    REFRESH_CHAT: inTurn(joined, turn("SURVEY_START", 2, [asks("boolean", ...options)])),
  });
  await act(() => appContext.appStateActions.languages.updateSelectedLanguage(Languages.ES));
  await poll();
  await press("Sí");
  expect(bodies("SEND_CHAT")).toEqual([
    { messages: [{ metadata: { data: { ...metadata, type: "SURVEY" } }, text, value: text }] },
  ]);
  expect(screen.getAllByText("Sí")).toHaveLength(2); // the button and the bubble
});

test("closed topics come last and tell their hours; each time line keeps its time", async () => {
  const { bodies, moves, pressBack } = await open();
  expect(screen.getAllByText(/^(Benefits|Billing)$/).map(({ children }) => children[0])).toEqual([
    "Benefits",
    "Billing",
  ]);
  // Five minutes go by so that the two time lines must differ; the first would read 10:05 if times
  // were worked out at render.
  await pass(5 * 60_000);
  await press(/Billing/);
  expect(screen.getByText("Billing is available 08:00am - 07:00pm EDT")).toBeOnTheScreen();
  expect(screen.getAllByText(/^10:0\d AM$/).map(({ children }) => children[0])).toEqual(["10:00 AM", "10:05 AM"]);
  pressBack();
  // A closed topic starts no chat, which is why back needs no confirmation.
  expect([moves, bodies("START_CHAT")]).toEqual([["back"], []]);
});

// A failed request and an empty list must look the same: no error dialog, only the way to support.
test.each([lostConnection, { chatDetails: [] }])(
  "without topics (%j) the member is sent to support",
  async (answer) => {
    const { moves } = await open({ GET_CHAT_HOURS: answer });
    expect(screen.queryByText("OK")).toBeNull();
    await press("Support Section");
    expect(moves).toEqual([ChatBotActions.SUPPORT_SECTION_PRESSED]);
  },
);

test("after a failed start or survey answer the member can try again", async () => {
  const { bodies } = await open({
    REFRESH_CHAT: inTurn(joined, turn("SURVEY_START", 2, [asks("numeric", "1")]), turn("SURVEY_START", 2)),
    SEND_CHAT: inTurn(lostConnection, joined),
    START_CHAT: inTurn(lostConnection, turn("OPEN")),
  });
  await press(/Benefits/);
  await press("OK");
  await press(/Benefits/);
  await poll();
  await poll();
  await press("Rate, 1");
  await press("OK");
  // A failed answer reopens its own question but not the topics, which were closed by the earlier
  // successful start.
  expect(button(/Benefits/)).toBeDisabled();
  await press("Rate, 1");
  expect([bodies("START_CHAT").length, bodies("SEND_CHAT").length]).toEqual([2, 2]);
});

// The first send fails, and the second is held open while the member presses again and types on.
test("a message is sent once, and neither a failure nor a slow send loses text", async () => {
  const late = lateAnswer();
  const { bodies } = await start({ SEND_CHAT: inTurn(lostConnection, late) });
  type("One");
  await press("Send your message");
  await press("OK");
  expect(screen.queryByText("One")).toBeNull();
  await press("Send your message");
  // Pressed while the send is still pending, so it must not count as a third request.
  await press("Send your message");
  type("Two");
  late.arrive(joined);
  await pass();
  expect(screen.getByText("One")).toBeOnTheScreen();
  // "Two" was typed before the response to "One", so clearing the field then would have lost it.
  expect([field()?.props.value, bodies("SEND_CHAT").length]).toEqual(["Two", 2]);
});

// The first poll stays unanswered through a further interval, and no second one may start. After
// that come two failures in a row with one dialog, then a success, then a failure that is told
// anew.
test("polls don't overlap, and a series of failures is told once", async () => {
  const late = lateAnswer();
  const { bodies } = await start({
    REFRESH_CHAT: inTurn(late, lostConnection, lostConnection, joined, lostConnection),
  });
  await poll();
  expect(bodies("REFRESH_CHAT")).toHaveLength(1);
  late.arrive(joined);
  await poll();
  await press("OK");
  await poll();
  await poll();
  expect(screen.queryByText("OK")).toBeNull();
  await poll();
  expect(screen.getByText("OK")).toBeOnTheScreen();
});

test("stopping the search asks first, and a poll that is answered after the close changes nothing", async () => {
  const late = lateAnswer();
  const { bodies, pressBack } = await open({ REFRESH_CHAT: late }, StateLob.DC);
  await press(/Benefits/);
  await poll();
  pressBack();
  expect(screen.getByText(/stop searching for a Zelbrona DC representative/)).toBeOnTheScreen();
  // Declining leaves the chat running, so the same question can come up again.
  await press("No");
  expect(bodies("CLOSE_CHAT")).toHaveLength(0);
  pressBack();
  await press("Yes");
  // This answer would normally open the text field, but its chat has been closed by now.
  late.arrive(joined);
  await poll();
  expect(screen.getByText("Stopped searching at 10:00 AM")).toBeOnTheScreen();
  expect([field() !== null, bodies("CLOSE_CHAT").length, bodies("REFRESH_CHAT").length]).toEqual([false, 1, 1]);
});

test("the member ends the chat; when the close fails, the error leads out", async () => {
  const { bodies, moves, pressBack, unmount } = await start({ CLOSE_CHAT: lostConnection });
  pressBack();
  expect(screen.getByText("Would you like to end your session with Noor?")).toBeOnTheScreen();
  await press("Yes");
  // Confirming the error navigates back; the later unmount must not send a second close request.
  await press("OK");
  expect(screen.getByText(/ended at 10:00 AM time. Thanks for speaking with Noor$/)).toBeOnTheScreen();
  unmount();
  await pass();
  expect([moves, bodies("CLOSE_CHAT").length]).toEqual([["back"], 1]);
});

// In the "before" case the start is answered only after the unmount, and the chat it opened must
// still be closed. In both cases no poll may go out.
test.each(["before", "after"])("a screen that goes %s the chat has started closes it", async (when) => {
  const late = lateAnswer();
  const { bodies, unmount } = await open({ START_CHAT: when === "before" ? late : turn("OPEN") });
  await press(/Benefits/);
  unmount();
  late.arrive(turn("OPEN"));
  await poll();
  expect([bodies("CLOSE_CHAT").length, bodies("REFRESH_CHAT").length]).toEqual([1, 0]);
});

// Every poll gives the same answer, still typing, so it is time alone that removes the dots.
test("the typing dots go after three seconds", async () => {
  await start({ REFRESH_CHAT: turn("AGENT_JOINED", 1, [], { isAgentTyping: true }) });
  expect(screen.getByLabelText("Agent is typing")).toBeOnTheScreen();
  await pass(3100);
  expect(screen.queryByLabelText("Agent is typing")).toBeNull();
});

test("the agent's profile shows the first name alone", () => {
  openScreen(<ChatBlurb type={BlurbType.AGENT_PROFILE} />, {}, ({ state }) => {
    state.chat.live.metaData.agentName = "Noor Haddad";
  });
  expect(screen.getByRole("header", { name: "Noor" })).toBeOnTheScreen();
  expect(screen.queryByText(/Haddad/)).toBeNull();
});

test("typing and empty polls render no row, a new message only its own", async () => {
  // The spy records each row instance as its context, which tells which entries were rendered
  // again.
  const render = jest.spyOn(ConversationRow.prototype, "render");
  await start({ REFRESH_CHAT: inTurn(joined, joined, turn("AGENT_JOINED", 2, [says("Hello")])) });
  // Drops the renders from opening the chat, so only those caused by typing and the later polls
  // count.
  render.mockClear();
  const rendered = () => render.mock.contexts.map((row) => (row as ConversationRow).props.entry.text);
  type("Hi");
  await poll();
  await poll();
  expect(rendered()).toEqual(["Hello"]);
});

// The list's callbacks are called by hand, since no real layout happens in the test.
test("the list follows its end, but not while the member reads back", async () => {
  await start({ REFRESH_CHAT: inTurn(joined, turn("AGENT_JOINED", 2, [says("Hello")])) });
  const list = screen.UNSAFE_getByType(FlatList);
  const scroll = jest.spyOn(list.instance, "scrollToOffset");
  const scrollTo = (y: number) =>
    list.props.onScroll({
      nativeEvent: { contentOffset: { y }, contentSize: { height: 2000 }, layoutMeasurement: { height: 500 } },
    });
  list.props.onContentSizeChange(390, 2000);
  // 1500 plus the visible 500 is the full height of 2000, the end of the list. At 900 the view
  // ends 600 short of it, so the member is reading back.
  scrollTo(1500);
  scrollTo(900);
  list.props.onContentSizeChange(390, 2100);
  await poll();
  // The growth to 2100 has not moved the list so far; the single call is the one to 2000. A second
  // later it has followed to 2100.
  expect(scroll.mock.calls).toMatchObject([[{ offset: 2000 }]]);
  await pass(1000);
  expect(scroll.mock.lastCall).toMatchObject([{ offset: 2100 }]);
});
