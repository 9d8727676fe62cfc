import { ConversationSourceType } from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";

const surveyTypes = ["BOOLEAN", "EMOJI", "NUMERIC", "TEXT"];

/** Every answer of a conversation says where it stands; one that doesn't is a failure. */
export function readConversation({ conversationMetadata }: MiddlewareTypes.StartConversationResponse) {
  if (!conversationMetadata) throw new Error("The answer has no conversation metadata");
  return { conversationMetadata };
}

/** A block names its source by the key of the enumeration. */
export const readMessageType = (type?: string): ConversationSourceType | undefined =>
  ConversationSourceType[type as keyof typeof ConversationSourceType];

export function readSurvey({ items, messageType, scaleType, text, title }: MiddlewareTypes.TextBlock) {
  if (!items?.length) return null;
  const surveyType = (scaleType || "TEXT").toUpperCase();
  return {
    surveyOptions: items,
    surveyQuestion: messageType === "AGENT" ? text?.text : title,
    surveyType: surveyTypes.includes(surveyType) ? surveyType : undefined,
  };
}
