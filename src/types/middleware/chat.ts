/*
 * Describes the chat traffic: opening hours by topic, then starting, sending, refreshing and
 * closing. Answers to a start or a close carry only the metadata, while those to a send or a
 * refresh add `uiBlocks`. `nextPosition` appears both in the metadata and in the refresh request.
 * `TextBlock` here is a piece of a conversation, not the static content type of the same name.
 */
import type { ServerRecord } from "../ServerRecord";

export { ChannelProviderType, ConversationSourceType } from "../chat";

export interface ConversationMetadata {
  agentName?: string;
  /**
   * Typed as a plain string, though `ChannelProviderType` is exported above; the compiler does not
   * check one against the other.
   */
  channelProvider?: string;
  channelType?: string;
  conversationId?: string;
  conversationState?: string;
  conversationTopic?: string;
  interactionSrc?: string;
  isAgentTyping?: boolean;
  isIntentEnded?: boolean;
  /**
   * Test for undefined rather than truth, since a position of 0 is falsy.
   */
  nextPosition?: number;
  targetedSrc?: string;
  transcriptFormat?: string;
}

export interface HoursOfOperation {
  closeTime?: string;
  openTime?: string;
  scheduleDay?: string;
  timeZone?: string;
}

export interface ChatHours {
  /**
   * Nothing in the type stops both override flags from being true at once, so code that reads them
   * must choose which one it tests first.
   */
  closeOverrideFlag?: boolean;
  openOverrideFlag?: boolean;
  regularHoursOfOperation?: HoursOfOperation[];
}

export interface ChatTopic {
  code?: string;
  name?: string;
}

export interface ChatDetail {
  /**
   * Independent of `closedToday` and of the hours; the type does not make the three agree.
   */
  availableNow?: boolean;
  channelProvider?: string;
  chatHours?: ChatHours;
  closedToday?: boolean;
  topic?: ChatTopic;
}

export interface HoursResponse {
  chatDetails?: ChatDetail[];
}

export interface LiveChatInfo {
  channelProvider?: string;
  topic?: ChatTopic;
}

export interface StartChat {
  liveChatInfo: LiveChatInfo;
  targetedSrc: string;
}

export interface SurveyOptions {
  metadata?: ServerRecord;
  text?: string;
  value?: string;
}

/** A piece of the conversation; `messageType` is a key of `ConversationSourceType`. */
export interface TextBlock {
  items?: SurveyOptions[];
  messageType?: string;
  scaleType?: string;
  /**
   * The text sits one level down, so reading it takes `block.text?.text`.
   */
  text?: { text?: string };
  title?: string;
}

export interface StartConversationResponse {
  conversationMetadata?: ConversationMetadata;
}

export interface SendConversationResponse extends StartConversationResponse {
  uiBlocks?: TextBlock[];
}

/**
 * These two are aliases, not copies: a field added to the send answer appears in the refresh
 * answer, and one added to the start answer appears in all four.
 */
export type RefreshConversationResponse = SendConversationResponse;
export type CloseChatResponse = StartConversationResponse;

export interface RefreshConversationRequest {
  nextPosition?: number;
}

export interface Message {
  metadata?: ServerRecord;
  text?: string;
  value?: string;
}

export interface SendConversationRequest {
  messages: Message[];
}

export type AvailabilityResponse = ServerRecord;
export type ChatBotRequestConversationRequest = ServerRecord;
export type SendConversationMetadata = ServerRecord;
/**
 * Only another name for `string`, so it documents a use but rejects no text.
 */
export type SendConversationMetadataType = string;
export type SurveyAnswerMetadata = ServerRecord;
export type SurveyInformation = ServerRecord;
export type SurveyType = string;
