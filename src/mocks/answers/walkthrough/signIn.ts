import { sampleSignIn } from "../../sampleSignIn";
import {
  MOCK_FUP_IDENTIFY_MEMBER_2FA,
  MOCK_FUP_VALIDATE_ANSWERS_2FA,
  MOCK_LOGIN,
  MOCK_MEDICAID_CHECK_REGISTRATION_ELIGIBILITY_V2,
} from "../fixtures/signIn";
import type { AnswerFunction } from "../MockData";

/** In a plan that tells of its benefits in the app. A sign-in without second factor reads the state under `stateLOB`. */
export const member = { ...MOCK_LOGIN, mbrUid: "730418265", planCode: "IAMCD_HAWK_I", stateLOB: MOCK_LOGIN.stateLob };
const { memberContactDetails, pingCookie } = member;

const secondFactor = {
  state2faEmailSender: "security@members.example.com",
  threatAssessment: { suggestedAction: "2ndFactor" },
};

/** Fails as a request does that the gateway turns down: with the body of its answer. */
function refuse(errorCode: string): never {
  throw { errorCode };
}

function checkCode(code: unknown) {
  if (code === "000000") refuse("validateOtp.401.00");
}

/** Until the app is closed, like every other edit of sample data. */
let isDeviceRemembered = false;

export const signInMember: AnswerFunction = (body) => {
  if (!sampleSignIn.asksSecondFactor) return member;
  const sent = JSON.parse(body);
  if (sent.password === "wrong") refuse("auth.401.05");
  if (sent.password === "temporary") return { ...member, forceReset: true };
  return isDeviceRemembered && sent.pingCookie === pingCookie ? member : { ...member, ...secondFactor };
};

export const checkSignInCode: AnswerFunction = (body) => {
  const { passcode, saveCookie } = JSON.parse(body);
  checkCode(passcode);
  isDeviceRemembered ||= saveCookie === true;
  return member;
};

export const checkSecurityAnswer: AnswerFunction = (body) => {
  const [{ answer }] = JSON.parse(body).questionAnswers;
  if (answer === "wrong") refuse("validateSecurityAnswer.401.00");
  return member;
};

/** Refuses the member IDs that `errorCodes` names, however a phone's keyboard has capitalized them. */
function checkMemberId(body: string, errorCodes: Record<string, string>) {
  const errorCode = new Map(Object.entries(errorCodes)).get(JSON.parse(body || "{}").hcid?.toLowerCase());
  if (errorCode) refuse(errorCode);
}

export const checkEligibility: AnswerFunction = (body) => {
  checkMemberId(body, { registered: "reg.422.01", wrong: "reg.401.01" });
  const found = { ...MOCK_MEDICAID_CHECK_REGISTRATION_ELIGIBILITY_V2, ...member.memberName, memberContactDetails };
  return sampleSignIn.asksSecondFactor ? { ...found, ...secondFactor } : found;
};

export const checkUsername: AnswerFunction = (body) =>
  JSON.parse(body).username?.toLowerCase() === "marisol" ? { usernameSuggestions: ["marisol84", "marisol.w"] } : {};

export const register: AnswerFunction = (body) => {
  const { saveCookie } = JSON.parse(body);
  isDeviceRemembered ||= saveCookie === true;
  return saveCookie ? { pingCookie } : {};
};

export const checkRegistrationCode: AnswerFunction = (body) => checkCode(JSON.parse(body).otp);

export const identifyMember: AnswerFunction = (body) => {
  checkMemberId(body, { unregistered: "fup.401.09", wrong: "fup.401.01" });
  return sampleSignIn.asksSecondFactor
    ? { ...MOCK_FUP_IDENTIFY_MEMBER_2FA, ...secondFactor, memberContactDetails }
    : MOCK_FUP_IDENTIFY_MEMBER_2FA;
};

export const checkRecoveryCode: AnswerFunction = (body) => {
  checkCode(JSON.parse(body).otp);
  return MOCK_FUP_VALIDATE_ANSWERS_2FA;
};
