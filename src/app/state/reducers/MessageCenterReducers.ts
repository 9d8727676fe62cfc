/*
 * Updates the message center record one field at a time, keeping the other folders and the
 * counter.
 */
import type { MessageSummary } from "../../../types";
import type { AppState, MessageFolder } from "../AppState";
import { replaceIn } from "./Reducer";

export const MessageCenterReducers = {
  setAccessStatus: replaceIn("messageCenter", "accessStatus"),
  // A missing list empties the folder, but null would be stored as it is.
  setMessages: ({ messageCenter }: AppState, folder: MessageFolder, messages: MessageSummary[] = []) => ({
    messageCenter: { ...messageCenter, [folder]: messages },
  }),
  setUnreadCount: ({ messageCenter }: AppState, unread = 0) => ({ messageCenter: { ...messageCenter, unread } }),
};
