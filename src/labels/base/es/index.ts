import { accessibility } from "./accessibility";
import { accountDisabledModal } from "./accountDisabledModal";
import { addresses } from "./addresses";
import { appBiometrics } from "./appBiometrics";
import * as automaticPayments from "./automaticPayments";
import { benefits } from "./benefits";
import * as chat from "./chat";
import { claims } from "./claims";
import { contactInformation } from "./contactInformation";
import { contactInfoVoiceNumbers } from "./contactInfoVoiceNumbers";
import { contactUs } from "./contactUs";
import * as controls from "./controls";
import { dashboard } from "./dashboard";
import { emailAddress } from "./emailAddress";
import { findCare } from "./findCare";
import { frequentQuestions } from "./frequentQuestions";
import { fup } from "./fup";
import { idCard } from "./idCard";
import { login } from "./login";
import { loginSecurity } from "./loginSecurity";
import { moreMenuCold } from "./moreMenuCold";
import { moreMenuHot } from "./moreMenuHot";
import { onboard } from "./onboard";
import { pharmacy } from "./pharmacy";
import * as pharmacyCards from "./pharmacyCards";
import { privacyPolicy } from "./privacyPolicy";
import { profile } from "./profile";
import { registration } from "./registration";
import { securityCode } from "./securityCode";
import { tempPassword } from "./tempPassword";
import { termsOfUse } from "./termsOfUse";
import { twoFactorAuthentication } from "./twoFactorAuthentication";

export const baseLabelsES = {
  ...automaticPayments,
  ...chat,
  ...controls,
  ...pharmacyCards,
  accessibility,
  accountDisabledModal,
  addresses,
  appBiometrics,
  benefits,
  claims,
  contactInformation,
  contactInfoVoiceNumbers,
  contactUs,
  dashboard,
  emailAddress,
  findCare,
  frequentQuestions,
  fup,
  idCard,
  login,
  loginSecurity,
  moreMenuCold,
  moreMenuHot,
  onboard,
  pharmacy,
  privacyPolicy,
  profile,
  registration,
  securityCode,
  tempPassword,
  termsOfUse,
  twoFactorAuthentication,
};
