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

/** A reducer with the name under which the log of state changes shows it. */
export type LabelledReducer<V extends unknown[] = any[]> = Reducer<V> & { label?: string };

type Reducers = Record<string, Reducer<any[]>>;

/** The reducers' own arguments; an action completes when the change is on the screen. */
type Slice<R extends Reducers> = {
  [K in keyof R]: R[K] extends (state: AppState, ...values: infer V) => unknown
    ? (...values: V) => Promise<void>
    : never;
};

/**
 * Builds `appStateActions`, the only way to change the app state. Each group is a method, so that a layer of the
 * application context can replace or extend it.
 */
export abstract class AppStateActionGroups {
  abstract updateAppState<V extends unknown[]>(reducer: LabelledReducer<V>, ...values: V): Promise<void>;
  /** Runs after the member's data has left the state. */
  abstract onLogout(): unknown;

  private actions?: AppStateActions;

  get appStateActions(): AppStateActions {
    this.actions ??= this.getAppStateActions();
    return this.actions;
  }

  protected getAppStateActions() {
    return {
      ...this.getAccessRightsActions(),
      ...this.getAccessibilityActions(),
      ...this.getAddressActions(),
      ...this.getBillPayActions(),
      ...this.getCareCoordinatorActions(),
      ...this.getCartActions(),
      ...this.getChatActions(),
      ...this.getForceUpdateActions(),
      ...this.getFUPActions(),
      ...this.getIdCardActions(),
      ...this.getLanguageActions(),
      ...this.getLocationActions(),
      ...this.getLoginActions(),
      ...this.getLoginSecurityActions(),
      ...this.getLogoutActions(),
      ...this.getManageAutoActions(),
      ...this.getManageAutoCartActions(),
      ...this.getMedicalProfileActions(),
      ...this.getMemberCommunicationsActions(),
      ...this.getMemberContextActions(),
      ...this.getMemberProfileActions(),
      ...this.getMessageCenterActions(),
      ...this.getOrderActions(),
      ...this.getPayAccountBalanceActions(),
      ...this.getPaymentActions(),
      ...this.getPharmacyActions(),
      ...this.getPrescriberActions(),
      ...this.getPriceAMedActions(),
      ...this.getPushNotificationActions(),
      ...this.getQuickActions(),
      ...this.getRegistrationActions(),
      ...this.getSavingOpportunityActions(),
      ...this.getTwoFactorAuthenticationActions(),
      ...this.getUserDataActions(),
    };
  }

  getAccessRightsActions() {
    return { accessRights: this.slice(AccessRightsReducers) };
  }

  getAccessibilityActions() {
    return { accessibility: this.slice(AccessibilityReducers) };
  }

  getAddressActions() {
    return { address: this.slice(AddressReducers) };
  }

  getBillPayActions() {
    return { billPay: this.slice(BillPayReducers) };
  }

  getCareCoordinatorActions() {
    return { careCoordinatorInfo: this.slice(CareCoordinatorReducers) };
  }

  getCartActions() {
    const { cartType: _, ...reducers } = new PrescriptionCartReducers();
    return { cart: this.slice(reducers) };
  }

  getChatActions() {
    const { disableInput, setIsTyping } = ChatReducers;
    return {
      chatBot: this.slice({
        disableInput: (state: AppState, disabled: boolean) => disableInput(state, disabled, "bot"),
        setChatVisibility: ChatReducers.setChatbotVisibility,
        setIsTyping: (state: AppState, isTyping: boolean) => setIsTyping(state, isTyping, "bot"),
        updateChatHistory: ChatReducers.updateChatBotHistory,
      }),
      liveChat: this.slice({
        clearChatHistory: ChatReducers.clearChatHistory,
        clearMetaData: ChatReducers.clearMetaData,
        disableInput: (state: AppState, disabled: boolean) => disableInput(state, disabled, "live"),
        newUnreadMessage: ChatReducers.newUnreadMessage,
        readAllMessages: ChatReducers.readAllMessages,
        setIsTyping: (state: AppState, isTyping: boolean) => setIsTyping(state, isTyping, "live"),
        updateChatHistory: ChatReducers.updateLiveChatHistory,
        updateMetaData: ChatReducers.updateMetaData,
      }),
    };
  }

  getForceUpdateActions() {
    return { forceUpdate: this.slice({ setForceUpdate: (state: AppState) => state }) };
  }

  getFUPActions() {
    return { fup: this.slice(FupReducers) };
  }

