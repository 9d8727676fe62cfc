/*
 * Follows specialty orders from the choice of delivery or pickup, through the questions, to the
 * request that leaves. The helpers stand for the member: `answerDoses` fills in one drug and
 * `submit` finishes from the questions step. `orderOf` then builds the complete expected body from
 * an empty cart plus the differences, so leftovers of a choice that was changed on the way are
 * caught as well. The last two tests change an address behind the member's back and expect the
 * affected step to return.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { samplePrescription } from "../../../gallery/samplePrescription";
import { ReviewOrderActions } from "../../../navigation/actions";
import { AddressType, initialCart } from "../../../types";
import { press } from "../testing/openCheckout";
import {
  allergies,
  at,
  choose,
  dosesLeft,
  dosesOf,
  enbrel,
  humira,
  isNextDisabled,
  openSpecialtyCheckout,
  recordOf,
  toggleDrug,
  type,
} from "../testing/specialtyOrder";

type Opened = ReturnType<typeof openSpecialtyCheckout>;

const asSent = (value: unknown) => JSON.parse(JSON.stringify(value));

/**
 * The drug is toggled first, then both of its fields are filled and left in turn. Dates are typed
 * with the month first, and leave in the order as year, month, day: 1/5/2099 becomes 2099/01/05.
 */
async function answerDoses(drug: string, count: string, date: string) {
  await toggleDrug(drug);
  type(`Doses left? ${drug}`, count).leave();
  type(`Next dose? (MM/DD/YYYY) ${drug}`, date).leave();
}

/**
 * Must be called at the questions step with everything answered, where one "Next" leads to Submit.
 * Waiting for the move makes sure that the order has been answered before its bodies are read.
 */
async function submit({ bodiesOf, moves }: Opened) {
  await press("Next");
  await press("Submit Order");
  await waitFor(() => expect(moves).toEqual([ReviewOrderActions.SUBMIT_ORDER_PRESSED]));
  return bodiesOf("PLACE_ORDER");
}

/** The one body of an order whose specialty half differs from an empty one by `specialty`. */
const orderOf = ({ appContext }: Opened, specialty: object, others: object = {}, pharmacy = initialCart.pharmacy) => [
  asSent({
    accountBalance: 0,
    cartCheckout: { cart: { pharmacy, specialty: { ...initialCart.specialty, ...specialty } } },
    memberContext: appContext.state.memberContext,
    pbmAccountBalances: [],
    selectedPharmacyPrescriptions: [],
    selectedSpecialtyPrescriptions: [humira],
    ...others,
  }),
];

test("a delivery leaves with the last address, the picked day and only the last choice", async () => {
  const opened = openSpecialtyCheckout([humira]);
  await choose("Store Pickup");
  // This store is given up again. Neither its address nor its id "7" may be left in the order,
  // which is compared as a whole.
  opened.pickUpAt("7", at("12 OAK AVE"));
  await choose("Ship to Address");
  // Replaced by the next line, as the later address has to win.
  opened.deliverTo(at("9 Wrong Door"));
  opened.deliverTo(at("1 Home St"));
  // A date is already selected when the step opens; the pickup test below keeps it and leaves with
  // 2099/06/02.
  await press("Date selected 06/02/2099, tap to select a new date");
  await press("Thursday, June 4, 2099");
  await press("Next");
  await answerDoses("HUMIRA", "3", "1/5/2099");
  await choose("Yes");
  await choose("No");

  expect(await submit(opened)).toEqual(
    orderOf(opened, {
      deliveryAddress: at("1 Home St"),
      isOrderForDelivery: true,
      pickupAddress: null,
      prescriptionRefills: [humira],
      selectedShippingDate: "2099/06/04",
      specialtyQuestions: [recordOf(["HUMIRA"], dosesLeft(dosesOf("HUMIRA", 0, "3", "2099/01/05")), allergies("No"))],
    }),
  );
});

test("a pickup leaves with the store and no delivery address, also after a way back", async () => {
  const opened = openSpecialtyCheckout([humira]);
  const store = { ...at("12 OAK AVE"), storeName: "ZOD PHARMACY 1234" };
  await choose("Ship to Address");
  // The reverse of the test before: the delivery address is given up and must leave as null.
  opened.deliverTo(at("1 Home St"));
  await choose("Store Pickup");
  opened.pickUpAt("1234", store);
  await press("Next");
  // With no doses left there is no next date to give, so an empty one is accepted and the record
  // goes without it.
  await answerDoses("HUMIRA", "0", "");
  await choose("No");
  await press("Back");
  // The store is found again after going back. The screen writes it in mixed case, while the order
  // keeps the capitals it came with.
  await screen.findByText("12 Oak Ave");
  await press("Next");
  // Nothing is answered a second time here, yet the order below expects the doses and the "No", so
  // the answers must outlive the way back.
  await screen.findByText("New allergies?");

  expect(await submit(opened)).toEqual(
    orderOf(opened, {
      deliveryAddress: null,
      isOrderForDelivery: false,
      pickupAddress: store,
      prescriptionRefills: [humira],
      selectedShippingDate: "2099/06/02",
      specialtyQuestions: [recordOf(["HUMIRA"], dosesLeft(dosesOf("HUMIRA", 0, "0")), allergies("No"))],
      storeId: "1234",
    }),
  );
});

