/*
 * Checks the requests and results of recovering a user name or password. Most operations come as a
 * pair of endpoints, with and without a second factor, and where both send the same request one
 * case is mapped over the pair. The last test covers refusals and answers of no use.
 */
import {
  FUP_IDENTIFY_MEMBER,
  FUP_IDENTIFY_MEMBER_2FA,
  FUP_OTP,
  FUP_RESET_PASSWORD,
  FUP_RESET_PASSWORD_2FA,
  FUP_RESET_TEMP_PASSWORD,
  FUP_RESET_TEMP_PASSWORD_2FA,
  FUP_VALIDATE_ANSWERS,
  FUP_VALIDATE_ANSWERS_2FA,
  FUP_VALIDATE_OTP,
  VALIDATE_MEMBER_INFO,
} from "../../network/endpoints";
import { Failure, startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

const member = { dateOfBirth: "1990-01-31", hcid: "123T", lastName: "Lopez", pingCookie: null, zipCode: "31201" };
const code = { subType: "EMAIL", type: "EMAIL", value: "m@example.com" };
const temporary = { newPassword: "new", tempPassword: "old", username: "maria" };
/**
 * The same values as `temporary`, in the form sent: the temporary password goes out as `password`.
 */
const reset = { newPassword: "new", password: "old", username: "maria" };
/**
 * An answer without the expected fields still gives a full result, with empty lists, no second
 * factor and an empty sender.
 */
const nothingKnown = { memberContacts: [], multiFactorRequired: false, questions: [], stateLOBEmail: "" };

/**
 * The answer is trimmed and sent as `text`, while the wording of the question stays behind. Only a
 * leading tilde is taken off the user name, so "~maria~" gives "maria~".
 */
const answerCases = [FUP_VALIDATE_ANSWERS, FUP_VALIDATE_ANSWERS_2FA].map((execute) => ({
  execute,
  payload: { id: "7", question: "First pet?", answer: " Rex " },
  sends: "POST public/fup/answers/validation",
  body: { questions: [{ id: "7", text: "Rex" }] },
  answer: { username: "~maria~" },
  gives: "maria~",
}));

// A phone contact takes its `phoneType` from `subtype`, while an email contact has EMAIL in both
// places; the phone without a subtype keeps nothing but its number. When a passcode is validated,
// the user name in the payload isn't sent, and the one in the result comes from the answer. Both
// kinds of password reset use one path and differ only in their bodies.
testExchanges([
  {
    execute: FUP_IDENTIFY_MEMBER_2FA,
    payload: member,
    sends: "POST public/fup/v2/identifyMember",
    body: member,
    answer: {
      memberContactDetails: [
        { type: "EMAIL", value: "m@example.com" },
        { type: "PHONE", subtype: "TEXT", value: "1" },
        { type: "PHONE", value: "2" },
      ],
      questions: [{ id: "7", text: "First pet?" }],
      state2faEmailSender: "ga@example.com",
      threatAssessment: { suggestedAction: "2ndFactor" },
    },
    gives: {
      memberContacts: [
        { contact: "m@example.com", contactType: "EMAIL", phoneType: "EMAIL" },
        { contact: "1", contactType: "PHONE", phoneType: "TEXT" },
        { contact: "2" },
      ],
      multiFactorRequired: true,
      questions: [{ id: "7", question: "First pet?" }],
      stateLOBEmail: "ga@example.com",
    },
  },
  {
    execute: FUP_IDENTIFY_MEMBER,
    payload: member,
    sends: "POST FUP_IDENTIFY_MEMBER",
    body: member,
    gives: nothingKnown,
  },
  ...answerCases,
  { execute: FUP_OTP, payload: code, sends: "POST public/fup/v2/otp-request", body: code, answer: { sent: true } },
  {
    execute: FUP_VALIDATE_OTP,
    payload: { passcode: "123456", pingCookie: "c", saveCookie: true, username: "maria" },
    sends: "POST public/fup/v2/otp-validate",
    body: { otp: "123456", pingCookie: "c", saveCookie: true },
    answer: { pingCookie: "P", username: "~maria" },
    gives: { pingCookie: "P", username: "maria" },
  },
  ...[FUP_RESET_PASSWORD, FUP_RESET_PASSWORD_2FA].map((execute) => ({
    execute,
    payload: "new",
    sends: "POST public/password/reset",
    body: { newPassword: "new" },
  })),
  ...[FUP_RESET_TEMP_PASSWORD, FUP_RESET_TEMP_PASSWORD_2FA].map((execute) => ({
    execute,
    payload: temporary,
    sends: "POST public/password/reset",
    body: reset,
  })),
  {
    execute: VALIDATE_MEMBER_INFO,
    payload: member,
    sends: "POST VALIDATE_MEMBER_INFO",
    body: member,
    answer: { enforceStrict2fa: true },
    gives: { enforceStrict2fa: true },
  },
]);

test("a refusal reaches the caller as it came; an answer without a user name is a failure", async () => {
  const { answer, execute } = startServices();
  // The first answer must arrive as the bare record it was given, so that callers can read its
  // `errorCode`. The second is a success in form, but without a user name it has to end in an
  // Error.
  answer(new Failure({ errorCode: "egb.401.01" }), {});
  await expect(execute(FUP_IDENTIFY_MEMBER, member)).rejects.toEqual({ errorCode: "egb.401.01" });
  await expect(execute(FUP_VALIDATE_ANSWERS, { answer: "Rex" })).rejects.toBeInstanceOf(Error);
});
