/*
 * Runs the live chat through its endpoints with prepared answers and checks both the requests sent
 * and the values given back. The table covers single exchanges; the tests after it cover state
 * that lasts between calls, namely whether a chat has started and whether its end is confirmed.
 * That state decides what a logout sends before its own request.
 */
import { MOCK_AGENT_TYPING_CHAT } from "../../mocks/answers/fixtures/chat";
import { CLOSE_CHAT, GET_CHAT_HOURS, LOGOUT, REFRESH_CHAT, SEND_CHAT, START_CHAT } from "../../network/endpoints";
import { Failure, startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

const topic = { code: "MED", name: "Medical" };
const conversation = { conversationMetadata: { conversationId: "c1", conversationState: "OPEN", nextPosition: 3 } };
/**
 * This item carries `metadata` and goes out unchanged, while a plain message gets an empty object.
 */
const items = [{ metadata: { id: 1 }, text: "Good", value: "5" }];

// The block types show that the key counts, not the value: `PREAGENT` is read as `PRE_AGENT`, but
// a block that says `PRE_AGENT` gets no type. In the same way the scale `numeric` becomes
// `NUMERIC`, and `stars`, which is no known scale, leaves the survey without a type.
testExchanges([
  {
    execute: GET_CHAT_HOURS,
    sends: "GET secure/chat/hours",
    answer: { chatDetails: [{ topic, availableNow: true }] },
    gives: [{ topic, availableNow: true }],
  },
  { execute: GET_CHAT_HOURS, when: "of an answer without hours", sends: "GET secure/chat/hours", gives: [] },
  {
    execute: START_CHAT,
    payload: { liveChatInfo: { topic } },
    sends: "POST secure/chat/start",
    body: { liveChatInfo: { channelProvider: "LP", topic }, targetedSrc: "LIVEAGENT" },
    answer: { ...conversation, uiBlocks: [{ type: "PanelLiveAgent" }] },
    gives: conversation,
  },
  {
    execute: SEND_CHAT,
    payload: { conversationId: "c1", messages: [{ text: "Hi", value: "Hi" }, items[0]] },
    sends: "POST secure/chat/send",
    body: { messages: [{ metadata: {}, text: "Hi", value: "Hi" }, items[0]] },
    answer: { ...conversation, uiBlocks: [{ messageType: "PREAGENT", text: { text: "Hello" } }] },
    gives: { ...conversation, textBlocks: [{ agentText: "Hello", messageType: "PRE_AGENT" }] },
  },
  {
    execute: REFRESH_CHAT,
    when: "hands on every field of the metadata",
    payload: { nextPosition: 7 },
    sends: "POST secure/chat/refresh",
    body: { nextPosition: 7 },
    answer: MOCK_AGENT_TYPING_CHAT,
    gives: { conversationMetadata: MOCK_AGENT_TYPING_CHAT.conversationMetadata, textBlocks: [] },
  },
  {
    execute: REFRESH_CHAT,
    payload: { conversationId: "c1", nextPosition: 3 },
    sends: "POST secure/chat/refresh",
    body: { nextPosition: 3 },
    answer: {
      ...conversation,
      uiBlocks: [
        { items, messageType: "AGENT", scaleType: "numeric", text: { text: "How was it?" }, title: "not read" },
        { items, messageType: "SURVEY", scaleType: "stars", title: "Rate us" },
        { items: [], messageType: "PRE_AGENT" },
        { items, title: "Tell us" },
      ],
    },
    gives: {
      ...conversation,
      textBlocks: [
        {
          agentText: "How was it?",
          messageType: "AGENT",
          surveyInformation: { surveyOptions: items, surveyQuestion: "How was it?", surveyType: "NUMERIC" },
        },
        { messageType: "SURVEY", surveyInformation: { surveyOptions: items, surveyQuestion: "Rate us" } },
        { surveyInformation: null },
        { surveyInformation: { surveyOptions: items, surveyQuestion: "Tell us", surveyType: "TEXT" } },
      ],
    },
  },
  {
    execute: CLOSE_CHAT,
    payload: "c1",
    sends: "POST secure/chat/disconnect",
    body: { messages: [] },
    answer: conversation,
    gives: conversation,
  },
]);

// The number is how many events are published. An empty answer still means that the gateway
// accepted the start, so the event goes out before reading the answer fails.
test.each([
  ["a refusal", new Failure(), 0],
  ["an answer without a conversation", {}, 1],
])("%s is a failure, and only a refusal leaves the profile as it is", async (_name, reply, published) => {
  const { answer, events, execute } = startServices();
  answer(reply);
  await expect(execute(START_CHAT, {})).rejects.toBeDefined();
  expect(events).toHaveLength(published);
});

test("a logout closes the chat first, once, and waits two seconds at most", async () => {
  jest.useFakeTimers();
  const { answer, execute, sent } = startServices();
  // Emptying the list makes each check see only the requests since the one before.
  const requests = () => sent.splice(0).map(({ request }) => request);
  // No chat has started yet, so there is nothing to close.
  await execute(LOGOUT);
  expect(requests()).toEqual(["POST secure/logout"]);

  answer(conversation, conversation);
  await execute(START_CHAT, {});
  await execute(LOGOUT);
  await execute(CLOSE_CHAT); // by the screen, which goes only now
  expect(requests()).toEqual(["POST secure/chat/start", "POST secure/chat/disconnect", "POST secure/logout"]);

  answer(conversation, new Failure());
  // A new start forgets the confirmed close of the chat before; otherwise the next close would
  // return that old result and send nothing.
  await execute(START_CHAT, {});
  await expect(execute(CLOSE_CHAT)).rejects.toBeDefined();
  await execute(LOGOUT); // the agent still waits, so it tries again
  expect(requests().slice(1)).toEqual([
    "POST secure/chat/disconnect",
    "POST secure/chat/disconnect",
    "POST secure/logout",
  ]);

  // The close never settles, so only the timer can let the logout go on.
  answer(conversation, new Promise(() => {}));
  await execute(START_CHAT, {});
  // It isn't awaited yet, because the fake clock has to move first.
  const logout = execute(LOGOUT);
  await jest.advanceTimersByTimeAsync(2000);
  await logout;
  expect(requests()).toEqual(["POST secure/chat/start", "POST secure/chat/disconnect", "POST secure/logout"]);
  jest.useRealTimers();
});
