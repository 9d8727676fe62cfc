/*
 * Turns the response to a poll into the next chat state, without changing the old one. The
 * conversation state picks which flags change, and meetAgent runs before any text is read, so that
 * a contact card lands above the messages of the same response. The text blocks then become agent
 * bubbles or, during a survey, questions. Each step takes a state and returns one, which is what
 * lets the questions be folded with reduce.
 */
import { toTitleCase } from "../../../app/shared/texts";
import { type ChatTextBlock, type ChatTurn, ConversationSourceType, ConversationStateType } from "../../../types";
import { getCurrentTime } from "../chatTimes";
import type { ChatState } from "./ChatState";
import { BlurbType, type ConversationEntry } from "./ConversationEntry";
import { agentEntry, getNextAlign } from "./entries";

const { AGENTJOINED, CLOSE, OPEN, SURVEYEND, SURVEYSTART } = ConversationStateType;

/** A response in any other state is skipped whole: the next poll asks for the same position again. */
const changesByState = new Map<string | undefined, Partial<ChatState>>([
  [AGENTJOINED, { isAgentJoined: true, isChatInputAvailable: true, isSearchingForAgent: false }],
  [CLOSE, { isSurveyVisible: false }],
  [OPEN, {}],
  [SURVEYEND, { isChatInputAvailable: false, isSurveyVisible: false }],
  [SURVEYSTART, { isSurveyVisible: true }],
]);

/** The gateway gives the survey this name, as if it were an agent. */
const SURVEY_AGENT = toTitleCase(ConversationSourceType.SURVEY);

/**
 * Copies the list instead of pushing to it; with nothing to add, the same state object comes back.
 */
const append = (state: ChatState, entries: ConversationEntry[]): ChatState =>
  entries.length ? { ...state, conversation: [...state.conversation, ...entries] } : state;

function meetAgent(state: ChatState, fullName: string, source?: string): ChatState {
  // Only the first word counts: "Sam Lee" becomes "Sam".
  const [agentName] = fullName.split(" ");
  if (agentName === state.agentName || agentName === SURVEY_AGENT) return state;
  // An empty name is stored too, so the same agent gets a new card on coming back. Names from
  // other sources change without a card.
  if (!agentName || source !== ConversationSourceType.LIVEAGENT) return { ...state, agentName };
  // The explicit undefined overrides the default place, so the next agent bubble starts again at
  // the top.
  const card = agentEntry(agentName, { align: undefined, marker: AGENTJOINED, time: getCurrentTime() });
  return append({ ...state, agentName }, [card]);
}

function addAgentMessages(state: ChatState, blocks: ChatTextBlock[]): ChatState {
  // Read once, before anything is appended, so that all bubbles of this response get the same
  // place.
  const align = getNextAlign(state.conversation, BlurbType.AGENT);
  return append(
    state,
    blocks.flatMap(({ agentText }) => (agentText ? agentEntry(agentText, { align }) : [])),
  );
}

/** A question is answered either by typing or with its buttons. */
function addSurveyQuestion(state: ChatState, { agentText, messageType, surveyInformation }: ChatTextBlock): ChatState {
  const { surveyOptions: options, surveyQuestion = "", surveyType } = surveyInformation ?? {};
  if (messageType === ConversationSourceType.AGENT) {
    // An empty question falls back to the agent's text. If both are empty, the input still opens
    // but no bubble is added.
    const text = surveyQuestion || agentText;
    return append({ ...state, isChatInputAvailable: true }, text ? [agentEntry(text)] : []);
  }
  if (messageType !== ConversationSourceType.SURVEY || !options) return state;
  return append({ ...state, isChatInputAvailable: false }, [
    { options, surveyType, text: surveyQuestion, type: BlurbType.SURVEY },
  ]);
}

/** The state after the response to a poll. */
export function applyRefresh(before: ChatState, { conversationMetadata, textBlocks = [] }: ChatTurn): ChatState {
  const { agentName, conversationState, isAgentTyping = false, nextPosition, targetedSrc } = conversationMetadata;
  const changes = changesByState.get(conversationState);
  // An empty name passes; only a missing one stops here.
  if (!changes || agentName === undefined) return before;

  // A response that doesn't mention typing switches the typing sign off.
  const state = {
    ...meetAgent(before, agentName, targetedSrc),
    ...changes,
    isAgentTyping,
    queuePosition: nextPosition,
  };
  // The flag stays set from earlier responses, so messages still get through when the chat closes.
  const hasSpeaker = state.isAgentJoined || targetedSrc === ConversationSourceType.SURVEY;
  if (!hasSpeaker || conversationState === SURVEYEND) return state;
  return conversationState === SURVEYSTART
    ? textBlocks.reduce(addSurveyQuestion, state)
    : addAgentMessages(state, textBlocks);
}

export const endsChat = ({ conversationMetadata: { agentName, conversationState } }: ChatTurn) =>
  agentName !== undefined && (conversationState === CLOSE || conversationState === SURVEYEND);
