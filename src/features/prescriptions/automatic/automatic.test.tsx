/*
 * Tests automatic refill and renewal from both ends: the list with its switches, and the
 * enrollment page that a switch opens when the prescription can be ordered now. The two are joined
 * by `manageAutoCart`, which carries the prescription, address, payment and delivery, and by
 * `manageAutoCallback`, which brings the outcome back to the row. The list tests call that
 * callback by hand, while the enrollment tests pass a mock and check what it receives. Gateway
 * failures are played with refusals and lost connections, given in turn where a retry must
 * succeed.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ScrollView, Switch } from "react-native";
import { ManageToggleType } from "../../../app/state/reducers/ManageAutoCartReducers";
import { samplePrescription } from "../../../gallery/samplePrescription";
import { ManageAutoActions } from "../../../navigation/actions";
import type { Answers, Sent } from "../../../testing/answers";
import { inTurn, lostConnection, openScreen, Refusal } from "../../../testing/openScreen";
import { TestRoute } from "../../../testing/TestRoute";
import { type Address, initialCart, PaymentType, type PrescriptionInfo } from "../../../types";
import {
  addressRecord,
  asSent,
  bodiesOf,
  cardRecord,
  getButton,
  home,
  memberOnFile,
  press,
  standardDelivery,
} from "../testing/gateway";
import { RadioType } from "./autoServices";
import { AutoRefill, AutoRenew } from "./enrollment/AutoEnrollment";
import { EnrollmentTerms } from "./enrollment/EnrollmentTerms";
import { ManageAuto } from "./manage/ManageAuto";

const { REFILL, RENEW } = ManageToggleType;
/**
 * Eligible for both services and enrolled in neither. The expected request bodies spread this
 * object, since an update sends the full set of preferences with one flag changed.
 */
const offered = {
  isAutoRefillEligible: true,
  isAutoRefillEnrolled: false,
  isAutoRenewEligible: true,
  isAutoRenewEnrolled: false,
};
/**
 * The changes are spread last and replace whole fields, so a test that changes one preference has
 * to spread `offered` itself.
 */
const automatic = (name: string, changes?: Partial<PrescriptionInfo>) =>
  samplePrescription(name, { autoPrescriptionPreferences: offered, ...changes });
const lipitor = automatic("Lipitor");
const insulin = automatic("Insulin", { shipsWithColdPack: true });

// Stands outside the tests so that fake timers are also put back when a test fails halfway.
afterEach(() => jest.useRealTimers());

