/*
 * Runs the app's own requests against the sample answers, from sign-in and recovery to addresses,
 * prescriptions, payments and places. Most tests call `start`, which builds new services but not
 * new sample data: what a test saves stays in module state for the tests after it. The last test
 * checks that the list of further requests and the map of answers agree.
 */
import * as requests from "../network/endpoints";
import { MiddlewareService } from "../network/MiddlewareService";
import { SessionHandler } from "../network/SessionHandler";
import { startServices } from "../services/testing/startServices";
import { AddressType, Languages, PaymentType } from "../types";
import { Provider } from "../types/Provider";
import { addWalkthroughAnswers } from "./answers";
import { orderableIds } from "./answers/fixtures/orderableIds";
import { createSampleAnswers } from "./createSampleAnswers";
import { walkthroughRequests } from "./walkthroughRequests";

/** The app's services over sample data. */
function start(asksSecondFactor = false, isTwoFactorEnabled = true) {
  // The provider returns true, so mock mode is on throughout.
  const { config, service, signIn } = createSampleAnswers(new Provider(() => true));
  // `signIn` is the one shared `sampleSignIn`, so it is set at every start; otherwise the choice
  // of an earlier test would remain.
  signIn.asksSecondFactor = asksSecondFactor;
  const middleware = new MiddlewareService({}, {} as never, {} as never, service, config, new SessionHandler());
  return startServices({ isTwoFactorEnabled, middleware });
}

/**
 * The password is neither "wrong" nor "temporary", the two that `signInMember` treats differently.
 */
const member = { password: "secret", username: "member" };

// Only the app's own switch varies here; the sample sign-in doesn't ask for a code in either case.
test.each([true, false])("with the second factor switched on: %s, the member has a state and a plan", async (isOn) => {
  const { execute } = start(false, isOn);
  const context = await execute(requests.LOGIN, member);
  // The sample member carries the state as `stateLob` and as `stateLOB`, since the two ways of
  // signing in read different names.
  expect(context).toMatchObject({ stateLob: "IA", stateSpecificContext: { zelbronaPlanType: "HAWK_I" } });
  await execute(requests.POST_INIT, { stateId: context.stateLob });
});

test("a sign-in asks for a code, until the device is remembered", async () => {
  const { execute, sent } = start(true);
  const { multifactorRequired, twoFaContactInfo } = await execute(requests.LOGIN, member);
  expect([multifactorRequired, twoFaContactInfo.length]).toEqual([true, 3]);

  await execute(requests.OTP_LOGIN, { value: twoFaContactInfo[0].contact });
  // "000000" is the one code that the sample answers refuse.
  await expect(execute(requests.VALIDATE_OTP_LOGIN, { passcode: "000000" })).rejects.toEqual({
    errorCode: "validateOtp.401.00",
  });
  // `saveCookie` marks the device as remembered in the sample data, and the answer brings the
  // cookie to send next time.
  const { pingCookie } = await execute(requests.VALIDATE_OTP_LOGIN, { passcode: "123456", saveCookie: true });
  // Both are needed to skip the code: the remembered device and the same cookie. The sign-in at
  // the start of this test sent no cookie.
  expect(await execute(requests.LOGIN, { ...member, pingCookie })).toMatchObject({ multifactorRequired: false });
  expect(sent).toEqual([]);
});

// The sample sign-in doesn't refuse "temporary": it answers with `forceReset`, and the app turns
// that into a failure, which is why this one has a `code` and the others an `errorCode`.
test.each([
  { request: requests.LOGIN, entry: { ...member, password: "wrong" }, failure: { errorCode: "auth.401.05" } },
  { request: requests.LOGIN, entry: { ...member, password: "temporary" }, failure: { code: "auth.401.06" } },
  {
    request: requests.LOGIN_SECURITY_QUESTIONS,
    entry: { answer: "wrong" },
    failure: { errorCode: "validateSecurityAnswer.401.00" },
  },
  { request: requests.FUP_VALIDATE_OTP, entry: { passcode: "000000" }, failure: { errorCode: "validateOtp.401.00" } },
  { request: requests.VALIDATE_OTP, entry: { passcode: "000000" }, failure: { errorCode: "validateOtp.401.00" } },
])("$request.name refuses $entry", async ({ request, entry, failure }) => {
  await expect(start(true).execute(request, entry)).rejects.toEqual(failure);
});

test("recovery and registration ask for a code too", async () => {
  const { execute } = start(true);
  // The empty request has no member ID that could be refused. Mind the spelling:
  // `multiFactorRequired` here, `multifactorRequired` for registration.
  expect(await execute(requests.FUP_IDENTIFY_MEMBER_2FA, {})).toMatchObject({ multiFactorRequired: true });
  expect(await execute(requests.CHECK_REGISTRATION_ELIGIBILITY, {})).toMatchObject({ multifactorRequired: true });
});

