/** Types of the flags in sign-in and registration answers. Matching is case-sensitive. */
export enum InfoIndicatorTypes {
  AUTO_REGISTER = "autoRegister",
  BRANDING_TYPE = "brandingType",
  /**
   * The text cannot be worked out from the member's name, so a new flag needs its exact server
   * text written out.
   */
  HAS_PRESCRIPTIONS = "HAS_RX",
  IS_2FA_REQUIRED = "2FARequired",
  IS_AUTHENTICATED = "authenticated",
  IS_FORCE_CHANGE_PASSWORD = "forceChangePassword",
  IS_FORCE_SECURITY_QNA = "forceSetSecurityQnA",
  IS_FORCE_SET_INTIAL_TOU = "forceSetInitialTOU",
  IS_FORCE_SET_LATEST_TOU = "forceSetLatestTOU",
  IS_FORCE_SET_PREFERENCE = "forceSetPreferences",
  /**
   * Differs from `MEDICARE` only in the case of the first letter. Lower-casing flag types before a
   * comparison would merge the two.
   */
  IS_MEDICARE = "medicare",
  IS_PHARMA = "isPharma",
  IS_NMC_PILOT_MBR = "isNMCPilotMbr",
  IS_REGISTERED = "isRegistered",
  IS_SUBSCRIBER = "isSubscriber",
  /**
   * Equal to `TERMED_COVERAGE` at run time, so a `switch` with a case for each would never reach
   * the second.
   */
  IS_TERMED_COVERAGE = "TERMED_COVERAGE",
  JAA_IND = "jaaInd",
  MEDICARE = "Medicare",
  REMEMBER_DEVICE = "rememberDevice",
  SET_PREFERENCES = "setPreferences",
  SET_SECURITY_QNA = "setSecurityQnA",
  SET_TOU = "setTOU",
  SUPPRESS_AUTO_REGISTER = "suppressAutoRegister",
  SUPPRESS_CHAT = "suppressChat",
  /**
   * Holds a bare "&"; a type escaped for HTML as "&amp;" would not match.
   */
  SUPPRESS_CONTACT_US_G_AND_A = "suppressContactUsG&A",
  SUPPRESS_CONTACT_US_PRIOR_AUTH = "suppressContactUsPriorAuth",
  SUPPRESS_DIGITAL_IDCARD = "suppressDigitalIdCard",
  SUPPRESS_DIRECT_LOGIN = "SUPPRESS_DIRECT_LOGIN",
  SUPPRESS_DISCOUNT_CARD = "suppressDiscountCard",
  SUPPRESS_FOOTER_APPLINKS = "suppressFooterApplinks",
  SUPPRESS_MESSAGE_CENTER = "suppressMessageCenter",
  SUPPRESS_ONBOARDING = "suppressOnboarding",
  SUPPRESS_ONBOARDING_CUSTOMIZATION = "suppressOnboardingCustomization",
  SUPPRESS_PROFILE_USERNAME_PASSWORD = "suppressProfileUsernamePassword",
  SUPPRESS_SEARCH_DRUG_LIST = "suppressSearchDrugList",
  // biome-ignore lint/suspicious/noDuplicateEnumValues: the server has one text for both.
  TERMED_COVERAGE = "TERMED_COVERAGE",
  UNKOWN_TYPE = "unknownType",
  WEB_GUID = "webguid",
}

export interface InfoIndicator {
  /**
   * A plain string, so a type that the enum lacks still fits. Since `value` may be a text, compare
   * flags with `true`: the text "false" is truthy.
   */
  type: string;
  /** A text for `WEB_GUID`. */
  value: boolean | string;
}
