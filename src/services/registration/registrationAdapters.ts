/*
 * Shapes registration and eligibility data for the two variants of the service. `toAccount` builds
 * the part of the body that both share, and the variant with a second factor adds recovery,
 * caregiver and cookie fields to it. Both eligibility adapters end in the same model, although the
 * server's answers differ in form.
 */
import type { EligibilityRequest, RegistrationData, RegistrationEligibility, ServerRecord } from "../../types";
import { MiddlewareTypes } from "../../types/middleware";
import { pick } from "../pick";
import { asText, ifRecords, pickFlags, pickTexts, requireRecord } from "../readers";
import { isSecondFactorRequired } from "../signIn/secondFactor";

const { ContactInfoSubType, ContactInfoType } = MiddlewareTypes;

function toAccount({ emailAddress, password, questions, username }: RegistrationData) {
  // A missing list of questions is sent as an empty one, and a missing answer stays undefined.
  const questionAnswers = (questions ?? []).map(({ answer, question }) => ({ answer: answer?.trim(), question }));
  return { email: emailAddress, password, questionAnswers, username };
}

export const RegistrationAdapter = {
  toDTO: toAccount,
};

export const PeloraRegistrationAdapter = {
  submitRegistration(model: RegistrationData) {
    const { accountRecovery, caregiverInformation, rememberDevice } = model;
    // Forms may hand over a caregiver object with nothing filled in, such as an empty address. The
    // first name decides whether it is sent.
    return {
      ...toAccount(model),
      accountRecovery: { number: accountRecovery.phoneNumber, type: accountRecovery.phoneType },
      caregiverInformation: caregiverInformation?.firstName ? caregiverInformation : undefined,
      saveCookie: rememberDevice,
    };
  },
};

export const RegistrationEligibilityAdapter = {
  toDTO(model: EligibilityRequest = {}) {
    // The consent comes after the spread, so a value in the model can't override it.
    return { ...model, acceptedTandC: true };
  },

  /** The member comes as JSON text inside the answer. */
  fromDTO({ data, email }: ServerRecord): RegistrationEligibility {
    // Missing `data` is parsed as an empty object; malformed text makes `JSON.parse` throw.
    const member = requireRecord(JSON.parse(asText(data) || "{}"));
    const { firstName = "", lastName = "" } = pickTexts(member.memberName, "firstName", "lastName");
    return {
      ...pickTexts(member, "hcid", "registrationType"),
      email: asText(email),
      firstName,
      lastName,
      multifactorRequired: false,
    };
  },
};

export const PeloraRegistrationEligibilityAdapter = {
  eligibilityToDTO(model: EligibilityRequest & ServerRecord = {}) {
    // Only the named fields leave the app, so an `email` in the model is dropped. The consent may
    // come first here because none of the picked names can overwrite it.
    return {
      acceptedTandC: true,
      ...pick(model, "pingCookie", "dateOfBirth", "deviceFingerprint", "endUserIPAddress", "firstName", "hcid"),
      ...pick(model, "lastName", "rid", "zipCode"),
    };
  },

  eligibilityFromDTO(member: ServerRecord): RegistrationEligibility {
    // Without a contact list this is undefined, and so are `email` and `twoFaContactInfo` below.
    // An EMAIL contact gets EMAIL as its `phoneType` whatever its subtype is; other contacts keep
    // theirs.
    const contacts = ifRecords(member.memberContactDetails, (dto) => pickTexts(dto, "subtype", "type", "value"));
    return {
      ...pickFlags(member, "caregiverRequired", "emailRequired"),
      ...pickTexts(member, "firstName", "hcid"),
      email: contacts?.find(({ type }) => type === ContactInfoType.EMAIL)?.value,
      multifactorRequired: isSecondFactorRequired(member),
      stateLobEmail: asText(member.state2faEmailSender) ?? "",
      twoFaContactInfo: contacts?.map(({ subtype, type, value }) => ({
        contact: value,
        contactType: type,
        phoneType: type === ContactInfoType.EMAIL ? ContactInfoSubType.EMAIL : subtype,
      })),
    };
  },
};
