/*
 * Feeds hand-made poll responses to applyRefresh and checks the entries it adds and the position
 * it stores. Each test starts from a fixed state, either waiting for an agent or already chatting
 * with one. A stored position of 2 means that the response was taken in, while 1 means that it was
 * skipped.
 */
import { type ChatTextBlock, ConversationSourceType } from "../../../types";
import { applyRefresh } from "./applyRefresh";
import { type ChatState, initialChatState } from "./ChatState";

/**
 * Position 1 differs from the 2 that the responses carry, so a skipped response shows.
 */
const waiting: ChatState = { ...initialChatState, isSearchingForAgent: true, queuePosition: 1 };
const chatting: ChatState = { ...waiting, agentName: "Noor", isAgentJoined: true, isSearchingForAgent: false };

/**
 * The metadata is spread last, so a case can replace a default, and `agentName: undefined` really
 * takes the name away.
 */
const poll = (state: ChatState, metadata: object, textBlocks: ChatTextBlock[] = [{ agentText: "Hi" }]) =>
  applyRefresh(state, {
    conversationMetadata: {
      agentName: "Noor Haddad",
      conversationState: "AGENT_JOINED",
      nextPosition: 2,
      targetedSrc: "LIVEAGENT",
      ...metadata,
    },
    textBlocks,
  });

// Columns: case, state before, metadata, texts added, position after. In the first row "Noor
// Haddad" gives a card with "Noor" above the message "Hi".
test.each([
  ["an agent joins", waiting, {}, ["Noor", "Hi"], 2],
  ["an agent joins from another source", waiting, { targetedSrc: "AGENT" }, ["Hi"], 2],
  ["another agent takes over", chatting, { agentName: "Sam Lee" }, ["Sam", "Hi"], 2],
  ["the name is that of the survey", chatting, { agentName: "Survey Bot" }, ["Hi"], 2],
  ["the name is empty", chatting, { agentName: "" }, ["Hi"], 2],
  ["nobody has joined yet", waiting, { agentName: "", conversationState: "OPEN" }, [], 2],
  ["the agent closes the chat", chatting, { conversationState: "CLOSE" }, ["Hi"], 2],
  ["the survey ends", chatting, { conversationState: "SURVEY_END" }, [], 2],
  ["the agent has left", chatting, { agentName: "Sam Lee", conversationState: "AGENT_LEFT" }, [], 1],
  ["the name is missing", chatting, { agentName: undefined }, [], 1],
])("%s", (_case, state, metadata, texts, position) => {
  const { conversation, queuePosition } = poll(state, metadata);
  expect([conversation.map(({ text }) => text), queuePosition]).toEqual([texts, position]);
});

test("the bubbles of one response share a place, and the places go round", () => {
  const hi = { agentText: "Hi" };
  // Four responses in a row, each starting from the state that the last one left. The block
  // without text adds no bubble.
  const { conversation } = [[hi], [hi, {}, hi], [hi], [hi]].reduce(
    (state, blocks) => poll(state, {}, blocks),
    chatting,
  );
  expect(conversation).toMatchObject(["top", "middle", "middle", "bottom", "top"].map((align) => ({ align })));
});

test("the last question of a response decides whether the member can type", () => {
  const typed = { agentText: "Why?", messageType: ConversationSourceType.AGENT };
  const picked = { messageType: ConversationSourceType.SURVEY, surveyInformation: { surveyOptions: [{ text: "1" }] } };
  // A survey question without options leaves both the conversation and the input as they were.
  const unknown = { messageType: ConversationSourceType.SURVEY, surveyInformation: null };
  const ask = (...blocks: ChatTextBlock[]) => poll(chatting, { conversationState: "SURVEY_START" }, blocks);
  expect(ask(typed, picked)).toMatchObject({ isChatInputAvailable: false, isSurveyVisible: true });
  expect(ask(picked, typed, unknown)).toMatchObject({
    conversation: [{ type: "survey" }, { text: "Why?" }],
    isChatInputAvailable: true,
  });
});
