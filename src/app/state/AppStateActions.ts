/*
 * Turns a table of reducers, grouped by area, into the functions through which the app changes its
 * state. `createAppStateActions` wraps each reducer so that a call hands the reducer, its name and
 * the caller's values to the owner's `updateAppState`, which supplies the state and returns the
 * promise. The action types are derived from the same table, so a reducer added there becomes an
 * action without a second declaration. Logging out and changing the language are wrapped once
 * more, to tell the owner after the update has completed.
 */
import type { AppState } from "./AppState";
import { BillPayReducers } from "./reducers/BillPayReducers";
import { CartAddressReducers } from "./reducers/CartAddressReducers";
import { ChatBotReducers, LiveChatReducers } from "./reducers/ChatReducers";
import { FupReducers } from "./reducers/FupReducers";
import { LanguageReducers } from "./reducers/LanguageReducers";
import { LogoutReducers } from "./reducers/LogoutReducers";
import { ManageAutoCartReducers } from "./reducers/ManageAutoCartReducers";
import { ManageAutoReducers } from "./reducers/ManageAutoReducers";
import { MemberCommunicationsReducers } from "./reducers/MemberCommunicationsReducers";
import { MemberProfileReducers } from "./reducers/MemberProfileReducers";
import { MessageCenterReducers } from "./reducers/MessageCenterReducers";
import { PayAccountBalanceReducers } from "./reducers/PayAccountBalanceReducers";
import { PrescriberReducers } from "./reducers/PrescriberReducers";
import { PrescriptionCartReducers } from "./reducers/PrescriptionCartReducers";
import { PriceAMedReducers } from "./reducers/PriceAMedReducers";
import { type Reducer, replace, replaceIn } from "./reducers/Reducer";
import { RegistrationReducers } from "./reducers/RegistrationReducers";
import { SavingOpportunityReducers } from "./reducers/SavingOpportunityReducers";
import { TwoFactorAuthenticationReducers } from "./reducers/TwoFactorAuthenticationReducers";

/**
 * Used with `satisfies`, this checks the table without widening it: `typeof reducers` keeps the
 * exact names from which `AppStateActions` is derived.
 */
type Reducers = Record<string, Reducer>;

/** The reducer behind each action, by the area of the app. */
const reducers = {
  accessRights: { setMyFamilyAccessRights: replace("myFamilyAccessRights") },
  accessibility: { setScreenReaderEnabled: replace("isScreenReaderEnabled") },
  address: {
    ...CartAddressReducers,
    setDefaultAddress: replace("defaultAddress"),
    setMemberAddresses: replace("memberAddresses"),
    setSelectedAddress: replace("selectedAddress"),
  },
  billPay: BillPayReducers,
  careCoordinatorInfo: { setCareCoordinator: replace("careCoordinatorInfo") },
  cart: PrescriptionCartReducers,
  chatBot: ChatBotReducers,
  completedAppInit: { hasCompletedAppInit: replace("hasCompletedAppInit") },
  emulation: { isEmulation: replace("isEmulation") },
  /** Redraws everything. */
  forceUpdate: { setForceUpdate: (state: AppState) => state },
  fup: FupReducers,
  idCard: { setIdCards: replace("idCards") },
  languages: LanguageReducers,
  liveChat: LiveChatReducers,
  location: {
    setCurrentLocation: replace("currentPosition"),
    setLocationRequestStatus: replace("isCurrentLocationRequested"),
  },
  login: { isLoggedIn: replace("isLoggedIn") },
  loginSecurity: { isBiometricLogin: replace("isBiometricLogin") },
  logout: LogoutReducers,
  manageAuto: ManageAutoReducers,
  manageAutoCart: ManageAutoCartReducers,
  medicalProfiles: { setMedicalProfiles: replace("medicalProfiles") },
  memberCommunications: MemberCommunicationsReducers,
  memberContext: {
    setMemberContext: replace("memberContext"),
    setMemberInfo: replaceIn("memberContext", "memberInfo"),
    setMemberSpecificMessageDisplayFlag: replace("hasMemberSpecificMessageDisplayed"),
  },
  memberProfile: MemberProfileReducers,
  messages: MessageCenterReducers,
  orders: { setSelectedOrder: replace("selectedOrder") },
  payAccountBalance: PayAccountBalanceReducers,
  payments: {
    setSelectedPaymentMethod: replace("selectedPaymentMethod"),
    setSelectedSpecialtyPaymentMethod: replace("selectedSpecialtyPaymentMethod"),
  },
  pharmacies: {
    setDefaultPharmacy: replace("defaultPharmacy"),
    setFilteredPharmacies: replace("filteredPharmacies"),
    setPharmacies: replace("pharmacies"),
    setRapidRefillViewed: replace("isRapidRefillViewed"),
    setSelectedPharmacy: replace("selectedPharmacy"),
  },
  prescribers: PrescriberReducers,
  priceAMed: PriceAMedReducers,
  push: { setRedirect: replace("pushRedirect") },
  quickMenuAction: {
    // The key is returned with `undefined` rather than left out, because `AppStore.update` takes
    // the keys of the returned object as the changed ones; an empty object would redraw nobody.
    clearQuickActionsData: () => ({ quickActionRedirect: undefined }),
    setRedirect: replace("quickActionRedirect"),
  },
  registration: RegistrationReducers,
  savingOpportunity: SavingOpportunityReducers,
  twoFactorAuthenticationData: TwoFactorAuthenticationReducers,
  userData: { changeUsername: replaceIn("userData", "userName"), setPassword: replaceIn("userData", "password") },
} satisfies Record<string, Reducers>;

