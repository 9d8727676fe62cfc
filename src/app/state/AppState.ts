import {
  type AccountInfo,
  AccountTypes,
  type Address,
  AddressType,
  type ChatMessage,
  type ConversationMetadata,
  ConversationSourceType,
  ConversationStateType,
  type FamilyAccessInformation,
  type FolderName,
  type FupData,
  type GeolocationPosition,
  type IdCards,
  initialCart,
  Languages,
  type MedicaidInboxType,
  type MedicalProfile,
  type MemberContext,
  MemberPreferences,
  type MemberProfile,
  type MemberTOUStatus,
  type MessageSummary,
  type OrderInfo,
  type PayAccountBalanceCart,
  type PaymentMethod,
  type PharmacyInfo,
  type PrescriberInfo,
  type PrescriptionCart,
  type PrescriptionInfo,
  type RegistrationData,
  type TwoFactorAuthenticationContactInfo,
  type UserData,
} from "../../types";
import { deepClone } from "../shared/merge";

/** Whether the member may use the message center, and which contact details are missing first. */
export enum MessageCenterAccessStatus {
  CAN_ACCESS = "CAN_ACCESS",
  NEEDS_EMAIL = "NEEDS_EMAIL",
  NEEDS_EMAIL_OR_TEXT = "NEEDS_EMAIL_OR_TEXT",
}

/** Where a push notification asks to go. */
export enum PushRedirects {
  RENEWAL_BENEFITS = "RenewalBenefits",
}

/** Where a quick action of the home screen asks to go. */
export enum QuickActionRedirects {
  ID_CARD = "IdCard",
  RENEWAL_BENEFITS = "RenewalBenefits",
}

export interface Conversation {
  /** Oldest first. */
  chatHistory: ChatMessage[];
  inputDisabled: boolean;
  isTyping: boolean;
}

export interface ChatState {
  bot: Conversation & { isVisible: boolean };
  live: Conversation & { metaData: ConversationMetadata; unreadMessages: number };
}

export interface CareCoordinator {
  email?: string;
  firstName?: string;
  isPrimary?: boolean;
  lastName?: string;
  phoneNumber?: string;
}

export type MessageFolder = `${FolderName | MedicaidInboxType}`;

export interface MessageCenter extends Partial<Record<MessageFolder, MessageSummary[]>> {
  accessStatus: MessageCenterAccessStatus;
  /** Null until first counted. */
  unread: number | null;
}

/** What the member has entered in the step that asks for a one-time code. */
export interface TwoFactorAuthenticationData {
  contactInfo: TwoFactorAuthenticationContactInfo[];
  memberUid?: string;
  password?: string;
  selectedContactInfo?: TwoFactorAuthenticationContactInfo;
  username?: string;
}

/**
 * All member data that screens share, in memory only. It changes through `appStateActions`.
 * Optional keys have no value until something sets them. `LogoutReducers` names what outlives a logout.
 */
export interface AppState {
  /** What the member can refill or renew now. */
  actionablePrescriptions: PrescriptionInfo[];
  /**
   * Absent until both lists of prescriptions are here. An order makes it false until they have been read again: what they
   * offer may be on its way already.
   */
  arePrescriptionsLoaded?: boolean;
  billPay: { cancelPayments: object; canceledPayments?: unknown; tempPaymentMethods: PaymentMethod[] };
  careCoordinatorInfo: CareCoordinator;
  chat: ChatState;
  currentPosition?: GeolocationPosition;
  defaultAddress?: Address;
  defaultPharmacy: PharmacyInfo;
  filteredPharmacies: PharmacyInfo[];
  fupData: FupData;
  /** The start-up content has arrived. */
  hasCompletedAppInit: boolean;
  hasMemberSpecificMessageDisplayed: boolean;
  idCards: IdCards[];
  isBiometricLogin: boolean;
  /** The device position has been asked for, successfully or not. */
  isCurrentLocationRequested?: boolean;
  /** An associate views the app as a member; the request pipeline then refuses writes. */
  isEmulation?: boolean;
  isLoggedIn: boolean;
  isRapidRefillViewed: boolean;
  /** The automatic flow in progress enrols renewals (true) or refills (false). */
  isRenew?: boolean;
  isScreenReaderEnabled: boolean;
  /** The cart of the automatic refill and renewal flows. */
  manageAutoCart: PrescriptionCart;
  manageAutoEnrollmentData?: { selectedMedicalProfile?: MedicalProfile };
  medicalProfiles: MedicalProfile[];
  memberAddresses: Address[];
  memberContext: MemberContext;
  memberPreferences: MemberPreferences;
  memberProfile: MemberProfile;
  membersTOUStatus: MemberTOUStatus[];
  messageCenter: MessageCenter;
  myFamilyAccessRights?: FamilyAccessInformation;
  nonActionablePrescriptions: PrescriptionInfo[];
  /** The `uniqueRxId` of the prescription whose saving opportunity the member last opted out of. */
  optedOutPrescriptionId: string;
  payAccountBalanceCart: PayAccountBalanceCart;
  pbmAccountBalance: number;
  pbmAccounts?: AccountInfo[];
  pharmacies: PharmacyInfo[];
  prescribers?: PrescriberInfo[];
  prescriptionCart: PrescriptionCart;
  priceAMed: { pharmacies: PharmacyInfo[] };
  processedPrescription?: PrescriptionInfo;
  pushRedirect?: PushRedirects;
  quickActionRedirect?: QuickActionRedirects;
  registrationData: RegistrationData;
  /** The prescription whose saving opportunity is being handled, with its approving prescriber once chosen. */
  savingOpportunityPrescription?: PrescriptionInfo | null;
  selectedAddress: Address;
  selectedLanguage: Languages;
  selectedOrder?: OrderInfo;
  selectedPaymentMethod: PaymentMethod | null;
  selectedPharmacy: PharmacyInfo;
  selectedRetailPrescription?: PrescriptionInfo;
  selectedSpecialtyPaymentMethod: PaymentMethod | null;
  specialtyAccountBalance: number;
  specialtyAccounts?: AccountInfo[];
  totalAccountBalance?: number | string;
  twoFactorAuthenticationData: TwoFactorAuthenticationData;
  userData: UserData;
}

