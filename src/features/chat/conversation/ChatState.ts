import type { ConversationEntry } from "./ConversationEntry";

export interface ChatState {
  /** The first name. */
  agentName: string;
  conversation: ConversationEntry[];
  /** Topics and survey answers above this index can't be pressed any more. */
  firstOpenIndex: number;
  isAgentJoined: boolean;
  isAgentTyping: boolean;
  isChatInputAvailable: boolean;
  isLiveChatAvailable: boolean;
  isSearchingForAgent: boolean;
  isSurveyVisible: boolean;
  /** Where the next poll goes on. */
  queuePosition?: number;
  userMessage: string;
}

/** Before a chat starts, and again when it is closed. */
export const withoutChat = {
  agentName: "",
  isAgentJoined: false,
  isAgentTyping: false,
  isChatInputAvailable: false,
  isSearchingForAgent: false,
  isSurveyVisible: false,
};

export const initialChatState: ChatState = {
  ...withoutChat,
  conversation: [],
  firstOpenIndex: 0,
  isLiveChatAvailable: true,
  userMessage: "",
};
