/*
 * Builds the table that gives each known request a function for its answer. Three lists feed it:
 * requests answered with a fixture, requests answered with nothing, and requests whose answer
 * takes work. Fixtures are handed out by reference and not copied here, and resolveMockProvider
 * names the same arrays as the data that writes edit. A write such as ADD_ADDRESS, run on its
 * array, therefore shows up in the next GET_ADDRESSES. That link holds only while mutators change
 * the arrays in place and both modules point at the same export.
 */
import * as requests from "../../network/endpoints";
import { matchChatBotAction } from "../../types/matchChatBotAction";
import { environment } from "./environment";
import * as addresses from "./fixtures/addresses";
import * as billPay from "./fixtures/billPay";
import * as chat from "./fixtures/chat";
import * as claims from "./fixtures/claims";
import * as drugs from "./fixtures/drugs";
import * as medicalProfiles from "./fixtures/medicalProfiles";
import * as member from "./fixtures/member";
import * as orders from "./fixtures/orders";
import * as payments from "./fixtures/payments";
import * as pharmacies from "./fixtures/pharmacies";
import * as pharmacyClaims from "./fixtures/pharmacyClaims";
import * as placeOrder from "./fixtures/placeOrder";
import * as powerAccount from "./fixtures/powerAccount";
import * as preferences from "./fixtures/preferences";
import * as prescriptions from "./fixtures/prescriptions";
import * as retailPickup from "./fixtures/retailPickup";
import * as searches from "./fixtures/searches";
import * as securityQuestions from "./fixtures/securityQuestions";
import * as shippingOptions from "./fixtures/shippingOptions";
import * as signIn from "./fixtures/signIn";
import * as specialtyAccounts from "./fixtures/specialtyAccounts";
import * as specialtyQuestions from "./fixtures/specialtyQuestions";
import * as startUp from "./fixtures/startUp";
import * as staticContent from "./fixtures/staticContent";
import * as writtenLanguages from "./fixtures/writtenLanguages";
import { later } from "./later";
import type { AnswerFunction, MockData } from "./MockData";
import { addOrUpdateSpecialtyMockPaymentData } from "./mutators/addOrUpdateSpecialtyMockPaymentData";
import { addMockAddress, updateMockAddress } from "./mutators/addresses";
import { mockRefreshChat } from "./mutators/mockRefreshChat";
import { addMockPaymentData, updateMockCreditCard } from "./mutators/paymentAccounts";
import { updateMockCancelOrder } from "./mutators/updateMockCancelOrder";
import {
  createMockPayment,
  updateMockMedicalProfile,
  updateMockTermsOfUserAcceptance,
} from "./mutators/writesWithoutEffect";
import { MOCK_GET_PAYMENT_HISTORY } from "./resolveMockProvider";

/**
 * The answer to GET_TOU_ACCEPTANCE. The function behind UPDATE_TOU_ACCEPTANCE does nothing, so
 * consentStatus is still false when the terms are asked for again after an acceptance.
 */
const termsOfUse = { consentStatus: false };

