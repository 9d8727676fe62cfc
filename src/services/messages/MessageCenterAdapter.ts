import {
  type Attachment,
  type ComposeMessageDetails,
  type Folder,
  MedicaidInboxType,
  type MessageDetails,
  type MessageSummary,
  type Thread,
} from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import { pick } from "../pick";

export interface MessageSummariesDto {
  messages: MiddlewareTypes.MessageSummary[];
  unreadCount?: number;
}

export interface MessageUpdate {
  /** Where the messages go; they stay where they are without one. */
  folder?: MedicaidInboxType;
  read?: boolean;
  uids: string[];
}

export const MessageCenterAdapter = {
  getMessageSummariesFromDto({ messages }: MessageSummariesDto): MessageSummary[] {
    return messages.map((message) => ({
      ...pick(message, "hasAttachments", "preview", "read", "subject"),
      folder: MessageCenterAdapter.inboxTypeFromDto(message.folder),
      received: readDate(message.received),
      uid: message.uid!,
    }));
  },

  getMessageDetailsFromDto(answer: MiddlewareTypes.MessageResponse | null): MessageDetails {
    const { allowReply, folder, subject, thread, uid } = answer ?? { thread: [] };
    return {
      allowReply,
      folder: MessageCenterAdapter.inboxTypeFromDto(folder),
      subject: subject ?? "",
      thread: thread!.map((message) => MessageCenterAdapter.threadFromDto(message)),
      uid: uid ?? "",
    };
  },

  threadFromDto({ body, date, fileAttachments, from }: MiddlewareTypes.ThreadMessage): Thread {
    return {
      attachmentsInfo: (fileAttachments ?? []).map(MessageCenterAdapter.attchmentsFromDto),
      body,
      date: readDate(date),
      from: from?.trim() ?? "",
    };
  },

  attchmentsFromDto({ fileIdentifier, fileName, fileSize, fileType }: MiddlewareTypes.FileAttachment): Attachment {
    return { id: fileIdentifier, name: fileName, size: fileSize, type: fileType };
  },

  attchmentsToDto({ id, name, size, type }: Attachment): MiddlewareTypes.FileAttachment {
    return { fileIdentifier: id, fileName: name, fileSize: size, fileType: type };
  },

  getStatusFromDto({ name, totalCount, unreadCount }: MiddlewareTypes.FolderStatusResponse): Folder {
    return { name: MessageCenterAdapter.inboxTypeFromDto(name), totalCount, unreadCount };
  },

  getSubjectFromDto(answer: MiddlewareTypes.MessageCategories | null) {
    const { subjects } = answer ?? { subjects: [] };
    return { subjects: subjects!.map(({ id, name }) => ({ id: id ?? "", name: name ?? "" })) };
  },

  /** The app and the gateway have the same names for the folders. */
  inboxTypeFromDto(folder?: string): MedicaidInboxType | undefined {
    return Object.values(MedicaidInboxType).find((type) => type === folder);
  },

  newMessageToDto(message: ComposeMessageDetails) {
    return { ...MessageCenterAdapter.newReplyToDto(message), subjectId: message.subjectId };
  },

  newReplyToDto({ attachments, body, from }: ComposeMessageDetails) {
    return { attachments: attachments?.map(MessageCenterAdapter.attchmentsToDto), body, from };
  },

  saveAttachmentToDto({ base64EncodedFile }: { base64EncodedFile: string }) {
    return { uploadFile: base64EncodedFile };
  },

  updateMessageToDto({ folder, read, uids }: MessageUpdate) {
    return { folder: MessageCenterAdapter.inboxTypeFromDto(folder), read, uids };
  },
};

/** The gateway writes offsets as "-0500"; not every engine reads them without the colon. */
const readDate = (text?: string | null) => (text ? new Date(text.replace(/([+-]\d\d)(\d\d)$/, "$1:$2")) : undefined);
