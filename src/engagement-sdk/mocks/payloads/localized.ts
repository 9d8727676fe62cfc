/** Picks one of two wordings. */
export type Translate = (english: string, spanish: string) => string;

export type Localized<T> = Record<"EN" | "ES", T>;

export const inEnglish: Translate = (english) => english;
export const inSpanish: Translate = (_, spanish) => spanish;

/** Builds a document in both languages from one description, so that they can't differ in anything but their texts. */
export function localized<T>(write: (t: Translate) => T): Localized<T> {
  return { EN: write(inEnglish), ES: write(inSpanish) };
}
