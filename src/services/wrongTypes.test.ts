/*
 * Takes a good answer for each listed request, damages one field at a time and runs the operation
 * on it. A wrong value must give the same result as an absent field, or as the value it may be
 * converted to. Along the way the test collects the fields whose absence makes the operation fail
 * and compares them with `needs`. The answers come from the sample data unless a row brings its
 * own.
 */
import { isDeepStrictEqual } from "node:util";
import { MOCK_GET_CLAIM_DETAILS } from "../mocks/answers/fixtures/claims";
import { WalkthroughMockDataService } from "../mocks/WalkthroughMockDataService";
import * as catalogue from "../network/endpoints";
import { findFields, swap } from "../testing/fieldsOf";
import { statusIoServiceConfig } from "./statusPage/statusIoServiceConfig";
import { startServices } from "./testing/startServices";

/**
 * A plain copy of the module's exports, so that requests can be looked up by name.
 */
const requests = { ...catalogue };

/**
 * Leaves out the exports that aren't requests.
 */
type Name = Exclude<keyof typeof requests, "defaultEndpointPaths" | "ServiceEndpoint">;

interface Read {
  payload?: unknown;
  /** In place of the sample answer: its own, or that of the named request. */
  answer?: object | Name;
  /**
   * Counts as true where a row leaves it out; `LOGIN` turns it off.
   */
  isTwoFactorEnabled?: boolean;
  /** The fields without which the operation fails. */
  needs?: string[];
  /** The fields that may rightly have more than one type. */
  mixed?: RegExp;
}

/**
 * Both recovery steps take this payload and fail without a `username` in the answer.
 */
const answeredQuestion = { payload: { answer: "Rex" }, needs: ["username"] };
const chat = { needs: ["conversationMetadata"] };
const rate = { payload: { address: {}, includeSpecialtyDates: true } };
const surveyBlock = {
  items: [{ metadata: {}, text: "Yes", value: "1" }],
  messageType: "SURVEY",
  scaleType: "boolean",
  text: { text: "Did we help?" },
  title: "Survey",
};
/**
 * The component must carry the configured id, or the service would filter the incident out and
 * damage to its fields would go unseen.
 */
const incident = {
  components: [{ id: statusIoServiceConfig.appEnvId }],
  incident_updates: [{ body: "Back soon" }],
  name: "Outage",
};
const contributions = { currentContribution: 10, maximumContribution: 20 };

/**
 * Only the requests listed here are tested. An empty row means the sample answer, an empty payload
 * and no required field. `needs` must be in sorted order, because only the list found by the test
 * is sorted before the two are compared.
 */
