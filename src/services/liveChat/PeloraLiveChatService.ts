import { CLOSE_CHAT, GET_CHAT_HOURS, REFRESH_CHAT, SEND_CHAT, START_CHAT } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import type { OutgoingChatMessage } from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import { AbstractService } from "../AbstractService";
import { asRecords } from "../readers";
import { type EventBus, ServiceActions } from "../ServiceActions";
import { readBlock, readConversation, readSurvey } from "./conversation";
import { readChatDetail } from "./readChatDetail";

/** How long a logout waits for the gateway to close the chat, in milliseconds. */
const LONGEST_CLOSE = 2000;

/** The chat with an agent. The gateway knows the member's conversation; the caller knows where it stands. */
export class PeloraLiveChatService extends AbstractService {
  private hasStarted = false;
  /** The end of the last chat. Once the gateway has confirmed it, it isn't sent again. */
  private closing?: ReturnType<PeloraLiveChatService["sendClose"]>;

  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
  ) {
    super(middlewareService);
  }

  async chatHours() {
    const { chatDetails } = await this.ask(GET_CHAT_HOURS);
    return asRecords(chatDetails).map(readChatDetail);
  }

  async startChat({ liveChatInfo, targetedSrc }: Partial<MiddlewareTypes.StartChat>) {
    const starting = this.ask(START_CHAT, {
      liveChatInfo: { channelProvider: liveChatInfo?.channelProvider || "LP", topic: liveChatInfo?.topic },
      targetedSrc: targetedSrc || "LIVEAGENT",
    });
    const onStart = () => {
      this.hasStarted = true;
      this.closing = undefined;
      this.eventBus.next({ action: ServiceActions.CHANGE_MEMBER_INFO });
    };
    return readConversation(await this.write(starting, onStart));
  }

  async sendChat({ messages = [] }: { messages?: OutgoingChatMessage[] }) {
    const answer = await this.ask(SEND_CHAT, {
      messages: messages.map((message) => ({ ...message, metadata: message.metadata ?? {} })),
    });
    return {
      ...readConversation(answer),
      textBlocks: asRecords(answer.uiBlocks).map(readBlock),
    };
  }

  async refreshChat({ nextPosition }: MiddlewareTypes.RefreshConversationRequest) {
    const answer = await this.ask(REFRESH_CHAT, { nextPosition });
    return {
      ...readConversation(answer),
      textBlocks: asRecords(answer.uiBlocks).map((block) => ({
        ...readBlock(block),
        surveyInformation: readSurvey(block),
      })),
    };
  }

  closeChat() {
    if (this.closing) return this.closing;
    const closing = this.sendClose();
    this.closing = closing;
    closing.catch(() => {
      if (this.closing === closing) this.closing = undefined;
    });
    return closing;
  }

  /** Call it before a logout. After that the gateway refuses to close the chat, and the agent waits. */
  async closeOpenChat() {
    if (!this.hasStarted) return;
    const closing = this.closeChat().catch(() => {});
    await Promise.race([closing, new Promise((done) => setTimeout(done, LONGEST_CLOSE))]);
  }

  private async sendClose() {
    return readConversation(await this.ask(CLOSE_CHAT, { messages: [] }));
  }
}
