export enum MedicaidInboxType {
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
