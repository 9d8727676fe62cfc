import { getLocales } from "expo-localization";

/** The device's first language and region, such as "es_US". */
export function getDeviceLocale(): string {
  // Its language tag may name the member's calendar and units too.
  const [{ languageCode, languageRegionCode }] = getLocales();
  return `${languageCode}_${languageRegionCode}`;
}
