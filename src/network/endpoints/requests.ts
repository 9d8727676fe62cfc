import type { CareCoordinator } from "../../app/state/AppState";
import type { PrescriptionOrderRequest } from "../../services/orders/MedicaidPrescriptionOrderAdapter";
import type { BillPayment } from "../../services/payments/billPay/bills";
import type { PaymentRequest } from "../../services/payments/PaymentAdapter";
import type { FindPharmaciesRequest } from "../../services/pharmacies/PharmacyService";
import type { GetCommPrefsResponse } from "../../services/preferences/commPrefs";
import type { SmsNumberChange } from "../../services/preferences/UpdateZuvSmsNumberService";
import type { SmsOptIn } from "../../services/preferences/UpdateZuvSmsPrefService";
import type { WrittenLanguageResponse } from "../../services/preferences/WrittenLanguagePreferenceService";
import type { AutoPreferencesChange } from "../../services/prescriptions/ManageAutoAdapter";
import type { PricedDrug } from "../../services/pricing/PriceAMedService";
import type { SpecialtyMemberEnrollment } from "../../services/specialty/SpecialtyMemberEnrollmentAdapter";
import type {
  AccountBalance,
  AccountInfo,
  AccountRecoveryNumber,
  Address,
  AddUpdateSpecialtyAccountRequest,
  AppData,
  BillPaymentConfirmation,
  BillPaymentMethods,
  BillPaySummary,
  CancelOrder,
  ChangePasswordRequest,
  ChatBotRequest,
  ChatBotResponse,
  ChatTurn,
  CompletedBillPayment,
  ComposeMessageDetails,
  DeviceRegistrationStatus,
  DrugAlternative,
  DrugDetailRequest,
  DrugOptions,
  DrugOptOutRequest,
  EligibilityRequest,
  FamilyAccessInformation,
  FindMyInfo2faResponse,
  FindPhysicianRequest,
  Folder,
  FupResetTempPassword,
  GetClaimsDetailsResponse,
  GetClaimsRequest,
  GetClaimsResponse,
  GetClaimsSummaryRequest,
  GetMemberInfoRequest,
  GetOrdersResponse,
  GetStorePickupDateAndTimeResponse,
  IdCards,
  Languages,
  LoginData,
  LoginSecurityQuestionsRequest,
  MailOrderRequest,
  MedicaidInboxType,
  MedicalProfile,
  MemberContext,
  MemberPreferences,
  MemberProfile,
  MessageDetails,
  MessageSummary,
  OrderDetailRequest,
  OrderDetailResponse,
  OtpRequest,
  OutgoingChatMessage,
  PaymentHistory,
  PaymentMethod,
  PharmacyInfo,
  PlaceCompletion,
  PlaceDetails,
  PlaceSuggestion,
  PowerAccountDetails,
  PowerAccountTransaction,
  PrescriberInfo,
  PrescriptionsResponse,
  PushRegistrationData,
  RecurringPaymentMethod,
  RegistrationData,
  RegistrationEligibility,
  RegistrationResponse,
  RetailOrderRequest,
  RetailPickupRequest,
  SecurityQuestion,
  ServerRecord,
  ShipConsentRequest,
  ShippingOptionsRequest,
  ShippingOptionsResponse,
  SpecialtyMemberLookUp,
  SpecialtyQuestion,
  SpecialtyQuestionsRequest,
  StaticContentElement,
  StatusPageIoResponse,
  TechSupportRequest,
  TermsOfUseAcceptance,
  UpdateEmailRequest,
  UpdateMedicalProfileRequest,
  UpdateMemberPreferencesRequest,
  UpdatePasswordRequest,
  UsernameValidationRequest,
  UsernameValidationResponse,
  ValidateAddressResponse,
  ValidateOtpRequest,
  ValidateSpecialtyOrderRequest,
  ValidateSpecialtyOrderResponse,
} from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import { catalogueRequest } from "./catalogueRequest";

