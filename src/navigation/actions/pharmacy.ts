// What a member does: pharmacy, payments, orders and claims. Screens raise these; the navigation handler knows the routes.

export enum CartLandingPageActions {
  /**
   * The handler goes by the string, not the member's name: getRouteName looks the value up in
   * routesByAction with an exact, case-sensitive match. A new member therefore needs an entry
   * there as well; without one the route is undefined and the handler logs a warning.
   */
  GO_BACK_TO_PHARMACY_PRESSED = "goBackToPharmacyPressed",
  /**
   * Shares its string with CHECKOUT_PRESSED of ActionablePrescriptionsActions. TypeScript keeps
   * the two members apart as types, but at run time they are one action with one route. To send
   * the two buttons to different pages, one of the values has to change first.
   */
  CHECKOUT_PRESSED = "checkoutPressed",
  VIEW_CART_PRESSED = "viewCartPressed",
}

/**
 * Being exported is enough to join NavigationActionName and isNavigationAction, which both gather
 * the exports of this module. The enumeration's name must differ from those in the sibling
 * modules: isNavigationAction spreads them into one object keyed by export name, so of two equal
 * names only the last would be checked.
 */
export enum ActionablePrescriptionsActions {
  CHECKOUT_PRESSED = "checkoutPressed",
  SELECT_PRESCRIPTION_CANCEL_PRESSED = "selectPrescriptionCancelPressed",
  SELECT_PRESCRIPTION_PRESSED = "selectPrescriptionPressed",
}

export enum PrescriptionsActions {
  /**
   * ManageAutoActions has members with this name and with those of the next two. The prefix in the
   * value keeps the routes separate: "savingsOpportunityAddNewAddressPressed" here,
   * "manageAutoAddNewAddressPressed" there.
   */
  ADD_NEW_ADDRESS_PRESSED = "savingsOpportunityAddNewAddressPressed",
  CHANGE_ADDRESS_PRESSED = "savingsOpportunityChangeAddressPressed",
  EDIT_ADDRESS_PRESSED = "savingsOpportunityEditAddressPressed",
  FILTERS_PRESSED = "filtersPressed",
  SAVING_OPPORTUNITY_HOME_DELIVERY_CONFIRMATION_PRESSED = "savingsOpportunityHomeDeliveryConfirmationPressed",
  SAVING_OPPORTUNITY_RETAIL_PICKUP_CONFIRMATION_PRESSED = "savingsOpportunityRetailPickupConfirmationPressed",
  SAVING_OPPORTUNITY_HOME_DELIVERY_MORE_OPTIONS_PRESSED = "savingsOpportunityHomeDeliveryMoreOptionsPressed",
  SAVING_OPPORTUNITY_HOME_DELIVERY_PRESCRIBER_SEARCH_PRESSED = "savingsOpportunityHomeDeliveryPrescriberSearchPressed",
  SAVING_OPPORTUNITY_HOME_DELIVERY_PRESCRIBER_SEARCH_RESULT_PRESSED = "savingsOpportunityHomeDeliveryPrescriberSearchResultPressed",
  SAVING_OPPORTUNITY_HOME_DELIVERY_PRESCRIBER_SELECT_PRESSED = "savingsOpportunityHomeDeliveryPrescriberSelectPressed",
  SAVING_OPPORTUNITY_HOME_DELIVERY_PRESSED = "savingOpportunityHomeDeliveryPressed",
  /**
   * The value drops the prefix that the member's name has. The handler's warnings print the value,
   * so search for "homeDeliveryCancelPressed" when tracing one back to this member.
   */
  SAVING_OPPORTUNITY_HOME_DELIVERY_CANCEL_PRESSED = "homeDeliveryCancelPressed",
  SAVING_OPPORTUNITY_OPTOUT_CANCEL_PRESSED = "savingsOpportunityOptOutCancelPressed",
  SAVING_OPPORTUNITY_OPTOUT_PRESSED = "savingsOpportunityOptOutPressed",
  SAVING_OPPORTUNITY_OPTOUT_SUBMIT_PRESSED = "savingsOpportunityOptOutSubmitPressed",
  SAVING_OPPORTUNITY_PRESSED = "savingsOpportunityPressed",
  SAVING_OPPORTUNITY_RETAIL_CANCEL_PRESSED = "savingsOpportunityRetailCancelPressed",
  SAVING_OPPORTUNITY_RETAIL_UPDATE_EMAIL_ADDRESS_PRESSED = "savingsOpportunityRetailUpdateEmailAddressPressed",
  SAVING_OPPORTUNITY_RETAIL_UPDATE_PHONE_NUMBER_PRESSED = "savingsOpportunityRetailUpdatePhoneNumberPressed",
  SAVING_OPPORTUNITY_RETAIL_CHANGE_TO_HOME_DELIVERY_PRESSED = "savingsOpportunityRetailChangeToHomeDeliveryPressed",
  SAVING_OPPORTUNITY_RETAIL_CHANGE_PHARMACY_PRESSED = "savingsOpportunityRetailChangePharmacyPressed",
  SAVING_OPPORTUNITY_RETAIL_NON_ZOD_PHARMACY_SELECT_PRESSED = "savingsOpportunityRetailNonZODPharmacySelectPressed",
  SAVING_OPPORTUNITY_RETAIL_PRESCRIBER_SEARCH_PRESSED = "savingsOpportunityRetailPrescriberSearchPressed",
  SAVING_OPPORTUNITY_RETAIL_PRESCRIBER_SELECT_PRESSED = "savingsOpportunityRetailPrescriberSelectPressed",
  SAVING_OPPORTUNITY_RETAIL_SEARCH_PRESSED = "savingsOpportunityRetailSearchPressed",
  SAVING_OPPORTUNITY_RETAIL_SELECT_PRESSED = "savingsOpportunityRetailSelectPressed",
  SAVING_OPPORTUNITY_RETAIL_SUBMIT_PRESSED = "savingsOpportunityRetailSubmitPressed",
  SORTERS_PRESSED = "sortersPressed",
}

