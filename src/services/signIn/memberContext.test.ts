/*
 * Checks how sign-in answers become member contexts, by running the real LOGIN endpoint against a
 * prepared answer instead of calling the adapters. The two-factor switch picks which adapter reads
 * the answer, so the same member is tried both ways. A table then covers how state and plan code
 * combine.
 */
import { LOGIN } from "../../network/endpoints";
import { startServices } from "../testing/startServices";

/**
 * The answer is queued before the call, and the payload stays empty because only the reading of
 * the answer matters here.
 */
async function signIn(answer: object, isTwoFactorEnabled = true) {
  const services = startServices({ isTwoFactorEnabled });
  services.answer(answer);
  return services.execute(LOGIN, {});
}

/**
 * Holds more than a context keeps: the suffix of the name, for one, must not come through.
 */
const member = {
  classId: "C1",
  hcid: "123T",
  marketingBrand: "QZR",
  mbrUid: "42",
  memberName: { firstName: "Maria", lastName: "Lopez", suffix: "Jr" },
  pingCookie: "cookie",
  planId: "P1",
  restrictions: ["RVHC", "NEW_CODE"],
  sourceSystem: "TRQ",
  state2faEmailSender: "ga@example.com",
};

const common = {
  classId: "C1",
  marketingBrand: "QZR",
  mbrUid: "42",
  memberInfo: { firstName: "Maria", lastName: "Lopez" },
  planId: "P1",
  stateLob: "GA",
  stateLobEmail: "ga@example.com",
};
/**
 * RVHC is translated to a readable name, while the unknown NEW_CODE passes through unchanged.
 */
const restrictions = ["notAllowedHomeAddressChange", "NEW_CODE"];

test("the member of a sign-in with a second factor", async () => {
  // The last phone has no subtype, so it can take no code and keeps only its contact. The
  // suggested action is not the second factor, hence `multifactorRequired` is false below.
  const answer = {
    ...member,
    memberContactDetails: [
      { type: "EMAIL", subtype: "TEXT", value: "m@example.com", source: "s" },
      { type: "PHONE", subtype: "VOICE", value: "1" },
      { type: "PHONE", value: "2" },
    ],
    planCode: "GAMCD_FAMILIES_360",
    questions: [{ id: "7", text: "First pet?" }],
    restrictionMessage: "not read",
    stateLob: "GAMCD",
    threatAssessment: { suggestedAction: "Continue" },
  };
  // `toEqual` ignores undefined properties, so fields the answer lacks, such as
  // `caregiverReattest`, need no mention.
  expect(await signIn(answer)).toEqual({
    ...common,
    hcId: "123T",
    multifactorRequired: false,
    pingCookie: "cookie",
    planCode: "GAMCD_FAMILIES_360",
    questions: [{ id: "7", question: "First pet?" }],
    restrictionInfo: { restrictionMessage: "", restrictions },
    sourceSystemId: "TRQ",
    stateSpecificContext: { halvikPlanType: null, zelbronaPlanType: "GEORGIA_FAMILIES_360" },
    twoFaContactInfo: [
      { contact: "m@example.com", contactType: "EMAIL", phoneType: "EMAIL" },
      { contact: "1", contactType: "PHONE", phoneType: "VOICE" },
      { contact: "2" },
    ],
  });
});

test("the member of a sign-in with a password alone", async () => {
  // This kind of answer spells the state key `stateLOB` and names the plan type itself instead of
  // sending a plan code; the empty type is read as null.
  const answer = {
    ...member,
    halvikMemberPlanType: "",
    isDeviceRegistered: true,
    restrictionMessage: "Ask us",
    stateLOB: "GAMCD",
    zelbronaMemberPlanType: "PATHWAYS",
  };
  expect(await signIn(answer, false)).toEqual({
    ...common,
    isDeviceRegistered: true,
    restrictionInfo: { restrictionMessage: "Ask us", restrictions },
    stateSpecificContext: { halvikPlanType: null, zelbronaPlanType: "PATHWAYS" },
  });
});

// Columns are the state code, the plan code, then the expected state, zelbrona type and halvik
// type. GA without its MCD ending is no known state, so GAMCD_NEW has no state to fall back on and
// gives no plan type.
test.each([
  ["MDMCD", "MDMCD_MEDICAID", "MD", "HEALTH_CHOICE", null],
  ["GAMCD", "GAMCD_NEW", "GA", "GA_UNKNOWN", null],
  ["NYMCD", "NYMCD_ESSENTIAL", "NY", undefined, "ESSENTIAL"],
  ["NYMCD", undefined, "NY", undefined, "HALVIK_UNKNOWN"],
  ["MCDFLS", undefined, "FL", undefined, null],
  ["GA", "GAMCD_NEW", null, undefined, null],
  [undefined, undefined, null, undefined, null],
])("state %s with plan %s", async (stateLob, planCode, state, zelbronaPlanType, halvikPlanType) => {
  const context = await signIn({ planCode, stateLob });
  expect(context.stateLob).toBe(state);
  expect(context.stateSpecificContext).toEqual({ halvikPlanType, zelbronaPlanType });
});