/** Requests that always get the same document, in its current state. */
const documents: [requests.ServiceEndpoint, unknown][] = [
  [requests.APP_INIT, startUp.MOCK_APP_INIT],
  [requests.BILL_PAY_GET_AUTOPAY, billPay.MOCK_BILL_PAY_GET_AUTOPAY],
  [requests.BILL_PAY_GET_BILLS, billPay.MOCK_BILL_PAY_GET_BILLS],
  [requests.BILL_PAY_GET_PAYMENT_HISTORY, billPay.MOCK_BILL_PAY_GET_PAYMENT_HISTORY],
  [requests.BILL_PAY_GET_PAYMENT_METHODS, billPay.MOCK_BILL_PAY_GET_PAYMENT_METHODS],
  [requests.BILL_PAY_MAKE_PAYMENT, billPay.MOCK_BILL_PAY_MAKE_PAYMENT],
  [requests.CHANGE_PASSWORD, signIn.MOCK_CHANGE_PASSWORD],
  [requests.CHECK_REGISTRATION_ELIGIBILITY, signIn.MOCK_CHECK_REGISTRATION_ELIGIBILITY],
  [requests.CHECK_REGISTRATION_ELIGIBILITY_V2, signIn.MOCK_CHECK_REGISTRATION_ELIGIBILITY_V2],
  [requests.CLOSE_CHAT, chat.MOCK_CLOSE_CHAT],
  [requests.FIND_MY_INFO, signIn.MOCK_FIND_MY_INFO],
  [requests.FIND_PHYSICIAN, searches.MOCK_FIND_PHYSICIAN],
  [requests.FUP_IDENTIFY_MEMBER, signIn.MOCK_FUP_IDENTIFY_MEMBER],
  [requests.FUP_IDENTIFY_MEMBER_2FA, signIn.MOCK_FUP_IDENTIFY_MEMBER_2FA],
  [requests.FUP_VALIDATE_ANSWERS, signIn.MOCK_FUP_VALIDATE_ANSWERS],
  [requests.FUP_VALIDATE_ANSWERS_2FA, signIn.MOCK_FUP_VALIDATE_ANSWERS_2FA],
  [requests.GET_ACCOUNT_BALANCE, payments.MOCK_GET_ACCOUNT_BALANCE],
  [requests.GET_ACCOUNT_RECOVERY_NUMBER, signIn.MOCK_GET_ACCOUNT_RECOVERY_NUMBER],
  [requests.GET_ADDRESSES, addresses.MOCK_GET_ADDRESSES],
  [requests.GET_CARE_COORDINATORS, member.MOCK_GET_CARE_COORDINATORS],
  [requests.GET_CLAIMS, pharmacyClaims.MOCK_GET_CLAIMS],
  [requests.GET_CLAIMS_SUMMARY, claims.MOCK_GET_CLAIMS_SUMMARY],
  [requests.GET_CLAIM_DETAILS, claims.MOCK_GET_CLAIM_DETAILS],
  [requests.GET_COMM_PREFS, preferences.MOCK_GET_COMM_PREFS],
  [requests.GET_DEFAULT_PHARMACY, pharmacies.MOCK_GET_DEFAULT_PHARMACY],
  [requests.GET_DRUGS, drugs.MOCK_GET_DRUGS],
  [requests.GET_DRUG_ALTERNATIVES, drugs.MOCK_GET_DRUG_ALTERNATIVES],
  [requests.GET_DRUG_DETAILS, drugs.MOCK_GET_DRUG_DETAILS],
  [requests.GET_FAMILY_ACCESS_RIGHTS, member.MOCK_GET_FAMILY_ACCESS_RIGHTS],
  [requests.GET_ID_CARD_INFORMATION, member.MOCK_GET_ID_CARD_INFORMATION],
  [requests.GET_MEDICAL_PROFILES, medicalProfiles.MOCK_GET_MEDICAL_PROFILES],
  [requests.GET_MEMBER_INFO, member.MOCK_GET_MEMBER_INFO],
  [requests.GET_MEMBER_PREFERENCES, preferences.MOCK_GET_MEMBER_PREFERENCES],
  [requests.GET_MEMBER_PROFILE, member.MOCK_GET_MEMBER_PROFILE],
  [requests.GET_ORDERS, orders.MOCK_GET_ORDERS],
  [requests.GET_ORDER_DETAIL, orders.MOCK_GET_ORDER_DETAIL],
  [requests.GET_PAYMENT_ACCOUNTS, payments.MOCK_GET_PAYMENT_ACCOUNTS],
  [requests.GET_PAYMENT_HISTORY, MOCK_GET_PAYMENT_HISTORY],
  [requests.GET_PHARMACIES, pharmacies.MOCK_GET_PHARMACIES],
  [requests.GET_PLACES, searches.MOCK_GET_PLACES],
  [requests.GET_PRESCRIPTIONS, prescriptions.MOCK_GET_PRESCRIPTIONS],
  [requests.GET_SECURITY_QUESTIONS_PROFILE, securityQuestions.MOCK_GET_SECURITY_QUESTIONS_PROFILE],
  [requests.GET_SECURITY_QUESTIONS_REGISTRATION, securityQuestions.MOCK_GET_SECURITY_QUESTIONS_PROFILE],
  [requests.GET_SHIPPING_OPTIONS, shippingOptions.MOCK_GET_SHIPPING_OPTIONS],
  [requests.GET_SPECIALTY_ACCOUNTS, specialtyAccounts.MOCK_GET_SPECIALTY_ACCOUNTS],
  [requests.GET_SPECIALTY_QUESTIONS, specialtyQuestions.MOCK_GET_SPECIALTY_QUESTIONS],
  [requests.GET_SPECIALTY_SHIPPING_OPTIONS, shippingOptions.MOCK_GET_SHIPPING_OPTIONS],
  [requests.GET_STATIC_CONTENT, staticContent.MOCK_GET_STATIC_CONTENT],
  [requests.GET_TOU_ACCEPTANCE, termsOfUse],
  [requests.GET_WRITTEN_LANGUAGE, writtenLanguages.MOCK_GET_WRITTEN_LANGUAGE],
  [requests.KEEP_ALIVE, true],
  [requests.LOGIN, signIn.MOCK_LOGIN],
  [requests.MULTIFACTOR_LOGIN, signIn.MOCK_LOGIN],
  [requests.MY_ACCESS_RIGHTS, member.MOCK_MY_ACCESS_RIGHTS],
  [requests.PLACE_ORDER, placeOrder.MOCK_PLACE_ORDER],
  [requests.POST_INIT, startUp.MOCK_POST_INIT],
  [requests.POWER_ACCOUNT_DETAIL_INFORMATION, powerAccount.MOCK_POWER_ACCOUNT_DETAIL_INFORMATION],
  [requests.POWER_ACCOUNT_TRANSACTION_HISTORY, powerAccount.MOCK_POWER_ACCOUNT_TRANSACTION_HISTORY],
  [requests.PUSH_DEVICE_REGISTRATION, signIn.MOCK_PUSH_DEVICE_REGISTRATION],
  [requests.REGISTRATION_V2, signIn.MOCK_LOGIN],
  [requests.RETAIL_PICKUP, retailPickup.MOCK_RETAIL_PICKUP],
  [requests.SEND_CHAT, chat.MOCK_SEND_CHAT],
  [requests.SET_DEFAULT_PHARMACY, pharmacies.MOCK_SET_DEFAULT_PHARMACY],
  [requests.SPECIALTY_MEMBER_LOOKUP, specialtyQuestions.MOCK_SPECIALTY_MEMBER_LOOKUP],
  [requests.START_CHAT, chat.MOCK_START_CHAT],
  [requests.UPDATE_MEMBER_PREFERENCES, preferences.MOCK_UPDATE_MEMBER_PREFERENCES],
  [requests.VALIDATE_ADDRESS, addresses.MOCK_VALIDATE_ADDRESS],
  [requests.VALIDATE_DIGITAL_ACCOUNT, signIn.MOCK_VALIDATE_DIGITAL_ACCOUNT],
  [requests.VALIDATE_MEMBER_INFO, signIn.MOCK_VALIDATE_MEMBER_INFO],
  [requests.VALIDATE_OTP_LOGIN, signIn.MOCK_LOGIN],
  [requests.VALIDATE_SPECIALTY_ORDER, specialtyQuestions.MOCK_VALIDATE_SPECIALTY_ORDER],
];

