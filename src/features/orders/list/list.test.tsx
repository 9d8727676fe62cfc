/*
 * Tests both order lists, partly by calling their rules directly and partly through screens opened
 * on prepared `GET_ORDERS` answers. The clock stands at noon on 26 December 2026, and the date
 * ranges expected here depend on that day. `open` starts the Medicaid screen and adds `filter` and
 * `sort`, which press a button and then answer through the `onChange` handed to the choice screen.
 * The household list has its own group, as its rules and its way of opening orders differ.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { buildLabelTree } from "../../../labels";
import { OrderStatusActions, PrescriptionsActions } from "../../../navigation/actions";
import { links } from "../../../platform/links";
import { inTurn, lateAnswer, openScreen, Refusal } from "../../../testing/openScreen";
import { Languages, type MedicalProfile } from "../../../types";
import { LoadingIndicatorHandler } from "../../../ui/loadingIndicator";
import { FilterModal, SortModal } from "../../common/lists";
import type { FilterAction, SortAction } from "../../common/lists/ChoiceScreen";
import { PharmacyPartialErrorAlert } from "../../common/orderCards";
import { orderDto, orderedDto, sampleOrder } from "../testing/sampleOrder";
import { CheckOrderStatus } from "./general/CheckOrderStatus";
import { getGeneralOrderRules } from "./general/generalOrderRules";
import { toListedOrder } from "./ListedOrder";
import { MedicaidCheckOrderStatus } from "./MedicaidCheckOrderStatus";
import { medicaidOrderRules } from "./medicaidOrderRules";
import { OrderStatusItem } from "./OrderStatusItem";
import { matchesOrder } from "./searchOrders";

// Months count from 0, so 11 is December.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 26, 12) }));
afterEach(() => jest.useRealTimers());

const english = buildLabelTree(Languages.EN);
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole("button", { name }));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText("Search"), text);
/**
 * Reads the order numbers from top to bottom. Rows that tell of a found prescription have no such
 * line and are left out.
 */
const numbers = () => screen.queryAllByText(/^Order Number/).map((line) => /\d+/.exec(textOf(line))?.[0]);
/**
 * The value sits in a bold `Text` nested in its line, so the text has to be gathered from all
 * levels.
 */
const textOf = (node: string | { children: unknown[] }): string =>
  typeof node === "string" ? node : node.children.map((child) => textOf(child as never)).join("");

function open(answer: unknown) {
  const opened = openScreen(<MedicaidCheckOrderStatus />, { GET_ORDERS: answer as object });
  // The first call fixes the button and its screen, the second picks a value. The press must come
  // first, since it is the navigation that supplies the `onChange`.
  const choose = (button: string, action: FilterAction | SortAction) => (value: string) => {
    press(button);
    // `onChange` is called directly, not through `fireEvent`, so it needs its own `act` for the
    // update to be drawn.
    act(() => opened.paramsOf(action)?.onChange([value]));
  };
  return {
    ...opened,
    filter: choose("Filter", PrescriptionsActions.FILTERS_PRESSED),
    sort: choose("Sort", PrescriptionsActions.SORTERS_PRESSED),
  };
}

// 30 days back from 26 December is 26 November, and that day is already out. The "1years" range is
// the calendar year so far, "2years" the whole year before it and nothing newer. An order dated
// ahead stays in the running range, and one with an unreadable date is kept rather than lost.
test.each([
  ["30days", "2026-11-27", true],
  ["30days", "2026-11-26", false],
  ["6months", "2026-12-27", true],
  ["6months", "2027-01-05", true],
  ["1years", "2026-01-01", true],
  ["1years", "2025-12-31", false],
  ["2years", "2025-01-01", true],
  ["2years", "2026-01-01", false],
  ["30days", "soon", true],
])("in the range %s an order of %s is listed: %s", (range, orderDate, isListed) => {
  const list = [toListedOrder(sampleOrder({ orderDate }))];
  const tree = medicaidOrderRules.getFilterGroup(english, list);
  // The unary plus turns the flag into the expected length, 1 or 0.
  expect(FilterModal.apply(list, tree, [`DateRange:${range}`])).toHaveLength(+isListed);
});

// Case is ignored for "zETi" and "ruiz" but counts for "RX-", which "rx-" does not find.
test.each([
  ["100", true],
  ["zETi", true],
  ["ruiz", true],
  ["RX-", true],
  ["rx-", false],
  ["Obi", false],
])("the search for %s finds the order: %s", (text, isFound) => {
  expect(matchesOrder(sampleOrder(), text)).toBe(isFound);
});

