import { Platform } from "react-native";
import { deleteFromSecureStorage, getFromSecureStorage, saveToSecureStorage } from "../../../app/shared/secureStorage";
import { getFromStorage, multiRemoveFromStorage, saveToStorage } from "../../../app/shared/storage";

const REMEMBERED_USERNAME = "REMEMBERED_USERNAME";
const PING_COOKIE = "pingCookie";

// A member may have a device remembered that has no screen lock.
const cookieRule = { withoutScreenLock: true };

/** A browser's secure store is empty after a reload. */
const isBrowser = Platform.OS === "web";

/** Nobody waits for it: without the stored name the member types it again. */
export function setRememberedUsername(username: string, remove: boolean) {
  const save = isBrowser ? saveToStorage : saveToSecureStorage;
  const done = remove ? removeRememberedUserName() : save(REMEMBERED_USERNAME, username);
  done.catch(() => {});
}

export async function getRememberedUsername() {
  if (!isBrowser) return getFromSecureStorage(REMEMBERED_USERNAME);
  const username = await getFromStorage(REMEMBERED_USERNAME);
  return username && String(username);
}

export const removeRememberedUserName = () =>
  isBrowser ? multiRemoveFromStorage([REMEMBERED_USERNAME]) : deleteFromSecureStorage(REMEMBERED_USERNAME);

/** Keeps the value by which the server knows this device again, so that it asks for no second factor. */
export const setPingCookie = (cookie: string) => saveToSecureStorage(PING_COOKIE, cookie, cookieRule);

/** The device's value; one that can't be read counts as none, and the member passes the second factor again. */
export const getPingCookie = () => getFromSecureStorage(PING_COOKIE, cookieRule).catch(() => null);
