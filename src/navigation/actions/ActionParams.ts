/*
 * Types what each navigation action hands to the screen it opens; nothing here exists at run time.
 * The actions are grouped by area into interfaces keyed by action, and `ActionParams` joins the
 * groups into one map. The helper types at the end read that map: they find the parameters of an
 * action, decide whether a caller may leave them out, select actions by what they carry, and work
 * out what a screen opened by several actions may find. An action gets parameters by an entry in
 * one of the groups, and the helpers follow.
 */
import type { Coordinates } from "../../app/shared/location";
import type { ManageToggleType } from "../../app/state/reducers/ManageAutoCartReducers";
import type { Choice } from "../../features/common/lists/choices";
import type { ManageAutoCallback } from "../../features/prescriptions/automatic/autoServices";
import type { Deeplinks } from "../../network/content/AppContent";
import type {
  AccountInfo,
  AccountRecoveryNumber,
  Address,
  ClientClaim,
  ClientMemberClaim,
  MedicalProfile,
  MemberPreferenceMethods,
  MemberPreferenceSettings,
  OrderInfo,
  PaymentMethod,
  PharmacyInfo,
  PrescriberInfo,
  PrescriptionInfo,
  RetailOrderRequest,
} from "../../types";
import type {
  BenefitsActions,
  FindCareActions as FindCare,
  LandingPageActions,
  MoreMenuColdActions,
  MoreMenuHotActions,
  CommunicationPreferencesActions as Preferences,
  ProfileActions,
  StaticContentActions,
} from "./home";
import type { NavigationActionName } from "./NavigationActionName";
import type {
  ManageAutoActions as ManageAuto,
  MyClaimsActions,
  OrderStatusActions,
  PaymentActions as Payment,
  PharmacyLandingPageActions,
  PharmacySearchActions,
  PrescriptionsActions as Prescriptions,
  ReviewOrderActions as ReviewOrder,
  SavingOpportunityActions as Savings,
  SpecialtyPaymentActions as SpecialtyPayment,
} from "./pharmacy";
import type { ForgotUserNamePasswordActions, LoginActions, RegistrationActions } from "./signIn";

// `| undefined` in place of `?`: the caller may not have the value, but can't forget it.

/** An address as the content names it. */
type Link = Deeplinks[string];

/**
 * `url` is a required key, so an action that carries a whole `WebPage` can't be raised without
 * parameters.
 */
interface WebPage {
  url: Link;
  /** Pages of the plan know the member. */
  useSMCookie?: boolean;
}

/**
 * Differs from `WebPage` in the name of the address, so a screen that takes both has to look under
 * `url` and `externalUrl`.
 */
interface LinkedPage {
  checkForPortalDeeplink?: boolean;
  externalUrl: string | undefined;
  useSMCookie?: boolean;
}

/**
 * The address goes by several names here: `url`, `externalUrl`, `findDoctorUrl` and `stateUrl`.
 * Renaming one affects the callers of that action and the screens that read it through
 * `ScreenParams`.
 */
interface WebPageParams {
  [BenefitsActions.BENEFITS_WEBVIEW_PRESSED]: WebPage;
  [FindCare.CHANGE_PCP_PRESSED]: WebPage;
  [FindCare.CHECK_SYMPTOMS_PRESSED]: WebPage;
  [FindCare.COMMUNITY_RESOURCES_PRESSED]: WebPage;
  [FindCare.FIND_DOCTOR_HOSPITALS_PRESSED]: WebPage;
  [FindCare.FIND_PHARMACY_PRESSED]: WebPage;
  [FindCare.HEALTH_SCREENER_PRESSED]: WebPage;
  /**
   * `Partial` makes the address optional too, so this action can be raised with a program, with an
   * address or with nothing.
   */
  [FindCare.TALK_TO_NURSE_PRESSED]: Partial<WebPage> & { programId?: string };
  [LandingPageActions.MANAGE_PHARMACY_PRESSED]: WebPage;
  [MoreMenuColdActions.FIND_CARE_PRESSED]: { findDoctorUrl?: Link };
  [MoreMenuColdActions.VISIT_WEBSITE_PRESSED_SINGLE_STATE]: { stateUrl?: Link };
  [MoreMenuHotActions.FAMILY_HEALTH_PRESSED]: { externalUrl: Link };
  /**
   * The key has to be written even when there is no address to track the order with.
   */
  [OrderStatusActions.ORDER_TRACKING]: { url: string | undefined };
  /** The payment pages of the app need no address. */
  [PharmacyLandingPageActions.ACCOUNT_BALANCE_PRESSED]: Partial<WebPage>;
  [PharmacyLandingPageActions.FIND_A_PHARMACY_PRESSED]: WebPage;
  [PharmacySearchActions.PHARMACY_STORE_NUMBER_PRESSED]: { externalUrl: string };
  [ProfileActions.RENEWAL_WEBSITE_PRESSED]: { url: string };
  [StaticContentActions.EXTERNAL_URL_PRESSED]: LinkedPage;
  [StaticContentActions.EXTERNAL_URL_PRESSED_HOT]: LinkedPage;
}

