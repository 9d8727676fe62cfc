import { formatText } from "../../../app/base/formatLabel";
import type { LabelTree } from "../../../labels/types";
import { ConversationStateType, type MemberContext, StateLob } from "../../../types";
import type { ChatState } from "./ChatState";
import { BlurbType, BotMessages, type ConversationEntry } from "./ConversationEntry";

type Labels = LabelTree["chatBot"];

export const removeCommasFromString = (text: string) => text.replaceAll(",", "");

/** What the member is asked before the chat ends. */
export function getEndQuestion(labels: Labels, state: ChatState, { stateLob }: MemberContext) {
  if (state.isSearchingForAgent) return stateLob === StateLob.DC ? labels.stopSearchingDC : labels.stopSearching;
  if (state.isSurveyVisible) return labels.endSurvey;
  const { body, title } = labels.endLiveChat;
  return { body: removeCommasFromString(formatText(body, state.agentName)), title };
}

/** The last line of a chat that the member has ended. */
export const getEndLine = (labels: Labels, state: ChatState, time: string) =>
  state.isSearchingForAgent && !state.isSurveyVisible
    ? `${labels.stoppedSearch} ${time}`
    : removeCommasFromString(formatText(labels.sessionEnded, time, state.agentName));

/** What a screen reader says when entries arrive. The member's own words and the list of topics are left out. */
export function getAnnouncement(labels: Labels, entries: ConversationEntry[]): string {
  const { agentMessage, disclaimer } = labels.accessibilityLabels;
  return entries
    .flatMap((entry) => {
      if (entry.type === BlurbType.USER || entry.type === BlurbType.MENU) return [];
      const marker = entry.type === BlurbType.AGENT ? entry.marker : undefined;
      if (marker === ConversationStateType.AGENTJOINED) return formatText(labels.departmentText, entry.text);
      return `${agentMessage} ${marker === BotMessages.PRIVACY_POLICY ? disclaimer : entry.text}`;
    })
    .join("\n");
}