export const ADD_ADDRESS = catalogueRequest<Address, void>("post", "ADD_ADDRESS");
export const APP_INIT = catalogueRequest<Languages, AppData>("get", "APP_INIT");
export const ARCHIVE_PRESCRIPTIONS = catalogueRequest("post", "ARCHIVE_PRESCRIPTIONS");
export const ASK_PELORA = catalogueRequest<ChatBotRequest, ChatBotResponse>("post", "ASK_PELORA", { isYvu: true });
export const BILL_PAY_CANCEL_AUTOPAY = catalogueRequest<BillPayment, void>("put", "BILL_PAY_CANCEL_AUTOPAY");
export const BILL_PAY_CANCEL_PAYMENT = catalogueRequest<{ bill: BillPaySummary }, void>(
  "post",
  "BILL_PAY_CANCEL_PAYMENT",
);
export const BILL_PAY_CREATE_PAYMENT_METHOD = catalogueRequest<PaymentMethod, void>(
  "put",
  "BILL_PAY_CREATE_PAYMENT_METHOD",
);
export const BILL_PAY_DELETE_PAYMENT_METHOD = catalogueRequest<PaymentMethod, void>(
  "put",
  "BILL_PAY_DELETE_PAYMENT_METHOD",
);
export const BILL_PAY_GET_AUTOPAY = catalogueRequest<undefined, RecurringPaymentMethod>("get", "BILL_PAY_GET_AUTOPAY");
export const BILL_PAY_GET_BILLS = catalogueRequest<undefined, BillPaySummary>("get", "BILL_PAY_GET_BILLS");
export const BILL_PAY_GET_PAYMENT_HISTORY = catalogueRequest<undefined, { completedPayments: CompletedBillPayment[] }>(
  "get",
  "BILL_PAY_GET_PAYMENT_HISTORY",
);
export const BILL_PAY_GET_PAYMENT_METHODS = catalogueRequest<undefined, BillPaymentMethods>(
  "get",
  "BILL_PAY_GET_PAYMENT_METHODS",
);
export const BILL_PAY_MAKE_PAYMENT = catalogueRequest<BillPayment, BillPaymentConfirmation>(
  "post",
  "BILL_PAY_MAKE_PAYMENT",
);
export const BILL_PAY_START_AUTOPAY = catalogueRequest<BillPayment, void>("put", "BILL_PAY_START_AUTOPAY");
export const BILL_PAY_UPDATE_AUTOPAY = catalogueRequest<BillPayment, void>("put", "BILL_PAY_UPDATE_AUTOPAY");
export const CANCEL_ORDER = catalogueRequest<CancelOrder, boolean>("post", "CANCEL_ORDER");
export const CHANGE_PASSWORD = catalogueRequest<ChangePasswordRequest, void>("post", "CHANGE_PASSWORD");
export const CHECK_REGISTRATION_ELIGIBILITY = catalogueRequest<EligibilityRequest, RegistrationEligibility>(
  "post",
  "CHECK_REGISTRATION_ELIGIBILITY",
);
export const CHECK_REGISTRATION_ELIGIBILITY_V2 = catalogueRequest("post", "CHECK_REGISTRATION_ELIGIBILITY_V2");
export const CLOSE_CHAT = catalogueRequest<undefined, ChatTurn>("post", "CLOSE_CHAT", { isYvu: true });
export const COMPOSE_MESSAGE = catalogueRequest("post", "COMPOSE_MESSAGE");
export const CREATE_BANK_ACCOUNT = catalogueRequest<PaymentMethod, void>("post", "CREATE_BANK_ACCOUNT");
export const CREATE_CREDIT_CARD = catalogueRequest<PaymentMethod, void>("post", "CREATE_CREDIT_CARD");
export const CREATE_DIGITAL_ACCOUNT = catalogueRequest<ServerRecord, ServerRecord>("post", "CREATE_DIGITAL_ACCOUNT");
export const DELETE_MED_REMINDER = catalogueRequest("post", "DELETE_MED_REMINDER");
export const DISCONNECT_CHAT = catalogueRequest("post", "DISCONNECT_CHAT");
export const DRUG_OPT_OUT = catalogueRequest<DrugOptOutRequest, void>("post", "DRUG_OPT_OUT");
export const EMAIL_ID_CARD = catalogueRequest<{ emailAddresses: string[] }, void>("post", "EMAIL_ID_CARD");
export const EMULATE = catalogueRequest<ServerRecord, MemberContext>("post", "EMULATE");
export const FIND_MY_INFO = catalogueRequest<ServerRecord, ServerRecord>("post", "FIND_MY_INFO");
export const FIND_PHYSICIAN = catalogueRequest<FindPhysicianRequest, PrescriberInfo[]>("post", "FIND_PHYSICIAN");
export const FUP_IDENTIFY_MEMBER = catalogueRequest<EligibilityRequest, FindMyInfo2faResponse>(
  "post",
  "FUP_IDENTIFY_MEMBER",
);
export const FUP_IDENTIFY_MEMBER_2FA = catalogueRequest<EligibilityRequest, FindMyInfo2faResponse>(
  "post",
  "FUP_IDENTIFY_MEMBER_2FA",
);
export const FUP_OTP = catalogueRequest<OtpRequest, void>("post", "FUP_OTP");
export const FUP_RESET_PASSWORD = catalogueRequest<string, void>("post", "FUP_RESET_PASSWORD");
export const FUP_RESET_PASSWORD_2FA = catalogueRequest<string, void>("post", "FUP_RESET_PASSWORD_2FA");
export const FUP_RESET_TEMP_PASSWORD = catalogueRequest<FupResetTempPassword, void>("post", "FUP_RESET_TEMP_PASSWORD");
export const FUP_RESET_TEMP_PASSWORD_2FA = catalogueRequest<FupResetTempPassword, void>(
  "post",
  "FUP_RESET_TEMP_PASSWORD_2FA",
);
export const FUP_VALIDATE_ANSWERS = catalogueRequest<SecurityQuestion, string>("post", "FUP_VALIDATE_ANSWERS");
export const FUP_VALIDATE_ANSWERS_2FA = catalogueRequest<SecurityQuestion, string>("post", "FUP_VALIDATE_ANSWERS_2FA");
export const FUP_VALIDATE_OTP = catalogueRequest<ValidateOtpRequest, { pingCookie?: string; username: string }>(
  "post",
  "FUP_VALIDATE_OTP",
);
export const GET_ACCOUNTS = catalogueRequest<undefined, ServerRecord[]>("get", "GET_ACCOUNTS");
export const GET_ACCOUNT_BALANCE = catalogueRequest<undefined, AccountBalance>("get", "GET_ACCOUNT_BALANCE");
export const GET_ACCOUNT_RECOVERY_NUMBER = catalogueRequest<undefined, AccountRecoveryNumber>(
  "get",
  "GET_ACCOUNT_RECOVERY_NUMBER",
);
export const GET_ADDRESSES = catalogueRequest<undefined, Address[]>("get", "GET_ADDRESSES");
export const GET_ALL_PRESCRIPTIONS = catalogueRequest("get", "GET_ALL_PRESCRIPTIONS");
export const GET_APP_STATUS = catalogueRequest<undefined, StatusPageIoResponse[]>("get", "GET_APP_STATUS");
export const GET_ARCHIVED_PRESCRIPTIONS = catalogueRequest("get", "GET_ARCHIVED_PRESCRIPTIONS");
export const GET_ATTACHMENT = catalogueRequest("post", "GET_ATTACHMENT");
export const GET_BABEL_SHEET = catalogueRequest<string, { bodyString?: string }>("get", "GET_BABEL_SHEET");
export const GET_CARE_COORDINATORS = catalogueRequest<string, CareCoordinator[]>("get", "GET_CARE_COORDINATORS");
export const GET_CATEGORIES = catalogueRequest("get", "GET_CATEGORIES");
export const GET_CHAT_HOURS = catalogueRequest<undefined, MiddlewareTypes.ChatDetail[]>("get", "GET_CHAT_HOURS", {
  isYvu: true,
});
export const GET_CLAIMS = catalogueRequest<GetClaimsRequest | undefined, GetClaimsResponse>("get", "GET_CLAIMS");
export const GET_CLAIMS_SUMMARY = catalogueRequest<GetClaimsSummaryRequest, GetClaimsResponse>(
  "get",
  "GET_CLAIMS_SUMMARY",
);
export const GET_CLAIM_DETAILS = catalogueRequest<string, GetClaimsDetailsResponse>("get", "GET_CLAIM_DETAILS");
export const GET_COMM_PREFS = catalogueRequest<undefined, GetCommPrefsResponse>("get", "GET_COMM_PREFS");
export const GET_DEFAULT_ADDRESS = catalogueRequest<undefined, Address | undefined>("get", "GET_DEFAULT_ADDRESS");
export const GET_DEFAULT_PHARMACY = catalogueRequest<undefined, PharmacyInfo>("get", "GET_DEFAULT_PHARMACY");
export const GET_DRUGS = catalogueRequest<{ drugName: string; selectedMember?: string }, ServerRecord[]>(
  "get",
  "GET_DRUGS",
);
export const GET_DRUG_ALTERNATIVES = catalogueRequest<DrugOptions, DrugAlternative[]>("get", "GET_DRUG_ALTERNATIVES");
export const GET_DRUG_DETAILS = catalogueRequest<DrugDetailRequest, PricedDrug[]>("get", "GET_DRUG_DETAILS");
export const GET_FAMILY_ACCESS_RIGHTS = catalogueRequest<string, FamilyAccessInformation>(
  "get",
  "GET_FAMILY_ACCESS_RIGHTS",
);
export const GET_ID_CARDS = catalogueRequest<undefined, IdCards>("get", "GET_ID_CARDS");
export const GET_ID_CARD_INFORMATION = catalogueRequest<undefined, ServerRecord[]>("get", "GET_ID_CARD_INFORMATION");
export const GET_MEDICAL_PROFILES = catalogueRequest<undefined, MedicalProfile[]>("get", "GET_MEDICAL_PROFILES");
export const GET_MED_REMINDERS = catalogueRequest("get", "GET_MED_REMINDERS");
export const GET_MEMBER_INFO = catalogueRequest<GetMemberInfoRequest | undefined, ServerRecord>(
  "get",
  "GET_MEMBER_INFO",
);
export const GET_MEMBER_PREFERENCES = catalogueRequest<undefined, MemberPreferences>("post", "GET_MEMBER_PREFERENCES");
export const GET_MEMBER_PROFILE = catalogueRequest<undefined, MemberProfile>("get", "GET_MEMBER_PROFILE");
export const GET_ORDERS = catalogueRequest<undefined, GetOrdersResponse>("get", "GET_ORDERS");
export const GET_ORDER_DETAIL = catalogueRequest<OrderDetailRequest, OrderDetailResponse>("post", "GET_ORDER_DETAIL");
export const GET_PAYMENT_ACCOUNTS = catalogueRequest<undefined, PaymentMethod[]>("get", "GET_PAYMENT_ACCOUNTS");
export const GET_PAYMENT_HISTORY = catalogueRequest<undefined, PaymentHistory[]>("get", "GET_PAYMENT_HISTORY");
export const GET_PHARMACIES = catalogueRequest<FindPharmaciesRequest, PharmacyInfo[]>("post", "GET_PHARMACIES");
export const GET_PLACES = catalogueRequest<string, PlaceCompletion[]>("get", "GET_PLACES");
export const GET_PRESCRIPTIONS = catalogueRequest<undefined, PrescriptionsResponse>("get", "GET_PRESCRIPTIONS");
export const GET_PRESCRIPTION_FILL_HISTORY = catalogueRequest("get", "GET_PRESCRIPTION_FILL_HISTORY");
export const GET_SECURITY_QUESTIONS_PROFILE = catalogueRequest<Languages, string[]>(
  "get",
  "GET_SECURITY_QUESTIONS_PROFILE",
);
export const GET_SECURITY_QUESTIONS_REGISTRATION = catalogueRequest<Languages, string[]>(
  "get",
  "GET_SECURITY_QUESTIONS_REGISTRATION",
);
export const GET_SHIPPING_OPTIONS = catalogueRequest<ShippingOptionsRequest, ShippingOptionsResponse>(
  "post",
  "GET_SHIPPING_OPTIONS",
);
export const GET_SPECIALTY_ACCOUNTS = catalogueRequest<undefined, AccountInfo[]>("get", "GET_SPECIALTY_ACCOUNTS");
export const GET_SPECIALTY_QUESTIONS = catalogueRequest<SpecialtyQuestionsRequest, SpecialtyQuestion[]>(
  "post",
  "GET_SPECIALTY_QUESTIONS",
);
export const GET_SPECIALTY_SHIPPING_OPTIONS = catalogueRequest<undefined, string[] | undefined>(
  "get",
  "GET_SPECIALTY_SHIPPING_OPTIONS",
);
export const GET_STATIC_CONTENT = catalogueRequest<
  { contentId: string; language: Languages; stateLob?: string },
  StaticContentElement[]
