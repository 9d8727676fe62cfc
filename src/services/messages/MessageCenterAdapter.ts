/*
 * Translates messages, folders, subjects and attachments between the gateway's records and the
 * app's types. Incoming values are unchecked, so they pass through the reader helpers, and several
 * missing texts become empty strings. The methods call one another by the constant's name and not
 * by `this`, which lets them be handed to `map` as bare functions.
 */
import { readDate } from "../../platform/dates";
import {
  type Attachment,
  type ComposeMessageDetails,
  type Folder,
  MedicaidInboxType,
  type MessageDetails,
  type MessageSummary,
  type ServerRecord,
  type Thread,
} from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import {
  asFlag,
  asOneOf,
  asRecord,
  asRecords,
  asText,
  pickFlags,
  pickNumbers,
  pickTexts,
  requireRecords,
} from "../readers";

export interface MessageUpdate {
  /** Where the messages go; they stay where they are without one. */
  folder?: MedicaidInboxType;
  read?: boolean;
  uids: string[];
}

export const MessageCenterAdapter = {
  getMessageSummariesFromDto({ messages }: ServerRecord): MessageSummary[] {
    return requireRecords(messages).map((message) => ({
      ...pickFlags(message, "hasAttachments", "read"),
      ...pickTexts(message, "preview", "subject"),
      folder: MessageCenterAdapter.inboxTypeFromDto(message.folder),
      received: readDate(asText(message.received))?.toDate(),
      uid: asText(message.uid) ?? "",
    }));
  },

  getMessageDetailsFromDto(answer: unknown): MessageDetails {
    // A null or undefined answer counts as a message with an empty thread, and so gives details
    // with empty `subject` and `uid`.
    const { allowReply, folder, subject, thread, uid } = asRecord(answer ?? { thread: [] });
    return {
      allowReply: asFlag(allowReply),
      folder: MessageCenterAdapter.inboxTypeFromDto(folder),
      subject: asText(subject) ?? "",
      thread: requireRecords(thread).map(MessageCenterAdapter.threadFromDto),
      uid: asText(uid) ?? "",
    };
  },

  // Without attachments the list is empty, not undefined. The sender is trimmed, so " Plan "
  // becomes "Plan", and a missing one becomes an empty string; body and date may stay undefined.
  threadFromDto({ body, date, fileAttachments, from }: ServerRecord): Thread {
    return {
      attachmentsInfo: asRecords(fileAttachments).map(MessageCenterAdapter.attchmentsFromDto),
      body: asText(body),
      date: readDate(asText(date))?.toDate(),
      from: asText(from)?.trim() ?? "",
    };
  },

  attchmentsFromDto({ fileIdentifier, fileName, fileSize, fileType }: ServerRecord): Attachment {
    // A size that comes as a number stays one, so that 12 goes back to the gateway as 12; any
    // other value is read as text.
    const size = typeof fileSize === "number" ? fileSize : asText(fileSize);
    return { id: asText(fileIdentifier), name: asText(fileName), size, type: asText(fileType) };
  },

  // Mirrors the names in `attchmentsFromDto`; a field added to one belongs in the other too.
  attchmentsToDto({ id, name, size, type }: Attachment): MiddlewareTypes.FileAttachment {
    return { fileIdentifier: id, fileName: name, fileSize: size, fileType: type };
  },

  getStatusFromDto(answer: ServerRecord): Folder {
    const name = MessageCenterAdapter.inboxTypeFromDto(answer.name);
    return { ...pickNumbers(answer, "totalCount", "unreadCount"), name };
  },

  getSubjectFromDto(answer: unknown) {
    // A null or undefined answer gives no subjects. A subject without a name keeps its id and gets
    // an empty name.
    const subjects = requireRecords(asRecord(answer ?? { subjects: [] }).subjects);
    return { subjects: subjects.map(({ id, name }) => ({ id: asText(id) ?? "", name: asText(name) ?? "" })) };
  },

  /** The app and the gateway have the same names for the folders. */
  inboxTypeFromDto(folder: unknown): MedicaidInboxType | undefined {
    // A folder outside the enum gives undefined: a message listed in "other" comes out without a
    // folder.
    return asOneOf(MedicaidInboxType, folder);
  },

  newMessageToDto(message: ComposeMessageDetails) {
    // Builds on the reply, so a field added there is sent with new messages too; only `subjectId`
    // is extra.
    return { ...MessageCenterAdapter.newReplyToDto(message), subjectId: message.subjectId };
  },

  newReplyToDto({ attachments, body, from }: ComposeMessageDetails) {
    // Takes the fields by name, which keeps a reply's `uid` out of the body: it belongs in the
    // path.
    return { attachments: attachments?.map(MessageCenterAdapter.attchmentsToDto), body, from };
  },

  saveAttachmentToDto({ base64EncodedFile }: { base64EncodedFile: string }) {
    return { uploadFile: base64EncodedFile };
  },

  updateMessageToDto({ folder, read, uids }: MessageUpdate) {
    return { folder: MessageCenterAdapter.inboxTypeFromDto(folder), read, uids };
  },
};
