import { ChatBotAction, type ChatBotRequest, type ChatBotResponse } from "./chat";
import { chatBotIntents } from "./chatBotIntents";

const ACCEPTED_SIMILARITY = 0.85;

/** What a member wants, by the words of the message. Misspelt words count too. */
export function matchChatBotAction({ message }: ChatBotRequest): ChatBotResponse {
  const named = Object.values(ChatBotAction).find((action) => action === message);
  if (named) return { action: named };

  const text = message.toLowerCase().trim();
  const words = text ? text.split(" ") : [];
  let best = { action: ChatBotAction.UNKNOWN, similarity: 0 };
  for (const { name, keywords } of chatBotIntents) {
    const similarity = Math.max(...keywords.map((keyword) => findKeyword(keyword, words)));
    if (similarity >= ACCEPTED_SIMILARITY && similarity > best.similarity) best = { action: name, similarity };
  }
  return { action: best.action };
}

/** How similar the most similar run of as many words as the keyword has is. Single letters say nothing. */
function findKeyword(keyword: string, words: string[]): number {
  const length = keyword.split(" ").length;
  const runs = words.map((_, start) => words.slice(start, start + length)).filter((run) => run.length === length);
  const texts = runs.map((run) => run.join(" ")).filter((text) => text.length > 1);
  return Math.max(0, ...texts.map((text) => jaroWinklerSimilarity(keyword, text)));
}

/** 0 for nothing in common, 1 for equal texts. Counts common letters in similar places, and a common beginning. */
export function jaroWinklerSimilarity(first: string, second: string): number {
  if (!first || !second) return 0;
  if (first === second) return 1;
  const reach = Math.floor(Math.max(first.length, second.length) / 2) - 1;
  const partners = new Set<number>();
  const matched = [...first].filter((letter, place) => {
    for (let other = Math.max(0, place - reach); other <= Math.min(place + reach, second.length - 1); other += 1) {
      if (partners.has(other) || second[other] !== letter) continue;
      partners.add(other);
      return true;
    }
    return false;
  });
  if (!matched.length) return 0;

  const inOrder = [...partners].sort((a, b) => a - b).map((place) => second[place]);
  const swapped = matched.filter((letter, index) => letter !== inOrder[index]).length / 2;
  const share = matched.length;
  const jaro = (share / first.length + share / second.length + (share - swapped) / share) / 3;
  if (jaro <= 0.7) return jaro;
  const commonStart = [0, 1, 2, 3].find((place) => !first[place] || first[place] !== second[place]) ?? 4;
  return jaro + 0.1 * commonStart * (1 - jaro);
}