/** Requests that succeed with an empty record. */
const acknowledged: requests.ServiceEndpoint[] = [
  requests.BILL_PAY_CANCEL_AUTOPAY,
  requests.BILL_PAY_CANCEL_PAYMENT,
  requests.BILL_PAY_CREATE_PAYMENT_METHOD,
  requests.BILL_PAY_DELETE_PAYMENT_METHOD,
  requests.BILL_PAY_START_AUTOPAY,
  requests.BILL_PAY_UPDATE_AUTOPAY,
  requests.CREATE_BANK_ACCOUNT,
  requests.CREATE_DIGITAL_ACCOUNT,
  requests.DRUG_OPT_OUT,
  requests.EMAIL_ID_CARD,
  requests.FUP_RESET_PASSWORD,
  requests.FUP_RESET_PASSWORD_2FA,
  requests.LOGOUT,
  requests.MAIL_ID_CARD,
  requests.MESSAGE_CENTER_STATUS,
  requests.PLACE_MAIL_ORDER,
  requests.PLACE_RETAIL_ORDER,
  requests.PUSH_REGISTRATION,
  requests.REGISTRATION,
  requests.SPECIALTY_MEMBER_ENROLLMENT,
  requests.SUBMIT_SHIP_CONSENT,
  requests.UPDATE_ACCOUNT_RECOVERY_NUMBER,
  requests.UPDATE_AUTO_PREFERENCES,
  requests.UPDATE_EMAIL,
  requests.UPDATE_FAMILY_ACCESS_RIGHTS,
  requests.UPDATE_ZUV_SMS_NUMBER,
  requests.UPDATE_PASSWORD,
  requests.UPDATE_SECURITY_QUESTIONS,
  requests.UPDATE_TOU_REGISTRATION,
  requests.UPDATE_WRITTEN_LANGUAGE,
  requests.VALIDATE_USERNAME,
];

