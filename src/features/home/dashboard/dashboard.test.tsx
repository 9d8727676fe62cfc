/*
 * Checks the refill sentence by itself, then the whole dashboard with requests answered from a
 * table keyed by method and path. What needs no answer is looked for at once with getBy, what an
 * answer brings is awaited with findBy. Where one request gets two answers, comeBack must follow
 * the first, because regaining focus is what sends the second request.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { AppState } from "../../../app/state/AppState";
import { dashboard } from "../../../labels/base/en/dashboard";
import { dashboard as spanish } from "../../../labels/base/es/dashboard";
import { PLACE_RETAIL_ORDER } from "../../../network/endpoints";
import { inTurn, openScreen, Refusal } from "../../../testing/openScreen";
import { StateLob, ZelbronaPlanType } from "../../../types";
import { getRefillText } from "./getRefillText";
import { ZelbronaDashboard } from "./ZelbronaDashboard";

const PROFILE = "GET secure/profile/details";
const PRESCRIPTIONS = "GET aggproxy/quindle-medicaid/pharmacy/prescriptions/get-prescriptions";

const memberContext = {
  memberInfo: { firstName: "Maria" },
  stateLob: StateLob.GA,
  stateSpecificContext: { zelbronaPlanType: ZelbronaPlanType.PATHWAYS },
};

/**
 * A prescription as the server sends it, with the flag specialty; getRefillText reads isSpecialty,
 * so the loading code has to translate between them.
 */
const prescription = (id: string, specialty: boolean, acceptDigitalRefill: boolean) => ({
  fillDetails: { acceptDigitalRefill },
  prescriber: {},
  refillEligible: true,
  specialty,
  uniqueRxId: id,
});

/**
 * The extra state is spread last, so a test can replace even the member context.
 */
const open = (answers: Record<string, unknown>, state: Partial<AppState> = {}) =>
  openScreen(<ZelbronaDashboard />, answers, (appContext) => {
    appContext.state = { ...appContext.state, memberContext, ...state };
  });

// The specialty count decides the form as soon as there is one: 3 and 1 read "prescription", 1 and
// 2 read "prescriptions".
test.each([
  [1, 0, "You have 1 pharmacy prescription ready for refill."],
  [3, 1, "You have 3 pharmacy and 1 specialty prescription ready for refill."],
  [1, 2, "You have 1 pharmacy and 2 specialty prescriptions ready for refill."],
  [0, 2, "You have 2 specialty prescriptions ready for refill."],
])("%i prescriptions at the pharmacy and %i specialty ones", (pharmacy, specialty, text) => {
  // fill repeats one and the same object, which is enough for a function that just counts.
  const prescriptions = [
    ...Array(pharmacy).fill({ isSpecialty: false }),
    ...Array(specialty).fill({ isSpecialty: true }),
  ];
  expect(getRefillText(dashboard.pharmacy, prescriptions)).toBe(text);
});

test("one prescription of each kind reads right in Spanish", () => {
  const prescriptions = [false, true].map((isSpecialty) => ({ isSpecialty }));
  expect(getRefillText(spanish.pharmacy, prescriptions as never)).toBe(
    "Tiene recetas listas para resurtir: 1 de farmacia y 1 de especialidad.",
  );
});

test("shows the member's own data as it arrives and leads on", async () => {
  // Of these two, only the pharmacy prescription is counted in the sentence expected below.
  const { moves } = open({
    [PRESCRIPTIONS]: {
      actionablePrescriptions: [prescription("1", false, false), prescription("2", true, false)],
      nonActionablePrescriptions: [],
    },
    [PROFILE]: { hcid: "ZKA123", renewalDate: "2020-02-01" },
  });
  // Visible before any answer: the name comes from the member context, and the card has a text
  // without a count.
  screen.getByText("Welcome Maria,");
  screen.getByText("Manage Your Prescriptions ");

  await screen.findByText("Member ID: ZKA123");
  // The date turns from year-month-day into month/day/year: 2020-02-01 is February 1.
  screen.getByText("Renewal Date: 02/01/2020");
  await screen.findByText("You have 1 pharmacy prescription ready for refill.");

  // The presses follow the order in which moves is expected to list them.
  for (const name of [/^Renewal Due Soon/, /^ID Card/, /^Find Care/, /^Refill/, /^Dental Benefits/])
    fireEvent.press(screen.getByRole("button", { name }));
  expect(moves).toEqual([
    "renewalSoonPressed",
    "idCardPressed",
    "findCarePressed",
    "refillPrescriptionsPressed",
    "benefitsCardPressed",
  ]);
});

test("says nothing when nothing can be loaded, and asks for the profile again when the member is back", async () => {
  const { comeBack, sent } = open({
    [PRESCRIPTIONS]: new Refusal("500"),
    [PROFILE]: inTurn(new Refusal("500"), { hcid: "ZKA123" }),
  });
  // Both requests must be out before their failures can be waited for.
  await waitFor(() => expect(sent).toHaveLength(2));
  // Lets the refusals settle; otherwise the absences below would be checked before anything had
  // failed.
  await act(async () => {});
  expect(screen.queryByText(/Member ID/)).toBeNull();
  screen.getByText("Manage Your Prescriptions ");
  expect(screen.queryByText("Renewal Due Soon")).toBeNull();
  // A message would bring a button to dismiss it, so its absence shows that both failures stay
  // silent.
  expect(screen.queryByRole("button", { name: "OK" })).toBeNull();

  comeBack();
  await screen.findByText("Member ID: ZKA123");
});

test("after an order the card says nothing of refills until they have been read again", async () => {
  const listOf = (...actionablePrescriptions: object[]) => ({ actionablePrescriptions });
  const [first, second] = ["1", "2"].map((id) => prescription(id, false, false));
  const { appContext, comeBack } = open({ [PRESCRIPTIONS]: inTurn(listOf(first, second), listOf(second)) });
  await screen.findByText("You have 2 pharmacy prescriptions ready for refill.");
  await appContext.getServiceExecutor().execute(PLACE_RETAIL_ORDER, { payload: {} });
  // void drops the return value, so act gets a plain synchronous callback.
  act(() => void appContext.appStateActions.cart.expirePrescriptions());
  // The old count of 2 must be gone before the member returns, not just once the new list is
  // there.
  screen.getByText("Manage Your Prescriptions ");
  // Focus now finds the prescriptions not loaded and asks again; the second answer holds one
  // prescription.
  comeBack();
  await screen.findByText("You have 1 pharmacy prescription ready for refill.");
});

test("screen readers get no carousel", () => {
  open({}, { isScreenReaderEnabled: true });
  expect(screen.queryByText("Your Benefits")).toBeNull();
});
