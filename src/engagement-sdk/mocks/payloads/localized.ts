/** Picks one of two wordings, or one of two values that hold wordings. */
export interface Translate {
  (english: string, spanish: string): string;
  <T extends object>(english: T, spanish: T): T;
}

export type Localized<T> = Record<"EN" | "ES", T>;

export const inEnglish: Translate = <T>(english: T) => english;
export const inSpanish: Translate = <T>(_: T, spanish: T) => spanish;

/** Builds a document in both languages from one description, so that they can't differ in anything but their texts. */
export function localized<T>(write: (t: Translate) => T): Localized<T> {
  return { EN: write(inEnglish), ES: write(inSpanish) };
}
