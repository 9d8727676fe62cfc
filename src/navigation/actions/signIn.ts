// What a member does: sign-in, registration and onboarding. Screens raise these; the navigation handler knows the routes.

export enum LoginActions {
  CAREGIVER_REATTESTATION = "CaregiverReAttestation",
  COMMUNITY_PRESSED = "InYourCommunityPressed",
  EMAIL_CANCEL_PRESSED = "EmailCancelPressed",
  EMAIL_CONTINUE_PRESSED = "EmailContinuePressed",
  FIND_A_DOCTOR_PRESSED = "FindADoctorPressed",
  FIND_A_DOCTOR_PLAN_PRESSED = "FindADoctorPlanPressed",
  FIND_A_DOCTOR_EXTERNAL_PRESSED = "FindADoctorExternalPressed",
  FIND_A_DOCTOR_STATE_PRESSED = "FindADoctorStatePressed",
  FORGOT_PASSWORD_PRESSED = "ForgotPasswordPressed",
  FORGOT_USERNAME_PRESSED = "ForgotUsernamePressed",
  FORGOT_USERNAME_PASSWORD_PRESSED = "ForgotUsernamePasswordPressed",
  FUP_DIVERSION = "FUPDiversion",
  GO_TO_LOGIN = "GoToLogin",
  LOGGED_IN_INACTIVITY_THRESHOLD_MET = "LoggedInInactivityThresholdMet",
  /**
   * The one action whose route is worked out instead of read from routesByAction.
   * getLoginPressRouteName picks "Home" or an introduction that is still due: with a screen reader
   * on it is "Home", and with the pharmacy feature not rendered and the member introduction due it
   * is "MedicaidOnboarding". If the check fails, the member lands on "Home". An entry for this
   * value in the table would have no effect.
   */
  LOGIN_PRESSED = "LoginPressed",
  /**
   * Does not equal "LoginPressed", so the onboarding check is skipped and the route comes from the
   * table. The same holds for the other longer variants of that string.
   */
  LOGIN_PRESSED_2FA = "LoginPressed2FA",
  LOGIN_PRESSED_TOU_REQUIRED = "LoginPressedTOURequired",
  LOGIN_WITH_TEMP_PASSWORD_PRESSED = "LoginWithTempPasswordPressed",
  INACTIVITY_MODAL_LOGIN_PRESSED = "InactivityModalLoginPressed",
  MORE_MENU_PRESSED = "MoreMenuPressed",
  REGISTRATION_PRESSED = "RegistrationPressed",
  /**
   * The ending separates this from "TermsOfUsePressed" in RegistrationActions, so terms opened at
   * sign-in and during registration can have different routes.
   */
  TERMS_OF_USE_LOGIN_PRESSED = "TermsOfUsePressedLogin",
  TWO_FACTOR_AUTHENTICATION = "TwoFactorAuthentication",
  TWO_FACTOR_AUTHENTICATION_SECURITY_CODE = "LoginTwoFactorAuthenticationSecurityCode",
  TWO_FACTOR_AUTHENTICATION_SECURITY_QUESTION_PRESSED = "LoginTwoFactorAuthenticationSecurityQuestionPressed",
  REGISTRATION_DIVERSION = "RegistrationDiversion",
}

export enum LogoutActions {
  LOGOUT_PRESSED = "LogoutPressed",
}

export enum AppBiometricsActions {
  LOGIN_NAVIGATION_PRESSED = "LoginNavigationPressed",
}

export enum EligibilityActions {
  /**
   * Same string as the member of this name in LoginActions; both reach one route, whichever screen
   * raises it.
   */
  FORGOT_USERNAME_PASSWORD_PRESSED = "ForgotUsernamePasswordPressed",
  MODAL_LOGIN_PRESSED = "ModalLoginPressed",
}

export enum ForgotUserNamePasswordActions {
  ACCOUNT_DISABLED_MODAL_OKAY_PRESSED = "AccountDisabledModalOkayPressed",
  ANSWER_SECURITY_CODE_CONTINUE_PRESSED = "AnswerSecurityCodeContinuePressed",
  ANSWER_SECURITY_QUESTION_CONTINUE_PRESSED = "AnswerSecurityQuestionContinuePressed",
  FIND_USER_FORGOT_USERNAME_PRESSED = "FindUserForgotUsernamePressed",
  FINDUSER_FIND_MY_INFO_PRESSED = "FindUserFindMyInfoPressed",
  FINDUSER_FORGOT_PASSWORD_PRESSED = "FindUserForgotPasswordPressed",
  FINDUSER_PRESSED = "FindUserPressed",
  /**
   * Ends in "2Fa", whereas "LoginPressed2FA" ends in capitals. The lookup is exact, so use the
   * member and do not retype its text.
   */
  FINDUSER_PRESSED_2FA = "FindUserPressed2Fa",
  FORGOT_PASSWORD_2FA_PRESSED = "ForgotPassword2FAPressed",
  FORGOT_PASSWORD_2FA_SEND_CODE_PRESSED = "ForgotPassword2FASendCodePressed",
  FORGOT_USERNAME_2FA_PRESSED = "ForgotUsername2FAPressed",
  FORGOT_USERNAME_2FA_SEND_CODE_PRESSED = "ForgotUserName2FASendCodePressed",
  FORGOT_USERNAME_PASSWORD_CANCELED = "FindUserCancelPressed",
  FORGOT_USERNAME_PASSWORD_SUCCESS_MODAL_PRESSED = "ForgotUsernamePasswordSuccessModalPressed",
  LOGIN_NAVIGATION_LINK_PRESSED = "LoginNavigationLinkPressed",
  OTP_ANSWER_SECURITY_QUESTION_PRESSED = "OTPAnswerSecurityQuestionPressed",
  REGISTRATION_PRESSED = "RegistrationPressed",
}

