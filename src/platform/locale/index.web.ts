/** The device's first language and region, such as "es_US". */
export const getDeviceLocale = (): string => (navigator.language || "en-US").replace(/-/g, "_");

/** Tells screen readers and translators which language the app shows, such as "es". */
export function declareLanguage(language: string): void {
  globalThis.document?.documentElement.setAttribute("lang", language);
}
