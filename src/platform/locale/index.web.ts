/** The device's first language and region, such as "es_US". */
export const getDeviceLocale = (): string => (navigator.language || "en-US").replace(/-/g, "_");