export enum SavingOpportunityActions {
  CONTACT_US_LINK_PRESSED = "contactUsLinkPressed",
  RETAIL_ORDER_PICKUP_CONFIRMATION_PRESSED = "retailOrderPickUpConfirmationPressed",
  RETAIL_UPDATE_MEDICAL_PROFILE_PRESSED = "retailUpdateMedicalProfilePressed",
  /**
   * The ending ties the string to this enumeration. It stays a different action from
   * "savingsOpportunityRetailUpdateEmailAddressPressed" in PrescriptionsActions, so each can have
   * its own route.
   */
  UPDATE_EMAIL_ADDRESS_PRESSED = "updateEmailAddressPressedSavingOpportunity",
  UPDATE_MEDICAL_PROFILE_PRESSED = "updateMedicalProfilePressed",
  UPDATE_TEXT_NUMBER_PRESSED = "updatePhoneNumberPressedSavingOpportunity",
}

export enum ReviewOrderActions {
  ADD_LOCATION_PRESSED = "addLocationPressed",
  ADD_OR_EDIT_EMAIL_PRESSED = "addOrEditEmailPressed",
  ADD_NEW_ADDRESS_OPTION_PRESSED = "addNewAddressOptionPressed",
  ADD_NEW_PAYMENT_OPTION_PRESSED = "addNewPaymentOptionPressed",
  CANCEL_ORDER_PRESSED = "cancelOrderPressed",
  CHANGE_ADDRESS_OPTION_PRESSED = "changeAddressOptionPressed",
  CHANGE_SPECIALTY_ADDRESS_OPTION_PRESSED = "changeSpecialtyAddressOptionPressed",
  CHANGE_PAYMENT_OPTION_PRESSED = "changePaymentOptionPressed",
  EDIT_ADDRESS_OPTION_PRESSED = "editAddressOptionPressed",
  /**
   * Editing a bank account has five strings in this module: this one, "editBankAccountPressed" in
   * ManageAutoActions, "bankAccountEditPressed" and "pharmacyBankAccountEditPressed" in
   * PaymentActions, and "bankAccountEditPressedSpecialty" in SpecialtyPaymentActions. Each is
   * looked up separately, so a changed route for one leaves the others as they were. Credit cards
   * follow the same pattern.
   */
  EDIT_BANK_ACCOUNT_PAYMENT_OPTION_PRESSED = "editBankAccountPaymentOptionPressed",
  EDIT_CREDIT_CARD_PAYMENT_OPTION_PRESSED = "editCreditCardPaymentOptionPressed",
  MORE_OPTIONS_PRESSED = "moreOptionsPressed",
  PHARMACY_SEARCH_BUTTON_PRESSED = "pharmacySearchButtonPressed",
  PHARMACY_SEARCH_RESULTS_MAP_BUTTON_PRESSED = "pharmacySearchResultsMapButtonPressed",
  RETURN_TO_PHARAMCY_PRESSED = "returnToPharmacyPressed",
  REVIEW_ORDER_VIEW_MEDICAL_PROFILE_PRESSED = "reviewOrderViewMedicalProfilePressed",
  REVIEW_SWITCH_TO_90_MEDICAL_PROFILE_PRESSED = "reviewSwitchTo90MedicalProfilePressed",
  SAVE_BUTTON_PRESSED = "saveButtonPressed",
  /**
   * Only the name mentions a store. The string is the general "selectButtonPressed", so another
   * select button given the same text would share this route.
   */
  SELECT_STORE_BUTTON_PRESSED = "selectButtonPressed",
  SUBMIT_ORDER_PRESSED = "submitOrderPressed",
  VIEW_PRESCRIPTIONS_PRESSED = "viewPrescriptionsPressed",
}

