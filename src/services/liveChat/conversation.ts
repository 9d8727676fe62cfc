/*
 * Reads the gateway's chat answers field by field into the shapes that the chat service returns.
 * The service takes the conversation's position from each answer, then reads its blocks one by
 * one, and on a refresh also looks for a survey in each block.
 */
import { ConversationSourceType, type ServerRecord, SurveyType } from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import { asNumber, asRecord, asRecords, asText, ifRecord, pickFlags, pickTexts, requireRecord } from "../readers";

/** Every answer of a conversation says where it stands; one that doesn't is a failure. */
export function readConversation(answer: ServerRecord): { conversationMetadata: MiddlewareTypes.ConversationMetadata } {
  const dto = requireRecord(answer.conversationMetadata);
  // Only the fields named here get through, so a new one from the gateway has to be added to a
  // list.
  return {
    conversationMetadata: {
      ...pickTexts(dto, "agentName", "channelProvider", "channelType", "conversationId", "conversationState"),
      ...pickTexts(dto, "conversationTopic", "interactionSrc", "targetedSrc", "transcriptFormat"),
      ...pickFlags(dto, "isAgentTyping", "isIntentEnded"),
      nextPosition: asNumber(dto.nextPosition),
    },
  };
}

export const readBlock = ({ messageType, text }: ServerRecord) => ({
  agentText: asText(asRecord(text).text),
  // A block names its source by the key of the enumeration.
  messageType: Object.entries(ConversationSourceType).find(([key]) => key === messageType)?.[1],
});

export function readSurvey(block: ServerRecord) {
  const surveyOptions = asRecords(block.items).map(readSurveyOption);
  // Null marks a block that asks nothing; an empty list of items counts as that too.
  if (!surveyOptions.length) return null;
  const surveyType = (asText(block.scaleType) || SurveyType.TEXT).toUpperCase();
  // A block from `AGENT` asks in its text and its title is ignored; other blocks ask in their
  // title. A scale that isn't known leaves `surveyType` undefined but keeps the question and its
  // options.
  return {
    surveyOptions,
    surveyQuestion: block.messageType === "AGENT" ? readBlock(block).agentText : asText(block.title),
    surveyType: Object.values(SurveyType).find((known) => known === surveyType),
  };
}

const readSurveyOption = (item: ServerRecord): MiddlewareTypes.SurveyOptions => ({
  ...pickTexts(item, "text", "value"),
  metadata: ifRecord(item.metadata, asRecord),
});
