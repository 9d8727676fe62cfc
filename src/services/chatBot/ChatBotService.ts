import type { ChatBotRequest, ChatBotResponse } from "../../types";
import { matchChatBotAction } from "../../types/matchChatBotAction";

/** Tells on the device what a message to the chat bot asks for. */
export class ChatBotService {
  async askPelora(request: ChatBotRequest): Promise<ChatBotResponse> {
    return matchChatBotAction(request);
  }
}
