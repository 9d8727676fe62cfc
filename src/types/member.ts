/*
 * Holds the app's own view of a member: identity, sign-in state, profile and what the family may
 * see. `PrivacyInfo` builds on `PersonInfo`, so a field added to the base appears there and in the
 * patient of a claim as well. `LoginResponse` is only a second name for `MemberContext`. The
 * gateway's type of the same name spells and nests fields differently, such as `hcid` for `hcId`,
 * so its values have to be mapped over.
 */
import type { Address } from "./addresses";
import type { FranlyPlanType, HalvikPlanType, StateLob, ZelbronaPlanType } from "./plans";
import type { ServerRecord } from "./ServerRecord";
import type { AccountRecoveryNumber, SecurityQuestion, TwoFactorAuthenticationContactInfo } from "./signIn";

export interface PersonInfo {
  address?: Address;
  /** "YYYY-MM-DD" */
  dob?: string;
  emailAddress?: string;
  firstName?: string;
  lastName?: string;
  memberUid?: string;
  middleInitial?: string;
  middleName?: string;
  participantId?: number;
  phoneExtension?: string;
  phoneNumber?: string;
}

export interface MemberInfo {
  firstName?: string;
  /** The member also has Medicare. */
  isMedicare?: boolean;
  lastName?: string;
  memberUid?: string;
}

/** The signed-in member as the sign-in answer describes them. */
export interface MemberContext {
  caregiverReattest?: boolean;
  classId?: string;
  hcId?: string;
  /**
   * Missing is not the same as `false`: it leaves open whether the device is registered.
   */
  isDeviceRegistered?: boolean;
  marketingBrand?: string;
  mbrUid?: string;
  memberInfo?: MemberInfo;
  multifactorRequired?: boolean;
  /** The remembered-device value: a secret. */
  pingCookie?: string;
  planCode?: string;
  planId?: string;
  questions?: SecurityQuestion[];
  /**
   * The object can be present with an empty `restrictions` list, so its presence alone does not
   * prove that the member is restricted.
   */
  restrictionInfo?: {
    restrictionMessage?: string;
    /** `MemberRestrictions` values, or the server's code where the app knows none. */
    restrictions: string[];
  };
  sourceSystemId?: string;
  /**
   * May be null as well as missing; `== null` catches both, `=== undefined` does not.
   */
  stateLob?: StateLob | null;
  stateLobEmail?: string;
  stateSpecificContext?: {
    halvikPlanType?: HalvikPlanType | null;
    /**
     * Plain text, where its three neighbours take a type from `./plans`, so the compiler accepts
     * any string here.
     */
    peloraHealthMedicaidPlanType?: string | null;
    vrlqsPlanType?: FranlyPlanType | null;
    zelbronaPlanType?: ZelbronaPlanType | null;
  };
  twoFaContactInfo?: TwoFactorAuthenticationContactInfo[];
}

export interface MemberProfile {
  accountRecoveryNumber?: AccountRecoveryNumber;
  addresses?: {
    alternate?: Address;
    home?: Address;
    mailing?: Address;
    pharmacy?: Address;
  };
  email?: string;
  firstName?: string;
  hcId?: string;
  lastName?: string;
  phoneNumber?: string;
  primaryProviderInfo?: {
    address?: Address | null;
    lockedIn?: boolean;
    name?: string;
    phoneExtension?: string;
    phoneNumber?: string;
  };
  renewalDate?: string;
  tobaccoStatus?: boolean;
  under18?: boolean;
}

export type GetMemberInfoRequest = ServerRecord;

export interface Relationship {
  statusReasonCode?: number;
  /** Such as "Spouse". */
  statusReasonDescription?: string;
}

export interface PrivacyInfo extends PersonInfo {
  /**
   * Only a comparison with `true` shows a grant, since the field may be missing.
   */
  accessGranted?: boolean;
  statusDetails?: Relationship;
}

/** Who of the family may see whose data. */
export interface FamilyAccessInformation {
  myInfoDetails?: PrivacyInfo;
  privacyInfoList?: PrivacyInfo[];
}

/** The two sides of the card as base64 text. */
export interface IdCards {
  back: string;
  front: string;
}

export interface IdCard {
  /**
   * Optional, unlike the two sides in `IdCards`, so check it before building an image from it.
   */
  imageContentEncoded?: string;
}

export type EligibilityDetails = ServerRecord;

export type LoginResponse = MemberContext;