describe("the list", () => {
  async function open(prescriptions: PrescriptionInfo[], answers?: Answers) {
    const opened = openScreen(<ManageAuto />, { ...memberOnFile, ...answers }, ({ appStateActions }) => {
      appStateActions.cart.loadPrescriptions(prescriptions, []);
    });
    // The card's expiry text appears once the payment accounts have loaded. The pattern takes
    // "Expires" as well as "Expired", because one case opens the list with an expired card.
    await screen.findByText(/^Expire[sd] /);
    // The cart is handed out as a function, so that a test reads the present state and not the one
    // from the opening.
    return { ...opened, cart: () => opened.appContext.state.manageAutoCart.pharmacy };
  }
  const getSwitch = (name: string) => screen.getByRole("switch", { name });
  // Reads the value that the component was given, so it shows what the app believes, not what was
  // last pressed. It is undefined if there is no such switch.
  const isOn = (name: string) =>
    screen.UNSAFE_getAllByType(Switch).find(({ props }) => props.accessibilityLabel === name)?.props.value;
  // Sends true even for a switch that is on. The unenrolling steps below still expect the
  // question, so the row has to go by the known enrollment and not by this value.
  const toggle = (name: string) => fireEvent(getSwitch(name), "valueChange", true);

  test("says so when nothing can be automatic", async () => {
    // "Special" has the same preferences as Lipitor, so being a specialty prescription is what
    // must keep it out of the list.
    await open([samplePrescription("Plain"), automatic("Special", { isSpecialty: true })]);
    screen.getByText(/^You don't have any prescriptions that are eligible/);
    expect(screen.queryByRole("switch")).toBeNull();
  });

  test("a press leaves only its own prescription in the cart, and its row tells each outcome for 15 seconds", async () => {
    const { appContext, cart, paramsOf } = await open([insulin, lipitor]);
    // Puts another prescription into the cart first. The empty `prescriptionRenewals` expected
    // below shows that the press removed it.
    appContext.appStateActions.manageAutoCart.toggleRenew(insulin);
    toggle("Auto Refill for Lipitor");
    const getParams = () => paramsOf(ManageAutoActions.AUTO_REFILL_TOGGLE_SWITCHED);
    await waitFor(() => expect(getParams()).toBeDefined());
    expect(cart()).toMatchObject({
      deliveryAddress: home,
      paymentMethod: { accountName: "VISA-1234" },
      prescriptionRefills: [lipitor],
      prescriptionRenewals: [],
      selectedShippingOption: standardDelivery,
    });
    expect(appContext.state.membersTOUStatus).toEqual([{ consentStatus: true, memberUid: "1" }]);

    // Switched on before the callback is called, so that the timer the row starts is a fake one
    // that the test can move.
    jest.useFakeTimers();
    act(() => getParams()?.manageAutoCallback(false, false, RadioType.REFILL_AND_ENROLL));
    screen.getByText(/couldn't enroll this prescription in Auto Refill/);
    screen.getByText(/couldn't place this one time refill/);
    // An undefined order may have gone through, so the row must no longer say that it failed. The
    // first call, with false, did say so.
    act(() => getParams()?.manageAutoCallback(false, undefined, RadioType.REFILL_AND_ENROLL));
    expect(screen.queryByText(/couldn't place this one time refill/)).toBeNull();
    // Here false means that no order was wanted: the choice was to enroll alone, so no apology may
    // show.
    act(() => getParams()?.manageAutoCallback(true, false, RadioType.ENROLL));
    expect(screen.queryByText(/^Sorry/)).toBeNull();
    // 14,999 ms leave the message standing and one more makes 15,000, which pins the limit from
    // both sides.
    act(() => jest.advanceTimersByTime(14_999));
    screen.getByText(/^Enrolled!/);
    act(() => jest.advanceTimersByTime(1));
    expect(screen.queryByText(/^Enrolled!/)).toBeNull();
  });

  test("what can't be ordered now is enrolled at once, and taken out after a question; a failure changes nothing", async () => {
    // Answers for four requests: enrolling fails and then succeeds, and unenrolling does the same.
    const UPDATE_AUTO_PREFERENCES = inTurn(new Refusal("500"), {}, new Refusal("500"), {});
    const { cart, moves, sent } = await open([lipitor], { UPDATE_AUTO_PREFERENCES });
    const name = "Auto Renew for Lipitor";
    toggle(name);
    await press("OK");
    expect([isOn(name), Boolean(screen.queryByText(/^Enrolled!/))]).toEqual([false, false]);
    toggle(name);
    // A second press while the first request is under way must not send another. If it did, it
    // would use up the refusal meant for unenrolling, and the bodies below would differ.
    toggle(name);
    await screen.findByText(/^Enrolled! This prescription is now in our Auto Renew/);

    toggle(name);
    // Declining the question sends nothing, which is why four bodies are expected although the
    // switch is pressed six times before the last answer.
    await press("No, Keep It Enrolled");
    toggle(name);
    await press("Yes, Cancel and Unenroll");
    await press("OK");
    // After the refused unenrollment the switch is still on and nothing claims that the enrollment
    // ended.
    expect([isOn(name), Boolean(screen.queryByText(/no longer enrolled/))]).toEqual([true, false]);
    toggle(name);
    await press("Yes, Cancel and Unenroll");
    await screen.findByText(/no longer enrolled in Auto Renew/);

    expect(bodiesOf(sent, "UPDATE_AUTO_PREFERENCES")).toEqual(
      [true, true, false, false].map((isAutoRenewEnrolled) => ({
        ...offered,
        isAutoRenewEnrolled,
        uniqueRxId: "Lipitor",
      })),
    );
    // No page was opened and nothing was put in the cart, because the switch enrolls directly when
    // there is nothing to order.
    expect([moves, cart().prescriptionRenewals, isOn(name)]).toEqual([[], [], false]);
  });

  test("right after an order a switch doesn't offer the same again", async () => {
    // The prescription as it is reloaded after an order: still eligible and not enrolled, but with
    // no field that lets it be ordered again.
    const ordered = { autoPrescriptionPreferences: offered, drugInfo: { name: "Lipitor" }, uniqueRxId: "Lipitor" };
    const { appContext, moves } = await open([lipitor], { GET_PRESCRIPTIONS: { actionablePrescriptions: [ordered] } });
    // As the app's root component does.
    appContext.store.afterRedraw = (done) => screen.UNSAFE_getByType(TestRoute).instance.setState(null, done);
    // `void` drops the returned value, so `act` has nothing to await and the next press comes
    // before the new list is in.
    act(() => void appContext.appStateActions.cart.expirePrescriptions());
    // Going by the old entry, this press would open the enrollment page and leave a move behind.
    // It has to wait for the reloaded one.
    toggle("Auto Refill for Lipitor");
    await screen.findByText(/^Enrolled!/);
    expect(moves).toEqual([]);
  });

  test.each<[string, Answers, RegExp]>([
    ["no address", { GET_ADDRESSES: [] }, /don't have an address on file/],
    ["an expired card", { GET_PAYMENT_ACCOUNTS: [cardRecord("VISA-1234", "05/2019", true)] }, /^Expired 05/],
    ["a P.O. box for a cold pack", { VALIDATE_ADDRESS: { isPOBox: true } }, /can't be shipped to a P\.O\. box/],
  ])("with %s a switch only leads to the cards", async (_, answers, reason) => {
    // Insulin serves for the three cases because the P.O. box matters just for a cold pack.
    const { moves, sent } = await open([insulin], answers);
    // The list may have scrolled while opening. Clearing the mock makes the wait below depend on
    // the press alone.
    const scrollTo = jest.spyOn(screen.UNSAFE_getByType(ScrollView).instance, "scrollTo").mockClear();
    toggle("Auto Refill for Insulin");
    await waitFor(() => expect(scrollTo).toHaveBeenCalled());
    await screen.findByText(reason);
    expect([moves, bodiesOf(sent, "UPDATE_AUTO_PREFERENCES")]).toEqual([[], []]);
  });

  test.each(["GET_ADDRESSES", "GET_PAYMENT_ACCOUNTS"] as const)(
    "after a failed %s nothing counts as missing",
    async (name) => {
      // Opened without the helper above, which waits for the expiry text, whereas here the error
      // has to be closed first.
      openScreen(<ManageAuto />, { ...memberOnFile, [name]: inTurn(new Refusal("500"), memberOnFile[name]) });
      await press("OK");
      // A list that failed to load is unknown, not empty, so the page may not tell the member that
      // an address or a card is missing.
      expect(screen.queryByText(/You don't have/)).toBeNull();
      await press("Try again");
      await screen.findByText(/^Expires /);
    },
  );

  test("a bank account that was picked pays until a card is picked", async () => {
    // The gateway's record holds the account id. The picked account below has none and is matched
    // by its name, which is how "7" gets into the cart.
    const stored = { accountId: "7", accountName: "BANK-C-7730", electronicPaymentType: "ECHECK" };
    const { appContext, cart, comeBack } = await open([lipitor], {
      GET_PAYMENT_ACCOUNTS: inTurn([...memberOnFile.GET_PAYMENT_ACCOUNTS, stored]),
    });
    const { setSelectedPaymentMethod } = appContext.appStateActions.payments;
    const manageAutoBankAccount = { accountName: "BANK-C-7730", paymentType: PaymentType.BANK_ACCOUNT };
    setSelectedPaymentMethod(manageAutoBankAccount);
    comeBack({ manageAutoBankAccount });
    await waitFor(() => expect(cart().paymentMethod).toMatchObject({ ...manageAutoBankAccount, accountID: "7" }));
    // Coming back without the parameter, the page must follow the new selection and not hold on to
    // the bank account.
    setSelectedPaymentMethod({ accountName: "VISA-1234", paymentType: PaymentType.CREDIT_CARD });
    comeBack();
    await waitFor(() => expect(cart().paymentMethod?.accountName).toBe("VISA-1234"));
  });

  test("the details name the day of the next fill only for what is enrolled", async () => {
    // Months count from zero, so 2 is March. Midnight UTC falls on February 28 in American time
    // zones, so the date has to be formatted in UTC to read 03/01/2099.
    const futureFillDate = new Date(Date.UTC(2099, 2, 1));
    const autoPrescriptionPreferences = { ...offered, isAutoRefillEnrolled: true };
    await open([
      automatic("On", { autoPrescriptionPreferences, futureFillDate }),
      automatic("Off", { futureFillDate }),
    ]);
    await press(/^Prescription details, on/i);
    await press(/^Prescription details, off/i);
    // Both rows are open and both have a fill date, so a single match shows that the enrollment
    // decides whether it is named.
    expect(screen.getAllByText(/scheduled to begin processing on 03\/01\/2099/)).toHaveLength(1);
    // An enrollment that was there before is not announced as a new one.
    expect(screen.queryByText(/^Enrolled!/)).toBeNull();
  });
});

describe("the enrollment", () => {
  const paymentMethod = { accountName: "VISA-1234", paymentType: PaymentType.CREDIT_CARD };
  const memberContext = { mbrUid: "77" };

  function open(answers?: Answers, { hasConsent = true, prescription = lipitor, type = REFILL } = {}) {
    const manageAutoCallback = jest.fn();
    const opened = openScreen(
      type === REFILL ? <AutoRefill /> : <AutoRenew />,
      { ...memberOnFile, PLACE_ORDER: { successfulPharmacyOrders: [{ uniqueRxId: "Lipitor" }] }, ...answers },
      {
        params: { manageAutoCallback },
        // The page takes its prescription from the cart when it is constructed, so the cart has to
        // be filled before that.
        prepare({ appStateActions: actions }) {
          actions.cart.loadPrescriptions([prescription], []);
          actions.memberContext.setMemberContext(memberContext);
          actions.memberProfile.setMemberTOUConsentStatus("1", hasConsent);
          actions.manageAutoCart.setDeliveryAddress(home as Address);
          actions.manageAutoCart.setPaymentMethod(paymentMethod);
          actions.manageAutoCart.selectPrescription(prescription, type);
        },
      },
    );
    const { appContext } = opened;
    return {
      ...opened,
      // Gathers the refills and the renewals into one list. The address, the payment method and
      // the delivery are not arrays and drop out, so an emptied cart gives [].
      inCart: () => Object.values(appContext.state.manageAutoCart.pharmacy).filter(Array.isArray).flat(),
      // Presses three times: to start, while the enrollment is running, and after it has reported.
      // The returned calls hold one entry only if the extra presses did nothing.
      async complete() {
        await press("Complete Enrollment");
        fireEvent.press(getButton("Complete Enrollment"));
        await waitFor(() => expect(manageAutoCallback).toHaveBeenCalled());
        fireEvent.press(getButton("Complete Enrollment"));
        return manageAutoCallback.mock.calls;
      },
    };
  }

  test("Refill & Enroll sends the enrollment and then one order of this prescription", async () => {
    const { complete, inCart, moves, sent } = open();
    expect(await complete()).toEqual([[true, true, "Refill and Enroll"]]);
    const pharmacy = {
      deliveryAddress: home,
      paymentMethod,
      prescriptionRefills: [asSent(lipitor)],
      prescriptionRenewals: [],
      selectedShippingOption: standardDelivery,
      storeId: null,
    };
    // The last three requests in their order: the enrollment, the order, and the reload of the
    // prescriptions that follows an order whatever its result.
    expect(sent.slice(-3).map(({ name, record }) => [name, record])).toEqual([
      ["UPDATE_AUTO_PREFERENCES", { ...offered, isAutoRefillEnrolled: true, uniqueRxId: "Lipitor" }],
      [
        "PLACE_ORDER",
        {
          accountBalance: 0,
          cartCheckout: { cart: { pharmacy, specialty: initialCart.specialty } },
          memberContext,
          pbmAccountBalances: [],
          selectedPharmacyPrescriptions: [asSent(lipitor)],
          selectedSpecialtyPrescriptions: [],
        },
      ],
      ["GET_PRESCRIPTIONS", undefined],
    ]);
    expect([moves, inCart()]).toEqual([["manageAutoPressed"], []]);
  });

  test("a cold pack is ordered with the free two-day delivery", async () => {
    const { complete, sent } = open({}, { prescription: insulin });
    await complete();
    // The cart was prepared without a delivery option, so this one has to come from the page's own
    // loading, which asks for cold pack options.
    const selectedShippingOption = { cost: "0", endDate: "2099-06-03", shippingType: "TWO_DAY_DELIVERY" };
    expect(bodiesOf(sent, "PLACE_ORDER")).toMatchObject([
      { cartCheckout: { cart: { pharmacy: { selectedShippingOption } } } },
    ]);
  });

  test("Enroll alone orders nothing", async () => {
    const { complete, sent } = open({}, { type: RENEW });
    // The text may sit inside an element hidden from accessibility, which the query would skip by
    // default.
    screen.getByText("Renew & Enroll", { includeHiddenElements: true });
    fireEvent.press(screen.getByRole("radio", { name: /3 to 4 weeks/ }));
    expect(await complete()).toEqual([[true, false, "Enroll"]]);
    // The enrollment is the last request, so neither an order nor the reload after one was sent.
    expect(sent.at(-1)?.record).toEqual({ ...offered, isAutoRenewEnrolled: true, uniqueRxId: "Lipitor" });
  });

  // The columns are the changed answers, whether the enrollment counts, and whether the order
  // does. A lost connection leaves the order undefined, a refused enrollment doesn't stop the
  // order, and an order that the gateway accepted but lists as failed counts as false.
  test.each<[Answers, boolean, boolean | undefined]>([
    [{ PLACE_ORDER: lostConnection }, true, undefined],
    [{ UPDATE_AUTO_PREFERENCES: new Refusal("500") }, false, true],
    [{ PLACE_ORDER: new Refusal("500") }, true, false],
    [{ PLACE_ORDER: { failedPharmacyOrders: [{ uniqueRxId: "Lipitor" }] } }, true, false],
  ])("%j is reported as enrolled %s, ordered %s", async (answers, isEnrolled, isOrdered) => {
    const { appContext, complete } = open(answers);
    expect(await complete()).toEqual([[isEnrolled, isOrdered, "Refill and Enroll"]]);
    const [{ autoPrescriptionPreferences }] = appContext.state.actionablePrescriptions;
    // The stored prescription has to agree with the report: it turns enrolled on success and stays
    // as it was after a refusal.
    expect(autoPrescriptionPreferences.isAutoRefillEnrolled).toBe(isEnrolled);
  });

  // An unfinished profile comes first, even with the consent given. With a finished profile the
  // missing consent is what leads on.
  test.each([
    [false, true, "medicalProfileSetupPressed"],
    [true, false, "medicalProfileSavePressed"],
  ])("profile %s and consent %s lead to %s", async (medicalProfileSetup, hasConsent, action) => {
    const { appContext, moves } = open({ GET_MEDICAL_PROFILES: { medicalProfileSetup } }, { hasConsent });
    // The button decides by the loaded profiles, so pressing it earlier would treat a finished
    // profile as missing.
    await waitFor(() => expect(appContext.state.medicalProfiles).toHaveLength(1));
    await press("Next");
    expect(moves).toEqual([action]);
  });

  test("a cold pack can't be enrolled for a P.O. box that came on file since", async () => {
    const street = "P.O. Box 12";
    // The cart starts with the address `home`, but the list now has a P.O. box for the same kind
    // of address. Validation flags just that street, so the warning appears only if the cart was
    // refreshed before the check.
    const answers = {
      GET_ADDRESSES: [addressRecord("HOME_ADDRESS", street)],
      VALIDATE_ADDRESS: ({ record }: Sent) => ({ isPOBox: (record as Address).streetAddress1 === street }),
    };
    open(answers, { prescription: insulin });
    await screen.findByText(/can't be shipped to a P\.O\. box/);
    expect(await screen.findByRole("button", { name: "Complete Enrollment" })).toBeDisabled();
  });

  // Both ways out end with an empty cart. Otherwise the prescription would still be in it after
  // the member gave up.
  test.each(["manageAutoPressed", "back"])("leaving by %s empties the cart", async (move) => {
    const { inCart, moves, pressBack } = open();
    if (move === "back") pressBack();
    else await press("Cancel");
    expect([moves, inCart()]).toEqual([[move], []]);
  });

  test("the consent counts once the gateway has it", async () => {
    const answers = { UPDATE_TOU_ACCEPTANCE: inTurn(new Refusal("500"), {}) };
    const { appContext, moves, sent } = openScreen(<EnrollmentTerms />, answers, { params: { memberUid: "1" } });
    await press("Agree and Continue");
    await press("OK");
    // The refused request must leave no trace, or the enrollment page would take the consent as
    // given.
    expect(appContext.state.membersTOUStatus).toEqual([]);
    await press("Agree and Continue");
    await waitFor(() => expect(moves).toEqual(["back"]));
    // The refused request has index 0, so index 1 is the repeated one.
    expect(sent[1].record).toEqual({ memberUid: "1" });
    expect(appContext.state.membersTOUStatus).toEqual([{ consentStatus: true, memberUid: "1" }]);
  });
});
