/*
 * Turns the stored registration into an editable draft and decides when such a draft may be saved.
 * Both use the credential and question rules imported here.
 */
import { isPhoneNumberInvalid } from "../../../../app/shared/phoneNumbers";
import type { LabelTree } from "../../../../labels/types";
import type { AccountRecoveryNumber, RegistrationData } from "../../../../types";
import { areSecurityQuestionsValid, type QuestionAnswer, startPairs } from "../../credentials/answerRules";
import { areCredentialsValid, type Credentials, toCredentials } from "../../credentials/credentialRules";

/** What the edit step holds until it is saved. */
export interface RegistrationDraft {
  /** Absent when the registration has no number. */
  accountRecovery?: AccountRecoveryNumber;
  credentials: Credentials;
  /** Empty while the fields hold no valid, confirmed address. */
  emailAddress: string;
  securityQuestions: QuestionAnswer[];
}

/**
 * Leaves accountRecovery out when there is no phone number, which hides its fields and skips its
 * check. With no stored questions, the length 0 becomes undefined, so startPairs is not asked for
 * zero pairs.
 */
export function startDraft(registrationData: RegistrationData): RegistrationDraft {
  const { accountRecovery, emailAddress, questions } = registrationData;
  const { phoneNumber, phoneType } = accountRecovery;
  return {
    accountRecovery: phoneNumber ? { phoneNumber, phoneType } : undefined,
    credentials: toCredentials(registrationData),
    emailAddress,
    securityQuestions: startPairs(questions.length || undefined, questions),
  };
}

/**
 * A draft without accountRecovery passes the phone check; one whose number is missing is checked
 * as "".
 */
export const isDraftValid = (draft: RegistrationDraft, labels: LabelTree) =>
  areCredentialsValid(draft.credentials, labels) &&
  !(draft.accountRecovery && isPhoneNumberInvalid(draft.accountRecovery.phoneNumber ?? "")) &&
  draft.emailAddress !== "" &&
  areSecurityQuestionsValid(draft.securityQuestions, labels);