>("get", "GET_STATIC_CONTENT");
export const GET_TOU_ACCEPTANCE = catalogueRequest<undefined, TermsOfUseAcceptance>("get", "GET_TOU_ACCEPTANCE");
export const GET_WRITTEN_LANGUAGE = catalogueRequest<undefined, WrittenLanguageResponse>("get", "GET_WRITTEN_LANGUAGE");
export const GOOGLE_PLACES_AUTOCOMPLETE = catalogueRequest<string, PlaceSuggestion[] | undefined>(
  "get",
  "GOOGLE_PLACES_AUTOCOMPLETE",
);
export const GOOGLE_PLACES_DETAILS = catalogueRequest<string, PlaceDetails>("get", "GOOGLE_PLACES_DETAILS");
export const KEEP_ALIVE = catalogueRequest<undefined, void>("get", "KEEP_ALIVE");
export const LOGIN = catalogueRequest<LoginData, MemberContext>("post", "LOGIN");
export const LOGIN_SECURITY_QUESTIONS = catalogueRequest<LoginSecurityQuestionsRequest, MemberContext>(
  "post",
  "LOGIN_SECURITY_QUESTIONS",
);
export const LOGOUT = catalogueRequest<undefined, void>("post", "LOGOUT");
export const MAIL_ID_CARD = catalogueRequest<undefined, void>("post", "MAIL_ID_CARD", { isYvu: true });
export const MAKE_PBM_PAYMENT = catalogueRequest<PaymentRequest, void>("post", "MAKE_PBM_PAYMENT");
export const MAKE_SPECIALTY_PAYMENT = catalogueRequest<PaymentRequest, void>("post", "MAKE_SPECIALTY_PAYMENT");
export const MESSAGE_CENTER_STATUS = catalogueRequest<MedicaidInboxType | undefined, Folder>(
  "get",
  "MESSAGE_CENTER_STATUS",
  { isYvu: true },
);
export const MESSAGE_CENTER_SUBJECTS = catalogueRequest<undefined, { subjects: { id: string; name: string }[] }>(
  "get",
  "MESSAGE_CENTER_SUBJECTS",
  { isYvu: true },
);
export const MESSAGE_CENTER_SUMMARY = catalogueRequest<
  { inboxType?: MedicaidInboxType } | undefined,
  { messages: MessageSummary[]; unread?: number }
