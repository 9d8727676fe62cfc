import type { DeviceFingerprint } from "./deviceFingerprint";
import type { ServerRecord } from "./ServerRecord";

export interface SecurityQuestion {
  answer?: string;
  id?: string;
  question?: string;
}

/** Where a one-time code can go. */
export interface TwoFactorAuthenticationContactInfo {
  contact?: string;
  /** "EMAIL" or "PHONE" */
  contactType?: string;
  /** "EMAIL", "TEXT" or "VOICE" */
  phoneType?: string;
}

export interface AccountRecoveryNumber {
  phoneNumber?: string;
  phoneType?: string;
}

/** Name and password of the signed-in user; kept in memory only and never logged. */
export interface UserData {
  password: string;
  planInfo: unknown;
  userName: string;
}

/** What the member has entered so far in "forgot user name or password". */
export interface FupData {
  firstName: string;
  lastName: string;
  question: SecurityQuestion;
  username: string;
  [field: string]: unknown;
}

export interface RegistrationEligibility {
  caregiverRequired?: boolean;
  email?: string;
  emailRequired?: boolean;
  firstName?: string;
  hcid?: string;
  lastName?: string;
  multifactorRequired?: boolean;
  registrationType?: string;
  stateLobEmail?: string;
  twoFaContactInfo?: TwoFactorAuthenticationContactInfo[];
}

/** What the member has entered so far in registration. */
export interface RegistrationData {
  accountRecovery: AccountRecoveryNumber & { wasSetEarly: boolean };
  caregiverInformation: CaregiverInformation;
  dateOfBirth: string;
  eligibility: RegistrationEligibility;
  emailAddress: string;
  password: string;
  questions: SecurityQuestion[];
  rememberDevice?: boolean;
  username: string;
}

export interface CaregiverInformation {
  address: ServerRecord;
  firstName?: string;
  lastName?: string;
  type?: string;
  [field: string]: unknown;
}

export interface LoginData {
  deviceFingerprint?: DeviceFingerprint;
  deviceToken?: string;
  endUserIPAddress?: string;
  password: string;
  /** The remembered-device value. */
  pingCookie?: string | null;
  rememberDevice?: boolean;
  username: string;
}

export interface LoginSecurityQuestionsRequest {
  answer: string;
  deviceFingerprint?: DeviceFingerprint;
  endUserIPAddress?: string;
  password?: string;
  questionId?: string;
  saveCookie?: boolean;
  username?: string;
}

export interface OtpRequest {
  /** "EMAIL", "TEXT" or "VOICE" */
  subType: string;
  /** "EMAIL" or "PHONE" */
  type: string;
  /** The e-mail address or phone number. */
  value: string;
}

export interface ValidateOtpRequest {
  answer?: string;
  deviceFingerprint?: DeviceFingerprint | ServerRecord;
  endUserIPAddress?: string;
  memberUid?: string;
  passcode: string;
  password?: string;
  pingCookie?: string | null;
  questionId?: string;
  saveCookie?: boolean;
  username?: string;
  zuvsmc?: string;
}

export interface FupResetTempPassword {
  newPassword: string;
  tempPassword: string;
  username: string;
}

export type FindMyInfoRequest = EligibilityRequest;
export type FindMyInfoResponse = ServerRecord;

export interface FindMyInfo2faResponse {
  memberContacts: TwoFactorAuthenticationContactInfo[];
  multiFactorRequired: boolean;
  questions: SecurityQuestion[];
  stateLOBEmail: string;
}

export interface UsernameValidationRequest {
  username: string;
}

/** Free user names to choose from; empty when the name is free itself. */
export type UsernameValidationResponse = string[];

export interface UpdatePasswordRequest {
  newPassword: string;
  oldPassword: string;
}

export interface UpdateEmailRequest {
  communicationOptIn: boolean;
  email: string;
  type: string;
}

export interface MemberTOUStatus {
  consentStatus?: boolean;
  memberUid: string;
}

export interface TermsOfUseAcceptance {
  consentStatus?: boolean;
}

export type UpdateTouRegistrationRequest = ServerRecord;
export type ChangePasswordRequest = ServerRecord;
export type ChangePasswordResponse = ServerRecord;
export type ClientCreateDigitalAccountRequest = ServerRecord;
export type ValidateDigtialAccountRequest = ServerRecord;
export type ValidateDigitalAccountResponse = ServerRecord;

export interface EligibilityRequest {
  dateOfBirth?: string;
  firstName?: string;
  hcid?: string;
  lastName?: string;
  pingCookie?: string | null;
  rid?: string;
  zipCode?: string;
}

export interface RegistrationResponse {
  /** The remembered-device value. */
  pingCookie?: string;
}
