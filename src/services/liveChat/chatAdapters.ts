/*
 * Translates between the app's chat calls and the gateway's messages, one adapter for each kind of
 * exchange. `toDTO` shapes what goes out and fills in defaults; `fromDTO` shapes what comes back.
 * The conversation adapters share a base that insists on the metadata, and those for sending and
 * refreshing add the text blocks to it.
 */
import { ConversationSourceType } from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";

/** A message of the member; the answer to a survey carries `metadata`. */
interface OutgoingMessage {
  metadata?: object;
  text?: string;
  value?: string;
}

/**
 * Compared in upper case: `numeric` matches as `NUMERIC`, while `stars` matches nothing and gives
 * an undefined type.
 */
const surveyTypes = ["BOOLEAN", "EMOJI", "NUMERIC", "TEXT"];

/** Every answer of a conversation says where it stands; one that doesn't is a failure. */
class ChatAdapter {
  fromDTO({ conversationMetadata }: MiddlewareTypes.StartConversationResponse) {
    if (!conversationMetadata) throw new Error("The answer has no conversation metadata");
    return { conversationMetadata };
  }

  /** A block names its source by the key of the enumeration. */
  protected getMessageType(type?: string): ConversationSourceType | undefined {
    // A missing type matches no key and gives undefined, so the block stays in the list without a
    // source.
    return ConversationSourceType[type as keyof typeof ConversationSourceType];
  }
}

export const HoursResponsePeloraAdapter = {
  fromDTO({ chatDetails }: MiddlewareTypes.HoursResponse) {
    return chatDetails ?? [];
  },
};

export class StartConversationPeloraAdapter extends ChatAdapter {
  toDTO({ liveChatInfo, targetedSrc }: Partial<MiddlewareTypes.StartChat>): MiddlewareTypes.StartChat {
    // With `||` an empty string gets the default too, not just a missing value.
    return {
      liveChatInfo: { channelProvider: liveChatInfo?.channelProvider || "LP", topic: liveChatInfo?.topic },
      targetedSrc: targetedSrc || "LIVEAGENT",
    };
  }
}

export class SendConversationPeloraAdapter extends ChatAdapter {
  toDTO({ messages = [] }: { messages?: OutgoingMessage[] }) {
    // `metadata` comes after the spread, so that null or a missing value is replaced by an empty
    // object.
    return { messages: messages.map((message) => ({ ...message, metadata: message.metadata ?? {} })) };
  }

  fromDTO({ uiBlocks, ...answer }: MiddlewareTypes.SendConversationResponse) {
    // The base check runs first, so an answer without metadata throws before its blocks are read.
    return {
      ...super.fromDTO(answer),
      textBlocks: (uiBlocks ?? []).map(({ messageType, text }) => ({
        agentText: text?.text,
        messageType: this.getMessageType(messageType),
      })),
    };
  }
}

export class RefreshConversationPeloraAdapter extends ChatAdapter {
  toDTO({ nextPosition }: MiddlewareTypes.RefreshConversationRequest) {
    return { nextPosition };
  }

  fromDTO({ uiBlocks, ...answer }: MiddlewareTypes.RefreshConversationResponse) {
    return {
      ...super.fromDTO(answer),
      textBlocks: (uiBlocks ?? []).map((block) => ({
        agentText: block.text?.text,
        messageType: this.getMessageType(block.messageType),
        surveyInformation: this.getSurveyInformation(block),
      })),
    };
  }

  private getSurveyInformation({ items, messageType, scaleType, text, title }: MiddlewareTypes.TextBlock) {
    // A block without choices is no survey, even if it has a title or a scale.
    if (!items?.length) return null;
    const surveyType = (scaleType || "TEXT").toUpperCase();
    return {
      surveyOptions: items,
      surveyQuestion: messageType === "AGENT" ? text?.text : title,
      surveyType: surveyTypes.includes(surveyType) ? surveyType : undefined,
    };
  }
}

/**
 * It needs only the inherited check of the metadata.
 */
export class CloseChatConversationAdapter extends ChatAdapter {}