>("get", "MESSAGE_CENTER_SUMMARY");
export const MESSAGE_DETAILS = catalogueRequest<string, MessageDetails>("get", "MESSAGE_DETAILS");
export const MULTIFACTOR_LOGIN = catalogueRequest<LoginData, MemberContext>("post", "MULTIFACTOR_LOGIN");
export const MY_ACCESS_RIGHTS = catalogueRequest<undefined, FamilyAccessInformation>("get", "MY_ACCESS_RIGHTS");
export const NEW_MESSAGE = catalogueRequest<ComposeMessageDetails, void>("post", "NEW_MESSAGE", { isYvu: true });
export const NEW_REPLY = catalogueRequest<
  ComposeMessageDetails & { uid: string },
  MiddlewareTypes.ComposeMessageResponse
>("post", "NEW_REPLY", { isYvu: true });
export const OTP = catalogueRequest<OtpRequest & { memberUid?: string }, void>("post", "OTP");
export const OTP_LOGIN = catalogueRequest<OtpRequest, void>("post", "OTP_LOGIN");
export const PELORA_OTP_LOGIN = catalogueRequest<OtpRequest, void>("post", "PELORA_OTP_LOGIN");
export const PLACE_MAIL_ORDER = catalogueRequest<{ orders: MailOrderRequest[] }, { statusCode: number }>(
  "post",
  "PLACE_MAIL_ORDER",
);
export const PLACE_ORDER = catalogueRequest<PrescriptionOrderRequest, { bodyString?: string }>("post", "PLACE_ORDER");
export const PLACE_RETAIL_ORDER = catalogueRequest<RetailOrderRequest, { statusCode: number }>(
  "post",
  "PLACE_RETAIL_ORDER",
);
export const POST_INIT = catalogueRequest<{ language: Languages; stateId?: string | null }, AppData>(
  "get",
  "POST_INIT",
);
export const POWER_ACCOUNT_DETAIL_INFORMATION = catalogueRequest<undefined, PowerAccountDetails>(
  "get",
  "POWER_ACCOUNT_DETAIL_INFORMATION",
);
export const POWER_ACCOUNT_TRANSACTION_HISTORY = catalogueRequest<
  undefined,
  { transaction: PowerAccountTransaction[] }