/** A fresh tree; nothing in it is shared with another one. */
export const getInitialAppState = (language = Languages.EN): AppState => ({
  actionablePrescriptions: [],
  billPay: { tempPaymentMethods: [], cancelPayments: {} },
  careCoordinatorInfo: {},
  chat: {
    bot: { chatHistory: [], inputDisabled: false, isTyping: false, isVisible: true },
    live: {
      chatHistory: [],
      inputDisabled: false,
      isTyping: false,
      metaData: {
        agentName: "",
        conversationId: "",
        conversationState: ConversationStateType.CLOSE,
        conversationTopic: null,
        isAgentTyping: false,
        nextPosition: null,
        targetedSrc: ConversationSourceType.PREAGENT,
      },
      unreadMessages: 0,
    },
  },
  defaultPharmacy: {},
  filteredPharmacies: [],
  fupData: { firstName: "", lastName: "", username: "", question: { question: "string", answer: "", id: "" } },
  hasCompletedAppInit: false,
  hasMemberSpecificMessageDisplayed: false,
  idCards: [],
  isBiometricLogin: false,
  isLoggedIn: false,
  isRapidRefillViewed: false,
  isScreenReaderEnabled: false,
  manageAutoCart: deepClone(initialCart),
  medicalProfiles: [],
  memberAddresses: [],
  memberContext: { memberInfo: { firstName: "" } },
  memberPreferences: new MemberPreferences([]),
  memberProfile: { primaryProviderInfo: { address: null, name: "", phoneNumber: "", lockedIn: false } },
  membersTOUStatus: [],
  messageCenter: {
    archived: [],
    accessStatus: MessageCenterAccessStatus.CAN_ACCESS,
    inbox: [],
    sent: [],
    unread: null,
  },
  nonActionablePrescriptions: [],
  optedOutPrescriptionId: "",
  payAccountBalanceCart: {
    amountDue: 0,
    paymentAmount: 0,
    selectedPbmPaymentMethod: null,
    selectedSpecialtyAccount: {
      accountBalance: "0",
      accountBalancePaymentInfo: { achAuthorizationRequired: false, recentPayment: false, recentPaymentAmount: "0" },
      accountHolder: {
        address: {
          addressType: AddressType.HOME_ADDRESS,
          city: "",
          county: "",
          id: "",
          isDefaultAddress: false,
          latitude: 0,
          longitude: 0,
          state: "",
          storeName: "",
          streetAddress1: "",
          streetAddress2: "",
          zipCode: "",
          zipCodeSuffix: "",
        },
        dob: "",
        emailAddress: "",
        firstName: "",
        lastName: "",
        middleInitial: "",
        middleName: "",
        participantId: 0,
        phoneExtension: "",
        phoneNumber: "",
      },
      accountId: "",
      accountType: AccountTypes.CREDIT,
      isFlexSpendingAccount: false,
      lastPaymentAmount: "",
      memberUid: "",
      paymentMethods: [],
    },
    selectedSpecialtyPaymentMethod: null,
  },
  pbmAccountBalance: 0,
  pharmacies: [],
  prescriptionCart: deepClone(initialCart),
  priceAMed: { pharmacies: [] },
  registrationData: {
    accountRecovery: { wasSetEarly: false },
    caregiverInformation: { address: {} },
    dateOfBirth: "",
    eligibility: {},
    emailAddress: "",
    password: "",
    questions: [],
    username: "",
  },
  selectedAddress: {
    addressType: null,
    city: "",
    id: "",
    isDefaultAddress: null,
    state: "",
    streetAddress1: "",
    zipCode: "",
  },
  selectedLanguage: language,
  selectedPaymentMethod: { accountName: "", isDefaultMethod: false, paymentType: null },
  selectedPharmacy: {},
  selectedSpecialtyPaymentMethod: null,
  specialtyAccountBalance: 0,
  twoFactorAuthenticationData: { contactInfo: [] },
  userData: { userName: "", password: "", planInfo: null },
});