/**
 * `stateLOBEmail` and `stateLobEmail` are different names to the compiler. A screen that is opened
 * by recovery as well as registration finds them as two separate parameters.
 */
interface SignInParams {
  [ForgotUserNamePasswordActions.ANSWER_SECURITY_CODE_CONTINUE_PRESSED]: { isFromTwoFa: boolean };
  [ForgotUserNamePasswordActions.FORGOT_USERNAME_2FA_PRESSED]: { stateLOBEmail: string };
  [LoginActions.FIND_A_DOCTOR_PLAN_PRESSED]: { findDoctorUrl: Link };
  /**
   * Optional here, but required once a plan has been chosen.
   */
  [LoginActions.FIND_A_DOCTOR_PRESSED]: { findDoctorUrl?: Link };
  [LoginActions.FIND_A_DOCTOR_STATE_PRESSED]: { state: string };
  [LoginActions.LOGGED_IN_INACTIVITY_THRESHOLD_MET]: { isInactivityTimeout: boolean };
  [RegistrationActions.ADD_ACCOUNT_RECOVERY_NUMBER_PRESSED]: { stateLobEmail: string | undefined };
  [RegistrationActions.ELIGIBILITY_FIND_MY_INFO_PRESSED]: { stateLobEmail: string | undefined };
  [RegistrationActions.ELIGIBILITY_FIND_MY_INFO_PRESSED_2FA]: { stateLobEmail: string | undefined };
}

/**
 * Shared by the four preference actions below, so one set of parameters serves their screens.
 */
interface PharmacyNotice {
  preferenceSettings: MemberPreferenceSettings;
  preferences: MemberPreferenceMethods[];
}

interface ProfileParams {
  [Preferences.ORDER_STATUS_PRESSED]: PharmacyNotice;
  [Preferences.PAYMENT_NOTIFICATIONS_PRESSED]: PharmacyNotice;
  [Preferences.REFILLS_AVAILABLE_PRESSED]: PharmacyNotice;
  [Preferences.REFILLS_AVAILABLE_REMINDER_PRESSED]: PharmacyNotice;
  [ProfileActions.EDIT_ACCOUNT_RECOVERY_NUMBER_PRESSED]: { accountRecoveryNumber: AccountRecoveryNumber | undefined };
}

/**
 * What filtering and sorting have in common. `onChange` receives an array in both cases, even if a
 * single value is selected.
 */
interface ChoicePage {
  headerTitle?: string;
  onChange: (selection: string[]) => void;
  selectedValues: string[];
}

/**
 * `filterGroup` and `sortGroup` keep the two kinds of page apart: `ActionWith<{ filterGroup:
 * Choice }>` gives the two filter actions and neither of the sort actions.
 */
interface FilterPage extends ChoicePage {
  filterGroup: Choice;
  title?: string;
}

interface SortPage extends ChoicePage {
  sortGroup: Choice;
}

interface ListParams {
  [MyClaimsActions.CLAIM_DETAILS]: { claim: ClientMemberClaim; patientDetails: ClientClaim };
  [MyClaimsActions.FILTER_CLAIMS]: FilterPage;
  [MyClaimsActions.SORT_CLAIMS]: SortPage;
  [MyClaimsActions.TOTAL_CLAIMS_COVERED]: { clientPayAmount: string; totalClaimValue: string; userPayAmount: string };
  /**
   * The order may be left out here, whereas the store details need both of their keys.
   */
  [OrderStatusActions.ORDER_DETAILS]: { order?: OrderInfo };
  [OrderStatusActions.STORE_DETAILS]: { order: OrderInfo; storeNumber: number | string | undefined };
  [Prescriptions.FILTERS_PRESSED]: FilterPage;
  [Prescriptions.SORTERS_PRESSED]: SortPage;
}

