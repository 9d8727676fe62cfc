import type { MiddlewareTypes } from "./middleware";
import type { ServerRecord } from "./ServerRecord";

export enum ChatBotAction {
  CHANGE_PCP = "CHANGE_PCP",
  START_LIVE_CHAT = "START_LIVE_CHAT",
  MY_HEALTH_DASHBOARD = "MY_HEALTH_DASHBOARD",
  VIEW_ID_CARD = "VIEW_ID_CARD",
  UNKNOWN = "UNKNOWN",
}

export enum ConversationSourceType {
  AGENT = "AGENT",
  LIVEAGENT = "LIVEAGENT",
  PREAGENT = "PRE_AGENT",
  SURVEY = "SURVEY",
}

export enum ConversationStateType {
  AGENTS_BUSY = "AGENTS_BUSY",
  AGENTJOINED = "AGENT_JOINED",
  AGENTLEFT = "AGENT_LEFT",
  CLOSE = "CLOSE",
  OPEN = "OPEN",
  SURVEYEND = "SURVEY_END",
  SURVEYSTART = "SURVEY_START",
}

export enum SurveyType {
  BOOLEAN = "BOOLEAN",
  EMOJI = "EMOJI",
  NUMERIC = "NUMERIC",
  TEXT = "TEXT",
}

export enum SendConversationMetadataType {
  BOT = "BOT",
  SURVEY = "SURVEY",
}

export enum TOPIC_STATUS {
  /** The opening time of a day on which a topic is closed. */
  TOPIC_CLOSED = "CLOSED",
}

export enum ChannelProviderType {
  GENESYS = "GENESYS",
  LP = "LP",
}

export enum MessageType {
  MESSAGE = "Message",
  PARTICIPANT_LEFT = "ParticipantLeft",
  PARTICIPANT_JOINED = "ParticipantJoined",
  STATIC_CONTENT_TOU_AND_PRIVACY = "staticContentTOUAndPrivacy",
  STATIC_CONTENT_AGENTS_BUSY = "staticContentAgentsBusy",
  STATIC_CONTENT_MESSAGE_CENTER = "staticContentMessageCenter",
  TIMESTAMP = "TIME_STAMP",
  TYPING_STARTED = "TypingStarted",
  UNKNOWN_MESSAGE_TYPE = "UNKNOWN_MESSAGE_TYPE",
}

export enum MessageSource {
  CLIENT = "Client",
  AGENT = "Agent",
  EXTERNAL = "External",
  UNKNOWN_MESSAGE_SOURCE = "UNKNOWN_MESSAGE_SOURCE",
}

export enum MessageStatusCode {
  SUCCESS = "SUCCESS",
  ERROR = "ERROR",
  FAILURE = "FAILURE",
  UNKNOWN_STATUS_CODE = "UNKNOWN_STATUS_CODE",
}

export interface ConversationMetadata {
  agentName: string;
  channelProvider?: string;
  channelType?: string;
  conversationId: string;
  conversationState: ConversationStateType;
  conversationTopic: string | null;
  interactionSrc?: string;
  isAgentTyping: boolean;
  isIntentEnded?: boolean;
  /** Where the next refresh goes on. */
  nextPosition: number | null;
  targetedSrc: string;
  transcriptFormat?: string;
}

/** A bubble of a conversation; the reducers give it its `id` and its place in a run of bubbles. */
export interface ChatMessage {
  align?: string;
  id?: number;
  /** The kind of bubble, such as "user" or "agent". */
  type: string;
  [field: string]: unknown;
}

export type ChatMessageFrom = ServerRecord;

export interface ChatHoursOfOperation {
  /** Such as "08:00:00-04:00", or "CLOSED". */
  closeTime?: string;
  openTime?: string;
  /** Such as "Monday-Friday". */
  scheduleDay?: string;
  timeZone?: string;
}

export interface ChatHours {
  closeOverrideFlag?: boolean;
  openOverrideFlag?: boolean;
  regularHoursOfOperation?: ChatHoursOfOperation[];
}

/** One topic that the member can chat about, with its hours. */
export interface ChatDetail {
  availableNow?: boolean;
  channelProvider?: string;
  chatHours?: ChatHours;
  closedToday?: boolean;
  topic?: { code?: string; name?: string };
}

export interface HoursResponse {
  chatDetails: ChatDetail[];
}

export interface StartConversationResponse {
  conversationMetadata: ConversationMetadata;
}

export type AvailabilityResponse = ServerRecord;

export interface ChatBotRequest {
  message: string;
}

export interface ChatBotResponse {
  action: ChatBotAction;
}

export type TechSupportRequest = ServerRecord;

/** A message of the member; the answer to a survey carries `metadata`. */
export interface OutgoingChatMessage {
  metadata?: object;
  text?: string;
  value?: string;
}

export interface ChatTextBlock {
  agentText?: string;
  messageType?: ConversationSourceType;
  surveyInformation?: {
    surveyOptions: MiddlewareTypes.SurveyOptions[];
    surveyQuestion?: string;
    surveyType?: string;
  } | null;
}

/** Where a live chat stands after a request, and what was said since the last one. */
export interface ChatTurn {
  conversationMetadata: MiddlewareTypes.ConversationMetadata;
  textBlocks?: ChatTextBlock[];
}