test("a saved address takes the place of the one of its type", async () => {
  const { execute } = start();
  const before = await execute(requests.GET_ADDRESSES);
  await execute(requests.UPDATE_MEDICAID_ADDRESS, { addressType: AddressType.ALTERNATE_ADDRESS, city: "Alder Point" });
  await execute(requests.UPDATE_MEDICAID_ADDRESS, { addressType: AddressType.MAILING_ADDRESS, city: "Cedar Falls" });
  const after = await execute(requests.GET_ADDRESSES);
  // The order counts as well: each saved address must stand where the one of its type stood, not
  // at the end.
  expect(after.map(({ city }: { city: string }) => city)).toEqual([
    before[0].city,
    before[1].city,
    "Alder Point",
    before[3].city,
    "Cedar Falls",
  ]);

  const pharmacyAddress = { ...after[1], isDefaultAddress: true };
  await execute(requests.UPDATE_MEDICAID_ADDRESS, pharmacyAddress);
  // The whole address is compared, so a former default that kept its flag, or a field lost in
  // saving, would show here.
  expect(await execute(requests.GET_DEFAULT_ADDRESS)).toEqual(pharmacyAddress);
});

test("both lists of prescriptions hold some of the last six months", async () => {
  const { actionablePrescriptions, nonActionablePrescriptions } = await start().execute(requests.GET_PRESCRIPTIONS);
  // Measured against the real clock, so the counts below hold on later days only because the
  // sample dates move along. They also change when the fixtures gain or lose a recent
  // prescription.
  const isRecent = ({ lastFilled }: { lastFilled: string }) => Date.now() - Date.parse(lastFilled) < 180 * 86_400_000;
  expect(actionablePrescriptions.prescriptions.filter(isRecent)).toHaveLength(7);
  expect(nonActionablePrescriptions.prescriptions.filter(isRecent)).toHaveLength(5);
});

test("a specialty card can be added and changed", async () => {
  const { execute } = start();
  // A new method goes to the end of the list, so index 3 is the card added to the first account's
  // three methods.
  const readCard = async () => (await execute(requests.GET_SPECIALTY_ACCOUNTS))[0].paymentMethods[3];
  const card = { accountNumber: "5105105105105100", expirationDate: "05/2030", paymentType: PaymentType.CREDIT_CARD };
  await execute(requests.ADD_MEDICAID_SPECIALTY_ACCOUNT, card);
  const added = await readCard();
  expect(added).toMatchObject({ accountName: "VISA-5100", expirationDate: "05/2030" });
  // Sends the card back with the id it was given. If the id weren't recognized, a fifth method
  // would be added and this one would still expire in 05/2030.
  await execute(requests.UPDATE_MEDICAID_SPECIALTY_ACCOUNT, { ...added, expirationDate: "06/2031" });
  expect(await readCard()).toMatchObject({ accountName: "VISA-5100", expirationDate: "06/2031" });
});

test("a suggested place can be opened", async () => {
  const { execute, sent } = start();
  // Takes the second suggestion, whose id must lead to the details of the same place.
  const [, { placeId }] = await execute(requests.GOOGLE_PLACES_AUTOCOMPLETE, "ald");
  expect(await execute(requests.GOOGLE_PLACES_DETAILS, placeId)).toMatchObject({
    city: "Alder Point",
    state: "Virginia",
  });
  expect(sent).toEqual([]);
});

test("in Spanish, the specialty questions and the medical profile share only these words with English", async () => {
  const { service } = createSampleAnswers(new Provider(() => true));
  // Ids of specialty prescriptions, so that the questions also have drugs to ask about.
  const ordered = JSON.stringify({ uniqueRxIds: orderableIds.specialty });
  const getTexts = async (language: Languages) => {
    const answers = await Promise.all([
      service.callService(requests.GET_SPECIALTY_QUESTIONS, ordered, undefined, language),
      service.callService(requests.GET_MEDICAL_PROFILES, undefined, undefined, language),
    ]);
    const json = answers.map(({ bodyString }) => bodyString).join();
    // Collects the values of these four fields from both answers, each text once. Without any
    // match the set is empty, and the comparison below fails.
    return new Set(json.match(/(?<="(allergyName|diagnosisName|questionText|responseText)":")[^"]+/g));
  };
  const [english, spanish] = await Promise.all([Languages.EN, Languages.ES].map(getTexts));
  // These words are spelled alike in both languages. A text left in English would turn up as a
  // further entry, and a new word that is the same in both has to be added here.
  expect([...spanish].filter((text) => english.has(text)).sort()).toEqual([
    "Diabetes",
    "Glaucoma",
    "No",
    "Osteoporosis",
  ]);
});

test("every further request has an answer", () => {
  // Starts from an empty map, so only the walkthrough's own answers count. Comparing the filtered
  // list with an empty one makes a failure name the requests concerned.
  const answers = addWalkthroughAnswers(new Map());
  expect(walkthroughRequests.filter((request) => !answers.has(request))).toEqual([]);
});
