/*
 * Checks the Medicaid prescription lists at two levels. The "rules" tests call filters, sorters
 * and count texts directly with small lists; the others render a tab through `open` and act on it
 * as the member does. Filter and sort screens aren't rendered: `open` presses the link and then
 * calls the `onChange` that was handed to the navigation. Cart, language and reloads are driven
 * through the app's state, so the tests also show that a mounted list follows changes made
 * elsewhere.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { samplePrescription } from "../../../gallery/samplePrescription";
import { buildLabelTree } from "../../../labels";
import { PrescriptionsActions } from "../../../navigation/actions";
import { accessibility } from "../../../platform/accessibility";
import { DOUBLE_TAP_TIME } from "../../../platform/interaction/ignoreSecondTap";
import { inTurn, openScreen, Refusal } from "../../../testing/openScreen";
import { Languages, type PrescriptionInfo } from "../../../types";
import { entriesOf, FilterModal, SortModal } from "../../common/lists";
import type { FilterAction, SortAction } from "../../common/lists/ChoiceScreen";
import { MedicaidPrescriptionDetails, MedicaidPrescriptionItem, prescriptionsCount } from "../../common/prescriptions";
import { RowButton } from "../../common/prescriptions/RowButton";
import { getActionableCount, getNonActionableCount } from "./countTexts";
import { MedicaidActionablePrescriptions } from "./MedicaidActionablePrescriptions";
import { MedicaidNonActionablePrescriptions } from "./MedicaidNonActionablePrescriptions";
import { medicaidListRules } from "./medicaidListRules";

// Noon on 26 December 2026, as months count from 0. The dates below are chosen around it.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 26, 12) }));
afterEach(() => jest.useRealTimers());

const english = buildLabelTree(Languages.EN);
/**
 * An invalid date, standing for a prescription that was never filled. Comparisons with it by < or
 * > are false, so it needs cases of its own.
 */
const never = new Date(Number.NaN);