const reads: { [name in Name]?: Read } = {
  BILL_PAY_GET_AUTOPAY: {},
  BILL_PAY_GET_BILLS: {},
  BILL_PAY_GET_PAYMENT_HISTORY: {},
  BILL_PAY_GET_PAYMENT_METHODS: {},
  BILL_PAY_MAKE_PAYMENT: { payload: { payment: { bill: {}, paymentMethod: {} } } },
  CHECK_REGISTRATION_ELIGIBILITY: { answer: "CHECK_REGISTRATION_ELIGIBILITY_V2" },
  CLOSE_CHAT: chat,
  FIND_PHYSICIAN: {},
  FUP_IDENTIFY_MEMBER_2FA: {},
  FUP_VALIDATE_ANSWERS: answeredQuestion,
  FUP_VALIDATE_OTP: answeredQuestion,
  GET_ACCOUNT_BALANCE: {},
  GET_ACCOUNT_RECOVERY_NUMBER: {},
  GET_ADDRESSES: {},
  GET_APP_STATUS: { answer: { incidents: [incident] } },
  GET_CARE_COORDINATORS: {},
  GET_CHAT_HOURS: {},
  GET_CLAIM_DETAILS: { answer: MOCK_GET_CLAIM_DETAILS as object, needs: ["claims.*.claim"] },
  GET_CLAIMS: {},
  GET_CLAIMS_SUMMARY: { payload: { endDate: "2020-10-01", startDate: "2018-10-01" } },
  GET_COMM_PREFS: {},
  GET_DEFAULT_PHARMACY: {},
  GET_DRUG_ALTERNATIVES: { payload: { drugInfo: {} } },
  GET_FAMILY_ACCESS_RIGHTS: {},
  GET_ID_CARDS: { needs: ["back", "front"] },
  GET_MEDICAL_PROFILES: {},
  GET_MEMBER_PREFERENCES: {},
  GET_MEMBER_PROFILE: {},
  GET_ORDER_DETAIL: {},
  GET_ORDERS: {},
  GET_PAYMENT_ACCOUNTS: {},
  GET_PAYMENT_HISTORY: { answer: [{ itemName: "ZETIA", lineOfBusiness: "PBM", transactionAmount: "25.00" }] },
  GET_PHARMACIES: {},
  GET_PLACES: { needs: ["predictions"] },
  GET_PRESCRIPTIONS: {},
  GET_SECURITY_QUESTIONS_PROFILE: {},
  GET_SHIPPING_OPTIONS: rate,
  GET_SPECIALTY_ACCOUNTS: {},
  GET_SPECIALTY_QUESTIONS: { payload: ["RX1"] },
  GET_SPECIALTY_SHIPPING_OPTIONS: {},
  GET_STATIC_CONTENT: {
    answer: [
      { content: ["Call %1", { action: "711", content: "us", type: "PHONE_NUMBER" }], type: "PARAGRAPH" },
      { children: [{ content: "Rest", spacing: ["LESS_ABOVE"], type: "PARAGRAPH" }], type: "BULLET_GROUP" },
      { action: "hipaaPageGaPressed", spacing: "EXTRA_ABOVE", type: "INTERNAL_LINK", weight: "BOLD" },
    ],
    mixed: /(content|children\.\*|spacing)$/,
  },
  GET_TOU_ACCEPTANCE: {},
  GET_WRITTEN_LANGUAGE: {},
  GOOGLE_PLACES_AUTOCOMPLETE: {},
  GOOGLE_PLACES_DETAILS: {
    needs: [
      "",
      ".address_components",
      ".geometry",
      ".geometry.location",
      ".geometry.location.lat",
      ".geometry.location.lng",
    ].map((path) => `result${path}`),
  },
  LOGIN: { isTwoFactorEnabled: false },
  MESSAGE_CENTER_STATUS: {},
  MESSAGE_CENTER_SUBJECTS: { needs: ["subjects"] },
  MESSAGE_CENTER_SUMMARY: { needs: ["messages"] },
  MESSAGE_DETAILS: { mixed: /fileSize/, needs: ["thread"] },
  MULTIFACTOR_LOGIN: {},
  NEW_REPLY: {},
  POWER_ACCOUNT_DETAIL_INFORMATION: {
    answer: { memberContributions: contributions, remainingBalance: 5, stateContributions: contributions },
    needs: ["memberContributions", "stateContributions"],
  },
  POWER_ACCOUNT_TRANSACTION_HISTORY: {
    answer: { transactions: [{ claimId: "C1", remainingBalance: 5, transactionDetails: { transactionAmount: 2 } }] },
  },
  PUSH_DEVICE_REGISTRATION: {},
  REFRESH_CHAT: { ...chat, answer: { conversationMetadata: { nextPosition: 2 }, uiBlocks: [surveyBlock] } },
  REGISTRATION_V2: { payload: { accountRecovery: {} } },
  RETAIL_PICKUP: {},
  SAVE_ATTACHMENT: { needs: ["dcn"] },
  SEND_CHAT: { ...chat, answer: "START_CHAT" },
  SPECIALTY_MEMBER_LOOKUP: {},
  SSO_OVNA: {
    answer: { samlUrl: "https://partner.example.com", ssoParameters: { to: "app" } },
    needs: ["samlUrl", "ssoParameters"],
  },
  START_CHAT: chat,
  VALIDATE_ADDRESS: {},
  VALIDATE_SPECIALTY_ORDER: { payload: { address: {} } },
  VALIDATE_USERNAME: { answer: { usernameSuggestions: ["maria1"] } },
};

