import type { AppState } from "./AppState";
import { AccessibilityReducers } from "./reducers/AccessibilityReducers";
import { AccessRightsReducers } from "./reducers/AccessRightsReducers";
import { AddressReducers } from "./reducers/AddressReducers";
import { BillPayReducers } from "./reducers/BillPayReducers";
import { CareCoordinatorReducers } from "./reducers/CareCoordinatorReducers";
import { ChatReducers } from "./reducers/ChatReducers";
import { FupReducers } from "./reducers/FupReducers";
import { IdCardReducers } from "./reducers/IdCardReducers";
import { LanguageReducers } from "./reducers/LanguageReducers";
import { LocationReducers } from "./reducers/LocationReducers";
import { LoginReducers } from "./reducers/LoginReducers";
import { LoginSecurityReducers } from "./reducers/LoginSecurityReducers";
import { LogoutReducers } from "./reducers/LogoutReducers";
import { ManageAutoCartReducers } from "./reducers/ManageAutoCartReducers";
import { ManageAutoReducers } from "./reducers/ManageAutoReducers";
import { MedicalProfileReducers } from "./reducers/MedicalProfileReducers";
import { MemberCommunicationsReducers } from "./reducers/MemberCommunicationsReducers";
import { MemberContextReducers } from "./reducers/MemberContextReducers";
import { MemberProfileReducers } from "./reducers/MemberProfileReducers";
import { MessageCenterReducers } from "./reducers/MessageCenterReducers";
import { OrdersReducers } from "./reducers/OrdersReducers";
import { PayAccountBalanceReducers } from "./reducers/PayAccountBalanceReducers";
import { PaymentReducers } from "./reducers/PaymentReducers";
import { PharmacyReducers } from "./reducers/PharmacyReducers";
import { PrescriberReducers } from "./reducers/PrescriberReducers";
import { PrescriptionCartReducers } from "./reducers/PrescriptionCartReducers";
import { PriceAMedReducers } from "./reducers/PriceAMedReducers";
import { PushNotificationAppStateActions } from "./reducers/PushNotificationAppStateActions";
import { QuickActionAppStateActions } from "./reducers/QuickActionAppStateActions";
import type { Reducer } from "./reducers/Reducer";
import { RegistrationReducers } from "./reducers/RegistrationReducers";
import { SavingOpportunityReducers } from "./reducers/SavingOpportunityReducers";
import { TwoFactorAuthenticationReducers } from "./reducers/TwoFactorAuthenticationReducers";
import { UserReducers } from "./reducers/UserReducers";

type Reducers = Record<string, Reducer<any[]>>;

const { cartType: _, ...cart } = new PrescriptionCartReducers();
const manageAutoCart = new ManageAutoCartReducers();
const { setEmailAddress, ...registration } = RegistrationReducers;
const { setSelectedPharmacies, ...pharmacies } = PharmacyReducers;

