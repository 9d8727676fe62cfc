/*
 * Covers the prescription row as the member meets it, and the functions that prepare its texts,
 * help number and order result. The row is opened on a test screen and found by its accessibility
 * labels, so those labels are part of what is checked. The samples come from `samplePrescription`,
 * with changes laid over it where a case needs them. Calls to the phone are replaced by a spy.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { samplePrescription } from "../../../gallery/samplePrescription";
import { buildLabelTree } from "../../../labels";
import { accessibility } from "../../../platform/accessibility";
import { DOUBLE_TAP_TIME } from "../../../platform/interaction/ignoreSecondTap";
import { links } from "../../../platform/links";
import { openScreen } from "../../../testing/openScreen";
import { Languages, StateLob } from "../../../types";
import { getPbmPhoneNumber, MedicaidPrescriptionItem, prescriptionsCount, readOrderOutcome } from ".";
import { getMedicaidDetailsData, getPrescriptionDetailsData } from "./prescriptionLines";

/**
 * Waits until the button is there, since its label changes with the cart and a press may come
 * before the new label is drawn.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole("button", { name }));
const labels = buildLabelTree(Languages.EN);

test("a tap or a double tap puts a prescription into the cart, and the next one takes it out", async () => {
  // Fake timers let the test decide when the double tap time is over. The second press falls
  // within it and is ignored, so the count stays at 1; the third comes after it and removes the
  // prescription.
  jest.useFakeTimers();
  const announced = jest.spyOn(accessibility, "announce");
  const { appContext } = openScreen(<MedicaidPrescriptionItem prescription={samplePrescription("Lipitor")} />);
  await press("Add to cart, lipitor");
  await press("Added, Remove lipitor from cart");
  expect(prescriptionsCount(appContext.state.prescriptionCart)).toBe(1);
  jest.advanceTimersByTime(DOUBLE_TAP_TIME);
  await press("Added, Remove lipitor from cart");
  expect(prescriptionsCount(appContext.state.prescriptionCart)).toBe(0);
  // Lets pending updates finish before the announcements are read. Three presses must give two of
  // them, as the ignored one changes nothing.
  await act(async () => {});
  expect(announced.mock.calls).toEqual([["Added, Remove lipitor from cart"], ["Add to cart, lipitor"]]);
  jest.useRealTimers();
});

/**
 * A refill is due, but without `acceptDigitalRefill` a specialty prescription can't be ordered in
 * the app.
 */
const byPhoneOnly = { eligibility: { refill: true }, isSpecialty: true };

// An `actionViewOverride` of null takes the cart button away, yet the notice about refills by
// phone stays. In the cart, the button to remove comes first, even for a prescription that can't
// be ordered online.
test.each([
  [{ eligibility: { renew: true } }, {}, ["Request renewal, Add lipitor to cart"]],
  [{ eligibility: {} }, {}, []],
  [{}, { actionViewOverride: null }, []],
  [{}, { isCart: true }, ["Remove lipitor from cart"]],
  [byPhoneOnly, { actionViewOverride: null }, ["Not eligible for online refill"]],
  [byPhoneOnly, { isCart: true }, ["Remove lipitor from cart"]],
])("a prescription with %j in a row with %j offers %j", (changes, props, buttons) => {
  openScreen(<MedicaidPrescriptionItem {...props} prescription={samplePrescription("Lipitor", changes)} />);
  expect(screen.queryAllByRole("button").map((button) => button.props.accessibilityLabel)).toEqual(buttons);
});

describe("a specialty prescription that is refilled by phone", () => {
  async function openPrompt(stateLob: StateLob) {
    // The spy keeps the test from opening a real link and is returned so that the caller can see
    // which address was asked for.
    const open = jest.spyOn(links, "open").mockResolvedValue();
    openScreen(<MedicaidPrescriptionItem prescription={samplePrescription("Humira", byPhoneOnly)} />, {}, (context) =>
      context.appStateActions.memberContext.setMemberContext({ stateLob }),
    );
    await press("Not eligible for online refill");
    return open;
  }

  test("calls the number of the member's state", async () => {
    const open = await openPrompt(StateLob.GA);
    await screen.findByText("(800) 555-0111");
    await press("Call Now");
    expect(open).toHaveBeenCalledWith("tel:800-555-0111");
  });

  // For this state the label holds no real number, so the text must not be pressable and the call
  // button must be absent.
  test("offers no call where the number is a placeholder", async () => {
    await openPrompt(StateLob.TN);
    expect(await screen.findByText("XXX-XXX-XXXX")).not.toHaveProp("onPress");
    expect(screen.queryByText("Call Now")).toBeNull();
  });
});

// The rows show decimals cut off, a supply given in days only, and values that become empty: an
// invalid date and a quantity without days. `toMatchObject` compares just the titles listed here
// and ignores the other rows.
test.each([
  [
    { supply: { duration: "90", quantity: "90.0" } },
    { "Refills:": "2 before 03/05/2027", "Supply:": "90 for 90 days" },
  ],
  [
    { expirationDate: "", supply: { duration: "30" } },
    { "Refills:": "2", "Supply:": "30 days" },
  ],
  [
    { lastFilled: new Date(Number.NaN), supply: { quantity: "9" } },
    { "Last filled:": "", "Supply:": "" },
  ],
])("the details of %j", (changes, expected) => {
  const rows = getPrescriptionDetailsData(labels, samplePrescription("Lipitor", changes));
  expect(Object.fromEntries(rows.map(({ title, value }) => [title, value]))).toMatchObject(expected);
});

// Three of the seven rows go: the unreadable expiry, the prescriber without a name and the missing
// quantity. The four values left also prove the order.
test("the lists' details leave out what is not known", () => {
  const unknown = { expirationDate: "soon", prescriber: {}, supply: { duration: "30" } };
  const rows = getMedicaidDetailsData(labels, samplePrescription("Lipitor", unknown));
  expect(rows.map(({ value }) => value)).toEqual(["4815162", "30 days", "00093505698", "11/20/2026"]);
});

test("the help number is the first one that an ID card holds", () => {
  // The cards hold nothing, an empty number and a real one, in that order. The first two alone
  // must give null, as must no cards at all.
  const cards = [{}, ...["", "800-555-0112"].map((pbmPhoneNumber) => ({ idCardInformation: { pbmPhoneNumber } }))];
  expect([cards, cards.slice(0, 2), undefined].map(getPbmPhoneNumber)).toEqual(["800-555-0112", null, null]);
});

// Null lists and null entries are skipped, and the number 7 becomes the text "7". HTML fails to
// parse, while "null" parses but holds no lists; both give an empty outcome.
test.each([
  [
    '{"failedSpecialtyOrders":[{"uniqueRxId":"a"},null],"failedPharmacyOrders":null,"successfulPharmacyOrders":[{"uniqueRxId":7}]}',
    { failedIds: ["a"], successfulIds: ["7"] },
  ],
  ["<html>", { failedIds: [], successfulIds: [] }],
  ["null", { failedIds: [], successfulIds: [] }],
])("the outcome of an order answered with %s", (bodyString, outcome) => {
  expect(readOrderOutcome({ bodyString })).toEqual(outcome);
});
