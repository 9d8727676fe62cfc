/*
 * Keeps the bot chat and the live chat in two branches of `chat`, with shared reducers made once
 * for each. New messages are numbered and then joined to the history one by one, which sets how
 * their bubbles align. The reducers return copies through `change`, so the other chat stays as it
 * was.
 */
import type { ChatMessage, ConversationMetadata } from "../../../types";
import { type AppState, type ChatState, getInitialAppState } from "../AppState";

type Kind = keyof ChatState;

const change = <K extends Kind>({ chat }: AppState, kind: K, changes: Partial<ChatState[K]>) => ({
  chat: { ...chat, [kind]: { ...chat[kind], ...changes } },
});

/** A run of bubbles of one type reads "top", "middle" ..., "bottom"; a run of one is "top". */
function addMessage(history: ChatMessage[], message: ChatMessage): ChatMessage[] {
  const last = history.at(-1);
  // An empty history also starts a new run here, as `last` is undefined.
  if (last?.type !== message.type) return [...history, { ...message, align: "top" }];
  // Three messages of one type go from "top" to "top", "bottom" and then "top", "middle",
  // "bottom": only a former "bottom" changes.
  const previous = last.align === "bottom" ? { ...last, align: "middle" } : last;
  return [...history.slice(0, -1), previous, { ...message, align: "bottom" }];
}

function createChatReducers(kind: Kind) {
  let lastId = 0; // never starts over while the app runs
  return {
    disableInput: (state: AppState, inputDisabled: boolean) => change(state, kind, { inputDisabled }),
    setIsTyping: (state: AppState, isTyping: boolean) => change(state, kind, { isTyping }),
    updateChatHistory(state: AppState, messages: ChatMessage | ChatMessage[]) {
      // Any `id` the message came with is overwritten. Counting up makes this reducer depend on
      // running exactly once for each update.
      const numbered = [messages].flat().map((message) => ({ ...message, id: ++lastId }));
      return change(state, kind, { chatHistory: numbered.reduce(addMessage, state.chat[kind].chatHistory) });
    },
  };
}

export const ChatBotReducers = {
  ...createChatReducers("bot"),
  setChatVisibility: (state: AppState, isVisible: boolean) => change(state, "bot", { isVisible }),
};

export const LiveChatReducers = {
  ...createChatReducers("live"),
  clearChatHistory: (state: AppState) => change(state, "live", { chatHistory: [] }),
  clearMetaData: (state: AppState) => change(state, "live", { metaData: getInitialAppState().chat.live.metaData }),
  // Adds to the count: 2 unread and no argument give 3.
  newUnreadMessage: (state: AppState, count = 1) =>
    change(state, "live", { unreadMessages: state.chat.live.unreadMessages + count }),
  readAllMessages: (state: AppState) => change(state, "live", { unreadMessages: 0 }),
  updateMetaData: (state: AppState, metaData: Partial<ConversationMetadata>) =>
    change(state, "live", { metaData: { ...state.chat.live.metaData, ...metaData } }),
};