  getIdCardActions() {
    return { idCard: this.slice(IdCardReducers) };
  }

  getLanguageActions() {
    return { languages: this.slice(LanguageReducers) };
  }

  getLocationActions() {
    return { location: this.slice(LocationReducers) };
  }

  getLoginActions() {
    const { completedAppInit: hasCompletedAppInit, isEmulation, isLoggedIn } = LoginReducers;
    return {
      completedAppInit: this.slice({ hasCompletedAppInit }),
      emulation: this.slice({ isEmulation }),
      login: this.slice({ isLoggedIn }),
    };
  }

  getLoginSecurityActions() {
    return { loginSecurity: this.slice(LoginSecurityReducers) };
  }

  getLogoutActions() {
    const { clearAppState } = this.slice(LogoutReducers);
    return {
      logout: {
        clearAppState: async () => {
          await clearAppState();
          this.onLogout();
        },
      },
    };
  }

  getManageAutoActions() {
    return { manageAuto: this.slice(ManageAutoReducers) };
  }

  getManageAutoCartActions() {
    const reducers = new ManageAutoCartReducers();
    return {
      manageAutoCart: this.slice({
        setDeliveryAddress: reducers.setDeliveryAddress,
        setPaymentMethod: reducers.setPaymentMethod,
        togglePrescription: reducers.togglePrescription,
        toggleRefill: reducers.toggleRefill,
        toggleRenew: reducers.toggleRenew,
        updateSelectedShippingOption: reducers.updateSelectedShippingOption,
      }),
    };
  }

  getMedicalProfileActions() {
    return { medicalProfiles: this.slice(MedicalProfileReducers) };
  }

  getMemberCommunicationsActions() {
    return { memberCommunications: this.slice(MemberCommunicationsReducers) };
  }

  getMemberContextActions() {
    return { memberContext: this.slice(MemberContextReducers) };
  }

  getMemberProfileActions() {
    return { memberProfile: this.slice(MemberProfileReducers) };
  }

  getMessageCenterActions() {
    return { messages: this.slice(MessageCenterReducers) };
  }

  getOrderActions() {
    return { orders: this.slice(OrdersReducers) };
  }

  getPayAccountBalanceActions() {
    return { payAccountBalance: this.slice(PayAccountBalanceReducers) };
  }

  getPaymentActions() {
    const { selectedPaymentMethod, setSelectedSpecialtyPaymentMethod } = PaymentReducers;
    return {
      payments: this.slice({ setSelectedPaymentMethod: selectedPaymentMethod, setSelectedSpecialtyPaymentMethod }),
    };
  }

  getPharmacyActions() {
    const { setSelectedPharmacies: setSelectedPharmacy, ...reducers } = PharmacyReducers;
    return { pharmacies: this.slice({ ...reducers, setSelectedPharmacy }) };
  }

  getPrescriberActions() {
    return { prescribers: this.slice(PrescriberReducers) };
  }

  getPriceAMedActions() {
    return { priceAMed: this.slice(PriceAMedReducers) };
  }

  getPushNotificationActions() {
    return { push: this.slice({ setRedirect: PushNotificationAppStateActions.setPushRedirect }) };
  }

  getQuickActions() {
    const { setQuickActionRedirect: setRedirect, clearQuickActionsData } = QuickActionAppStateActions;
    return { quickMenuAction: this.slice({ setRedirect, clearQuickActionsData }) };
  }

  getRegistrationActions() {
    const { setEmailAddress: setEmail, ...reducers } = RegistrationReducers;
    return { registration: this.slice({ ...reducers, setEmail }) };
  }

  getSavingOpportunityActions() {
    return { savingOpportunity: this.slice(SavingOpportunityReducers) };
  }

  getTwoFactorAuthenticationActions() {
    return { twoFactorAuthenticationData: this.slice(TwoFactorAuthenticationReducers) };
  }

  getUserDataActions() {
    return { userData: this.slice(UserReducers) };
  }

  /** Makes an action of each reducer, under the same name. */
  protected slice<R extends Reducers>(reducers: R): Slice<R> {
    const actions = Object.entries(reducers).map(([label, reducer]) => {
      const labelled = Object.assign((state: AppState, ...values: unknown[]) => reducer(state, ...values), { label });
      return [label, (...values: unknown[]) => this.updateAppState(labelled, ...values)];
    });
    return Object.fromEntries(actions);
  }
}

export type AppStateActions = ReturnType<AppStateActionGroups["getAppStateActions"]>;
