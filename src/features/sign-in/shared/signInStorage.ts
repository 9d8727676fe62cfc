import { deleteFromSecureStorage, getFromSecureStorage, saveToSecureStorage } from "../../../app/shared/secureStorage";

const REMEMBERED_USERNAME = "REMEMBERED_USERNAME";
const PING_COOKIE = "pingCookie";

// A member may have a device remembered that has no screen lock.
const cookieRule = { withoutScreenLock: true };

/** Nobody waits for it: without the stored name the member types it again. */
export function setRememberedUsername(username: string, remove: boolean) {
  const done = remove ? removeRememberedUserName() : saveToSecureStorage(REMEMBERED_USERNAME, username);
  done.catch(() => {});
}

export const getRememberedUsername = () => getFromSecureStorage(REMEMBERED_USERNAME);

export const removeRememberedUserName = () => deleteFromSecureStorage(REMEMBERED_USERNAME);

/** Keeps the value by which the server knows this device again, so that it asks for no second factor. */
export const setPingCookie = (cookie: string) => saveToSecureStorage(PING_COOKIE, cookie, cookieRule);

/** The device's value; one that can't be read counts as none, and the member passes the second factor again. */
export const getPingCookie = () => getFromSecureStorage(PING_COOKIE, cookieRule).catch(() => null);
