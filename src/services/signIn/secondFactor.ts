import type { SecurityQuestion, ServerRecord, TwoFactorAuthenticationContactInfo } from "../../types";
import { MiddlewareTypes } from "../../types/middleware";
import { asRecord, asText, required } from "../readers";

const { ContactInfoSubType, ContactInfoType, SuggestedAction } = MiddlewareTypes;

export const isSecondFactorRequired = ({ threatAssessment }: ServerRecord) =>
  asRecord(threatAssessment).suggestedAction === SuggestedAction.TWO_FACTOR;

/** Where a code can go. A contact that can take none keeps its address alone. */
export function readContact({ subtype, type, value }: ServerRecord): TwoFactorAuthenticationContactInfo {
  const contact = asText(value);
  if (type === ContactInfoType.EMAIL) return { contact, contactType: type, phoneType: ContactInfoSubType.EMAIL };
  const isPhone = subtype === ContactInfoSubType.TEXT || subtype === ContactInfoSubType.VOICE;
  return isPhone ? { contact, contactType: ContactInfoType.PHONE, phoneType: subtype } : { contact };
}

export const readQuestion = ({ id, text }: ServerRecord): SecurityQuestion => ({
  id: asText(id),
  question: asText(text),
});

/** The user name that a passed check reveals, without the gateway's mark. */
export const readUsername = ({ username }: ServerRecord): string => required(asText(username)).replace("~", "");