export enum ManageAutoActions {
  ADD_NEW_ADDRESS_PRESSED = "manageAutoAddNewAddressPressed",
  ADD_NEW_PAYMENT_PRESSED = "addNewPaymentPressed",
  ADD_EMAIL_ADDRESS_PRESSED = "addEmailAddressPressed",
  ADD_TEXT_NUMBER_PRESSED = "addTextNumberPressed",
  ADD_VOICE_NUMBER_PRESSED = "addVoiceNumberPressed",
  /**
   * The capital first letter counts. Text from a link reading "manageAutoRefillToggleSwitched"
   * would be refused by isNavigationAction and would find no route.
   */
  AUTO_REFILL_TOGGLE_SWITCHED = "ManageAutoRefillToggleSwitched",
  AUTO_RENEW_TOGGLE_SWITCHED = "ManageAutoRenewToggleSwitched",
  CHANGE_ADDRESS_PRESSED = "manageAutoChangeAddressPressed",
  CHANGE_PRESSED = "changePaymentPressed",
  EDIT_ADDRESS_PRESSED = "manageAutoEditAddressPressed",
  MEDICAL_PROFILE_SAVE_PRESSED = "medicalProfileSavePressed",
  MEDICAL_PROFILE_SETUP_PRESSED = "medicalProfileSetupPressed",
  EDIT_BANK_ACCOUNT_PRESSED = "editBankAccountPressed",
  EDIT_CREDIT_CARD_PRESSED = "editCreditCardPressed",
  /**
   * Only the values of this member and CHANGE_PRESSED say that they concern payment.
   * "savePaymentPressed" also keeps this one apart from SAVE_PRESSED of PaymentActions, which is
   * "savePressed".
   */
  SAVE_PRESSED = "savePaymentPressed",
  /**
   * Differs from TERMS_OF_USE_PRESSED of RegistrationActions, "TermsOfUsePressed", only in the
   * case of the first letter. Changing the case of actions before the lookup would merge the two.
   */
  TOU_PRESSED = "termsOfUsePressed",
}

export enum MedicalProfileActions {
  VIEW_MEDICAL_PROFILE = "viewMedicalPofilePressed",
  REVIEW_MEDICAL_PROFILE = "reviewMedicalProfilePressed",
  ADD_PROFILE_PRESSED = "addProfilePressed",
}

export enum DrugPricingActions {
  ADD_PHARMACY_BUTTON_PRESSED = "addPharmacyButtonPressed",
  BE_ADVISED = "priceAMedBeAdvisedPressed",
  DRUG_COST_PRESSED = "drugCostDetailsPressed",
  PRESCRIPTION_SEARCH_PRESSED = "prescriptionSearchPressed",
  PRICE_A_MED_CONTACT_US = "priceAMedContactUsPressed",
  PROVIDE_OWN_DOSAGE_PRESSED = "editDosage",
  PROVIDE_OWN_DOSAGE_CANCEL_PRESSED = "editDosageCancelPressed",
  ADD_NEW_PHARMACY_CANCEL_PRESSED = "addNewPharmacyCancelPressed",
}

/**
 * Three member names here also exist in DrugPricingActions with other values; DRUG_COST_PRESSED,
 * for instance, is "priceAMedDrugCostPressed" here and "drugCostDetailsPressed" there. Importing
 * the wrong enumeration changes the action raised although the member's name still reads the same.
 */