/**
 * Requests whose answer is worked out on each call. A mutator takes the request body as text and,
 * if it edits data, the array that resolveMockProvider holds for the same endpoint; a new one
 * needs an entry there too, or its edits go to an empty array. ASK_PELORA reads an empty body as
 * {}, because JSON.parse fails on empty text. GET_CHAT_HOURS waits from 1000 to just under 2000
 * milliseconds: a draw of 0.25 gives 1250. GET_ID_CARDS loads its fixture module when it is asked
 * for, not together with the imports above.
 */
const functions: [requests.ServiceEndpoint, AnswerFunction][] = [
  [requests.ADD_ADDRESS, addMockAddress],
  [requests.ASK_PELORA, (body) => matchChatBotAction(JSON.parse(body || "{}"))],
  [requests.CANCEL_ORDER, updateMockCancelOrder],
  [requests.CREATE_CREDIT_CARD, addMockPaymentData],
  [requests.GET_CHAT_HOURS, () => later(1000 + 1000 * environment.random(), () => chat.MOCK_GET_CHAT_HOURS)],
  [requests.GET_ID_CARDS, async () => ({ rawFileContent: (await import("./fixtures/idCards")).front })],
  [requests.MAKE_PBM_PAYMENT, createMockPayment],
  [requests.MAKE_SPECIALTY_PAYMENT, createMockPayment],
  [requests.REFRESH_CHAT, mockRefreshChat],
  [requests.UPDATE_ADDRESS, updateMockAddress],
  [requests.UPDATE_CREDIT_CARD, updateMockCreditCard],
  [requests.UPDATE_MEDICAL_PROFILE, updateMockMedicalProfile],
  [requests.UPDATE_SPECIALTY_ACCOUNT, addOrUpdateSpecialtyMockPaymentData],
  [requests.UPDATE_TOU_ACCEPTANCE, updateMockTermsOfUserAcceptance],
];

/**
 * Returns a new Map on each call, so a caller can replace or add answers, as getMedicaidMockData
 * does, without changing another caller's table. Only the table is new: the documents behind it
 * are the modules' own objects, and an edit made through one table is seen through the others. A
 * request in none of the three lists has no entry, and get gives undefined for it.
 */
export function getDefaultMockData(): MockData {
  // The lists are applied in the order functions, documents, acknowledged, and set replaces an
  // earlier entry without complaint. Keep each endpoint in one list: a mutator whose endpoint also
  // stood in documents would never run.
  const mockData: MockData = new Map(functions);
  // The function closes over the document itself and returns that same object each time, so edits
  // made in place since the last request are included. Plain values work as well, such as true for
  // KEEP_ALIVE.
  for (const [request, document] of documents) mockData.set(request, () => document);
  // The entry is a function that returns undefined, so the request counts as known, unlike one
  // that is left out. Mutators without a return value give undefined too, so both kinds of write
  // look alike to whoever runs the answer.
  for (const request of acknowledged) mockData.set(request, () => undefined);
  return mockData;
}
