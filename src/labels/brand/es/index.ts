/*
 * Gathers the Spanish brand texts of the separate areas into one object. Most areas come from this
 * folder, but the two tables of member services numbers come from the folder above, because
 * numbers need no translation.
 */
import { memberServicesNumber, memberServicesPharmacyNumber } from "../memberServicesNumbers";
import { benefits } from "./benefits";
import { contactInformation } from "./contactInformation";
import { contactInfoVoiceNumbers } from "./contactInfoVoiceNumbers";
import { engagement } from "./engagement";
import { findADoctor } from "./findADoctor";
import { login } from "./login";
import { loginSecurity } from "./loginSecurity";
import { memberServicesLabel } from "./memberServicesLabel";
import { onboard } from "./onboard";
import { pharmacy } from "./pharmacy";
import { privacyPolicy } from "./privacyPolicy";
import { profile } from "./profile";
import { termsOfUse } from "./termsOfUse";
import { twoFactorAuthentication } from "./twoFactorAuthentication";

/**
 * This object has no type taken from English, so the compiler won't notice an area left out here;
 * the test that compares the keys of both languages does. Import a new area and list it here as
 * well.
 */
export const brandLabelsES = {
  benefits,
  contactInformation,
  contactInfoVoiceNumbers,
  engagement,
  findADoctor,
  login,
  loginSecurity,
  memberServicesLabel,
  memberServicesNumber,
  memberServicesPharmacyNumber,
  onboard,
  pharmacy,
  privacyPolicy,
  profile,
  termsOfUse,
  twoFactorAuthentication,
};