export enum PriceAMedActions {
  ADD_PHARMACY_BUTTON_PRESSED = "addPharmacyPressed",
  DRUG_COST_PRESSED = "priceAMedDrugCostPressed",
  PRESCRIPTION_SEARCH_PRESSED = "priceAMedPrescriptionSearchPressed",
  PRICE_A_MED_ADD_PHARMACY = "priceAMedAddPharmacy",
  PRICE_A_MED_EDIT_DOSAGE = "priceAMedEditDosage",
  PRICE_A_MED_EDIT_DOSAGE_CANCEL_PRESSED = "priceAMedEditDosageCancelPressed",
}

export enum PharmacySearchActions {
  PHARMACY_DETAILS_PRESSED = "pharmacyDetailsPressed",
  PHARMACY_SEARCH_INITIAL_SCREEN_PRESSED = "pharmacySearchInitialScreenPressed",
  PHARMACY_SEARCH_LIST_PRESSED = "pharmacySearchListPressed",
  PHARMACY_SEARCH_MAP_PRESSED = "pharmacySearchMapPressed",
  PHARMACY_SEARCH_RESULTS_PRESSED = "pharmacySearchResultsPressed",
  /**
   * This value and the two after it are plain words, and isNavigationAction compares nothing but
   * the text. Any outside text that is exactly "Filters", "List" or "Map" therefore counts as an
   * action.
   */
  PHARMACY_SEARCH_TOGGLE_FILTERS = "Filters",
  PHARMACY_SEARCH_TOGGLE_LISTVIEW = "List",
  PHARMACY_SEARCH_TOGGLE_MAPVIEW = "Map",
  PHARMACY_STORE_NUMBER_PRESSED = "pharmacyStoreNumberPressed",
}

export enum PharmacyLandingPageActions {
  ACCOUNT_BALANCE_PRESSED = "accountBalancePressed",
  ALL_PRESCRIPTIONS_PRESSED = "allPrescriptionsPressed",
  FIND_A_PHARMACY_PRESSED = "findAPharmacyPressed",
  ORDER_STATUS_PRESSED = "orderStatusPressed",
  PHARMACY_CLAIMS_PRESSED = "pharmacyClaimsPressed",
}

export enum PharmacyVoiceActions {
  PHARMACY_VOICE_NUMBER_PRESSED = "pharmacyVoiceNumberPressed",
  VOICE_NUMBER_CANCEL_PRESSED = "voiceNumberCancelPressed",
  VOICE_NUMBER_SAVE_PRESSED = "voiceNumberSavePressed",
}

export enum OrderStatusActions {
  /**
   * The values in this enumeration read like page names, but the handler does not take them as
   * such. "OrderDetails" goes through routesByAction like other actions, and the entry there
   * decides which page opens.
   */
  ORDER_DETAILS = "OrderDetails",
  ORDER_TRACKING = "OrderTrackingExternal",
  PHARMACY_LANDING_PAGE_PRESSED = "PharmacyLandingPage",
  STORE_DETAILS = "StoreDetails",
}

export enum PaymentActions {
  ADD_PAYMENT_METHOD_PRESSED = "addPaymentMethodPressed",
  AUTOMATIC_PAYMENTS_UNENROLL_PRESSED = "automaticPaymentsUnenrollPressed",
  ADD_PHARMACY_PAYMENT_METHOD_PRESSED = "addPaymentMethodPharmacyPressed",
  AGREE_AND_ENROLL_SPECIALTY_PRESSED = "agreeAndEnrollSpecialtyPressed",
  BANK_ACCOUNT_EDIT_PRESSED = "bankAccountEditPressed",
  CHANGE_PHARMACY_PAYMENT_METHOD_PRESSED = "changePaymentMethodPharmacyPressed",
  MANAGE_PHARMACY_PAYMENT_METHOD_PRESSED = "managePharmacyPaymentMethodPressed",
  CREDIT_CARD_EDIT_PRESSED = "creditCardEditPressed",
  DONE_PRESSED = "donePressed",
  GO_HOME_PRESSED = "goHomePressed",
  MANAGE_AUTO_CANCEL_PRESSED = "manageAutoCancelPressed",
  MANAGE_AUTO_SPECIALTY_PRESSED = "manageAutoSpecialtyPressed",
  PAY_NOW_CANCEL_PRESSED = "payNowCancelPressed",
  PAY_NOW_PHARMACY_PRESSED = "payPharmacyPressed",
  /**
   * BillPayActions has the same string under the same name, so the payment history opened from
   * either place is one route. A change to that entry affects both.
   */
  PAYMENT_HISTORY_PRESSED = "paymentHistoryPressed",
  PHARMACY_BANK_ACCOUNT_EDIT_PRESSED = "pharmacyBankAccountEditPressed",
  PHARMACY_CREDIT_CARD_EDIT_PRESSED = "pharmacyCreditCardEditPressed",
  SAVE_PRESSED = "savePressed",
  SET_UP_AUTOMATIC_PAYMENTS_PRESSED = "setUpAutomaticPaymentsPressed",
  SPECIALTY_PAY_NOW_CANCEL_PRESSED = "specialtyCancelPressed",
  SPECIALTY_PAY_NOW_MULTIPLE_MEMBERS_PRESSED = "paySpecialtyMultipleMembersPressed",
  SPECIALTY_PAY_NOW_PRESSED = "paySpecialtyPressed",
  SUBMIT_PAYMENT_PRESSED = "submitPaymentPressed",
  SUBMIT_SPECIALTY_PAYMENT_PRESSED = "submitSpecialtyPaymentPressed",
}