interface CheckoutParams {
  [ReviewOrder.CHANGE_ADDRESS_OPTION_PRESSED]: { isFromSpecialty: boolean };
  [ReviewOrder.EDIT_ADDRESS_OPTION_PRESSED]: { addressToEdit: Address };
  [ReviewOrder.PHARMACY_SEARCH_BUTTON_PRESSED]: {
    centerPoint: Coordinates;
    distance: string;
    location: string | undefined;
    onPressSearchAgain: () => void;
  };
  [ReviewOrder.REVIEW_ORDER_VIEW_MEDICAL_PROFILE_PRESSED]: MedicalProfilePage;
  /**
   * The body is still text at this point, and may be missing.
   */
  [ReviewOrder.SUBMIT_ORDER_PRESSED]: { placeOrderResponse: { bodyString?: string } };
}

/**
 * The key is required but its value may be undefined: a caller without a selected member has to
 * say so.
 */
interface SpecialtyMember {
  selectedMemberUid: string | undefined;
}

/** What the picker hands to its forms. */
interface PaymentForm {
  /**
   * Required, so that each caller decides on it, with undefined where there is no such action.
   */
  onSaveRoute: SpecialtySavedAction | undefined;
  specialtyMemberUid?: string;
}

/**
 * Has everything that `PaymentForm` has, so `ActionWith<PaymentForm>` includes the edit actions as
 * well as the add actions.
 */
interface EditPaymentForm extends PaymentForm {
  editablePaymentMethod: PaymentMethod;
}

/**
 * Both of these actions take an optional `specialtyMemberUid`, the same name that `PaymentForm`
 * carries. An action added here should accept it too.
 */
type SpecialtySavedAction = ProfileActions.SPECIALTY_PAYMENT_METHOD_PRESSED | SpecialtyPayment.SAVE_PRESSED;

interface PaymentParams {
  [ManageAuto.ADD_NEW_PAYMENT_PRESSED]: PaymentForm;
  [ManageAuto.EDIT_BANK_ACCOUNT_PRESSED]: EditPaymentForm;
  [ManageAuto.EDIT_CREDIT_CARD_PRESSED]: EditPaymentForm;
  [Payment.ADD_PAYMENT_METHOD_PRESSED]: PaymentForm;
  [Payment.ADD_PHARMACY_PAYMENT_METHOD_PRESSED]: PaymentForm;
  [Payment.AGREE_AND_ENROLL_SPECIALTY_PRESSED]: SpecialtyMember & {
    enrolledPaymentMethodAccountNumber: string | undefined;
  };
  [Payment.AUTOMATIC_PAYMENTS_UNENROLL_PRESSED]: { selectedSpecialtyAccount: AccountInfo };
  [Payment.CHANGE_PHARMACY_PAYMENT_METHOD_PRESSED]: {
    isFromHomeDeliveryScreen?: boolean;
    /**
     * Wider than in `PaymentForm`: any action is allowed, and the key may be left out.
     */
    onSaveRoute?: NavigationActionName;
  };
  [Payment.CREDIT_CARD_EDIT_PRESSED]: EditPaymentForm;
  [Payment.MANAGE_AUTO_SPECIALTY_PRESSED]: SpecialtyMember;
  [Payment.PHARMACY_BANK_ACCOUNT_EDIT_PRESSED]: EditPaymentForm;
  [Payment.PHARMACY_CREDIT_CARD_EDIT_PRESSED]: EditPaymentForm;
  [Payment.SET_UP_AUTOMATIC_PAYMENTS_PRESSED]: {
    enrolledPaymentMethod: PaymentMethod;
    selectedSpecialtyAccount: AccountInfo;
  };
  [Payment.SPECIALTY_PAY_NOW_PRESSED]: SpecialtyMember;
  [Payment.SUBMIT_SPECIALTY_PAYMENT_PRESSED]: SpecialtyMember;
  [ProfileActions.SPECIALTY_PAYMENT_METHOD_PRESSED]: { specialtyMemberUid?: string };
  [ReviewOrder.ADD_NEW_PAYMENT_OPTION_PRESSED]: PaymentForm;
  [ReviewOrder.EDIT_BANK_ACCOUNT_PAYMENT_OPTION_PRESSED]: EditPaymentForm;
  [ReviewOrder.EDIT_CREDIT_CARD_PAYMENT_OPTION_PRESSED]: EditPaymentForm;
  [SpecialtyPayment.ADD_PAYMENT_METHOD_PRESSED]: PaymentForm;
  [SpecialtyPayment.BANK_ACCOUNT_SPECIALTY_EDIT_PRESSED]: EditPaymentForm;
  [SpecialtyPayment.CHANGE_SPECIALTY_PAYMENT_METHOD_PRESSED]: { selectedSpecialtyAccount?: AccountInfo };
  [SpecialtyPayment.CREDIT_CARD_SPECIALTY_EDIT_PRESSED]: EditPaymentForm;
  [SpecialtyPayment.SAVE_PRESSED]: { specialtyMemberUid?: string };
}

