import type { SecurityQuestion, TwoFactorAuthenticationContactInfo } from "../../types";
import { MiddlewareTypes } from "../../types/middleware";

const { ContactInfoSubType, ContactInfoType, SuggestedAction } = MiddlewareTypes;

export const isSecondFactorRequired = ({ threatAssessment }: Pick<MiddlewareTypes.LoginResponse, "threatAssessment">) =>
  threatAssessment?.suggestedAction === SuggestedAction.TWO_FACTOR;

/** Where a code can go. A contact that can take none keeps its address alone. */
export function readContact({
  subtype,
  type,
  value,
}: MiddlewareTypes.MemberContactDetail): TwoFactorAuthenticationContactInfo {
  if (type === ContactInfoType.EMAIL) return { contact: value, contactType: type, phoneType: ContactInfoSubType.EMAIL };
  const isPhone = subtype === ContactInfoSubType.TEXT || subtype === ContactInfoSubType.VOICE;
  return isPhone ? { contact: value, contactType: ContactInfoType.PHONE, phoneType: subtype } : { contact: value };
}

export const readQuestion = ({ id, text }: MiddlewareTypes.Question): SecurityQuestion => ({ id, question: text });