export enum SpecialtyPaymentActions {
  ADD_PAYMENT_METHOD_PRESSED = "addSpecialtyPaymentMethodPressed",
  BANK_ACCOUNT_SPECIALTY_EDIT_PRESSED = "bankAccountEditPressedSpecialty",
  CHANGE_SPECIALTY_PAYMENT_METHOD_PRESSED = "changeSpecialtyPaymentMethodPressed",
  CREDIT_CARD_SPECIALTY_EDIT_PRESSED = "creditCardEditPressedSpecialty",
  /**
   * DONE_PRESSED, GO_HOME_PRESSED and SAVE_PRESSED repeat names from PaymentActions. The ending of
   * the value separates them: "donePressedSpecialty" here against "donePressed" there.
   */
  DONE_PRESSED = "donePressedSpecialty",
  GO_HOME_PRESSED = "goHomePressedSpecialty",
  SAVE_PRESSED = "savePressedSpecialty",
  /**
   * Equal in value to SUBMIT_SPECIALTY_PAYMENT_PRESSED of PaymentActions, not to the member there
   * with this same name, which is "submitPaymentPressed". Both specialty members lead to one
   * route.
   */
  SUBMIT_PAYMENT_PRESSED = "submitSpecialtyPaymentPressed",
}

export enum BillPayActions {
  ADD_CARD_PRESSED = "addCardPressed",
  ADD_ELECTRONIC_CHECK_PRESSED = "addElectronicCheckPressed",
  AUTOPAY_PRESSED = "autopayPressed",
  PAY_NOW_PRESSED = "payNowPressed",
  PAYMENT_HISTORY_PRESSED = "paymentHistoryPressed",
  PAYMENT_HISTORY_FILTER_PRESSED = "paymentHistoryFilterPressed",
  PAYMENT_METHODS_PRESSED = "paymentMethodsPressed",
  RETURN_TO_LANDING_PAGE = "returnToLandingPagePressed",
  REVIEW_PAYMENT_PRESSED = "reviewPaymentPressed",
  /**
   * The prefix is what separates this from "submitPaymentPressed" in PaymentActions; without it,
   * both submissions would open the same page.
   */
  SUBMIT_PAYMENT_PRESSED = "billPaySubmitPaymentPressed",
}

export enum PowerAccountActions {
  BILL_PAY_PRESSED = "billPayPressed",
  REFINE_PRESSED = "refinePressed",
}

export enum MyClaimsActions {
  BILLING_TERMS = "BillingTerms",
  CLAIM_DETAILS = "ClaimDetails",
  TOTAL_CLAIMS_COVERED = "TotalClaimsCovered",
  SORT_CLAIMS = "ClaimSorters",
  /**
   * Filtering has a string for each list: "ClaimFilters" here, "filtersPressed" in
   * PrescriptionsActions, "paymentHistoryFilterPressed" in BillPayActions and "Filters" in
   * PharmacySearchActions.
   */
  FILTER_CLAIMS = "ClaimFilters",
}

export enum ClaimsLandingPageActions {
  MEDICAL_CLAIMS_PRESSED = "medicalClaimsPressed",
  /**
   * Same string as PHARMACY_CLAIMS_PRESSED of PharmacyLandingPageActions, so both landing pages
   * lead to the same place.
   */
  PHARMACY_CLAIMS_PRESSED = "pharmacyClaimsPressed",
}