/** An action takes what its reducer takes after the state, and completes when the change is on the screen. */
type Slice<R extends Reducers> = {
  /**
   * `infer V` drops the state and keeps the rest, optional values included: `(state, count = 1)`
   * becomes `(count?: number) => Promise<void>`.
   */
  [K in keyof R]: R[K] extends (state: AppState, ...values: infer V) => unknown
    ? (...values: V) => Promise<void>
    : never;
};

/** The only way to change the app state. */
export type AppStateActions = { readonly [Area in keyof typeof reducers]: Slice<(typeof reducers)[Area]> };

/**
 * What the actions need from their owner. The promise of `updateAppState` must not resolve before
 * the redraw, since both hooks rely on it for their timing.
 */
interface StateOwner {
  /** `label` names the change in the log. */
  updateAppState<V extends unknown[]>(label: string, reducer: Reducer<V>, ...values: V): Promise<void>;
  /** Runs after the member's data has left the state. */
  onLogout(): unknown;
  /** Runs when the new language is on the screen. */
  onUpdateSelectedLanguage?(): void;
}

/**
 * Builds the actions once for an owner; they hold no state themselves and look up the owner's
 * methods at each call.
 */
export function createAppStateActions(owner: StateOwner): AppStateActions {
  // The label is the reducer's name without its area, so `push.setRedirect` and
  // `quickMenuAction.setRedirect` both reach the owner as "setRedirect". The cast is needed
  // because `Object.fromEntries` forgets which name had which values.
  const createSlice = <R extends Reducers>(slice: R) =>
    Object.fromEntries(
      Object.entries(slice).map(([label, reducer]) => [
        label,
        (...values: never[]) => owner.updateAppState(label, reducer, ...values),
      ]),
    ) as Slice<R>;
  const areas = Object.entries(reducers).map(([area, slice]) => [area, createSlice(slice)]);
  // Keeps the plain form of every action. The two wrappers below call these, so they don't call
  // themselves.
  const actions: AppStateActions = Object.fromEntries(areas);
  const clearAppState = async () => {
    // If the update fails, `onLogout` is not called. What `onLogout` returns is not awaited
    // either, so this action can complete before work started there has ended.
    await actions.logout.clearAppState();
    owner.onLogout();
  };
  const updateSelectedLanguage: typeof actions.languages.updateSelectedLanguage = async (language) => {
    await actions.languages.updateSelectedLanguage(language);
    // Waiting first means that the hook finds the new language already in the state and on the
    // screen.
    owner.onUpdateSelectedLanguage?.();
  };
  // These two areas are replaced whole, not merged. A further reducer in `LanguageReducers` or
  // `LogoutReducers` has to be added here as well; the return type reports it when it is absent.
  return { ...actions, languages: { updateSelectedLanguage }, logout: { clearAppState } };
}
