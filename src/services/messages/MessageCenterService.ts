/*
 * Reads the member's messages and sends what they write or change. Details, folder counts,
 * subjects and attachments are served through a `ReadCache` each, while the list of messages is
 * asked for every time and itself makes the details of unread messages stale. Replies and updates
 * hand `write` a callback that marks what they have outdated. The adapter does the translating on
 * the way out and, for most answers, on the way in.
 */
import {
  GET_ATTACHMENT,
  MESSAGE_CENTER_STATUS,
  MESSAGE_CENTER_SUBJECTS,
  MESSAGE_CENTER_SUMMARY,
  MESSAGE_DETAILS,
  NEW_MESSAGE,
  NEW_REPLY,
  SAVE_ATTACHMENT,
  UPDATE_MESSAGE,
} from "../../network/endpoints";
import {
  type ComposeMessageDetails,
  type Folder,
  MedicaidInboxType,
  type MessageDetails,
  type MessageSummary,
} from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asNumber, asText, pickTexts, required } from "../readers";
import { MessageCenterAdapter, type MessageUpdate } from "./MessageCenterAdapter";

/** The member's secure messages. */
export class MessageCenterService extends AbstractService {
  /**
   * Attachments and subjects are never marked stale in this class, unlike details and counts.
   */
  private readonly attachments = new ReadCache<string | undefined>();
  private readonly details = new ReadCache<MessageDetails>();
  private readonly statuses = new ReadCache<Folder>();
  private readonly subjects = new ReadCache<ReturnType<typeof MessageCenterAdapter.getSubjectFromDto>>();

  /** Only the inbox has a count of unread messages. */
  async getMessageSummary({ inboxType = MedicaidInboxType.INBOX }: { inboxType?: MedicaidInboxType } = {}): Promise<{
    messages: MessageSummary[];
    unread?: number;
  }> {
    const answer = await this.ask(MESSAGE_CENTER_SUMMARY.applyParams([["folder", inboxType]]));
    const messages = MessageCenterAdapter.getMessageSummariesFromDto(answer);
    // A message listed as unread has its details read anew the next time. The comparison is with
    // `false` itself, so a message whose flag is missing keeps them.
    this.details.markStale(messages.filter(({ read }) => read === false).map(({ uid }) => uid));
    // For another folder the count is left out even if the answer has one: "saved" with an
    // `unreadCount` of 2 gives undefined.
    return { messages, unread: inboxType === MedicaidInboxType.INBOX ? asNumber(answer.unreadCount) : undefined };
  }

  getMessageDetails(uid: string): Promise<MessageDetails> {
    return this.details.read(async () => {
      const answer = await this.askValue(MESSAGE_DETAILS.applyParams([["messageUid", uid]]));
      return MessageCenterAdapter.getMessageDetailsFromDto(answer);
    }, uid);
  }

  /**
   * The default is also the cache key, so a call without a folder and one for the inbox share an
   * entry.
   */
  getStatus(folder = MedicaidInboxType.INBOX): Promise<Folder> {
    return this.statuses.read(async () => {
      const answer = await this.ask(MESSAGE_CENTER_STATUS.applyParams([["folder", folder]]));
      return MessageCenterAdapter.getStatusFromDto(answer);
    }, folder);
  }

  getSubjects() {
    return this.subjects.read(async () =>
      MessageCenterAdapter.getSubjectFromDto(await this.askValue(MESSAGE_CENTER_SUBJECTS)),
    );
  }

  async createNewMessage(message: ComposeMessageDetails) {
    await this.send(NEW_MESSAGE, MessageCenterAdapter.newMessageToDto(message));
  }

  async createReply(reply: ComposeMessageDetails & { uid: string }): Promise<MiddlewareTypes.ComposeMessageResponse> {
    const { uid } = reply;
    const replying = this.askValue(
      NEW_REPLY.applyParams([["messageUid", uid]]),
      MessageCenterAdapter.newReplyToDto(reply),
    );
    // `uid` is the message being answered, whose kept thread now lacks the reply. The `messageUid`
    // given back comes from the answer and may differ: in the tests a reply to "1" gives "2".
    return pickTexts(await this.write(replying, () => this.details.markStale([uid])), "messageUid");
  }

  /** Gives the file as base64 text. */
  getAttachment(attachmentId: string): Promise<string | undefined> {
    return this.attachments.read(() => {
      const endpoint = GET_ATTACHMENT.applyParams([["attachmentId", attachmentId]]);
      const read = ({ data }: { data?: string }) => data;
      // Goes to the middleware directly in order to pass "base64"; the undefined arguments only
      // hold the places before it.
      return this.middlewareService.callService(endpoint, read, undefined, undefined, undefined, "base64");
    }, attachmentId);
  }

  /** Gives the number under which the file is kept. */
  async saveAttachment(file: { base64EncodedFile: string }): Promise<string> {
    const { dcn } = await this.ask(SAVE_ATTACHMENT, MessageCenterAdapter.saveAttachmentToDto(file));
    return required(asText(dcn));
  }

  async updateMessage(update: MessageUpdate) {
    await this.write(this.send(UPDATE_MESSAGE, MessageCenterAdapter.updateMessageToDto(update)), () => {
      // The update doesn't say which folders the messages come from, and a move can change two
      // counts, so the counts of all folders go. Of the details, only those of the named messages
      // do.
      this.statuses.markStale();
      this.details.markStale(update.uids);
    });
  }
}