describe("rules", () => {
  // Thirty days back from 26 December is 26 November, so the 27th is in and the 25th is out. A
  // date after today is out of "6months". "1years" takes this calendar year and "2years" the one
  // before, with the border at midnight on 1 January; a prescription never filled is found under
  // "2years".
  test.each([
    ["DateRange:30days", new Date(2026, 10, 27), true],
    ["DateRange:30days", new Date(2026, 10, 25), false],
    ["DateRange:6months", new Date(2026, 11, 27), false],
    ["DateRange:1years", new Date(2026, 0, 1), true],
    ["DateRange:1years", new Date(2025, 11, 31, 23), false],
    ["DateRange:2years", new Date(2025, 0, 1), true],
    ["DateRange:2years", new Date(2025, 11, 31, 23), true],
    ["DateRange:2years", new Date(2026, 0, 1), false],
    ["DateRange:2years", never, true],
  ])("%s, filled %s: %s", (value, lastFilled, isListed) => {
    const list = [samplePrescription("A", { lastFilled })];
    // `+isListed` turns true into 1 and false into 0, the expected length of a list of one.
    expect(FilterModal.apply(list, medicaidListRules.getFilterGroup(english, list), [value])).toHaveLength(+isListed);
  });

  test.each([
    ["readyForRefill", "CBA"],
    ["lastFilled", "ACB"],
    ["medicationName", "ABC"],
    ["fulfilledBy", "CAB"],
    ["prescriber", "BAC"],
  ])("sorted by %s: %s", (value, expected) => {
    // Gives each item different values, so that every sorter has one clear order. By status the
    // order is descending: Ready, In process, Active. By date it is A (March), C (February), then
    // B, which was never filled.
    const item = (name: string, prescriptionStatus: string, lastFilled: Date, fulfilledBy: string, firstName: string) =>
      samplePrescription(name, { fulfilledBy, lastFilled, prescriber: { firstName }, prescriptionStatus });
    const list = [
      item("C", "Ready for refill", new Date(2026, 1, 1), "Alpha", "Zoe"),
      item("B", "In process", never, "Gamma", "Abe"),
      item("A", "Active", new Date(2026, 2, 1), "Beta", "Max"),
    ];
    const sorted = SortModal.apply(list, medicaidListRules.getSortGroup(english), [value]);
    expect(sorted.map(({ uniqueRxId }) => uniqueRxId).join("")).toBe(expected);
  });

  test.each([
    [Languages.EN, "sixMonths", "2 total in the last 6 months.", "2 prescriptions in the last 6 months"],
    [Languages.EN, "last30Days", "2 total in the last 30 days.", "2 prescriptions in the last 30 days"],
    [Languages.EN, "pastYear", "2 total in the past year.", "2 prescriptions in the past year"],
    [Languages.ES, "sixMonths", "2 en total en los últimos 6 meses.", "2 recetas en los últimos 6 meses"],
    [Languages.ES, "pastYear", "2 en total en el año pasado.", "2 recetas en el año pasado"],
  ] as const)("counts in %s for %s", (language, filter, line, heading) => {
    const { prescriptions, prescriptionsDefaultFilters } = buildLabelTree(language).pharmacy;
    const list = [samplePrescription("A"), samplePrescription("B")];
    // The filter's label goes into the middle of a sentence, hence the lower case. `as const`
    // makes this a tuple, which can be spread into the parameters of both functions.
    const values = [prescriptions.prescriptionsCount, list, prescriptionsDefaultFilters[filter].toLowerCase()] as const;
    expect([getActionableCount(...values).line, ...getNonActionableCount(...values).headings]).toEqual([line, heading]);
  });

  const [refill, renew] = [{ eligibility: { refill: true } }, { eligibility: { renew: true } }];
  const both = { eligibility: { refill: true, renew: true } };

  // A prescription that can be both refilled and renewed counts as a refill only: both, renew,
  // renew gives 1 and 2, not 1 and 3. One and several take different wording in each language, and
  // a specialty prescription gives no heading.
  test.each([
    [
      Languages.EN,
      [both, renew, renew],
      ["1 prescription is ready for refill", "2 prescriptions are ready for renewal"],
    ],
    [
      Languages.ES,
      [refill, refill, renew],
      ["2 recetas están listas para resurtir", "1 receta está lista para renovar"],
    ],
    [Languages.EN, [{ ...renew, isSpecialty: true }], []],
  ])("what is ready is counted once, in %s: %j", (language, changes, headings) => {
    const { prescriptionsCount: texts } = buildLabelTree(language).pharmacy.prescriptions;
    // All the samples share one id, so the counts go by records, not by distinct ids.
    const list = changes.map((change) => samplePrescription("A", change));
    expect(getActionableCount(texts, list).headings).toEqual(headings);
  });
});

/**
 * The shared samples differ in what the tests need: only `zocor` has the number 777, `advil` can
 * be renewed but not refilled, `early` can't be ordered, and `old`, filled on 5 January, is
 * outside six months but inside twelve.
 */
const zocor = samplePrescription("Zocor", { rxNumber: "777" });
const advil = samplePrescription("Advil", { eligibility: { renew: true }, lastFilled: new Date(2026, 11, 20) });
const early = samplePrescription("Early", { eligibility: {} });
const old = samplePrescription("Old", { lastFilled: new Date(2026, 0, 5) });

/**
 * `prescriptions` fill the actionable tab; the other tab gets just `zocor`. `answers` are the
 * replies to network requests.
 */
function open(prescriptions: PrescriptionInfo[], tab = <MedicaidActionablePrescriptions />, answers = {}) {
  const opened = openScreen(tab, answers, ({ appStateActions }) => {
    appStateActions.cart.loadPrescriptions(prescriptions, [zocor]);
  });
  const choose = (link: string, action: FilterAction | SortAction, values: string[]) => {
    press(link);
    // Stands in for the member's choice on the next screen. If the link raised no such action
    // there are no parameters, nothing changes, and the expectation that follows fails.
    act(() => opened.paramsOf(action)?.onChange(values));
  };
  return {
    ...opened,
    filter: (...values: string[]) => choose("Filter", PrescriptionsActions.FILTERS_PRESSED, values),
    sort: (...values: string[]) => choose("Sort", PrescriptionsActions.SORTERS_PRESSED, values),
  };
}