/**
 * The toggles carry a callback and the medical profile actions a member or a profile;
 * `MANAGE_AUTO_PRESSED` and `SAVE_PRESSED` can be raised without parameters.
 */
interface AutomaticParams {
  [LandingPageActions.MANAGE_AUTO_PRESSED]: { selectedAutoType?: ManageToggleType };
  [ManageAuto.AUTO_REFILL_TOGGLE_SWITCHED]: { manageAutoCallback: ManageAutoCallback };
  [ManageAuto.AUTO_RENEW_TOGGLE_SWITCHED]: { manageAutoCallback: ManageAutoCallback };
  [ManageAuto.MEDICAL_PROFILE_SAVE_PRESSED]: { memberUid: string };
  [ManageAuto.MEDICAL_PROFILE_SETUP_PRESSED]: MedicalProfilePage;
  [ManageAuto.SAVE_PRESSED]: { manageAutoBankAccount?: PaymentMethod };
}

/**
 * Used by checkout, automatic refills and savings alike. Only `selectedMedicalProfile` must be
 * given, and it may be undefined; the other keys adjust the page for its caller.
 */
interface MedicalProfilePage {
  isMemberDropDownVisible?: boolean;
  onSubmitMedicalProfile?: () => void;
  primaryButtonText?: string;
  renderPageTitle?: boolean;
  saveButtonDisclaimer?: string;
  selectedMedicalProfile: MedicalProfile | undefined;
}

/**
 * Both keys are optional, so an action that carries just a `Contact` needs no parameters.
 */
interface Contact {
  emailAddress?: string;
  phoneNumber?: string;
}

/**
 * `emailAddress` is the value to start from, undefined if there is none; the callback receives the
 * address as a string.
 */
interface EmailForm {
  emailAddress: string | undefined;
  onPressSaveNavigation: (emailAddress: string) => void;
}

/**
 * The counterpart of `EmailForm` for a phone number, with the current number under `voiceNumber`.
 */
interface PhoneForm {
  onPressSaveNavigation: (phoneNumber: string) => void;
  voiceNumber: string | undefined;
}

