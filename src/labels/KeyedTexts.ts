/** Texts found by a value that only the running app knows (a state, a plan). No entry means no text. */
export type KeyedTexts = Record<string, string | undefined>;
