/*
 * Shapes the app's mailbox: folders with their counts, rows of a folder, and a full message with
 * its thread. Rows and full messages both require a `uid`. Times are `Date` objects here but texts
 * in the gateway's types, so they have to be parsed on the way in.
 */
import type { ServerRecord } from "./ServerRecord";

export enum MedicaidInboxType {
  /**
   * The text is "saved", whereas `FolderName.ARCHIVED` is "archived"; the two do not match
   * although the names do.
   */
  ARCHIVED = "saved",
  DELETED = "deleted",
  INBOX = "inbox",
  SENT = "sent",
}

export enum FolderName {
  INBOX = "inbox",
  IMPORTANT = "important",
  CHAT_TRANSCRIPTS = "chat",
  ARCHIVED = "archived",
}

export enum AttachmentType {
  GENERIC_FILE = "INFO",
  /**
   * "JPG", not "JPEG". The values mix file extensions with words such as "EXCEL", so an extension
   * cannot serve as the key unchanged.
   */
  JPEG = "JPG",
  MICROSOFT_WORD = "DOCX",
  MICROSOFT_EXCEL = "EXCEL",
  PDF = "PDF",
  PNG = "PNG",
}

export enum MessageCenterType {
  CHAT = "chat",
  MESSAGE = "message",
  SUPPORT = "support",
  THREADED_MESSAGE = "threadedMessage",
  UNKNOWN_TYPE = "UNKNOWN_TYPE",
}

export enum MessageCenterSeverity {
  NORMAL = "normal",
  UNKNOWN_SEVERITY = "UNKNOWN_SEVERITY",
}

export interface Attachment {
  id?: string;
  name?: string;
  /**
   * Convert before adding up sizes, because `+` joins texts.
   */
  size?: string | number;
  type?: string;
}

/** One message of an exchange. */
export interface Thread {
  attachmentsInfo: Attachment[];
  body?: string;
  date?: Date;
  from: string;
}

export interface MessageDetails {
  allowReply?: boolean;
  folder?: MedicaidInboxType;
  subject: string;
  thread: Thread[];
  uid: string;
}

/** A row of a folder. */
export interface MessageSummary {
  folder?: MedicaidInboxType;
  hasAttachments?: boolean;
  preview?: string;
  read?: boolean;
  received?: Date;
  subject?: string;
  uid: string;
}

export interface Folder {
  name?: MedicaidInboxType;
  totalCount?: number;
  unreadCount?: number;
}

export type FoldersSummary = Folder[];

export interface ComposeMessageDetails {
  attachments?: Attachment[];
  body: string;
  from?: string;
  subjectId?: string;
}

export type Agent = ServerRecord;
