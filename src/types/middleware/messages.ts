/*
 * Describes the message center in the gateway's terms: folders, rows, threads, attachments and the
 * answer to a new message. Folders and statuses each exist in two spellings, capitals in the
 * `Retrieve` enums and lower case in the others. The answers type folder and date as plain
 * strings, so neither is checked against an enum or parsed.
 */
import type { ServerRecord } from "../ServerRecord";

/**
 * "INBOX" here and "inbox" in `Folder` are different values, so passing one where the other is
 * expected finds no match.
 */
export enum RetrieveMessageFolder {
  DELETED = "DELETED",
  INBOX = "INBOX",
  SAVED = "SAVED",
  SENT = "SENT",
}

export enum RetrieveMessageStatus {
  DELETED = "DELETED",
  READ = "READ",
  SAVED = "SAVED",
  SENT = "SENT",
  UNREAD = "UNREAD",
}

export enum Folder {
  DELETED = "deleted",
  INBOX = "inbox",
  /**
   * The same text as the app's `MedicaidInboxType.ARCHIVED`, which names this folder differently.
   */
  SAVED = "saved",
  SENT = "sent",
}

export enum MessageStatus {
  DELETED = "deleted",
  READ = "read",
  SAVED = "saved",
  SENT = "sent",
  UNREAD = "unread",
}

export enum MessageStatusType {
  SOLVED = "solved",
  UNRESOLVED = "unresolved",
  UPDATED = "updated",
  WAITING = "waiting",
}

export enum MessageStatusReason {
  NEW_MESSAGE = "NEW_MESSAGE",
  RESPONSE_TO_CCR = "RESPONSE_TO_CCR",
  REQUEST_OR_REVIEW = "REQUEST_OR_REVIEW",
  SEND_TO_GENERAL = "SEND_TO_GENERAL",
  /**
   * The value shortens the name: "GRIV" for `GRIEVANCE`, and "PHAR" for `PHARMACY` in the next
   * two. Use the member and do not build the text from its name.
   */
  SEND_TO_GRIEVANCE_APP = "SEND_TO_GRIV_APP",
  SEND_TO_PHARMACY_PBM = "SEND_TO_PHAR_PBM",
  SEND_TO_PHARMACY_SPECIALITY = "SEND_TO_PHAR_SPECIALITY",
  UPDATED_BY_MEMBER = "UPDATED_BY_MEMBER",
}

export enum MessageType {
  INQUIRY = "INQ",
  NOTIFY = "NOTF",
}

export enum UserType {
  COMPOSE = "COMPOSE",
  REPLY = "REPLY",
}

export enum Severity {
  HIGH = "HIGH",
  LOW = "LOW",
  MEDIUM = "MED",
}

export interface FileAttachment {
  fileIdentifier?: string;
  fileName?: string;
  /**
   * A text or a number, so convert it before comparing: as texts, "900" is greater than "1000".
   */
  fileSize?: string | number;
  fileType?: string;
  source?: string;
}

export interface ThreadMessage {
  body?: string;
  /**
   * A text here but a `Date` in the app's `Thread`.
   */
  date?: string;
  fileAttachments?: FileAttachment[];
  from?: string;
}

export interface MessageResponse {
  allowReply?: boolean;
  folder?: string;
  subject?: string;
  thread?: ThreadMessage[];
  uid?: string;
}

export interface MessageSummary {
  folder?: string;
  from?: string;
  hasAttachments?: boolean;
  preview?: string;
  read?: boolean;
  received?: string;
  subject?: string;
  uid?: string;
}

export interface FolderStatusResponse {
  name?: string;
  totalCount?: number;
  unreadCount?: number;
}

export interface MessageCategories {
  /**
   * Both the list and the `id` of an entry may be missing, so an entry without an `id` needs
   * handling before it can be chosen.
   */
  subjects?: { id?: string; name?: string }[];
}

export interface ComposeMessageResponse {
  messageUid?: string;
}

export type MessageUser = ServerRecord;
