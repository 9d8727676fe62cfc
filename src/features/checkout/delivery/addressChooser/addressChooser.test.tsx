/*
 * Runs the address chooser against prepared answers and checks what its rows show, what Save
 * writes to each half of the cart, and when the screen is left. `open` sets up the features,
 * profile and cart, then waits for the rows. Requests are collected in `sent` and navigation in
 * `moves`, so the tests can count reloads and see whether leaving was held back.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { FeatureNames } from "../../../../app/features/FeatureNames";
import { DrawerHandler } from "../../../../app/shared/handlers/DrawerHandler";
import type { Answers } from "../../../../testing/answers";
import { inTurn, lostConnection, openScreen, Refusal } from "../../../../testing/openScreen";
import { type Address, AddressType, type MemberProfile, StateLob } from "../../../../types";
import { ReviewOrderPhysicalAddresses, ReviewOrderSpecialtyAddressListing } from "./ReviewOrderPhysicalAddresses";

const town = { city: "Macon", state: "IA", zipCode: "31201" };
const home = { ...town, addressType: AddressType.HOME_ADDRESS, streetAddress1: "1 Home St" };
const alternate = { ...town, addressType: AddressType.ALTERNATE_ADDRESS, streetAddress1: "2 Old Rd" };
const corrected = { ...alternate, id: "7", streetAddress1: "3 New Rd" };

/**
 * The form's sheet and the screen behind it both have a Save button. This takes the last match,
 * the screen's, while `saveInSheet` takes the first.
 */
const button = (name: string) => screen.getAllByRole("button", { name }).at(-1) as never;
const press = (name: string) => fireEvent.press(button(name));
const correctStreet = () => fireEvent.changeText(screen.getByDisplayValue("2 Old Rd"), "3 New Rd");
const saveInSheet = () => fireEvent.press(screen.getAllByRole("button", { name: "Save" })[0]);

/**
 * The empty mailing address has no city, so the chooser leaves out its row.
 */
const inProfile = (home: Address): Pick<MemberProfile, "addresses"> => ({ addresses: { home, mailing: {} } });

async function open(
  inCart: Address | null,
  answers: Answers = {},
  { Screen = ReviewOrderPhysicalAddresses as ComponentType, hasHomeDelivery = true, profile = inProfile(home) } = {},
) {
  const opened = openScreen(<Screen />, { GET_ADDRESSES: [alternate], ...answers }, (context) => {
    context.features.setRendered(FeatureNames.PHARMACY, true);
    context.features.setRendered(FeatureNames.PHARMACY_PBM, hasHomeDelivery);
    const { memberContext, memberProfile } = context.state;
    context.state = {
      ...context.state,
      memberContext: { ...memberContext, stateLob: StateLob.IA },
      memberProfile: { ...memberProfile, ...profile },
    };
    // Fills the pharmacy half; the specialty half stays as it was until a test sets it.
    context.appStateActions.cart.setDeliveryAddress(inCart);
  });
  // The chooser has no rows before the stored addresses arrive, so finding this title means that
  // loading is over.
  await screen.findByText("Home Address");
  // A function, so that each call reads the current state and not the cart as it was on opening.
  return { ...opened, cart: () => opened.appContext.state.prescriptionCart };
}

test.each([
  ["succeeds", [corrected]],
  ["fails", lostConnection],
])("the order goes to the corrected address when the reload %s", async (_, reload) => {
  // With `hide` replaced by a stub the call can be counted.
  const closeSheet = jest.spyOn(DrawerHandler, "hide").mockClear().mockImplementation();
  const { appContext, cart, moves, sent } = await open(alternate, { GET_ADDRESSES: inTurn([alternate], reload) });
  // Both halves now hold the old address, so the test can tell whether the correction reaches each
  // of them.
  appContext.appStateActions.cart.setDeliveryAddressSpecialty(alternate);
  press("Edit Alternate Address");
  correctStreet();
  saveInSheet();
  await screen.findByText(/You updated an alternate address/);
  // The first load, the update and the reload make three requests, which puts the update at index
  // 1.
  await waitFor(() => expect(sent).toHaveLength(3));
  expect(sent[1].record).toMatchObject({ ...town, addressType: "ALTERNATE_ADDRESS", streetAddress1: "3 New Rd" });
  expect(closeSheet).toHaveBeenCalledTimes(1);
  press("Save");
  // The screen's Save writes the pharmacy half alone. The new street in the specialty half must
  // therefore come from saving the form.
  for (const half of [cart().pharmacy, cart().specialty]) {
    expect(half.deliveryAddress).toMatchObject({ streetAddress1: "3 New Rd" });
  }
  expect(moves).toEqual(["back"]);
});

