/** Sign-in and the check of a one-time code. */
export enum AuthException {
  OTP_EXPIRED = "validateOtp.401.02",
  STATE_NOT_SUPPORTED = "auth.401.02",
  TEMPORARY_PASSWORD = "auth.401.06",
  WRONG_OTP_CODE = "validateOtp.401.00",
  WRONG_TOO_MANY_TIMES = "validateOtp.401.01",
  WRONG_APP = "auth.401.13",
}

/** Change of the primary care provider. */
export enum PcpException {
  PCP_NOTFOUND = "pcp.404.00",
  PCP_PMG_IPA_NOTFOUND = "pcp.422.00",
  PCP_CLOSED_MGR_OVERRIDE = "pcp.422.01",
  PCP_NOT_ACCEPTING_PATIENTS_PMGA = "pcp.422.02",
  PCP_IS_CANCELLED_PNSP = "pcp.422.03",
  PCP_NETWORK_NOT_FOUND_PNSP = "pcp.422.04",
  PCP_LIMITED_AVAIL = "pcp.422.05",
  PCP_CHANGES_WITHOUT_REASON_NOT_ALLOWED_ONE_YR = "pcp.422.06",
  PCP_NOT_ASSOC_WITH_VALID_CLINIC = "pcp.422.07",
  PCP_TERM_DATE_EARLIER_THAN_EFF_DATE = "pcp.422.08",
  PCP_FACETS_BROKER_REPORT_FAILURE = "pcp.422.09",
  PCP_NOT_NON_HEALTH_HOME_NETWORK = "pcp.422.10",
  PCP_TECHNICAL_SERVICE_FAILURE = "pcp.500.00",
}

export enum RecaptchaException {
  INVALID_RECAPTCHA = "RCC.401.00",
}

export enum PharmacyExceptions {
  MISSING_QUERY_PARAMS = "pharmacy-query-param.400.00",
  NO_DRUG_RESPONSE = "drugnoresponse.401.001",
}

export enum PharmacyShippingExceptions {
  ZOD_ADDRESS_EXCEPTION = "address-validation-error.500.01",
}

export enum ValidateOtpFailureReason {
  INVALID = "INVALID",
  EXPIRED = "EXPIRED",
}

/** The code is our assumption: check it against the gateway. */
export enum SendOtpException {
  SEND_PASSCODE_LIMIT_REACHED = "sendOtp.401.01",
}

/** The code is our assumption: check it against the gateway. */
export enum EligibilityException {
  INVALID_ELIGIBILITY_INFORMATION = "egb.401.00",
}

export enum IdCardException {
  ACCESS_DENIED = "idcard.403.00",
  NOT_FOUND = "idcard.404.00",
}

export enum ProfileException {
  MEMBER_NOT_AUTHORIZED = "prof.401.03",
}

// The gateway has no codes of its own for these areas yet.
export enum ClaimsExceptions {}
export enum GrievanceExceptions {}
