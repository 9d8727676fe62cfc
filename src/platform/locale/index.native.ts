import { getLocales } from "expo-localization";

/** The device's first language and region, such as "es_US". */
export function getDeviceLocale(): string {
  // Its language tag may name the member's calendar and units too.
  const [{ languageCode, languageRegionCode }] = getLocales();
  return `${languageCode}_${languageRegionCode}`;
}

/** A phone's screen reader speaks in the language of its own settings: an app has no page to declare one for. */
export function declareLanguage(_language: string): void {}
