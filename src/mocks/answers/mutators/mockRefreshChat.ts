/*
 * Plays a fixed chat from waiting through an agent's messages to a survey. No position is kept
 * between calls: each answer carries nextPosition, and the caller sends it back to move on. The
 * conversation states build on one another by spreading, so a field changed in an early one
 * reaches those derived from it.
 */
import type { Json, JsonRecord } from "../MockData";

const waiting: JsonRecord = {
  conversationId: "1234ABCD",
  conversationTopic: "Billing",
  agentName: "",
  conversationState: "OPEN",
  isAgentTyping: false,
  targetedSrc: "PRE_AGENT",
};
const agent: JsonRecord = {
  ...waiting,
  agentName: "Noor Haddad",
  conversationState: "AGENT_JOINED",
  targetedSrc: "AGENT",
};
const typing: JsonRecord = { ...agent, isAgentTyping: true };
const survey: JsonRecord = { ...agent, conversationState: "SURVEY_START", targetedSrc: "SURVEY" };

const agentMessage: Json = {
  text: { text: "This is a test message" },
  messageType: "AGENT",
  title: "Some title",
  scaleType: "",
};

const metadata: Json = { id: "1234", provider: "Varnel", questionId: "1234", sequenceList: "1", type: "asdf" };

const surveyQuestion: Json = {
  messageType: "SURVEY",
  scaleType: "numeric",
  title: "Pick a number between one and five!",
  items: ["1", "2", "3", "4", "5"].map((value) => ({ text: value, value, metadata })),
};

/** A conversation, one step for each refresh. */
const script: { conversation: JsonRecord; uiBlocks?: Json[] }[] = [
  { conversation: waiting },
  { conversation: waiting },
  { conversation: waiting },
  { conversation: agent },
  { conversation: typing },
  { conversation: typing },
  { conversation: agent, uiBlocks: [agentMessage] },
  { conversation: agent, uiBlocks: [agentMessage] },
  { conversation: agent },
  { conversation: survey },
  { conversation: survey, uiBlocks: [surveyQuestion] },
  { conversation: survey },
];

/** The step after the request's position. Past the end, or without a usable position, the last one. */
export function mockRefreshChat(body: string): Json {
  // A position of -1 starts the script at step 0. A missing position gives NaN, which finds no
  // step.
  const next = JSON.parse(body).nextPosition + 1;
  // Position 11 gives 12, past the twelve steps, so the answer stays at 11 and further refreshes
  // repeat the closing survey state.
  const nextPosition = script[next] ? next : script.length - 1;
  const { conversation, uiBlocks = [] } = script[nextPosition];
  return { conversationMetadata: { ...conversation, nextPosition }, uiBlocks };
}