test("after a failed load no address can be added; the next one lists them", async () => {
  // Not awaited yet: `open` waits for the rows, which can't appear until the second load has been
  // asked for below.
  const opening = open(alternate, { GET_ADDRESSES: inTurn(lostConnection, [alternate]) });
  fireEvent.press(await screen.findByRole("button", { name: "OK" }));
  // The failure view replaces the whole list, including its links for adding an address.
  expect(screen.queryByText(/^Add/)).toBeNull();
  press("Try again");
  await opening;
  screen.getByText("2 Old Rd");
});

test("a refused address stays in the form, and the list keeps the old one", async () => {
  const { sent } = await open(alternate, { UPDATE_MEDICAID_ADDRESS: new Refusal("500") });
  press("Edit Alternate Address");
  correctStreet();
  saveInSheet();
  await screen.findByRole("button", { name: "OK" });
  // The input still holds the new street while the row behind it shows the old one, so the member
  // can retry without typing again.
  expect(screen.getByDisplayValue("3 New Rd")).toBeTruthy();
  expect(screen.getByText("2 Old Rd")).toBeTruthy();
  // The load and the refused update: a refusal doesn't cause a reload.
  expect(sent).toHaveLength(2);
});

test("after a lost response the rows show what is on file", async () => {
  // The update was stored although its response got lost, so the second load brings the corrected
  // address.
  const { cart } = await open(home, {
    GET_ADDRESSES: inTurn([alternate], [corrected]),
    UPDATE_MEDICAID_ADDRESS: lostConnection,
  });
  press("Edit Alternate Address");
  correctStreet();
  saveInSheet();
  fireEvent.press(await screen.findByRole("radio", { name: /Alternate Address, 3 New Rd/ }));
  press("Save");
  expect(cart().pharmacy.deliveryAddress).toMatchObject({ streetAddress1: "3 New Rd" });
});

test("Save writes the row that shows selected, not the cart's older lines", async () => {
  // The type matches the home row but the street differs. That row shows as selected without a
  // press, and Save replaces "9 Former St" with "1 Home St".
  const { cart } = await open({ ...home, streetAddress1: "9 Former St" });
  press("Save");
  expect(cart().pharmacy.deliveryAddress).toEqual(home);
});

test.each([
  ["that didn't load", {}],
  ["without it", inProfile({ addressType: AddressType.HOME_ADDRESS })],
])("with a profile %s the home address is the one that came with the others", async (_, profile) => {
  // Neither profile has a street for the home address, so the row is filled from the HOME_ADDRESS
  // entry of the loaded list.
  const { cart } = await open(
    null,
    { GET_ADDRESSES: [{ ...home, addressType: "HOME_ADDRESS" }, alternate] },
    { profile },
  );
  fireEvent.press(screen.getByRole("radio", { name: /Home Address, 1 Home St/ }));
  press("Save");
  expect(cart().pharmacy.deliveryAddress).toMatchObject(home);
});

test("the specialty chooser writes only its own half, and nothing before a choice", async () => {
  const { cart } = await open(home, {}, { Screen: ReviewOrderSpecialtyAddressListing });
  // The cart's home address belongs to the pharmacy half, so the specialty chooser starts with no
  // row selected.
  expect(button("Save")).toBeDisabled();
  fireEvent.press(screen.getByRole("radio", { name: /Alternate Address, 2 Old Rd/ }));
  press("Save");
  expect(cart().specialty.deliveryAddress).toMatchObject(alternate);
  expect(cart().pharmacy.deliveryAddress).toEqual(home);
});

test("the way back asks only while the choice differs from the cart", async () => {
  const { cart, moves, pressBack } = await open(home);
  fireEvent.press(screen.getByRole("radio", { name: /Alternate/ }));
  pressBack();
  // The alternate address differs from the home address in the cart, so going back waits for the
  // member's answer.
  expect(moves).toEqual([]);
  press("Continue");
  expect([moves, cart().pharmacy.deliveryAddress]).toEqual([["back"], home]);

  // The screen is still mounted, since moves are just recorded here. Choosing the cart's own
  // address leaves nothing unsaved, and the second way back isn't held up.
  fireEvent.press(screen.getByRole("radio", { name: /Home Address/ }));
  pressBack();
  expect(moves).toEqual(["back", "back"]);
});

test.each([true, false])(
  "with home delivery %s, its address can be added or isn't offered",
  async (hasHomeDelivery) => {
    await open(null, {}, { hasHomeDelivery });
    expect(screen.queryAllByText("Add a pharmacy home delivery address")).toHaveLength(Number(hasHomeDelivery));
    expect(screen.queryByText("Mailing Address")).toBeNull();
    // Home and alternate have a street and so a radio button. The home delivery row, when offered,
    // has no address on file and shows a link instead.
    expect(screen.getAllByRole("radio")).toHaveLength(2);
  },
);