export enum RegistrationActions {
  ADD_ACCOUNT_RECOVERY_NUMBER_PRESSED = "AddAccountRecoveryNumberPressed",
  ADD_ACCOUNT_RECOVERY_NUMBER_REGISTRATION_PRESSED = "AddAccountRecoveryNumberRegistrationPressed",
  CAREGIVER_EDIT_INFORMATION_PRESSED = "CaregiverEditInfoPressed",
  CAREGIVER_INFORMATION_PRESSED = "CaregiverInfoPressed",
  CAREGIVER_REVIEW_INFORMATION_PRESSED = "CaregiverReviewInfoPressed",
  CAREGIVER_SUBMIT_INFORMATION_PRESSED = "CaregiverSubmitInfoPressed",
  CAREGIVER_SUCCESS_PRESSED = "caregiverSuccessPressed",
  CAREGIVER_REQUIRED = "CaregiverRequired",
  EDIT_YOUR_INFORMATION_CANCEL_PRESSED = "EditYourInformationCancelPressed",
  EDIT_YOUR_INFORMATION_PRESSED = "EditYourInformationPressed",
  EDIT_YOUR_INFORMATION_SAVE_PRESSED = "EditYourInformationSavedPressed",
  ELIGIBILITY_FIND_MY_INFO_PRESSED = "EligibilityFindMyInfoPressed",
  ELIGIBILITY_FIND_MY_INFO_PRESSED_2FA = "EligibilityFindMyInfoPressed2FA",
  EMAIL_ADDRESS_CONTINUE_PRESSED = "EmailAddressContinuePressed",
  EMAIL_ADDRESS_GO_TO_RECOVERY_NUMBER = "EmailAddressGoToRecoveryNumber",
  /**
   * The value is an action, though it reads the same as the login route, and it still needs its
   * entry in the table. Actions that resolve to that route are special to the handler: they do not
   * wait for the other pages to be fetched, and they alone get through after clear(), because they
   * set isEmpty back to false.
   */
  REGISTRATION_CANCELED = "Login",
  REGISTRATION_FIND_MY_INFO_2FA_SEND_CODE_PRESSED = "Registration2FASendCodePressed",
  REGISTRATION_FIND_MY_INFO_ADD_NUMBER = "Registration2FAAddNumberPressed",
  REGISTRATION_FIND_MY_INFO_CREATE_ACCOUNT = "CreateAccountNext",
  /**
   * The ending keeps this step of registration apart from TWO_FACTOR_AUTHENTICATION of
   * LoginActions, which is "TwoFactorAuthentication".
   */
  REGISTRATION_FIND_MY_INFO_TWO_FACTOR_AUTH = "TwoFactorAuthenticationNext",
  /**
   * LoginActions and ForgotUserNamePasswordActions hold this string too. All three members start
   * registration through a single entry, so a different start for one of them needs a new value.
   */
  REGISTRATION_PRESSED = "RegistrationPressed",
  REGISTRATION_SUCCESS_MODAL_PRESSED = "RegistrationSuccessModalPressed",
  SECURITY_CODE_VALIDATE_SUCCESS = "securityCodeValidateSuccess",
  SECURITY_QUESTIONS_CONTINUE_PRESSED = "SecurityQuestionsContinuePressed",
  // biome-ignore lint/suspicious/noDuplicateEnumValues: both lead to the login page.
  SECURITY_QUESTIONS_FAILURE_MODAL_PRESSED = "Login",
  TERMS_OF_USE_PRESSED = "TermsOfUsePressed",
  USERNAME_PASSWORD_CONTINUE_PRESSED = "UsernamePasswordContinuePressed",
  USERNAME_BACK_PRESSED = "usernameBackPressed",
}

export enum TemporaryPasswordActions {
  TEMPORARY_PASSWORD_CANCELED = "temporaryPasswordCanceled",
  TEMPORARY_PASSWORD_CONTINUE_PRESSED = "temporaryPasswordContinuePressed",
  TEMPORARY_PASSWORD_ERROR_MODAL_BUTTON_PRESSED = "temporaryPasswordErrorModalButtonPressed",
}

export enum OnboardActions {
  /**
   * The introduction shown after signing in is not chosen through these members:
   * getLoginPressRouteName names its page directly when LoginActions.LOGIN_PRESSED is raised.
   */
  GET_STARTED_PRESSED = "GetStartedPressed",
  GOTO_ONBOARD_PRESSED = "gotoOnboardPressed",
  ONBOARDING_CLOSED = "OnboardingClosed",
  UPDATE_CONTACT_INFORMATION = "UpdateContactInformation",
}
