import { CLOSE_CHAT, GET_CHAT_HOURS, REFRESH_CHAT, SEND_CHAT, START_CHAT } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import type { MiddlewareTypes } from "../../types/middleware";
import { AbstractService } from "../AbstractService";
import { type EventBus, ServiceActions } from "../ServiceActions";
import {
  CloseChatConversationAdapter,
  HoursResponsePeloraAdapter,
  RefreshConversationPeloraAdapter,
  SendConversationPeloraAdapter,
  StartConversationPeloraAdapter,
} from "./chatAdapters";

/** The chat with an agent. The gateway knows the member's conversation; the caller knows where it stands. */
export class PeloraLiveChatService extends AbstractService {
  private readonly refreshAdapter = new RefreshConversationPeloraAdapter();
  private readonly sendAdapter = new SendConversationPeloraAdapter();
  private readonly startAdapter = new StartConversationPeloraAdapter();
  private readonly closeAdapter = new CloseChatConversationAdapter();

  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
  ) {
    super(middlewareService);
  }

  async chatHours() {
    return HoursResponsePeloraAdapter.fromDTO(await this.ask(GET_CHAT_HOURS));
  }

  async startChat(model: Partial<MiddlewareTypes.StartChat>) {
    const conversation = this.startAdapter.fromDTO(await this.ask(START_CHAT, this.startAdapter.toDTO(model)));
    this.eventBus.next({ action: ServiceActions.CHANGE_MEMBER_INFO });
    return conversation;
  }

  async sendChat(model: Parameters<SendConversationPeloraAdapter["toDTO"]>[0]) {
    return this.sendAdapter.fromDTO(await this.ask(SEND_CHAT, this.sendAdapter.toDTO(model)));
  }

  async refreshChat(model: MiddlewareTypes.RefreshConversationRequest) {
    return this.refreshAdapter.fromDTO(await this.ask(REFRESH_CHAT, this.refreshAdapter.toDTO(model)));
  }

  async closeChat() {
    return this.closeAdapter.fromDTO(await this.ask(CLOSE_CHAT, this.sendAdapter.toDTO({})));
  }
}
