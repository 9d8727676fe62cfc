import type { ChatDetail } from "../../../types";
import { type AgentEntry, BlurbAlign, BlurbType, type ConversationEntry, type MenuEntry } from "./ConversationEntry";

export const agentEntry = (text: string, more?: Partial<AgentEntry>): AgentEntry => ({
  align: BlurbAlign.TOP,
  text,
  type: BlurbType.AGENT,
  ...more,
});

/** The topics that are open now come first. One without a name can't be offered. */
export function menuEntries(chatDetails: ChatDetail[]): MenuEntry[] {
  const open = chatDetails.filter(({ availableNow }) => availableNow);
  const closed = chatDetails.filter(({ availableNow }) => !availableNow);
  return [...open, ...closed].flatMap((chatDetail) => {
    const text = chatDetail.topic?.name;
    return text ? [{ chatDetail, text, type: BlurbType.MENU }] : [];
  });
}

/** Each sender's bubbles go top, middle, bottom in turn, whatever the other one says in between. */
export function getNextAlign(conversation: ConversationEntry[], type: BlurbType.AGENT | BlurbType.USER): BlurbAlign {
  const last = conversation.filter((entry) => entry.type === type).at(-1);
  const align = last && "align" in last ? last.align : undefined;
  if (align === BlurbAlign.TOP) return BlurbAlign.MIDDLE;
  return align === BlurbAlign.MIDDLE ? BlurbAlign.BOTTOM : BlurbAlign.TOP;
}
