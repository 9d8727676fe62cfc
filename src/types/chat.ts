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
