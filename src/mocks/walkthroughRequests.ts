import * as requests from "../network/endpoints";

/** Further requests of the app's screens; their answers stand in `answers/walkthrough`. */
export const walkthroughRequests: requests.ServiceEndpoint[] = [
  requests.ADD_MEDICAID_SPECIALTY_ACCOUNT,
  requests.EMULATE,
  requests.FUP_OTP,
  requests.FUP_RESET_TEMP_PASSWORD,
  requests.FUP_VALIDATE_OTP,
  requests.GOOGLE_PLACES_AUTOCOMPLETE,
  requests.GOOGLE_PLACES_DETAILS,
  requests.LOGIN_SECURITY_QUESTIONS,
  requests.OTP,
  requests.PELORA_OTP_LOGIN,
  requests.UPDATE_MEDICAID_ADDRESS,
  requests.UPDATE_MEDICAID_SPECIALTY_ACCOUNT,
  requests.VALIDATE_OTP,
];