describe("the list", () => {
  const tracking = { trackingNumber: "9", trackingUrl: "https://carrier.example/9" };
  // Order 201 alone can be tracked, 202 has two shipped prescriptions, and 203 lies outside the
  // initial six months and has null for its prescriptions.
  const orders = [
    orderDto("201", { orderDate: "2026-08-01", ...tracking }),
    orderDto("202", { prescriptions: [orderedDto("Aspirin", "Shipped"), orderedDto("Prozac", "Shipped")] }),
    orderDto("203", { orderDate: "2025-03-01", prescriptions: null }),
  ];

  test("counts nothing before the answer, and says when a range is empty", async () => {
    // The answer is held back so that the screen can be checked while it still loads.
    const late = lateAnswer();
    const { filter } = open(late);
    expect(screen.queryByText(/0 orders/)).toBeNull();
    late.arrive([]);
    await screen.findByText(/^You have 0 orders in the last 6 months\. Change/);
    filter("DateRange:1years");
    screen.getByText(/^You have 0 orders in the year to date\. Change/);
  });

  test("comes back to the front without the busy overlay", async () => {
    const show = jest.spyOn(LoadingIndicatorHandler, "show");
    const { comeBack } = open(orders);
    await screen.findByText("2 orders");
    // The asynchronous `act` lets the second load settle before the calls are counted.
    await act(async () => comeBack());
    // The one call belongs to the first load. On the return `Orders` already holds orders and
    // turns the indicator off.
    expect(show).toHaveBeenCalledTimes(1);
  });

  test("is filtered and sorted, and keeps both through a change of language", async () => {
    const { appContext, filter, paramsOf, sort } = open(orders);
    await screen.findByText("2 orders");
    // Newest first is the initial sort, and the initial range of six months leaves out 203.
    expect(numbers()).toEqual(["202", "201"]);
    sort("oldestToNewest");
    expect(numbers()).toEqual(["201", "202"]);
    // This range holds only 203, whose null prescriptions must read as a count of 0.
    filter("DateRange:2years");
    expect(paramsOf(PrescriptionsActions.FILTERS_PRESSED)).toMatchObject({
      headerTitle: "Filter Orders by Date Range",
    });
    screen.getByText("1 order");
    screen.getByText("in the past year");
    screen.getByText("Number of Prescriptions: 0");

    // `void` discards the result, so that `act` sees a synchronous callback and not a promise to
    // await.
    act(() => void appContext.appStateActions.languages.updateSelectedLanguage(Languages.ES));
    await screen.findByText("en el año pasado");
    press("Ordenar");
    // The sort is kept by its value, not its label, and so survives the new language.
    expect(paramsOf(PrescriptionsActions.SORTERS_PRESSED)).toMatchObject({ selectedValues: ["oldestToNewest"] });
  });

  test("is searched from the third letter on, and then tells of the prescription found", async () => {
    open(orders);
    await screen.findByText("2 orders");
    fireEvent(screen.getByLabelText("Search"), "focus");
    type("pr");
    // Two letters leave the rows as they are, but neither the order count nor a result count is
    // shown.
    expect([numbers(), Boolean(screen.queryByText(/results|2 orders/))]).toEqual([["202", "201"], false]);
    type("pro");
    screen.getByText('1 result for "pro"');
    screen.getByText("Prescription: Prozac 10mg Tab");
    screen.getByText("Prescriber: Dr. Ada Obi");
    // A number finds the order and not a prescription, so the row goes back to its order summary.
    type("201");
    expect(numbers()).toEqual(["201"]);
    type("none");
    screen.getByText('No results found for "none"');
    press(english.searchBar.clearField);
    screen.getByText("2 orders");
  });

  test("opens an order or its tracking page", async () => {
    const { moves, paramsOf } = open(orders);
    await screen.findByText("2 orders");
    // `getByRole` throws on more than one match, so this also checks that a single row has the
    // link. In this list it depends on the URL: 202 is shipped but has none.
    press("Track Order Shipment");
    press(/Number: 202/);
    expect(moves).toEqual([OrderStatusActions.ORDER_TRACKING, OrderStatusActions.ORDER_DETAILS]);
    expect(paramsOf(OrderStatusActions.ORDER_TRACKING)).toEqual({ url: tracking.trackingUrl });
    expect(paramsOf(OrderStatusActions.ORDER_DETAILS)).toMatchObject({ order: { orderNumber: "202" } });
  });

  test("is asked for again when the member comes back", async () => {
    // The first request is refused and the second answered. The failure message replaces the list
    // only because no answer had come before.
    const { comeBack } = open(inTurn(new Refusal("500"), orders));
    await screen.findByText("We couldn't load your orders.", { includeHiddenElements: true });
    comeBack();
    await screen.findByText("2 orders", { includeHiddenElements: true });
  });

  test("of 500 orders renders only a screenful, and only when it changes", async () => {
    const rendered = jest.spyOn(OrderStatusItem.prototype, "render");
    // Earlier calls are cleared first, so the result holds only the renders that the action
    // causes.
    const countRenders = (action: () => void) => {
      rendered.mockClear();
      action();
      return rendered.mock.calls.length;
    };
    // Odd entries fall in the initial six months and even ones in the year before, which makes 250
    // for each range.
    const many = Array.from({ length: 500 }, (_, index) =>
      orderDto("7", { orderDate: index % 2 ? "2026-12-20" : "2025-05-05" }),
    );
    const { filter } = open(many);
    await screen.findByText("250 orders");
    expect(rendered).toHaveBeenCalledTimes(8);
    // Two letters start no search, so no row renders. The third makes the 8 rows tell of the
    // prescription found, and the fourth finds the same one and changes nothing. The other range
    // brings in different orders and draws 8 again.
    expect(countRenders(() => type("ze"))).toBe(0);
    expect(countRenders(() => type("zet"))).toBe(8);
    expect(countRenders(() => type("zeti"))).toBe(0);
    expect(countRenders(() => filter("DateRange:2years"))).toBe(8);
  });
});

