import type { EligibilityRequest, RegistrationData, RegistrationEligibility, ServerRecord } from "../../types";
import { MiddlewareTypes } from "../../types/middleware";
import { pick } from "../pick";
import { isSecondFactorRequired } from "../signIn/secondFactor";

const { ContactInfoSubType, ContactInfoType } = MiddlewareTypes;

function toAccount({ emailAddress, password, questions, username }: RegistrationData) {
  const questionAnswers = (questions ?? []).map(({ answer, question }) => ({ answer: answer?.trim(), question }));
  return { email: emailAddress, password, questionAnswers, username };
}

export const RegistrationAdapter = {
  toDTO: toAccount,
};

export const PeloraRegistrationAdapter = {
  submitRegistration(model: RegistrationData) {
    const { accountRecovery, caregiverInformation, rememberDevice } = model;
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
    return { ...model, acceptedTandC: true };
  },

  /** The member comes as JSON text inside the answer. */
  fromDTO({ data, email }: { data?: string; email?: string }): RegistrationEligibility {
    const { hcid, memberName, registrationType } = JSON.parse(data || "{}");
    return {
      email,
      firstName: memberName ? memberName.firstName : "",
      hcid,
      lastName: memberName ? memberName.lastName : "",
      multifactorRequired: false,
      registrationType,
    };
  },
};

type EligibilityAnswer = Pick<RegistrationEligibility, "caregiverRequired" | "emailRequired" | "firstName" | "hcid"> &
  Pick<MiddlewareTypes.LoginResponse, "memberContactDetails" | "state2faEmailSender" | "threatAssessment">;

export const PeloraRegistrationEligibilityAdapter = {
  eligibilityToDTO(model: EligibilityRequest & ServerRecord = {}) {
    return {
      acceptedTandC: true,
      ...pick(model, "pingCookie", "dateOfBirth", "deviceFingerprint", "endUserIPAddress", "firstName", "hcid"),
      ...pick(model, "lastName", "rid", "zipCode"),
    };
  },

  eligibilityFromDTO(answer: EligibilityAnswer | null): RegistrationEligibility {
    const member = answer ?? {};
    const contacts = member.memberContactDetails;
    return {
      ...pick(member, "caregiverRequired", "emailRequired", "firstName", "hcid"),
      email: contacts?.find(({ type }) => type === ContactInfoType.EMAIL)?.value,
      multifactorRequired: isSecondFactorRequired(member),
      stateLobEmail: member.state2faEmailSender ?? "",
      twoFaContactInfo: contacts?.map(({ subtype, type, value }) => ({
        contact: value,
        contactType: type,
        phoneType: type === ContactInfoType.EMAIL ? ContactInfoSubType.EMAIL : subtype,
      })),
    };
  },
};
