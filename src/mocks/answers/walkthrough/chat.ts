/*
 * Plays a scripted chat, held as one list of steps that the module shares between requests.
 * Starting replaces the list, sending a message appends the reply's steps, and a poll moves the
 * app one step on from the position it names. A farewell leads into a survey, after which each
 * message brings the next survey step until none is left.
 */
import { Languages } from "../../../types";
import type { AnswerFunction, JsonRecord } from "../MockData";

/** What one poll brings. */
interface Step {
  conversation: JsonRecord;
  uiBlocks?: JsonRecord[];
}

/**
 * The other conversation states spread this one, so the conversation keeps its id from the
 * greeting to the survey.
 */
const waiting: JsonRecord = {
  agentName: "",
  conversationId: "3b7c1f58-9e02-4d6a-8f41-c25a07d9e613",
  conversationState: "OPEN",
  isAgentTyping: false,
  targetedSrc: "PRE_AGENT",
};
const agent = { ...waiting, agentName: "Noor Haddad", conversationState: "AGENT_JOINED", targetedSrc: "LIVEAGENT" };
const survey = { ...waiting, agentName: "Survey", conversationState: "SURVEY_START", targetedSrc: "SURVEY" };

const message = (text: string) => ({ messageType: "AGENT", text: { text } });
const agentSays = (...texts: string[]): Step => ({ conversation: agent, uiBlocks: texts.map(message) });

function question(questionId: string, scaleType: string, title: string, answers: string[]): Step {
  const items = answers.map((text) => ({ metadata: { questionId }, text, value: text }));
  return { conversation: survey, uiBlocks: [{ items, messageType: "SURVEY", scaleType, title }] };
}

const english = {
  answered: "Did you get the answer you needed?",
  better: "What could we do better?",
  goodbye: "Thank you for chatting with us. Take care!",
  hello: "Hello Marisol, thank you for writing to us. How can I help you?",
  helpful: "From 1 to 5, how helpful was Noor today?",
  noted: ["Thank you, I have made a note of that.", "Is there anything else? If not, just write “no”."],
};
const spanish: typeof english = {
  answered: "¿Recibió la respuesta que necesitaba?",
  better: "¿Qué podríamos mejorar?",
  goodbye: "Gracias por chatear con nosotros. ¡Cuídese!",
  hello: "Hola, Marisol. Gracias por escribirnos. ¿En qué puedo ayudarle?",
  helpful: "Del 1 al 5, ¿cuánto le ayudó Noor hoy?",
  noted: ["Gracias, ya tomé nota.", "¿Necesita algo más? Si no, escriba “no”."],
};
const textsIn = (language?: string) => (language === Languages.ES ? spanish : english);

/**
 * The order matters: getReply picks a step by how many survey steps the chat already holds.
 */
const getSurveySteps = (texts: typeof english): Step[] => [
  question("1", "numeric", texts.helpful, ["1", "2", "3", "4", "5"]),
  question("2", "boolean", texts.answered, ["Yes", "No"]),
  { conversation: survey, uiBlocks: [message(texts.better)] },
  { conversation: { ...survey, conversationState: "SURVEY_END" } },
];

/** The chat so far and what is still to be fetched; a position is an index. */
let steps: Step[] = [];

function getReply(text: string, texts: typeof english): Step[] {
  const surveySteps = getSurveySteps(texts);
  // The count is also the index of the next survey step. After the farewell one is queued, so
  // slice(1, 2) gives the yes-or-no question; after the fourth the slice is empty and nothing is
  // added. Once the survey runs, what the text says no longer counts.
  const asked = steps.filter(({ conversation }) => conversation.targetedSrc === "SURVEY").length;
  if (asked) return surveySteps.slice(asked, asked + 1);
  // The word boundary lets "No, thanks" end the chat but not "Nothing works".
  if (/^(no|bye|adi[oó]s)\b/i.test(text)) return [agentSays(texts.goodbye), surveySteps[0]];
  if (text === "500") return [agentSays(...Array.from({ length: 500 }, (_, index) => `Message ${index + 1} of 500`))];
  // Two steps, so that one poll shows the agent typing and the next brings the texts.
  return [{ conversation: { ...agent, isAgentTyping: true } }, agentSays(...texts.noted)];
}

function answerAt(nextPosition: number, isNew = false) {
  // A position without a step falls back to the waiting state. Blocks go out only when the step is
  // new, or a repeated poll would show the same messages again.
  const { conversation = waiting, uiBlocks = [] } = steps[nextPosition] ?? {};
  return { conversationMetadata: { ...conversation, nextPosition }, uiBlocks: isNew ? uiBlocks : [] };
}

export const startChat: AnswerFunction = (_body, _provider, _params, language) => {
  // The answer gives only the waiting state; the greeting is at index 1 and comes with the first
  // poll.
  steps = [{ conversation: waiting }, agentSays(textsIn(language).hello)];
  return answerAt(0);
};

export const refreshChat: AnswerFunction = (body) => {
  const { nextPosition = 0 } = JSON.parse(body);
  // With two steps, a poll at 0 gets step 1 and its texts. A poll at 1 finds no step 2 and gets
  // the state of step 1 again, without texts.
  return steps[nextPosition + 1] ? answerAt(nextPosition + 1, true) : answerAt(nextPosition);
};

export const sendChat: AnswerFunction = (body, _provider, _params, language) => {
  const [{ text }] = JSON.parse(body).messages;
  // Taken before the reply is added, so that the position points at the last old step and the
  // polls that follow bring the reply. Taken afterwards, it would skip the reply.
  const answer = answerAt(steps.length - 1);
  steps.push(...getReply(text.trim(), textsIn(language)));
  return answer;
};