>("get", "POWER_ACCOUNT_TRANSACTION_HISTORY");
export const PUSH_DEVICE_REGISTRATION = catalogueRequest<string, DeviceRegistrationStatus>(
  "get",
  "PUSH_DEVICE_REGISTRATION",
);
export const PUSH_REGISTRATION = catalogueRequest<PushRegistrationData, void>("post", "PUSH_REGISTRATION");
export const REFRESH_CHAT = catalogueRequest<MiddlewareTypes.RefreshConversationRequest, ChatTurn>(
  "post",
  "REFRESH_CHAT",
  { isYvu: true },
);
export const REGISTRATION = catalogueRequest<RegistrationData, RegistrationResponse | undefined>(
  "post",
  "REGISTRATION",
);
export const REGISTRATION_V2 = catalogueRequest<RegistrationData, RegistrationResponse | undefined>(
  "post",
  "REGISTRATION_V2",
);
export const REPLY_MESSAGE = catalogueRequest("put", "REPLY_MESSAGE");
export const RETAIL_PICKUP = catalogueRequest<RetailPickupRequest, GetStorePickupDateAndTimeResponse>(
  "post",
  "RETAIL_PICKUP",
);
export const SAVE_ATTACHMENT = catalogueRequest<{ base64EncodedFile: string }, string>("post", "SAVE_ATTACHMENT");
export const SEND_CHAT = catalogueRequest<{ messages: OutgoingChatMessage[] }, ChatTurn>("post", "SEND_CHAT", {
  isYvu: true,
});
export const SEND_CHAT_MESSAGE = catalogueRequest("post", "SEND_CHAT_MESSAGE");
export const SEND_CHAT_REQUEST = catalogueRequest("post", "SEND_CHAT_REQUEST");
export const SEND_CHAT_TRANSCRIPT = catalogueRequest("post", "SEND_CHAT_TRANSCRIPT");
export const SEND_TECH_SUPPORT_REQUEST = catalogueRequest<TechSupportRequest, void>(
  "post",
  "SEND_TECH_SUPPORT_REQUEST",
);
export const SETUP_MED_REMINDER = catalogueRequest("post", "SETUP_MED_REMINDER");
export const SET_DEFAULT_PHARMACY = catalogueRequest<PharmacyInfo, void>("post", "SET_DEFAULT_PHARMACY");
export const SPECIALTY_MEMBER_ENROLLMENT = catalogueRequest<SpecialtyMemberEnrollment, void>(
  "post",
  "SPECIALTY_MEMBER_ENROLLMENT",
);
export const SPECIALTY_MEMBER_LOOKUP = catalogueRequest<string, SpecialtyMemberLookUp>(
  "get",
  "SPECIALTY_MEMBER_LOOKUP",
);
export const SSO_OVNA = catalogueRequest<undefined, string>("get", "SSO_OVNA", { isYvu: true });
export const START_CHAT = catalogueRequest<Partial<MiddlewareTypes.StartChat>, ChatTurn>("post", "START_CHAT", {
  isYvu: true,
});
export const START_NEW_PRESCRIPTION = catalogueRequest("post", "START_NEW_PRESCRIPTION");
export const SUBMIT_SHIP_CONSENT = catalogueRequest<ShipConsentRequest, { statusCode: number }>(
  "post",
  "SUBMIT_SHIP_CONSENT",
);
export const UNARCHIVE_PRESCRIPTIONS = catalogueRequest("post", "UNARCHIVE_PRESCRIPTIONS");
export const UPDATE_ACCOUNT_RECOVERY_NUMBER = catalogueRequest<AccountRecoveryNumber, void>(
  "post",
  "UPDATE_ACCOUNT_RECOVERY_NUMBER",
);
export const UPDATE_ADDRESS = catalogueRequest<Address, void>("put", "UPDATE_ADDRESS");
export const UPDATE_AUTO_PREFERENCES = catalogueRequest<AutoPreferencesChange, { statusCode: number }>(
  "post",
  "UPDATE_AUTO_PREFERENCES",
);
export const UPDATE_CAREGIVER_ATTESTATION = catalogueRequest<ServerRecord, void>(
  "post",
  "UPDATE_CAREGIVER_ATTESTATION",
);
export const UPDATE_CREDIT_CARD = catalogueRequest<PaymentMethod, void>("put", "UPDATE_CREDIT_CARD");
export const UPDATE_EMAIL = catalogueRequest<UpdateEmailRequest, void>("post", "UPDATE_EMAIL");
export const UPDATE_FAMILY_ACCESS_RIGHTS = catalogueRequest<ServerRecord, void>("put", "UPDATE_FAMILY_ACCESS_RIGHTS");
export const UPDATE_MEDICAL_PROFILE = catalogueRequest<UpdateMedicalProfileRequest, void>(
  "put",
  "UPDATE_MEDICAL_PROFILE",
);
export const UPDATE_MED_REMINDER = catalogueRequest("post", "UPDATE_MED_REMINDER");
export const UPDATE_MED_REMINDER_STATUS = catalogueRequest("post", "UPDATE_MED_REMINDER_STATUS");
export const UPDATE_MEMBER_PREFERENCES = catalogueRequest<UpdateMemberPreferencesRequest, void>(
  "post",
  "UPDATE_MEMBER_PREFERENCES",
);
export const UPDATE_MESSAGE = catalogueRequest("put", "UPDATE_MESSAGE");
export const UPDATE_PASSWORD = catalogueRequest<UpdatePasswordRequest, void>("post", "UPDATE_PASSWORD");
export const UPDATE_SECURITY_QUESTIONS = catalogueRequest<SecurityQuestion[], void>(
  "post",
  "UPDATE_SECURITY_QUESTIONS",
);
export const UPDATE_SPECIALTY_ACCOUNT = catalogueRequest<AddUpdateSpecialtyAccountRequest, void>(
  "post",
  "UPDATE_SPECIALTY_ACCOUNT",
);
export const UPDATE_TOU_ACCEPTANCE = catalogueRequest<string, void>("put", "UPDATE_TOU_ACCEPTANCE");
export const UPDATE_TOU_REGISTRATION = catalogueRequest<ServerRecord, ServerRecord>("put", "UPDATE_TOU_REGISTRATION");
export const UPDATE_WRITTEN_LANGUAGE = catalogueRequest<ServerRecord, void>("post", "UPDATE_WRITTEN_LANGUAGE");
export const UPDATE_ZUV_SMS_NUMBER = catalogueRequest<SmsNumberChange, void>("post", "UPDATE_ZUV_SMS_NUMBER");
export const UPDATE_ZUV_SMS_PREF = catalogueRequest<SmsOptIn, void>("post", "UPDATE_ZUV_SMS_PREF", {
  key: "UPDATE_ZUV_SMS_NUMBER",
});
export const VALIDATE_ADDRESS = catalogueRequest<Address, ValidateAddressResponse>("post", "VALIDATE_ADDRESS");
export const VALIDATE_DIGITAL_ACCOUNT = catalogueRequest<ServerRecord, ServerRecord>(
  "post",
  "VALIDATE_DIGITAL_ACCOUNT",
);
export const VALIDATE_MEMBER_INFO = catalogueRequest<ServerRecord, ServerRecord>("post", "VALIDATE_MEMBER_INFO");
export const VALIDATE_OTP = catalogueRequest<ValidateOtpRequest, void>("post", "VALIDATE_OTP");
export const VALIDATE_OTP_LOGIN = catalogueRequest<ValidateOtpRequest, MemberContext>("post", "VALIDATE_OTP_LOGIN");
export const VALIDATE_SPECIALTY_ORDER = catalogueRequest<ValidateSpecialtyOrderRequest, ValidateSpecialtyOrderResponse>(
  "post",
  "VALIDATE_SPECIALTY_ORDER",
);
export const VALIDATE_USERNAME = catalogueRequest<
  UsernameValidationRequest,
  UsernameValidationResponse | { status?: number }
>("post", "VALIDATE_USERNAME");
export const VIEW_MESSAGE_DETAILS = catalogueRequest("get", "VIEW_MESSAGE_DETAILS");
export const VIEW_MESSAGE_SUMMARY = catalogueRequest("get", "VIEW_MESSAGE_SUMMARY");
