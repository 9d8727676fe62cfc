/*
 * Keeps the contacts, the chosen contact and the credentials together while a second factor is
 * being checked.
 */
import type { TwoFactorAuthenticationContactInfo } from "../../../types";
import type { AppState } from "../AppState";
import { replaceIn } from "./Reducer";

export const TwoFactorAuthenticationReducers = {
  // Replaces the whole record, so the user name, password and chosen contact go as well.
  clearTwoFactorData: (_state: AppState) => ({ twoFactorAuthenticationData: { contactInfo: [] } }),
  // Leaving out `memberUid` clears an earlier one, as the undefined value is written over it.
  setContactInfo: (
    { twoFactorAuthenticationData }: AppState,
    contactInfo: TwoFactorAuthenticationContactInfo[],
    memberUid?: string,
  ) => ({ twoFactorAuthenticationData: { ...twoFactorAuthenticationData, contactInfo, memberUid } }),
  setSelectedContactInfo: replaceIn("twoFactorAuthenticationData", "selectedContactInfo"),
  setUsernamePassword: ({ twoFactorAuthenticationData }: AppState, username: string, password: string) => ({
    twoFactorAuthenticationData: { ...twoFactorAuthenticationData, username, password },
  }),
};
