import { Languages } from "../../types";
import { getFromStorage, saveToStorage } from "./storage";

// These values are convenient, not vital: a failed write only means that the device forgets.
const remember = (key: string, value: string | boolean) => {
  saveToStorage(key, value).catch(() => {});
};

export const setSelectedLanguage = (language: Languages) => remember("selectedLanguage", language);

/** Nothing when no language was chosen on this device, or one that the app doesn't know. */
export async function getSelectedLanguage(): Promise<Languages | undefined> {
  const language = await getFromStorage("selectedLanguage");
  return Object.values(Languages).find((known) => known === language);
}

export const setFirstLoadDone = () => remember("FIRST_LOAD_DONE", true);

/** True once the app has been started on this device before. */
export const getFirstLoadDone = async (): Promise<boolean> => (await getFromStorage("FIRST_LOAD_DONE")) === true;
