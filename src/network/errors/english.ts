/*
 * Supplies the English texts a member is shown for an error, as plain records that name one error
 * code or a list of codes. getErrorCatalogue loads this module by require and returns the list for
 * every language other than Languages.ES. fileErrors then turns the list into a map by code, and
 * findError reads single records from that map. Phone numbers and links come from the contacts
 * module and are put into the texts once, when this module is first loaded. The Spanish list is
 * its counterpart, and a test holds the two to the same codes, links and buttons.
 */
import type { ErrorRecord } from "../../types";
import { helpLine, memberServices, planLinks } from "./contacts";
import { paymentFailures } from "./paymentFailures";

/**
 * Codes are matched exactly, so "403?" with its question mark is a key of its own and "403"
 * doesn't find it. Keep the "500" record: findError falls back to it and would return undefined
 * for an unknown code without it. If two records share a code, the later one replaces the earlier
 * one whole. Markers in a message count the links from one: in "auth.401.00", %1 belongs to
 * planLinks[0] and %2 to planLinks[1], so reordering planLinks changes this sentence too. Limits
 * quoted in the texts, such as 8 to 20 characters, are only words and enforce nothing here.
 */
export const englishErrors: readonly ErrorRecord[] = [
  {
    errorCode: "1",
    errorTitle: "We can't reach our service",
    errorMessage: "Please check your internet connection. Then, try again.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "400",
    errorTitle: "",
    errorMessage:
      "We are unable to complete your request at this time. Please contact member services at the phone number on the back of your member ID card for assistance.",
  },
  {
    errorCode: "403?",
    errorTitle: "",
    errorMessage: "Your account has been disabled. Please call member services for assistance.",
  },
  {
    errorCode: "500",
    errorTitle: "Sorry, looks like something isn't working",
    errorMessage: "Please give us some time to fix it. Then, try again",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.401.00",
    errorTitle: "Unable to log in",
    errorMessage:
      "This app is only for Zelbrona Medicaid members. We can't find a Zelbrona account with that username and password. For your protection, your account will be locked after six failed attempts.\n%1 and %2 are not supported in this app.",
    primaryButtonTitle: "OK",
    links: planLinks,
  },
  {
    errorCode: "auth.401.01",
    errorTitle: "This account may be locked or disabled for your protection.",
    errorMessage:
      "Please tap Forgot Password to reset your password and unlock your account. If your account has been temporarily disabled, please contact member services number on your member ID card for help.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.403.01",
    errorTitle: "This account may be locked or disabled for your protection.",
    errorMessage:
      "Please tap Forgot Password to reset your password and unlock your account. If your account has been temporarily disabled, please contact member services number on your member ID card for help.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.401.02",
    errorTitle: "This app supports Zelbrona Medicaid members.",
    errorMessage:
      "We do not currently have an application that supports your Medicaid state. Please call the Member Services number on your member ID card for help.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.401.03",
    errorTitle: "This app supports Zelbrona Medicaid members.",
    errorMessage:
      "We do not currently have an application that supports your Medicaid state. Please call the Member Services number on your member ID card for help.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.401.04",
    errorTitle: "",
    errorMessage:
      "We are unable to log you in at this time. Please call the Member Services number on your member ID card for help.",
  },
  {
    errorCode: "auth.401.05",
    errorTitle: "",
    errorMessage: "Your password is incorrect. One more incorrect attempt and your account will be locked.",
  },
  { errorCode: "auth.401.06", errorTitle: "", errorMessage: "Member has a Temporary Password." },
  {
    errorCode: "auth.401.07",
    errorTitle: "",
    errorMessage: "Please check the information you have entered. It does not match our records.",
  },
  {
    errorCode: "auth.401.08",
    errorTitle: "",
    errorMessage:
      "This account belongs to a member who is under 18 years of age. There is a 7-day waiting period before it can be used.",
  },
  {
    errorCode: "auth.401.13",
    errorTitle: "Unable to log in",
    errorMessage:
      "This app is for Zelbrona members with Medicaid benefits. Zelbrona members with Medicare benefits can download the Pelora Health app.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.401.18",
    errorTitle: "Hmmm...",
    errorMessage: "Your response did not match our records. Please try again.",
  },
  {
    errorCode: "auth.password.check",
    errorTitle: "",
    errorMessage: "This password does not meet the requirements. Please try another password.",
  },
  { errorCode: "auth.password.enter", errorTitle: "", errorMessage: "Please enter a password." },
  {
    errorCode: "auth.password.guide",
    errorTitle: "",
    errorMessage: "Use 8 to 20 characters. Passwords are case sensitive.",
  },
  {
    errorCode: "auth.password.maxlength",
    errorTitle: "",
    errorMessage: "Password should not be more than 20 characters.",
  },
  { errorCode: "auth.password.minlength", errorTitle: "", errorMessage: "Password should be at least 8 characters." },
  { errorCode: "auth.username.check", errorTitle: "", errorMessage: "Please provide a valid username." },
  { errorCode: "auth.username.enter", errorTitle: "", errorMessage: "Please enter a username." },
  {
    errorCode: "caregiver.caregiverRegistered",
    errorTitle: "",
    errorMessage:
      "You're registered as this member's parent or legal guardian. There is a 7-day waiting period before the account can be used.",
  },
  {
    errorCode: "caregiver.iAmTheMember",
    errorTitle: "",
    errorMessage:
      "Members under 18 years of age can't register on their own. Please ask your parent or legal guardian to register for you.",
  },
  { errorCode: "caregiver.nonChecked", errorTitle: "", errorMessage: "Please select one of the options to continue." },
  { errorCode: "caregiver.noneChecked", errorTitle: "", errorMessage: "Please select one of the options to continue." },
  {
    errorCode: "caregiver.noneOfTheAbove",
    errorTitle: "",
    errorMessage: "Only a parent or legal guardian can register for a member under 18 years of age.",
  },
  {
    errorCode: "caregiver.noSelected",
    errorTitle: "",
    errorMessage: "You must be this member's parent or legal guardian to continue.",
  },
  {
    errorCode: "core.500",
    errorTitle: "",
    errorMessage: `Please call our help line at ${helpLine} (TTY 711), Monday to Friday, 8 a.m. to 8 p.m. Eastern time.`,
  },
  {
    errorCode: "emulation.500",
    errorTitle: "Member Emulation",
    errorMessage: "This member is being emulated you can not alter any information.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "fup.401.01",
    errorTitle: "We do not have an account with those credentials.",
    errorMessage: "Please verify that you entered your information correctly.",
  },
  {
    errorCode: "fup.401.03",
    errorTitle: "",
    errorMessage:
      "We are unable to complete your request at this time. Please contact member services at the phone number on the back of your member ID card for assistance.",
  },
  {
    errorCode: "fup.401.04",
    errorTitle: "Hmmm...",
    errorMessage: "Your response did not match our records. Please try again.",
  },
  {
    errorCode: "fup.401.05",
    errorTitle: "",
    errorMessage: "Your password is incorrect. One more incorrect attempt and your account will be locked.",
  },
  {
    errorCode: "fup.401.07",
    errorTitle: "",
    errorMessage: "Please check the information you have entered. It does not match our records.",
  },
  {
    errorCode: "fup.401.08",
    errorTitle: "",
    errorMessage:
      "We do not have an account registered for this member, who is under 18 years of age.  If you are the parent or legal guardian of this member, please proceed to registration.",
  },
  {
    errorCode: "fup.401.09",
    errorTitle: "We do not have an account registered for this member.",
    errorMessage: "Please proceed to registration in order to setup your account.",
    primaryButtonTitle: "Register",
    secondaryButtonTitle: "Not Now",
  },
  {
    errorCode: "fup.403.01",
    errorTitle: "Account disabled",
    errorMessage:
      "For your protection, your online account has been temporarily disabled. Please call the Member Services number on your member ID card for help.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "fup.caregiver.register",
    errorTitle: "",
    errorMessage:
      "We do not have an account registered for this member. If you are the parent or legal guardian of this member, please proceed to registration.",
  },
  { errorCode: "fup.dob.check", errorTitle: "", errorMessage: "Please provide a valid date of birth." },
  { errorCode: "fup.dob.enter", errorTitle: "", errorMessage: "Please enter your date of birth." },
  { errorCode: "fup.id.check", errorTitle: "", errorMessage: "Please provide a valid Member ID." },
  { errorCode: "fup.id.enter", errorTitle: "", errorMessage: "Please enter your Member ID." },
  { errorCode: "fup.lastname.enter", errorTitle: "", errorMessage: "Please enter your last name." },
  { errorCode: "fup.location.find", errorTitle: "", errorMessage: "Your Member ID is located on your member ID card." },
  {
    errorCode: "fup.noncaregiver.register",
    errorTitle: "",
    errorMessage: "We do not have an account registered for this member. Please proceed to registration.",
  },
  {
    errorCode: "fup.password.check",
    errorTitle: "",
    errorMessage: "This password does not meet the requirements. Please try another password.",
  },
  { errorCode: "fup.password.enter", errorTitle: "", errorMessage: "Please enter a password." },
  {
    errorCode: "fup.password.guide",
    errorTitle: "",
    errorMessage: "Use 8 to 20 characters. Passwords are case sensitive.",
  },
  { errorCode: "fup.password.match", errorTitle: "", errorMessage: "Those passwords don't match." },
  {
    errorCode: "fup.password.maxlength",
    errorTitle: "",
    errorMessage: "Password should not be more than 20 characters.",
  },
  { errorCode: "fup.password.minlength", errorTitle: "", errorMessage: "Password should be at least 8 characters." },
  { errorCode: "fup.password.reenter", errorTitle: "", errorMessage: "Please re-enter your password." },
  { errorCode: "fup.question.answer", errorTitle: "", errorMessage: "Please answer the security question." },
  { errorCode: "fup.secquestion.answer", errorTitle: "", errorMessage: "Please answer the security question." },
  { errorCode: "fup.temp.check", errorTitle: "", errorMessage: "Please provide a valid temporary password." },
  {
    errorCode: "fup.temp.lock",
    errorTitle: "",
    errorMessage: "Your temporary password is incorrect. One more incorrect attempt and your account will be locked.",
  },
  {
    errorCode: "fup.temp.locked",
    errorTitle: "",
    errorMessage:
      "Your account has been locked. Please call the Member Services number on your member ID card for help.",
  },
  { errorCode: "fup.zip.check", errorTitle: "", errorMessage: "Please provide a valid zip code." },
  { errorCode: "fup.zip.enter", errorTitle: "", errorMessage: "Please enter your zip code." },
  {
    errorCode: "idcard.403.00",
    errorTitle: "Access to ID Card is Denied",
    errorMessage: "Your plan does not allow access to the digital ID card. Please contact Member Services for help.",
  },
  {
    errorCode: "idcard.404.00",
    errorTitle: "We cannot find an ID Card for you in our system.",
    errorMessage: "Please contact Member Services for help.",
  },
  {
    errorCode: "idcard.500.05",
    errorTitle: "",
    errorMessage: "We are unable to get your ID card at this time. Please try again later.",
  },
  {
    errorCode: "idcard.500.07",
    errorTitle: "",
    errorMessage: "We are unable to get your ID card at this time. Please try again later.",
  },
  {
    errorCode: "order.alreadyReceived",
    errorTitle: "Already ordered",
    errorMessage:
      "Your earlier order reached us as you first sent it, so we didn't send this one. You can see it under Order Status. To order anything else, first remove those prescriptions from your cart.",
  },
  {
    errorCode: "order.unconfirmed",
    errorTitle: "We couldn't confirm your order",
    errorMessage: "It may have reached us. Before you order again, look for it under Order Status.",
  },
  {
    errorCode: "payment.unanswered",
    errorTitle: "We couldn't confirm your payment",
    errorMessage:
      "We didn't get an answer, so your payment may have gone through. Before you pay again, check your payment history or call the Member Services number on your ID card.",
  },
  { errorCode: "pf.401.09", errorTitle: "", errorMessage: "Email can only be updated once a day." },
  {
    errorCode: "pmb.5",
    errorTitle: "",
    errorMessage: "Your bank declined this payment. Please use another payment method or contact your bank.",
  },
  { errorCode: "pmb.14", errorTitle: "", errorMessage: "The credit/debit card number is invalid. Please verify it." },
  {
    errorCode: "pmb.57",
    errorTitle: "",
    errorMessage:
      "Your bank does not allow this payment with this card. Please use another payment method or contact your bank.",
  },
  {
    errorCode: paymentFailures,
    errorTitle: "",
    errorMessage:
      "We couldn't process your payment. Please check your payment information and try again, or call the Member Services number on your member ID card for help.",
  },
  { errorCode: "pmb.1004", errorTitle: "", errorMessage: "Payment Remit Fields can not be longer than 35 characters." },
  { errorCode: "pmb.1009", errorTitle: "", errorMessage: "The payment amount must be greater than $1.00." },
  {
    errorCode: "pmb.5065",
    errorTitle: "",
    errorMessage: "A scheduled payment cannot be more than 30 days in the future. Please re-enter the payment date.",
  },
  {
    errorCode: "pmb.other",
    errorTitle: "",
    errorMessage:
      "Sorry, looks like something isn't working.\u00a0 Please try again later, or you can call Member Services.",
  },
  {
    errorCode: "pmb.pp",
    errorTitle: "",
    errorMessage: `Sorry, looks like something isn't working.\u00a0 Please try again later, or you can call Member Services at ${memberServices[0]} (TTY 711) or ${memberServices[1]} (TTY 711).`,
  },
  {
    errorCode: "pmb.problem1",
    errorTitle: "",
    errorMessage: "There was a problem with your payment. Please try again later.",
  },
  {
    errorCode: "pmb.problem2",
    errorTitle: "",
    errorMessage: "There was a problem with your payment method. Please check it or use another one.",
  },
  {
    errorCode: "prof.401.03",
    errorTitle: "This number is already registered to a member.",
    errorMessage: "Please enter a different number.",
  },
  {
    errorCode: "prof.401.06",
    errorTitle: "Password cannot be changed",
    errorMessage: "We are unable to process your request at this time. Please try again later",
  },
  {
    errorCode: "prof.401.08",
    errorTitle: "Password cannot be changed",
    errorMessage: "We are unable to process your request at this time. Please try again later",
  },
  { errorCode: "prof.401.09", errorTitle: "", errorMessage: "Email can only be updated once a day." },
  {
    errorCode: "prov.results.none",
    errorTitle: "",
    errorMessage: "We couldn't find any providers. Please change your search and try again.",
  },
  { errorCode: ["reg.401.01", "egb.401.00"], errorTitle: "", errorMessage: "No account found" },
  {
    errorCode: "reg.401.02",
    errorTitle: "",
    errorMessage:
      "Our records show that you are no longer eligible. Please call the Member Services number on your member ID card for help.",
  },
  {
    errorCode: "reg.401.03",
    errorTitle: "Sorry, looks like something isn't working.",
    errorMessage: "Please give us some time to fix it. Then, try again.",
    primaryButtonTitle: "Okay",
  },
  { errorCode: "reg.401.04", errorTitle: "", errorMessage: "Member not authorized" },
  {
    errorCode: ["reg.422.01", "egb.403.01"],
    errorTitle: "You're already registered",
    errorMessage: "Looks like you're already registered. Please login instead.",
    hasFooter: true,
    primaryButtonTitle: "Log In",
  },
  {
    errorCode: "reg.422.02",
    errorTitle: "",
    errorMessage:
      "This app is only for Zelbrona Medicaid members. Varnel members with Medicaid in other states can't log in here. For your protection, your account will be locked after six failed attempts.",
  },
  { errorCode: "reg.422.03", errorTitle: "", errorMessage: "Username not available" },
  {
    errorCode: "reg.502.00",
    errorTitle: "We're sorry. We can't process your request",
    errorMessage: "We are unable to process your request at this time. Please try again.",
    primaryButtonTitle: "Okay",
  },
  {
    errorCode: "reg.answer.guide",
    errorTitle: "",
    errorMessage: "Use at least 4 characters. All answers must be unique.",
  },
  { errorCode: "reg.answer.minlength", errorTitle: "", errorMessage: "Answer should be at least 4 characters." },
  { errorCode: "reg.dob.age", errorTitle: "", errorMessage: "We can't register anyone under 18." },
  { errorCode: "reg.dob.check", errorTitle: "", errorMessage: "Please provide a valid date of birth." },
  { errorCode: "reg.dob.enter", errorTitle: "", errorMessage: "Please enter your date of birth." },
  { errorCode: "reg.email.check", errorTitle: "", errorMessage: "Please provide a valid email address." },
  { errorCode: "reg.email.enter", errorTitle: "", errorMessage: "Please enter your email address." },
  { errorCode: "reg.email.match", errorTitle: "", errorMessage: "Email addresses do not match." },
  { errorCode: "reg.id.enter", errorTitle: "", errorMessage: "Please enter your Member ID." },
  { errorCode: "reg.lastname.enter", errorTitle: "", errorMessage: "Please enter your last name." },
  { errorCode: "reg.location.find", errorTitle: "", errorMessage: "Your Member ID is located on your member ID card." },
  { errorCode: "reg.password.enter", errorTitle: "", errorMessage: "Please enter a password." },
  {
    errorCode: "reg.password.guide",
    errorTitle: "",
    errorMessage: "Use 8 to 20 characters. Passwords are case sensitive.",
  },
  { errorCode: "reg.password.match", errorTitle: "", errorMessage: "Those passwords don't match." },
  {
    errorCode: "reg.password.maxlength",
    errorTitle: "",
    errorMessage: "Password should not be more than 20 characters.",
  },
  { errorCode: "reg.password.minlength", errorTitle: "", errorMessage: "Password should be at least 8 characters." },
  { errorCode: "reg.password.reenter", errorTitle: "", errorMessage: "Please re-enter your password." },
  { errorCode: "reg.review.information", errorTitle: "", errorMessage: "Please review your information." },
  { errorCode: "reg.secquestion.answer", errorTitle: "", errorMessage: "Please answer the security question." },
  { errorCode: "reg.secquestion.select", errorTitle: "", errorMessage: "Please select a security question." },
  { errorCode: "reg.username.enter", errorTitle: "", errorMessage: "Please enter a username." },
  { errorCode: "reg.username.guide", errorTitle: "", errorMessage: "Use 6 to 19 characters and no spaces." },
  { errorCode: "reg.username.minlength", errorTitle: "", errorMessage: "Username should be at least 6 characters." },
  { errorCode: "reg.zip.enter", errorTitle: "", errorMessage: "Please enter your zip code." },
  {
    errorCode: "sfvc.500.02",
    errorTitle: "We can't update your email.",
    errorMessage: "Email can only be updated once a day.",
  },
  { errorCode: "validateOtp.401.00", errorTitle: "", errorMessage: "" },
  {
    errorCode: "validateSecurityAnswer.401.00",
    errorTitle: "Hmmm...",
    errorMessage: "Your response did not match our records. Please try again.",
    primaryButtonTitle: "Okay",
  },
];