test("in a mixed order each half keeps its address, and each specialty drug its doses", async () => {
  const lipitor = samplePrescription("LIPITOR");
  const renewal = { ...enbrel, eligibility: { renew: true }, refillStatus: "", renewStatus: "Available now" };
  const opened = openSpecialtyCheckout([renewal, lipitor, humira]);
  await press("Next");
  // Taken before the specialty address is chosen, and expected in the order just as it was. A
  // choice for one half that leaked into the other would show.
  const { pharmacy } = opened.getCart();
  expect(pharmacy.deliveryAddress?.streetAddress1).toBe("2 Delivery Rd");
  await choose("Ship to Address");
  opened.deliverTo(at("5 Clinic Way"));
  await press("Next");
  // Answered in the opposite order to the records below, so the doses have to follow the drug and
  // not the time of answering.
  await answerDoses("HUMIRA", "2", "12/24/2099");
  await answerDoses("ENBREL", "14", "3/1/2099");
  await choose("Yes");
  type("Which?", "Latex").leave();

  const doses = dosesLeft(dosesOf("ENBREL", 0, "14", "2099/03/01"), dosesOf("HUMIRA", 1, "2", "2099/12/24"));
  const specialty = {
    deliveryAddress: at("5 Clinic Way"),
    isOrderForDelivery: true,
    prescriptionRefills: [humira],
    prescriptionRenewals: [renewal],
    selectedShippingDate: "2099/06/02",
    specialtyQuestions: [recordOf(["ENBREL", "HUMIRA"], doses, allergies("Yes", "Latex"))],
  };
  // The list of prescriptions puts the refill before the renewal, whereas the dose records number
  // ENBREL as 0 and HUMIRA as 1.
  const lists = { selectedPharmacyPrescriptions: [lipitor], selectedSpecialtyPrescriptions: [humira, renewal] };
  expect(await submit(opened)).toEqual(orderOf(opened, specialty, lists, pharmacy));
});

test("an address corrected at the specialty step counts for home delivery too, with its rule for cold packs", async () => {
  const street = { ...at("2 Delivery Rd"), addressType: AddressType.PHARMACY_HOME_DELIVERY };
  const insulin = samplePrescription("INSULIN", { shipsWithColdPack: true });
  // With no addresses on file, the carts hold just what the test puts there.
  const opened = openSpecialtyCheckout([insulin, enbrel], { GET_ADDRESSES: [] });
  const { address, cart } = opened.appContext.appStateActions;
  // Plays a visit to another screen on which the address is corrected, with the change made before
  // the return.
  const correct = async (streetAddress1: string) => {
    opened.leave();
    await act(() => address.replaceInCarts({ ...street, streetAddress1 }));
    opened.comeBack();
  };
  await act(() => cart.setDeliveryAddress(street));
  await press("Next");
  await choose("Ship to Address");
  // Both halves now hold the same address, so one correction has to reach both of them.
  opened.deliverTo(street);
  await correct("P.O. Box 12");
  // The cold pack belongs to the insulin in the pharmacy half, although the correction was made at
  // the specialty step. The rule for post-office boxes must block there as well.
  await screen.findByText(/Cold pack prescriptions cannot be shipped to a PO Box/);
  expect(isNextDisabled()).toBe(true);

  await correct("3 New Rd");
  // Two presses, because the changed address has brought the member back to the pharmacy step, and
  // the specialty step follows it.
  await press("Next");
  await press("Next");
  await answerDoses("ENBREL", "0", "");
  await choose("No");
  const corrected = { deliveryAddress: { ...street, streetAddress1: "3 New Rd" } };
  expect(await submit(opened)).toMatchObject([
    { cartCheckout: { cart: { pharmacy: corrected, specialty: corrected } } },
  ]);
});

test("an address that changes after the specialty step brings the step back", async () => {
  // The type stays the same in the replacement, so it is the chosen address that changes and not a
  // different one.
  const home = { ...at("1 Home St"), addressType: AddressType.HOME_ADDRESS };
  const opened = openSpecialtyCheckout([humira], { GET_ADDRESSES: [] });
  await choose("Ship to Address");
  opened.deliverTo(home);
  await press("Next");
  await screen.findByText("New allergies?");
  opened.leave();
  await act(() => opened.appContext.appStateActions.address.replaceInCarts({ ...home, streetAddress1: "3 New Rd" }));
  opened.comeBack();
  // The cart has no pharmacy prescriptions, so the step that returns is the specialty one: its
  // remembered address, 1 Home St, no longer matches 3 New Rd.
  await screen.findByText(/Your shipping address has changed\.$/);
  await screen.findByText("3 New Rd");
});
