import type { ChatDetail, ConversationStateType } from "../../../types";
import type { MiddlewareTypes } from "../../../types/middleware";

export enum BlurbType {
  AGENT = "agent",
  AGENT_PROFILE = "agentProfile",
  MENU = "menuItem",
  SURVEY = "survey",
  TIME = "time",
  USER = "user",
}

/** A bubble's place in a run of bubbles, which decides its corners. */
export enum BlurbAlign {
  TOP = "top",
  MIDDLE = "middle",
  BOTTOM = "bottom",
}

export enum BlurbVariant {
  DISABLED = "disabled",
  NONE = "none",
  OUTLINED = "outlined",
}

export enum BotMessages {
  PRIVACY_POLICY = "PRIVACY_POLICY",
}

export interface AgentEntry {
  align?: BlurbAlign;
  /** Marks an entry with a look of its own. The `text` of a contact card is the agent's first name. */
  marker?: BotMessages | ConversationStateType.AGENTJOINED | ConversationStateType.AGENTS_BUSY;
  text: string;
  /** When it was appended, for entries that show it. */
  time?: string;
  type: BlurbType.AGENT;
}

export interface UserEntry {
  accessibilityLabel?: string;
  align: BlurbAlign;
  text: string;
  type: BlurbType.USER;
}

export interface MenuEntry {
  chatDetail: ChatDetail;
  text: string;
  type: BlurbType.MENU;
}

export interface SurveyEntry {
  options: MiddlewareTypes.SurveyOptions[];
  surveyType?: string;
  text: string;
  type: BlurbType.SURVEY;
}

/** Entries are only ever appended and never change, so the index identifies one. */
export type ConversationEntry = AgentEntry | MenuEntry | SurveyEntry | UserEntry;