interface SavingsParams {
  [Prescriptions.SAVING_OPPORTUNITY_HOME_DELIVERY_CONFIRMATION_PRESSED]: Contact;
  /** Not raised today: the card that would is display-only. */
  [Prescriptions.SAVING_OPPORTUNITY_HOME_DELIVERY_MORE_OPTIONS_PRESSED]: { isFromHomeDeliveryScreen: boolean };
  [Prescriptions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESSED]: Contact;
  [Prescriptions.SAVING_OPPORTUNITY_RETAIL_CHANGE_PHARMACY_PRESSED]: { isRXM90: boolean };
  [Prescriptions.SAVING_OPPORTUNITY_RETAIL_PICKUP_CONFIRMATION_PRESSED]: { retailRequestBody: RetailOrderRequest };
  [Prescriptions.SAVING_OPPORTUNITY_RETAIL_SEARCH_PRESSED]: { isRXM90: boolean };
  [Prescriptions.SAVING_OPPORTUNITY_RETAIL_SELECT_PRESSED]: Contact;
  [Prescriptions.SAVING_OPPORTUNITY_RETAIL_UPDATE_EMAIL_ADDRESS_PRESSED]: EmailForm;
  [Prescriptions.SAVING_OPPORTUNITY_RETAIL_UPDATE_PHONE_NUMBER_PRESSED]: PhoneForm;
  /**
   * The intersection adds required keys, so unlike a plain `Contact` these parameters can't be
   * left out. The first three values may be undefined, but their keys must be there.
   */
  [Savings.RETAIL_ORDER_PICKUP_CONFIRMATION_PRESSED]: Contact & {
    pickupDate: string | undefined;
    pickUpTime: string | undefined;
    prescriber: PrescriberInfo | undefined;
    prescription: PrescriptionInfo;
    transferFromPharmacy: PharmacyInfo;
    transferToPharmacy: PharmacyInfo;
  };
  [Savings.RETAIL_UPDATE_MEDICAL_PROFILE_PRESSED]: MedicalProfilePage;
  [Savings.UPDATE_EMAIL_ADDRESS_PRESSED]: EmailForm;
  [Savings.UPDATE_MEDICAL_PROFILE_PRESSED]: MedicalProfilePage;
  [Savings.UPDATE_TEXT_NUMBER_PRESSED]: PhoneForm;
}

/** What goes with an action to the screen that it opens. An action that isn't listed here carries nothing. */
export interface ActionParams
  extends WebPageParams,
    SignInParams,
    ProfileParams,
    ListParams,
    CheckoutParams,
    PaymentParams,
    AutomaticParams,
    SavingsParams {}

/**
 * An object in which no key can have a value: `{}` fits, `{ url: "x" }` doesn't compile. It is
 * also the probe with which `ActionWithNeeds` looks for required keys.
 */
type Nothing = Record<string, never>;

/** The parameters of one action. */
export type ParamsOf<Action extends NavigationActionName> = [Action] extends [keyof ActionParams]
  ? ActionParams[Action]
  : Nothing;

/**
 * The actions with at least one required key; `ParamsArgument` makes the argument mandatory for
 * these.
 */
type ActionWithNeeds = {
  /**
   * `Nothing` fits a type whose keys are all optional and fails on a required one, even if its
   * value may be undefined. So `ORDER_TRACKING` stays in the union and `ORDER_DETAILS` becomes
   * `never`, which drops out.
   */
  [Action in keyof ActionParams]: Nothing extends ActionParams[Action] ? never : Action;
}[keyof ActionParams];

/** They may be left out where none of the possible actions needs them. One that is any `NavigationActionName` passes. */
export type ParamsArgument<Action extends NavigationActionName> = [
  NavigationActionName extends Action ? never : Extract<Action, ActionWithNeeds>,
] extends [never]
  ? [params?: ParamsOf<Action>]
  : [params: ParamsOf<Action>];

/** The actions that carry at least these parameters. */
export type ActionWith<Params> = {
  /**
   * Each action maps to its own name or to `never`, and the index below gathers the names into a
   * union. `ActionWith<PharmacyNotice>` gives the four preference actions.
   */
  [Action in keyof ActionParams]: ActionParams[Action] extends Params ? Action : never;
}[keyof ActionParams];

/**
 * The condition is true for every type; it is there to take a union apart member by member. Plain
 * `keyof` would keep only the shared keys: for `WebPage | LinkedPage` just `useSMCookie`, while
 * this also gives `url`, `externalUrl` and `checkForPortalDeeplink`.
 */
type NameIn<Params> = Params extends unknown ? keyof Params : never;
/**
 * Looks the name up in each member of the union that has it; the others add `never`, which
 * vanishes. Indexing the union directly wouldn't compile for a name that some members lack.
 */
type ValueIn<Params, Name> = Params extends unknown ? (Name extends keyof Params ? Params[Name] : never) : never;

/**
 * What a screen may find that any of these actions opens. Nothing is certain, for it also opens without parameters.
 * `onPressBack` is set by screens themselves.
 */
export type ScreenParams<Action extends keyof ActionParams = never> = {
  /**
   * A name that several actions carry gets the union of its types. With the default `never` there
   * are no names, and only `onPressBack` is left.
   */
  [Name in NameIn<ActionParams[Action]>]?: ValueIn<ActionParams[Action], Name>;
} & { onPressBack?: () => void };
