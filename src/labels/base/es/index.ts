export { addresses } from "./addresses";
export { automaticPaymentsDisabled, payAccountBalance, setUpAutomaticPayments } from "./automaticPayments";
export { benefits } from "./benefits";
export { chatBot, liveChat } from "./chat";
export { claims } from "./claims";
export { contactInformation } from "./contactInformation";
export { contactInfoVoiceNumbers } from "./contactInfoVoiceNumbers";
export { contactUs } from "./contactUs";
export { dashboard } from "./dashboard";
export { emailAddress } from "./emailAddress";
export * from "./first";
export { frequentQuestions } from "./frequentQuestions";
export { fup } from "./fup";
export { idCard } from "./idCard";
export { loadFailure } from "./loadFailure";
export { loginSecurity } from "./loginSecurity";
export { moreMenuCold } from "./moreMenuCold";
export { moreMenuHot } from "./moreMenuHot";
export { onboard } from "./onboard";
export { pharmacy } from "./pharmacy";
export {
  deliveryDateCard,
  paymentCard,
  prescriberCard,
  prescriptionPricingCard,
  shippingCard,
  transferPharmacyCard,
} from "./pharmacyCards";
export { privacyPolicy } from "./privacyPolicy";
export { profile } from "./profile";
export { registration } from "./registration";
export { securityCode } from "./securityCode";
export { tempPassword } from "./tempPassword";
export { termsOfUse } from "./termsOfUse";
export { twoFactorAuthentication } from "./twoFactorAuthentication";
