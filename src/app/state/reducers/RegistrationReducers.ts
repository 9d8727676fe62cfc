/*
 * Gathers what a member enters during registration under the single key `registrationData`. Each
 * setter copies that record and replaces one part, so the steps can run in any order, except that
 * a new eligibility answer also overwrites the e-mail address.
 */
import type { CaregiverInformation, RegistrationEligibility } from "../../../types";
import { type AppState, getInitialAppState } from "../AppState";
import { replaceIn } from "./Reducer";

/**
 * The address of the answer itself wins, then the first contact of type "EMAIL". An empty contact
 * there ends in an empty string; later ones are not tried.
 */
const emailOf = ({ email, twoFaContactInfo }: RegistrationEligibility) =>
  email || twoFaContactInfo?.find(({ contactType }) => contactType === "EMAIL")?.contact || "";

/**
 * Merges into the caregiver's data, so setting the type alone keeps the fields entered before.
 */
const changeCaregiver = ({ registrationData }: AppState, change: Partial<CaregiverInformation>) => ({
  registrationData: {
    ...registrationData,
    caregiverInformation: { ...registrationData.caregiverInformation, ...change },
  },
});

export const RegistrationReducers = {
  // Takes the data from a newly requested initial state, which drops the password and the security
  // answers too.
  clearRegistrationData: (_state: AppState) => ({ registrationData: getInitialAppState().registrationData }),

  /** `wasSetEarly` tells that the number was entered to receive a one-time code. */
  setAccountRecoveryNumber: (
    { registrationData }: AppState,
    phoneNumber: string,
    phoneType: string,
    wasSetEarly = false,
  ) => ({ registrationData: { ...registrationData, accountRecovery: { phoneNumber, phoneType, wasSetEarly } } }),

  setCaregiver: changeCaregiver,
  setCaregiverType: (state: AppState, type: string) => changeCaregiver(state, { type }),
  setDateOfBirth: replaceIn("registrationData", "dateOfBirth"),
  setEmail: replaceIn("registrationData", "emailAddress"),
  setPassword: replaceIn("registrationData", "password"),

  /** Takes the member's e-mail address from the answer too, and forgets an older one when it holds none. */
  setRegistrationEligibility: ({ registrationData }: AppState, eligibility: RegistrationEligibility) => ({
    registrationData: { ...registrationData, eligibility, emailAddress: emailOf(eligibility) },
  }),

  setRememberDevice: replaceIn("registrationData", "rememberDevice"),
  setSecurityQuestions: replaceIn("registrationData", "questions"),
  setUsername: replaceIn("registrationData", "username"),
};
