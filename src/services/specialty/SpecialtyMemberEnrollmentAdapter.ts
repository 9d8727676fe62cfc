/*
 * Describes the enrollment form for the specialty pharmacy and turns it into the gateway's
 * request. The form's sections are mostly optional, while the request has a fixed shape, so gaps
 * are filled with empty texts and records.
 */
import type { Address, PersonInfo, ServerRecord } from "../../types";
import { pick } from "../pick";

interface Insurance {
  cardHolderInformation?: ServerRecord;
  insuranceCompanyName?: string;
  insuranceCompanyPhoneNumber?: string;
  selected?: boolean;
}

/** What the member filled in to join the specialty pharmacy. */
export interface SpecialtyMemberEnrollment {
  careTaker?: PersonInfo;
  chooseADay?: string;
  chooseATime?: string;
  dataEntryType?: string;
  /**
   * The one section that must be present: its name, email and medication texts are trimmed without
   * a check, so a missing one throws.
   */
  enrollmentDetails: {
    medicationDescription: string;
    memberEmail: string;
    memberName: string;
    prescriberName: string;
    prescriberPhone?: string;
  };
  insuranceInfo?: { medBTransplantFlag?: string; primaryInsurance?: Insurance; secondaryInsurance?: Insurance };
  /**
   * The section and the address inside it share a name, hence the double step when it is read.
   */
  patientAddress?: { patientAddress?: Address };
  patientInfo?: { patient?: { dateOfBirth?: string; lastName?: string; phoneNumber?: string } };
}

export const SpecialtyMemberEnrollmentAdapter = {
  toDto(enrollment: SpecialtyMemberEnrollment) {
    // The defaults replace undefined only; a null caretaker or insurance section would throw when
    // its fields are read.
    const { careTaker = {}, enrollmentDetails, insuranceInfo = {}, patientAddress, patientInfo } = enrollment;
    // The acknowledgements and `callMeAnytime` are sent as true whatever the form holds.
    // `memberName` and `prescriberName` go whole into `firstName`; the patient's last name comes
    // from `patientInfo` instead.
    return {
      acknowledge: true,
      callMeAnytime: true,
      careTaker: {
        emailAddress: careTaker.emailAddress ?? "",
        firstName: careTaker.firstName ?? "",
        lastName: careTaker.lastName ?? "",
        phoneNumber: careTaker.phoneNumber ?? "",
      },
      chooseADay: enrollment.chooseADay ?? "",
      chooseATime: enrollment.chooseATime ?? "",
      dataEntryType: enrollment.dataEntryType ?? "",
      insuranceInformation: {
        insuranceAcknowledgement: true,
        medBTransplantFlag: insuranceInfo.medBTransplantFlag ?? "",
        primaryInsurance: writeInsurance(insuranceInfo.primaryInsurance),
        secondaryInsurance: writeInsurance(insuranceInfo.secondaryInsurance),
      },
      medicationDescription: enrollmentDetails.medicationDescription.trim(),
      patientData: {
        patient: {
          ...pick(patientInfo?.patient ?? {}, "dateOfBirth", "lastName", "phoneNumber"),
          emailAddress: enrollmentDetails.memberEmail.trim(),
          firstName: enrollmentDetails.memberName.trim(),
        },
        patientAddress: pick(
          patientAddress?.patientAddress ?? {},
          "city",
          "state",
          "streetAddress1",
          "streetAddress2",
          "zipCode",
        ),
      },
      physicianDetails: {
        firstName: enrollmentDetails.prescriberName.trim(),
        phoneNumber: enrollmentDetails.prescriberPhone,
      },
    };
  },
};

/**
 * An insurance that wasn't filled in is still sent as a record, with an empty
 * `cardHolderInformation`. Only the three picked fields and the card holder go along.
 */
function writeInsurance({ cardHolderInformation = {}, ...insurance }: Insurance = {}) {
  return {
    ...pick(insurance, "insuranceCompanyName", "insuranceCompanyPhoneNumber", "selected"),
    cardHolderInformation,
  };
}