describe("a household's list", () => {
  // Without a first name the profile has no `memberDetails`, which stands for a member who must
  // not become a choice.
  const profile = (firstName?: string) =>
    ({ memberDetails: firstName && { firstName, lastName: "Ruiz" } }) as MedicalProfile;
  const rules = getGeneralOrderRules([profile("Ana"), profile("Leo"), profile()]);
  const listed = (orderNumber: string, orderDate: string, changes: object) =>
    toListedOrder(sampleOrder({ orderDate, orderNumber, prescriptions: [orderedDto("Zetia", "", { ...changes })] }));

  test("filters by date and member, and sorts by pharmacy", () => {
    const leo = { prescribedTo: { firstName: "LEO", lastName: "RUIZ" } };
    // Each entry differs in what should keep or drop it: "ahead" is Leo's and dated after today,
    // "old" is Leo's but from January, and "ana" is recent but not his.
    const list = [
      listed("ahead", "2027-01-05", { ...leo, fulfilledBy: "Zeta" }),
      listed("old", "2026-01-05", leo),
      listed("ana", "2026-12-05", { fulfilledBy: "alpha" }),
    ];
    const names = (shown: typeof list) => shown.map(({ order }) => order.orderNumber);
    const tree = rules.getFilterGroup(english, list);
    // The date and the member must both fit, which leaves only "ahead".
    expect(names(FilterModal.apply(list, tree, ["DateRange:30days", "Leo Ruiz"]))).toEqual(["ahead"]);
    // "alpha" precedes "Zeta" whatever the case, and the order given no pharmacy comes last.
    expect(names(SortModal.apply(list, rules.getSortGroup(english), ["fulfillingPharmacy"]))).toEqual([
      "ana",
      "ahead",
      "old",
    ]);
  });

  test("tracks outside the app, tells of a missing consent and opens an order through the state", async () => {
    // The mock resolves, so nothing is really opened and the screen still gets a promise to attach
    // its `catch` to.
    const opens = jest.spyOn(links, "open").mockResolvedValue();
    const order = (number: string, status: string, reason?: string) =>
      orderDto(number, {
        prescriptions: [orderedDto("Zetia", status, {}, reason)],
        trackingUrl: `https://c.example/${number}`,
      });
    const { appContext, moves } = openScreen(<CheckOrderStatus />, {
      GET_ORDERS: [order("301", "Shipped"), order("302", "On Hold", "11")],
    });
    await screen.findByText("You have placed 2 orders in the last 6 months.");
    // The default normalizer collapses whitespace and would hide a non-breaking space. This one
    // leaves the text alone, so the match holds only for plain spaces.
    screen.getByText("View order details and submit shipping consent.", { normalizer: (text) => text });
    // Both orders have a URL, but only 301 is shipped, so there is one link to press.
    press("Track Order Shipment");
    expect(opens).toHaveBeenCalledWith("https://c.example/301");
    press(/302/);
    // The move alone does not say which order was opened, so the selected order in the state is
    // checked with it.
    expect([moves, appContext.state.selectedOrder?.orderNumber]).toEqual([[OrderStatusActions.ORDER_DETAILS], "302"]);

    // Only a member is passed, without a date range. The text still names six months, because
    // these rules require a range.
    act(() => screen.UNSAFE_getByType(FilterModal).props.onChange(["Ana Ruiz"]));
    screen.getByText("You have placed 2 orders in the last 6 months.");
  });

  test.each([true, false])("a partial answer is told if its transaction succeeded: %s", (isTransactionSuccess) => {
    const record = { isPartialError: true, isTransactionSuccess };
    openScreen(<PharmacyPartialErrorAlert label="Some are missing" pharmacyPartialError={record} />);
    // Both records are marked as partial, so `isTransactionSuccess` alone decides whether the
    // alert appears.
    expect(screen.queryAllByText("Some are missing")).toHaveLength(+isTransactionSuccess);
    if (isTransactionSuccess) press(english.screenLevelAlert.accessibilityLabels.dismiss);
    expect(screen.queryByText("Some are missing")).toBeNull();
  });
});
