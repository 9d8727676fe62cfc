/** What the router calls of a service. What an operation takes and gives is between the caller and the service. */
type Operations<Names extends string> = Record<Names, (...values: any[]) => unknown>;

/** The services by the name under which the router keeps them. Each is read when its first request comes. */
export interface RouterServices {
  /**
   * Operations turns the names into required methods, so a service that lacks one does not fit,
   * and a call to a name outside the union does not compile. Arguments are any and go unchecked;
   * the unknown result has to be narrowed or cast before use.
   */
  readonly accountService: Operations<
    | "addSpecialtyAccount"
    | "getAccountBalance"
    | "getAccountInfo"
    | "getPaymentHistory"
    | "getSpecialtyAccounts"
    | "makePbmPayment"
    | "makeSpecialtyPayment"
    | "updateExistingSpecialtyAccount"
    | "updateSpecialtyAccount"
  >;
  readonly addressService: Operations<"addOrUpdateAddress" | "getAddresses" | "getDefaultAddress">;
  readonly appDataService: Operations<"appInit" | "postInit">;
  readonly appStatusIoService: Operations<"getStatus">;
  /**
   * getPaymentHistory is also in accountService, and getPaymentMethods also in
   * paymentMethodsService. An operation's name is therefore not unique: it takes the service's key
   * and the operation's name together to pick one.
   */
  readonly billPayService: Operations<
    | "cancelAutopay"
    | "cancelPayment"
    | "createPaymentMethod"
    | "deletePaymentMethods"
    | "getAutopay"
    | "getBills"
    | "getPaymentHistory"
    | "getPaymentMethods"
    | "makePayment"
    | "startAutopay"
    | "updateAutopay"
  >;
  readonly babelSheetService: Operations<"getContent">;
  readonly careCoordinatorService: Operations<"getCareCoordinatorInfo">;
  readonly chatBotService: Operations<"askPelora">;
  readonly claimsService: Operations<"getClaimDetails" | "getClaims" | "getClaimsSummary">;
  readonly commPrefsService: Operations<"getCommPrefs">;
  /**
   * Spelling counts letter by letter: resetPassword2fa has a small f, while identifyMember2Fa,
   * resetTempPassword2Fa and validateAnswers2Fa have a capital one. Each is an entry of its own
   * beside the name without the suffix, and nothing in the type ties such a pair together.
   */
  readonly fupService: Operations<
    | "identifyMember"
    | "identifyMember2Fa"
    | "otp"
    | "resetPassword"
    | "resetPassword2fa"
    | "resetTempPassword"
    | "resetTempPassword2Fa"
    | "validateAnswers"
    | "validateAnswers2Fa"
    | "validateMemberInfo"
    | "validateOtp"
  >;
  readonly googlePlacesService: Operations<"getAutocomplete" | "getPlace">;
  readonly homeDeliveryService: Operations<"drugOptOut" | "findPhysician">;
  readonly idCardsService: Operations<"emailIdCard" | "getIdCardInformation" | "getIdCards" | "mailIdCard">;
  readonly keepAliveService: Operations<"keepAlive">;
  readonly liveChatService: Operations<"chatHours" | "closeChat" | "refreshChat" | "sendChat" | "startChat">;
  /**
   * otp and validateOtp appear here, in fupService and in registrationServiceFacade with the same
   * loose signature. The compiler can't tell when a call meant for one of them goes to another;
   * the key alone decides.
   */
  readonly loginService: Operations<"emulate" | "login" | "otp" | "securityQuestions" | "validateOtp">;
  readonly logoutService: Operations<"logout">;
  readonly lookUpService: Operations<"specialtyMemberLookUp">;
  readonly medicalProfilesService: Operations<"getMedicalProfiles" | "updateMedicalProfiles">;
  readonly memberInfoService: Operations<"getMemberInfo">;
  readonly memberPreferencesService: Operations<"getMemberPreferences" | "updateMemberPreferences">;
  readonly memberProfileService: Operations<
    | "changePassword"
    | "getAccountRecoveryNumber"
    | "getMemberProfile"
    | "updateAccountRecoveryNumber"
    | "updateEmail"
    | "updatePassword"
  >;
  /**
   * getStatus exists in appStatusIoService too, so the name without its key doesn't say which one
   * is meant.
   */
  readonly messageCenterService: Operations<
    | "createNewMessage"
    | "createReply"
    | "getAttachment"
    | "getMessageDetails"
    | "getMessageSummary"
    | "getStatus"
    | "getSubjects"
    | "saveAttachment"
    | "updateMessage"
  >;
  /**
   * A union on one line means the same as one with a leading bar on each line. The order of the
   * names has no effect, but adding one obliges the service to have it.
   */
  readonly ordersService: Operations<
    "cancelOrder" | "getOrderDetail" | "getOrders" | "placeMailOrder" | "placeRetailOrder" | "submitShipConsent"
  >;
  readonly paymentMethodsService: Operations<
    "addBankAccountPaymentMethod" | "addCreditCardPaymentMethod" | "getPaymentMethods" | "updateCreditCard"
  >;
  readonly pharmacyService: Operations<
    "findPharmacies" | "getDefaultPharmacy" | "getRetailPickupDateTime" | "setDefaultPharmacy"
  >;
  readonly placePrescriptionOrderService: Operations<"placePrescriptionOrder">;
  readonly placesService: Operations<"getPlaces">;
  readonly powerAccountService: Operations<"getDetailInformation" | "getTransactionHistory">;
  readonly prescriptionService: Operations<"getPrescriptions" | "updateAutoPreferences">;
  readonly priceAMedService: Operations<"getDrugAlternatives" | "getDrugDetails" | "getDrugs">;
  readonly privacyService: Operations<"getFamilyAccessRights" | "myFamilyAccessRights" | "updateFamilyAccessRights">;
  readonly pushNotificationService: Operations<"getDeviceRegistrationStatus" | "registerDeviceToken">;
  /**
   * This key ends in Facade, and writtenLanguagePreferences has no Service at its end either, so a
   * key can't be built by adding Service to a topic.
   */
  readonly registrationServiceFacade: Operations<
    | "checkEligibility"
    | "createDigitalAccount"
    | "findMyInfo"
    | "otp"
    | "register"
    | "updateTouRegistration"
    | "validateDigitalAccount"
    | "validateOtp"
  >;
  readonly securityQuestionsService: Operations<
    "getSecurityQuestionsProfile" | "getSecurityQuestionsRegistration" | "updateSecurityQuestions"
  >;
  readonly shippingOptionsService: Operations<"getShippingOptions">;
  readonly specialtyMemberEnrollmentService: Operations<"specialtyMemberEnrollment">;
  readonly specialtyQuestionsService: Operations<"getSpecialtyQuestions">;
  readonly specialtyShippingOptionsService: Operations<"getSpecialtyShippingOptions">;
  readonly ssoOvnaService: Operations<"getSsoOvnaUrl">;
  readonly staticContentService: Operations<"getStaticContent">;
  readonly technicalSupportService: Operations<"sendTechnicalSupportRequest">;
  readonly termsOfUseService: Operations<"getTermsOfUseAcceptance" | "updateTermsOfUseAcceptance">;
  /**
   * The key writes Reattestation and the operation ReAttestation. Both are exact property names,
   * so one can't be derived from the other by changing the ending.
   */
  readonly updateCaregiverReattestationService: Operations<"updateCaregiverReAttestation">;
  readonly updateZuvSmsNumberService: Operations<"updateZuvSmsNumber">;
  readonly updateZuvSmsPrefService: Operations<"updateZuvSmsPref">;
  readonly usernameValidationService: Operations<"validateUsernameWithSuggestions">;
  readonly validateAddressService: Operations<"validateAddress">;
  readonly validateSpecialtyOrderService: Operations<"validateSpecialtyOrder">;
  /**
   * readonly stops the property from being reassigned through this interface. It doesn't freeze
   * the service behind it and has no effect at run time.
   */
  readonly writtenLanguagePreferences: Operations<"getWrittenLanguagePreferences" | "updateWrittenLanguagePreferences">;
}
