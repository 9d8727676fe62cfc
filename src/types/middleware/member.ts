/*
 * Describes members as the gateway does: the sign-in exchange, contact details, profile, addresses
 * and ID card. Request types require what a call cannot go without, such as `username` and
 * `password`, while nearly all answer fields are optional and have to be checked. Several names,
 * `LoginResponse` and `Relationship` among them, also exist in the app's own types with other
 * shapes, so watch which module an import comes from.
 */
import type { DeviceFingerprint } from "../deviceFingerprint";
import type { ServerRecord } from "../ServerRecord";

export enum ContactInfoType {
  EMAIL = "EMAIL",
  PHONE = "PHONE",
}

/**
 * Says how a contact is reached, one step finer than `ContactInfoType`. "EMAIL" is a value of both
 * enums, yet the compiler treats the two members as different types.
 */
export enum ContactInfoSubType {
  TEXT = "TEXT",
  VOICE = "VOICE",
  EMAIL = "EMAIL",
}

export enum EmailType {
  PHARMACY = "PHARMACY",
  SECURITY = "SECURITY",
}

/**
 * Some values are shortened, such as "FEM" and "OTHR". Compare with the members and not with the
 * written-out words.
 */
export enum Gender {
  FEMALE = "FEM",
  MALE = "MALE",
  NA = "NA",
  OTHER = "OTHR",
  UNKNOWN = "UNK",
}

/**
 * An enum here, while the app's `Relationship` is an interface with a status reason. The unknown
 * value is "UNKNWN", unlike "UNK" in `Gender`.
 */
export enum Relationship {
  CHILD = "CHILD",
  OTHER = "OTHER",
  SELF = "SELF",
  SPOUSE = "SPOUSE",
  UNKNOWN = "UNKNWN",
}

export enum ContactStatus {
  ACTIVE = "ACTIVE",
  INACTIVE = "INACTIVE",
  LOCKED = "LOCKED",
}

/**
 * Three values are cut short: "NOTENR", "PEND" and "TERM". They differ from the app's status
 * texts, such as "Termed", so a direct comparison fails.
 */
export enum CoverageStatus {
  ACTIVE = "ACTIVE",
  COBRA = "COBRA",
  NOTENROLLED = "NOTENR",
  PENDING = "PEND",
  TERMINATED = "TERM",
  VOID = "VOID",
}

export enum CaregiverType {
  GUARDIAN = "guardian",
  PARENT = "parent",
}

export enum AddressType {
  ALTERNATE = "ALTERNATE",
  HOME = "HOME",
  MAILING = "MAILING",
  PBM = "PBM",
  PCP = "PCP",
  PHARMACY = "PHARMACY",
}

/** What the gateway advises about a sign-in. */
export enum SuggestedAction {
  TWO_FACTOR = "2ndFactor",
}

export interface Address {
  city?: string;
  state?: string;
  streetAddress1?: string;
  streetAddress2?: string;
  zipCode?: string;
}

export interface Question {
  id?: string;
  text?: string;
}

export type SecurityQuestions = Question[];

export interface LoginRequest {
  deviceFingerprint?: DeviceFingerprint;
  deviceToken?: string;
  endUserIPAddress?: string;
  password: string;
  /**
   * JSON writes a null but leaves out an undefined field, so the two would look different in a
   * JSON body.
   */
  pingCookie?: string | null;
  username: string;
}

export interface MemberContactDetail {
  source?: string;
  subtype?: ContactInfoSubType;
  type?: ContactInfoType;
  value?: string;
}

export interface LoginResponse {
  caregiverReattest?: boolean;
  classId?: string;
  forceReset?: boolean;
  halvikMemberPlanType?: string;
  hcid?: string;
  isDeviceRegistered?: boolean;
  marketingBrand?: string;
  mbrUid?: string;
  /**
   * Null, missing and an empty list are all possible; `?? []` covers the first two and leaves the
   * third as it is.
   */
  memberContactDetails?: MemberContactDetail[] | null;
  memberName?: Person;
  pingCookie?: string;
  planCode?: string;
  planId?: string;
  questions?: Question[] | null;
  restrictionMessage?: string;
  restrictions?: string[];
  sourceSystem?: string;
  state2faEmailSender?: string;
  /** A value of `States`. The password login spells the field in capitals. */
  stateLob?: string;
  /**
   * The same information as `stateLob` under another key. Property names are case-sensitive, so a
   * reader that serves both logins has to look at both.
   */
  stateLOB?: string;
  /**
   * The advice is a plain string, so values beyond `SuggestedAction` also fit; "2ndFactor" is the
   * one that the enum names.
   */
  threatAssessment?: { suggestedAction?: string };
  yvuToken?: string;
  zelbronaMemberPlanType?: string;
}

export interface Person {
  firstName?: string;
  lastName?: string;
}

export interface SendOtpRequest {
  /**
   * Takes any text, so the compiler does not catch a subtype that is missing from
   * `ContactInfoSubType`.
   */
  subType: string;
  type: string;
  value: string;
}

export type EmulatableRoute = ServerRecord;
export type EmulatableRouteParam = ServerRecord;
export type MbrEmulationParameters = ServerRecord;
export type MbrEmulationRequest = ServerRecord;
export type MbrEmulationResponse = ServerRecord;

export interface AccountRecoveryNumber {
  number?: string;
  type?: string;
}

export interface UpdateAccountRecoveryNumberRequest {
  subType?: string;
  value?: string;
}

export interface UpdateEmailRequest {
  /**
   * Required, so each caller has to state a choice and cannot leave it out by oversight.
   */
  communicationOptIn: boolean;
  email: string;
  type: EmailType;
}

export interface MemberAddresses {
  alternate?: Address;
  home?: Address;
  mailing?: Address;
  pharmacy?: Address;
}

export interface ProviderInfo {
  address?: Address;
  lockedIn?: boolean;
  name?: string;
  phoneExtension?: string;
  phoneNumber?: string;
}

export interface GetProfileDetailsResponse {
  /**
   * The number's key is `phoneNumber` here but `number` in `AccountRecoveryNumber`, so the two
   * objects cannot stand in for each other.
   */
  accountRecoveryNumber?: { phoneNumber?: string; type?: string };
  addresses?: MemberAddresses;
  /**
   * Wrapped in an object, whereas the app's `MemberProfile` has a flat `email`; both levels may be
   * missing.
   */
  emailAddresses?: { primary?: string };
  firstName?: string;
  hcid?: string;
  lastName?: string;
  phoneNumbers?: { primary?: string };
  primaryCareProvider?: ProviderInfo;
  renewalDate?: string;
  tobaccoStatus?: boolean;
  under18?: boolean;
}

export type EmailIdCardAddressRequest = ServerRecord;
export type EmailIdCardResponse = ServerRecord;
export type LDAPModifyAttribute = ServerRecord;
export type LDAPModifyType = string;
export type SOAAddressRequestType = ServerRecord;
export type UpdateAddressRequest = ServerRecord;

/** The two sides of the card as base64 text. */
export interface IdCardResponse {
  /**
   * Either side may be missing here, but the app's `IdCards` requires both, so a mapping has to
   * decide what to do without one.
   */
  back?: string;
  front?: string;
}

/**
 * The import above only makes the name usable in this module; this line passes it on to importers.
 * Being type-only, it leaves nothing at run time.
 */
export type { DeviceFingerprint };
