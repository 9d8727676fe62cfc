/*
 * Lays a set of answers over an existing map of sample data, so that requests without an answer
 * gain one and others get a version suited to the walkthrough. The answers come from the
 * walkthrough modules, grouped by area such as sign-in, claims or chat, and this function ties
 * them to the requests. WalkthroughMockDataService calls it once the Medicaid data has loaded;
 * from then on callService finds the answers by endpoint and passes each one the body, the sample
 * data, the path parameters and the language.
 */
import * as requests from "../../network/endpoints";
import { findPharmacies } from "./fixtures/pharmacies";
import type { MockData } from "./MockData";
import * as billPay from "./walkthrough/billPay";
import { refreshChat, sendChat, startChat } from "./walkthrough/chat";
import { getMedicalProfiles, placeOrder, saveMedicalProfile } from "./walkthrough/checkout";
import { claimsSummary, getClaimDetails, householdClaims } from "./walkthrough/claims";
import {
  acceptTerms,
  optOut,
  placeMailOrder,
  placeRetailOrder,
  saveEnrollment,
  termsOfUse,
} from "./walkthrough/enrollments";
import { getIdCards } from "./walkthrough/idCards";
import { cancelOrder, orders, submitShipConsent } from "./walkthrough/orders";
import { addBankAccount, getPaymentAccounts } from "./walkthrough/paymentAccounts";
import { describePlace, suggestPlaces } from "./walkthrough/places";
import { saveEmail, savePreferences } from "./walkthrough/preferences";
import { prescriptions } from "./walkthrough/prescriptions";
import { getMemberProfile, saveAddress, saveRecoveryNumber } from "./walkthrough/profile";
import { getSecurityQuestions } from "./walkthrough/securityQuestions";
import * as signIn from "./walkthrough/signIn";
import { getSpecialtyAccounts, saveSpecialtyMethod, updateSpecialtyAccount } from "./walkthrough/specialtyAccounts";
import { getSpecialtyQuestions } from "./walkthrough/specialtyQuestions";
import { startUpContent } from "./walkthrough/startUp";
import { getDocument } from "./walkthrough/staticContent";

/** Fills what the sample data lacks to walk through every screen. */
export function addWalkthroughAnswers(mockData: MockData): MockData {
  // Each set call changes the map that was passed in and returns it, so the caller gets its own
  // map back, not a copy. An entry already there for a request is replaced, and the rest stay.
  // Answers of () => undefined still matter: callService turns them into "{}", whereas a request
  // with no entry makes it throw, as in "No sample answer for OTP". Constants are wrapped in a
  // function because callService calls whatever it finds; such an answer hands out the same object
  // each time, as signIn.member does for both LOGIN and EMULATE.
  return mockData
    .set(requests.ADD_MEDICAID_SPECIALTY_ACCOUNT, saveSpecialtyMethod)
    .set(requests.APP_INIT, () => startUpContent)
    .set(requests.CANCEL_ORDER, cancelOrder)
    .set(requests.CHECK_REGISTRATION_ELIGIBILITY_V2, signIn.checkEligibility)
    .set(requests.CREATE_BANK_ACCOUNT, addBankAccount)
    .set(requests.DRUG_OPT_OUT, optOut)
    .set(requests.EMULATE, () => signIn.member)
    .set(requests.FUP_IDENTIFY_MEMBER_2FA, signIn.identifyMember)
    .set(requests.FUP_OTP, () => undefined)
    .set(requests.FUP_RESET_TEMP_PASSWORD, () => undefined)
    .set(requests.FUP_VALIDATE_OTP, signIn.checkRecoveryCode)
    .set(requests.GET_ACCOUNT_BALANCE, billPay.getAccountBalance)
    .set(requests.GET_CLAIM_DETAILS, getClaimDetails)
    .set(requests.GET_CLAIMS, () => householdClaims)
    .set(requests.GET_CLAIMS_SUMMARY, () => claimsSummary)
    .set(requests.GET_ID_CARDS, getIdCards)
    .set(requests.GET_MEDICAL_PROFILES, getMedicalProfiles)
    .set(requests.GET_MEMBER_PROFILE, getMemberProfile)
    .set(requests.GET_PAYMENT_ACCOUNTS, getPaymentAccounts)
    .set(requests.GET_PAYMENT_HISTORY, () => billPay.paymentHistory)
    .set(requests.GET_PHARMACIES, findPharmacies)
    .set(requests.GET_ORDER_DETAIL, billPay.getOrderDetail)
    .set(requests.GET_ORDERS, () => orders)
    .set(requests.GET_PRESCRIPTIONS, () => prescriptions)
    .set(requests.GET_SECURITY_QUESTIONS_PROFILE, getSecurityQuestions)
    .set(requests.GET_SECURITY_QUESTIONS_REGISTRATION, getSecurityQuestions)
    .set(requests.GET_SPECIALTY_ACCOUNTS, getSpecialtyAccounts)
    .set(requests.GET_SPECIALTY_QUESTIONS, getSpecialtyQuestions)
    .set(requests.GET_STATIC_CONTENT, getDocument)
    .set(requests.GET_TOU_ACCEPTANCE, () => termsOfUse)
    .set(requests.GOOGLE_PLACES_AUTOCOMPLETE, suggestPlaces)
    .set(requests.GOOGLE_PLACES_DETAILS, describePlace)
    .set(requests.LOGIN, () => signIn.member)
    .set(requests.LOGIN_SECURITY_QUESTIONS, signIn.checkSecurityAnswer)
    .set(requests.MAKE_PBM_PAYMENT, billPay.makePbmPayment)
    .set(requests.MAKE_SPECIALTY_PAYMENT, billPay.makeSpecialtyPayment)
    .set(requests.MULTIFACTOR_LOGIN, signIn.signInMember)
    .set(requests.OTP, () => undefined)
    .set(requests.PELORA_OTP_LOGIN, () => undefined)
    .set(requests.PLACE_MAIL_ORDER, placeMailOrder)
    .set(requests.PLACE_ORDER, placeOrder)
    .set(requests.REFRESH_CHAT, refreshChat)
    .set(requests.PLACE_RETAIL_ORDER, placeRetailOrder)
    .set(requests.REGISTRATION_V2, signIn.register)
    .set(requests.SEND_CHAT, sendChat)
    .set(requests.START_CHAT, startChat)
    .set(requests.UPDATE_ACCOUNT_RECOVERY_NUMBER, saveRecoveryNumber)
    .set(requests.UPDATE_AUTO_PREFERENCES, saveEnrollment)
    .set(requests.UPDATE_EMAIL, saveEmail)
    .set(requests.SUBMIT_SHIP_CONSENT, submitShipConsent)
    .set(requests.UPDATE_MEDICAID_ADDRESS, saveAddress)
    .set(requests.UPDATE_MEDICAID_SPECIALTY_ACCOUNT, saveSpecialtyMethod)
    .set(requests.UPDATE_MEDICAL_PROFILE, saveMedicalProfile)
    .set(requests.UPDATE_MEMBER_PREFERENCES, savePreferences)
    .set(requests.UPDATE_SPECIALTY_ACCOUNT, updateSpecialtyAccount)
    .set(requests.UPDATE_TOU_ACCEPTANCE, acceptTerms)
    .set(requests.VALIDATE_OTP, signIn.checkRegistrationCode)
    .set(requests.VALIDATE_OTP_LOGIN, signIn.checkSignInCode)
    .set(requests.VALIDATE_USERNAME, signIn.checkUsername);
}
