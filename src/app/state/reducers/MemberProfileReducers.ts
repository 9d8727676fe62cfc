/*
 * Stores the member profile and tracks who has consented to the terms of use.
 */
import type { AppState } from "../AppState";
import { replace } from "./Reducer";

export const MemberProfileReducers = {
  setMemberProfile: replace("memberProfile"),

  /** Keeps one item for each member. */
  setMemberTOUConsentStatus({ membersTOUStatus }: AppState, memberUid: string, consentStatus?: boolean) {
    // A known member's item is updated in its place; an unknown one is appended, so no second item
    // arises here.
    const isKnown = membersTOUStatus.some((item) => item.memberUid === memberUid);
    return {
      membersTOUStatus: isKnown
        ? membersTOUStatus.map((item) => (item.memberUid === memberUid ? { ...item, consentStatus } : item))
        : [...membersTOUStatus, { consentStatus, memberUid }],
    };
  },
};
