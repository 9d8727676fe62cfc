import { getLocales } from "expo-localization";

/** The device's first language and region, such as "es_US". */
export const getDeviceLocale = (): string => (getLocales()[0]?.languageTag ?? "en-US").replace(/-/g, "_");