/**
 * `choose` above uses this constant before its declaration, which works because it runs only once
 * a test calls it.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole("button", { name }));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText("Search"), text);
const rows = () => screen.UNSAFE_queryAllByType(MedicaidPrescriptionItem).map(({ props }) => props.prescription);

test("the member searches, filters and sorts", () => {
  const { appContext, filter, paramsOf, sort } = open([zocor, advil, early, old]);
  // `old` is missing because the list starts with the last six months.
  expect(rows()).toEqual([zocor, advil, early]);
  screen.getByText("3 total in the last 6 months.");

  // One character is below the minimum search length of 2, so the list stays whole.
  type("7");
  expect(rows()).toHaveLength(3);
  // The space at the end is ignored, and 77 is found inside the number 777.
  type("77 ");
  expect(rows()).toEqual([zocor]);
  // Letter case doesn't matter, and the text may run from a first name into a last name.
  type("MARIA LO");
  expect(rows()).toHaveLength(3);
  type("xyz");
  screen.getByText('0 results for "xyz"');
  screen.getByText("No refills available.");
  screen.getByText("0 prescriptions in the last 6 months.");
  press(english.searchBar.clearField);

  filter("DateRange:12months");
  expect(rows()).toHaveLength(4);
  // In one text, a line break would make Orca read the announcement twice.
  screen.getByText("2 prescriptions are ready for refill");
  // Over twelve months `zocor` and `old` can be refilled and `advil` renewed; `early` counts for
  // neither.
  screen.getByText("1 prescription is ready for renewal");
  // Choosing nothing brings back the six months, not an unfiltered list.
  filter();
  expect(rows()).toHaveLength(3);

  sort();
  const { sortGroup } = paramsOf(PrescriptionsActions.SORTERS_PRESSED) ?? {};
  // The value is looked up by its English label in the group that was passed to the sort screen.
  sort(entriesOf(sortGroup).find(({ label }) => label === "Medication Name")?.value ?? "");
  // The sort has to outlive the change of language, although the labels it was chosen by are now
  // different.
  act(() => void appContext.appStateActions.languages.updateSelectedLanguage(Languages.ES));
  screen.getByText("Sus recetas");
  expect(rows()).toEqual([advil, early, zocor]);

  act(() => void appContext.appStateActions.cart.loadPrescriptions([], []));
  screen.getByText("No tiene recetas.");
});

test("open details stay with their prescription through a sort and a filter", () => {
  const { filter, sort } = open([zocor, advil, early]);
  press(/^View prescription details, zocor/);
  const detailsOf = () =>
    screen.UNSAFE_getAllByType(MedicaidPrescriptionDetails).map(({ props }) => props.prescription);
  expect(detailsOf()).toEqual([zocor]);
  // The sort moves `zocor` from the first row to the third. Details tied to a position would now
  // show `early`.
  sort("medicationName");
  expect(rows()).toEqual([advil, early, zocor]);
  expect(detailsOf()).toEqual([zocor]);
  filter("DateRange:30days");
  expect(screen.UNSAFE_queryByType(MedicaidPrescriptionDetails)).toBeNull();
});

// The listed rows are `zocor`, `advil` twice and `early`. The cart ends at 3: `zocor` and `old`
// were there already, `advil` goes in once despite its copy, and `early` can't be ordered.
test("Add all adds what is listed and missing, once; Remove all leaves what isn't listed", async () => {
  const announced = jest.spyOn(accessibility, "announce");
  const { appContext, moves } = open([zocor, advil, { ...advil }, early, old]);
  const count = () => prescriptionsCount(appContext.state.prescriptionCart);
  expect(screen.queryByText("View Cart")).toBeNull();
  press("Add to cart, zocor");
  press("View Cart");
  expect(moves).toEqual(["viewCartPressed"]);

  // Puts `old` in the cart through the state, since the six-month filter keeps it off the screen.
  act(() => void appContext.appStateActions.cart.togglePrescription(old));
  press("Add all to cart");
  press("Remove all from cart"); // by the second half of a double tap
  expect(count()).toBe(3);
  // Lets pending promises finish; the announcement comes only after them.
  await act(async () => {});
  expect(announced).toHaveBeenLastCalledWith("You have 3 prescriptions in your cart.");
  // Until this time has passed, a press on the button counts as part of the double tap and is
  // ignored.
  jest.advanceTimersByTime(DOUBLE_TAP_TIME);
  press("Remove all from cart");
  expect(appContext.state.prescriptionCart.pharmacy.prescriptionRefills).toEqual([old]);
  await act(async () => {});
  expect(announced).toHaveBeenLastCalledWith("You have 1 prescription in your cart.");
  expect(count()).toBe(1);

  // With only `early` listed there is nothing to add or remove, so neither button is offered.
  type("early");
  expect(screen.queryByText(/all (to|from) cart/)).toBeNull();
});

test("after an order the list is read again before it offers anything, and keeps its filter", async () => {
  const record = { prescriber: {}, uniqueRxId: "Old" };
  // The first request is refused and the second, made by "Try again", succeeds. The record has no
  // eligibility, so the old "Add to cart" must not survive the reload.
  const GET_PRESCRIPTIONS = inTurn(new Refusal("500"), { actionablePrescriptions: [record] });
  // Passing `undefined` for the tab selects the default one.
  const { appContext, comeBack, filter } = open([old], undefined, { GET_PRESCRIPTIONS });
  filter("DateRange:12months");
  screen.getByRole("button", { name: "Add to cart, old" });

  act(() => void appContext.appStateActions.cart.expirePrescriptions());
  // Expired prescriptions leave the screen at once, before the new request is made.
  expect(rows()).toEqual([]);
  comeBack();
  fireEvent.press(await screen.findByRole("button", { name: "OK" }));
  fireEvent.press(await screen.findByText("Try again"));
  await screen.findByText(/in the last 12 months/);
  expect(screen.queryByText("Add to cart")).toBeNull();
});

test("a bug while the list is read again is logged, unlike a failed request", async () => {
  const { appContext, comeBack } = open([old], undefined, { GET_PRESCRIPTIONS: { actionablePrescriptions: [] } });
  act(() => void appContext.appStateActions.cart.expirePrescriptions());
  const bug = new TypeError("bug");
  // Replaced only now because `open` itself loads its prescriptions through this method. The
  // request succeeds, so the failure comes from handling its answer.
  jest.spyOn(appContext.appStateActions.cart, "loadPrescriptions").mockRejectedValue(bug);
  const logged = jest.spyOn(console, "error").mockImplementation();
  comeBack();
  await screen.findByText("Try again");
  // Exactly one entry, with the error itself, while the member still gets "Try again".
  expect(logged.mock.calls).toEqual([["a handler failed", bug]]);
  logged.mockRestore();
});

test("prescriptions of other pharmacies show their details, and nothing for the cart", () => {
  // `advil` belongs to the other tab; the one prescription counted here is `zocor`.
  open([advil], <MedicaidNonActionablePrescriptions />);
  screen.getByText("1 prescription in the last 6 months");
  press(/^View prescription details, zocor/);
  screen.getByText(/777/);
  expect(screen.queryByText(/cart/i)).toBeNull();
});

// Odd indexes are filled on 20 December and even ones on 20 September: all 500 are within six
// months, 250 within thirty days.
test("of 500 prescriptions only a screenful is rendered, and only when it changes", () => {
  const many = Array.from({ length: 500 }, (_, index) =>
    samplePrescription(`Drug ${index}`, { lastFilled: new Date(2026, index % 2 ? 11 : 8, 20) }),
  );
  // Spied on the prototype before the list is opened, so that each row's `render` is counted.
  const rendered = jest.spyOn(MedicaidPrescriptionItem.prototype, "render");
  const buttons = jest.spyOn(RowButton.prototype, "render");
  const countRenders = (action: () => void) => {
    rendered.mockClear();
    action();
    return rendered.mock.calls.length;
  };
  const { filter } = open(many);
  expect(rendered).toHaveBeenCalledTimes(8);
  buttons.mockClear();
  // Adding to the cart redraws the pressed button but no row.
  expect(countRenders(() => press("Add to cart, drug 1"))).toBe(0);
  expect(buttons).toHaveBeenCalledTimes(1);
  expect(countRenders(() => press("Add all to cart"))).toBe(0);
  // "dr" matches every name, so the result is the same list and no row may be drawn again.
  expect(countRenders(() => type("dr"))).toBe(0);
  expect(countRenders(() => filter("DateRange:30days"))).toBe(8);
  screen.getByText("250 total in the last 30 days.");
});