/** The reducer behind each action, by the area of the app. */
const reducers = {
  accessRights: AccessRightsReducers,
  accessibility: AccessibilityReducers,
  address: AddressReducers,
  billPay: BillPayReducers,
  careCoordinatorInfo: CareCoordinatorReducers,
  cart,
  chatBot: {
    disableInput: (state: AppState, isDisabled: boolean) => ChatReducers.disableInput(state, isDisabled, "bot"),
    setChatVisibility: ChatReducers.setChatbotVisibility,
    setIsTyping: (state: AppState, isTyping: boolean) => ChatReducers.setIsTyping(state, isTyping, "bot"),
    updateChatHistory: ChatReducers.updateChatBotHistory,
  },
  completedAppInit: { hasCompletedAppInit: LoginReducers.completedAppInit },
  emulation: { isEmulation: LoginReducers.isEmulation },
  /** Redraws everything. */
  forceUpdate: { setForceUpdate: (state: AppState) => state },
  fup: FupReducers,
  idCard: IdCardReducers,
  languages: LanguageReducers,
  liveChat: {
    clearChatHistory: ChatReducers.clearChatHistory,
    clearMetaData: ChatReducers.clearMetaData,
    disableInput: (state: AppState, isDisabled: boolean) => ChatReducers.disableInput(state, isDisabled, "live"),
    newUnreadMessage: ChatReducers.newUnreadMessage,
    readAllMessages: ChatReducers.readAllMessages,
    setIsTyping: (state: AppState, isTyping: boolean) => ChatReducers.setIsTyping(state, isTyping, "live"),
    updateChatHistory: ChatReducers.updateLiveChatHistory,
    updateMetaData: ChatReducers.updateMetaData,
  },
  location: LocationReducers,
  login: { isLoggedIn: LoginReducers.isLoggedIn },
  loginSecurity: LoginSecurityReducers,
  logout: LogoutReducers,
  manageAuto: ManageAutoReducers,
  manageAutoCart: {
    setDeliveryAddress: manageAutoCart.setDeliveryAddress,
    setPaymentMethod: manageAutoCart.setPaymentMethod,
    togglePrescription: manageAutoCart.togglePrescription,
    toggleRefill: manageAutoCart.toggleRefill,
    toggleRenew: manageAutoCart.toggleRenew,
    updateSelectedShippingOption: manageAutoCart.updateSelectedShippingOption,
  },
  medicalProfiles: MedicalProfileReducers,
  memberCommunications: MemberCommunicationsReducers,
  memberContext: MemberContextReducers,
  memberProfile: MemberProfileReducers,
  messages: MessageCenterReducers,
  orders: OrdersReducers,
  payAccountBalance: PayAccountBalanceReducers,
  payments: {
    setSelectedPaymentMethod: PaymentReducers.selectedPaymentMethod,
    setSelectedSpecialtyPaymentMethod: PaymentReducers.setSelectedSpecialtyPaymentMethod,
  },
  pharmacies: { ...pharmacies, setSelectedPharmacy: setSelectedPharmacies },
  prescribers: PrescriberReducers,
  priceAMed: PriceAMedReducers,
  push: { setRedirect: PushNotificationAppStateActions.setPushRedirect },
  quickMenuAction: {
    clearQuickActionsData: QuickActionAppStateActions.clearQuickActionsData,
    setRedirect: QuickActionAppStateActions.setQuickActionRedirect,
  },
  registration: { ...registration, setEmail: setEmailAddress },
  savingOpportunity: SavingOpportunityReducers,
  twoFactorAuthenticationData: TwoFactorAuthenticationReducers,
  userData: UserReducers,
} satisfies Record<string, Reducers>;

/** An action takes what its reducer takes after the state, and completes when the change is on the screen. */
type Slice<R extends Reducers> = {
  [K in keyof R]: R[K] extends (state: AppState, ...values: infer V) => unknown
    ? (...values: V) => Promise<void>
    : never;
};

/** The only way to change the app state. */
export type AppStateActions = { readonly [Area in keyof typeof reducers]: Slice<(typeof reducers)[Area]> };

interface StateOwner {
  /** `label` names the change in the log. */
  updateAppState<V extends unknown[]>(label: string, reducer: Reducer<V>, ...values: V): Promise<void>;
  /** Runs after the member's data has left the state. */
  onLogout(): unknown;
}

export function createAppStateActions(owner: StateOwner): AppStateActions {
  const createSlice = <R extends Reducers>(slice: R) =>
    Object.fromEntries(
      Object.entries(slice).map(([label, reducer]) => [
        label,
        (...values: unknown[]) => owner.updateAppState(label, reducer, ...values),
      ]),
    ) as Slice<R>;
  const areas = Object.entries(reducers).map(([area, slice]) => [area, createSlice(slice)]);
  const actions: AppStateActions = Object.fromEntries(areas);
  const clearAppState = async () => {
    await actions.logout.clearAppState();
    owner.onLogout();
  };
  return { ...actions, logout: { clearAppState } };
}
