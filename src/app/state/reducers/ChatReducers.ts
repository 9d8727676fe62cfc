import type { ChatMessage, ConversationMetadata } from "../../../types";
import { type AppState, type ChatState, getInitialAppState } from "../AppState";

type Kind = keyof ChatState;

const change = <K extends Kind>({ chat }: AppState, kind: K, changes: Partial<ChatState[K]>) => ({
  chat: { ...chat, [kind]: { ...chat[kind], ...changes } },
});

/** The last message number given in each kind of conversation; never starts over while the app runs. */
const ids = { bot: 0, live: 0 };

function extendHistory(state: AppState, kind: Kind, messages: ChatMessage | ChatMessage[]) {
  const chatHistory = [messages]
    .flat()
    .map((message) => ({ ...message, id: ++ids[kind] }))
    .reduce(addMessage, state.chat[kind].chatHistory);
  return change(state, kind, { chatHistory });
}

/** A run of bubbles of one type reads "top", "middle" ..., "bottom"; a run of one is "top". */
function addMessage(history: ChatMessage[], message: ChatMessage): ChatMessage[] {
  const last = history.at(-1);
  if (last?.type !== message.type) return [...history, { ...message, align: "top" }];
  const previous = last.align === "bottom" ? { ...last, align: "middle" } : last;
  return [...history.slice(0, -1), previous, { ...message, align: "bottom" }];
}

export const ChatReducers = {
  ids,

  updateChatBotHistory: (state: AppState, messages: ChatMessage | ChatMessage[]) =>
    extendHistory(state, "bot", messages),
  updateLiveChatHistory: (state: AppState, messages: ChatMessage | ChatMessage[]) =>
    extendHistory(state, "live", messages),

  disableInput: (state: AppState, inputDisabled: boolean, kind: Kind) => change(state, kind, { inputDisabled }),
  setIsTyping: (state: AppState, isTyping: boolean, kind: Kind) => change(state, kind, { isTyping }),

  setChatbotVisibility: (state: AppState, isVisible: boolean) => change(state, "bot", { isVisible }),

  clearChatHistory: (state: AppState) => change(state, "live", { chatHistory: [] }),
  clearMetaData: (state: AppState) => change(state, "live", { metaData: getInitialAppState().chat.live.metaData }),
  updateMetaData: (state: AppState, metaData: Partial<ConversationMetadata>) =>
    change(state, "live", { metaData: { ...state.chat.live.metaData, ...metaData } }),

  newUnreadMessage: (state: AppState, count = 1) =>
    change(state, "live", { unreadMessages: state.chat.live.unreadMessages + count }),
  readAllMessages: (state: AppState) => change(state, "live", { unreadMessages: 0 }),
};
