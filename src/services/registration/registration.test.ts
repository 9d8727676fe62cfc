/*
 * Runs registration requests through the assembled services, first with the second factor and then
 * without it. Each exchange names an endpoint and a payload, the request and body that must go
 * out, the answer fed back and the result the caller must get. The same endpoint constants are
 * used in both groups, so the tests also show that the setting, not the caller, decides which
 * service handles a request.
 */
import {
  CHECK_REGISTRATION_ELIGIBILITY,
  CREATE_DIGITAL_ACCOUNT,
  FIND_MY_INFO,
  OTP,
  REGISTRATION,
  REGISTRATION_V2,
  UPDATE_TOU_REGISTRATION,
  VALIDATE_DIGITAL_ACCOUNT,
  VALIDATE_OTP,
} from "../../network/endpoints";
import { startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

/**
 * Serves both as payload and as expected body, so it may hold only fields that the eligibility
 * adapters of both variants pass on.
 */
const member = { dateOfBirth: "1990-01-31", hcid: "123T", lastName: "Lopez", pingCookie: "c", zipCode: "31201" };
const account = { password: "p", username: "maria" };
/**
 * Holds more than may be sent: `wasSetEarly`, the question's `id`, the date of birth and a
 * caregiver without a first name must all be missing from the bodies below.
 */
const registration = {
  ...account,
  accountRecovery: { phoneNumber: "555-0100", phoneType: "TEXT", wasSetEarly: true },
  caregiverInformation: { address: {}, firstName: "" },
  dateOfBirth: "1990-01-31",
  emailAddress: "m@example.com",
  questions: [{ answer: " Rex ", id: "7", question: " First pet? " }],
  rememberDevice: true,
};
/**
 * The answer loses its outer blanks, while the question keeps them and so goes back exactly as it
 * was received. `emailAddress` is sent as `email`.
 */
const sentAccount = {
  ...account,
  email: "m@example.com",
  questionAnswers: [{ answer: "Rex", question: " First pet? " }],
};
const accountRecovery = { number: "555-0100", type: "TEXT" };

/**
 * The steps that send and return records unchanged. The method stands beside each endpoint because
 * the last one is a PUT.
 */
const unchanged = [
  [CREATE_DIGITAL_ACCOUNT, "POST"],
  [FIND_MY_INFO, "POST"],
  [VALIDATE_DIGITAL_ACCOUNT, "POST"],
  [UPDATE_TOU_REGISTRATION, "PUT"],
] as const;

describe("with a second factor", () => {
  // In the first exchange two contacts are of type EMAIL: the first one found becomes `email`, yet
  // all three contacts remain in `twoFaContactInfo`. The phone contact has no subtype and
  // therefore no `phoneType`. Both registration endpoints must reach the same path, and the
  // caregiver appears in the body only once a first name is given. The passcode exchange answers
  // with text that is no JSON, to show that it comes back unparsed.
  testExchanges([
    {
      execute: CHECK_REGISTRATION_ELIGIBILITY,
      payload: { ...member, email: "not sent" },
      sends: "POST public/registration/v2/eligibility",
      body: { ...member, acceptedTandC: true },
      answer: {
        caregiverRequired: true,
        firstName: "Maria",
        hcid: "123T",
        memberContactDetails: [
          { type: "PHONE", value: "1" },
          { type: "EMAIL", value: "first@example.com" },
          { type: "EMAIL", value: "second@example.com" },
        ],
        threatAssessment: { suggestedAction: "2ndFactor" },
      },
      gives: {
        caregiverRequired: true,
        email: "first@example.com",
        firstName: "Maria",
        hcid: "123T",
        multifactorRequired: true,
        stateLobEmail: "",
        twoFaContactInfo: [
          { contact: "1", contactType: "PHONE" },
          { contact: "first@example.com", contactType: "EMAIL", phoneType: "EMAIL" },
          { contact: "second@example.com", contactType: "EMAIL", phoneType: "EMAIL" },
        ],
      },
    },
    {
      execute: CHECK_REGISTRATION_ELIGIBILITY,
      when: "without an answer",
      sends: "POST public/registration/v2/eligibility",
      body: { acceptedTandC: true },
      answer: null,
      gives: { multifactorRequired: false, stateLobEmail: "" },
    },
    {
      execute: REGISTRATION,
      payload: registration,
      sends: "POST public/registration/register",
      body: { ...sentAccount, accountRecovery, saveCookie: true },
      answer: { pingCookie: "new" },
      gives: { pingCookie: "new" },
    },
    {
      execute: REGISTRATION_V2,
      when: "by a caregiver",
      payload: { ...registration, caregiverInformation: { address: {}, firstName: "Ana" } },
      sends: "POST public/registration/register",
      body: {
        ...sentAccount,
        accountRecovery,
        caregiverInformation: { address: {}, firstName: "Ana" },
        saveCookie: true,
      },
      answer: "",
      gives: {},
    },
    {
      execute: OTP,
      payload: { subType: "TEXT", type: "PHONE", value: "1", memberUid: "42" },
      sends: "POST public/registration/v2/otp-request",
      body: { subType: "TEXT", type: "PHONE", value: "1" },
    },
    {
      execute: VALIDATE_OTP,
      payload: { passcode: "123456", saveCookie: true },
      sends: "POST public/registration/v2/otp-validate",
      body: { otp: "123456", saveCookie: true },
      answer: "no JSON",
      gives: expect.objectContaining({ bodyString: "no JSON", status: 200 }),
    },
    ...unchanged.map(([execute, method]) => ({
      execute,
      payload: member,
      sends: `${method} ${execute.name}`,
      body: member,
      answer: { done: true },
      gives: { done: true },
    })),
  ]);
});

describe("without a second factor", () => {
  // The member arrives as JSON text in `data`, and an answer without it must still give empty
  // names instead of failing. The last exchange asks for the second version of registration but
  // must end at the first one, with a body that lacks recovery data, caregiver and cookie wish.
  testExchanges(
    [
      {
        execute: CHECK_REGISTRATION_ELIGIBILITY,
        payload: member,
        sends: "POST CHECK_REGISTRATION_ELIGIBILITY",
        body: { ...member, acceptedTandC: true },
        answer: {
          data: JSON.stringify({ hcid: "123T", memberName: { firstName: "Maria" }, registrationType: "NEW" }),
          email: "m@example.com",
        },
        gives: {
          email: "m@example.com",
          firstName: "Maria",
          hcid: "123T",
          lastName: "",
          multifactorRequired: false,
          registrationType: "NEW",
        },
      },
      {
        execute: CHECK_REGISTRATION_ELIGIBILITY,
        when: "of an unknown member",
        sends: "POST CHECK_REGISTRATION_ELIGIBILITY",
        body: { acceptedTandC: true },
        gives: { firstName: "", lastName: "", multifactorRequired: false },
      },
      { execute: REGISTRATION_V2, payload: registration, sends: "POST REGISTRATION", body: sentAccount },
    ],
    { isTwoFactorEnabled: false },
  );

  test.each([OTP, VALIDATE_OTP])("$name is refused", async (endpoint) => {
    const { execute, sent } = startServices({ isTwoFactorEnabled: false });
    await expect(execute(endpoint, {})).rejects.toThrow("2FA methods only! Must be implemented by a subclass.");
    // The refusal has to come before the network is used, so nothing may have been sent.
    expect(sent).toEqual([]);
  });
});
