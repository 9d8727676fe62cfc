/**
 * Names sign-in error codes. "auth.401.06" is also `AuthException.TEMPORARY_PASSWORD`, so both
 * names match the same error.
 */
export enum LoginException {
  ACCOUNT_LOCKED = "auth.401.01",
  ACCOUNT_DISABLED = "auth.403.01",
  ANSWER_NOT_MATCHED = "validateSecurityAnswer.401.00",
  INVALID_CREDENTIALS = "auth.401.00",
  RESET_PASSWORD = "auth.401.06",
  SEVEN_DAY_WAIT = "auth.401.20",
  USER_NOT_REGISTERED = "egb.401.01",
}
