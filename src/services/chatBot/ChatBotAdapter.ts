import { ChatBotAction, type ChatBotRequest, type ChatBotResponse, type ServerRecord } from "../../types";

const actions: ReadonlyMap<unknown, ChatBotAction> = new Map([
  ["CHANGE_PCP", ChatBotAction.CHANGE_PCP],
  ["START_LIVE_CHAT", ChatBotAction.START_LIVE_CHAT],
  ["TAKE_HEALTH_RISK_SCREENER", ChatBotAction.MY_HEALTH_DASHBOARD],
  ["VIEW_ID_CARD", ChatBotAction.VIEW_ID_CARD],
]);

/** For a chat bot that the gateway answers. `ChatBotService` answers on the device and does without it. */
export const ChatBotAdapter = {
  toDTO: ({ message = "" }: Partial<ChatBotRequest>): ChatBotRequest => ({ message }),

  fromDTO: ({ action }: ServerRecord): ChatBotResponse => ({ action: actions.get(action) ?? ChatBotAction.UNKNOWN }),
};