/** Values of other types than the given one's, each with what it may be converted to. */
function getWrongValues(value: unknown): [wrong: unknown, ...converted: unknown[]][] {
  // A text field may take 7 as "7" and true as "true". The rows without a second value, such as
  // null or a record, must count as absent.
  if (typeof value === "string") return [[null], [{}], [[{}]], [7, "7"], [true, "true"]];
  // "7" may be read as 7, but true must not turn into a number.
  if (typeof value === "number") return [[null], [{}], [[{}]], ["7", 7], [true]];
  // "false" may become false, but 7 must not count as true.
  if (typeof value === "boolean") return [[null], [{}], [[{}]], [7], ["false", false]];
  // A sample value of null doesn't tell the field's type, so there is nothing more to try.
  if (value === null) return [[null]];
  // What is left is a list or a record, and each is also tried in place of the other.
  return [[null], [7], [true], ["wrong"], [Array.isArray(value) ? {} : [{}]]];
}

/**
 * A symbol can't come out of `JSON.parse`, so it is never mistaken for a result.
 */
const FAILS = Symbol("fails");
const sampleData = new WalkthroughMockDataService();

/**
 * An object is the answer itself; a name is looked up in the sample data, so a request can borrow
 * the answer of another. A sample without a body makes `JSON.parse` throw, and the test fails at
 * once.
 */
async function getAnswer(source: object | Name): Promise<unknown> {
  if (typeof source === "object") return source;
  return JSON.parse((await sampleData.callService(requests[source], "{}")).bodyString ?? "");
}

test.each(Object.entries(reads) as [Name, Read][])(
  "%s: a field of a wrong type is converted or counts as absent",
  async (name, { answer: source = name, isTwoFactorEnabled = true, needs = [], payload = {}, mixed }) => {
    const answer = await getAnswer(source);
    // Each run starts new services, so that nothing kept from an earlier value can hide the effect
    // of this one. The result is wrapped in a list because a bare undefined has no JSON text to
    // parse.
    const read = (given: unknown) => {
      jest.clearAllMocks();
      const services = startServices({ isTwoFactorEnabled });
      services.answer(given);
      // As text, two invalid dates are equal, and so are an unset field and a missing one.
      return services.execute(requests[name], payload).then(
        (result) => JSON.parse(JSON.stringify([result])),
        () => FAILS,
      );
    };
    // `faults` collects the wrong values that were neither converted nor ignored, so that one run
    // reports them together. `needed` collects the required fields.
    const [faults, needed]: string[][] = [[], []];
    for (const [field, { path, value }] of findFields(answer)) {
      // Fields that may have several types are skipped entirely, also for `needs`.
      if (mixed?.test(field)) continue;
      const readWith = (other: unknown) => read(swap(answer, path, other));
      // The result without the field is the yardstick for the wrong values below.
      const whenAbsent = await readWith(undefined);
      if (whenAbsent === FAILS) needed.push(field);
      for (const [wrong, ...converted] of getWrongValues(value)) {
        const result = await readWith(wrong);
        // Also holds when both runs fail, so a required field may fail on a wrong type too.
        if (isDeepStrictEqual(result, whenAbsent)) continue;
        // For a number field, "7" passes if it gives what 7 gives. Two failures don't count as a
        // match here, since a converted value has to work.
        if (converted.length && result !== FAILS && isDeepStrictEqual(result, await readWith(converted[0]))) continue;
        faults.push(`${field} = ${JSON.stringify(wrong)}`);
      }
    }
    // The undamaged answer must be readable; otherwise each comparison above could match by
    // failing alike.
    expect(await read(answer)).not.toBe(FAILS);
    expect(faults).toEqual([]);
    // The lists must agree exactly: a newly required field fails the test, and so does an entry in
    // `needs` that is no longer required.
    expect(needed.sort()).toEqual(needs);
  },
);
