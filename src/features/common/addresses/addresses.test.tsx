/*
 * Tests the address helpers on their own, then the delivery form and the shipping address page
 * through what a member sees and presses. The form gets mock handlers, so its tests look at what
 * it hands over. The page is opened with `openScreen`, whose `sent` and `moves` show which
 * requests went out and where the page navigated. Several tests press the same button twice, and
 * the order of those steps is what they prove.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ReviewOrderActions } from "../../../navigation/actions";
import { inTurn, openScreen, Refusal } from "../../../testing/openScreen";
import { renderInApp } from "../../../testing/renderInApp";
import { type Address, AddressType } from "../../../types";
import { DropDown } from "../../../ui/dropDowns/DropDown";
import {
  AddressInformation,
  isAddressPOBox,
  PharmacyDeliveryAddress,
  propsFromShippingAddress,
  removeDuplicateAddress,
  truncateAddress,
} from ".";

/**
 * The tests spread this address and override only the fields that matter to them.
 */
const lines = { city: "Macon", state: "GA", streetAddress1: "1 Main St", zipCode: "31201" };
const button = (name: string) => screen.getByRole("button", { name });
/**
 * Replaces the whole text of the field in one change; it does not add to what is there.
 */
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test("post-office boxes are found in either street line", () => {
  const boxes = ["PO Box 12", "P. O. Box 5", "p/o box 7", "Post Office Box 3", "Postal Box 9", "POBox 1", "P0 Box 2"];
  // The last four are near misses. "Box 12" has no P, "PO Boxes" and "PO Box12" have no word end
  // after "Box", and the p of "Shop" doesn't begin a word.
  const all = [...boxes, "Box 12", "PO Boxes", "PO Box12", "Shop Box 1"];
  expect(all.filter((streetAddress1) => isAddressPOBox({ streetAddress1 }))).toEqual(boxes);
  // The O is optional in the pattern, and the match may start in the middle of a line.
  expect(isAddressPOBox({ ...lines, streetAddress2: "Apt 4, P Box 7" })).toBe(true);
  expect(isAddressPOBox(null)).toBe(false);
});

// Each row gives the change made to the second address and the ids that must remain. Only an exact
// copy displaces the home address; another ZIP code or other capitals keep both.
test.each([
  [{}, ["2"]],
  [{ zipCode: "31202" }, ["1", "2"]],
  [{ city: "MACON" }, ["1", "2"]],
])("beside an address that differs by %j, %j stay", (difference, ids) => {
  const addresses = [
    { ...lines, addressType: AddressType.HOME_ADDRESS, id: "1" },
    { ...lines, ...difference, id: "2" },
  ];
  expect(removeDuplicateAddress(addresses).map(({ id }) => id)).toEqual(ids);
});

test("a card's lines are cut only beyond their limits", () => {
  // "Brookhaven" has ten letters against a limit of nine, so it loses one and gains the dots. The
  // street has exactly 14 characters, which is still within its limit. The store name has no
  // limit.
  const address = { ...lines, city: "Brookhaven", storeName: "Corner Rx", streetAddress1: "14 letters Ave" };
  expect(propsFromShippingAddress(truncateAddress(address))).toEqual([
    "Corner Rx",
    "14 letters Ave",
    "Brookhave..., GA 31201",
  ]);
});

describe("the delivery address form", () => {
  // The mocks neither save nor close anything, so the form stays on screen after a press and a
  // test can go on using it.
  function open(address?: Address) {
    const handlers = { editAddressCallback: jest.fn(), onPressCancel: jest.fn() };
    renderInApp(<PharmacyDeliveryAddress address={address} {...handlers} />);
    return handlers;
  }

  test("hands over what was typed, and tests the ZIP code that it shows", () => {
    const { editAddressCallback } = open();
    type("Street address", "1 Main St");
    type("City", "Macon");
    // Street and city are filled in by now, so the five zeros alone keep Save disabled.
    type("Zip Code", "00000");
    expect(button("Save")).toBeDisabled();
    type("Zip Code", "31201-1234");
    // Six digits, yet the form must hand over the five of 31201, the code that the field shows.
    type("Zip Code", "319201");
    fireEvent.press(button("Save"));
    // The strict comparison also rules out extra keys that are undefined. A new address carries no
    // `state`; the owner adds that when saving.
    expect(editAddressCallback.mock.calls).toStrictEqual([
      [{ city: "Macon", streetAddress1: "1 Main St", zipCode: "31201" }],
    ]);
  });

  test("an edit keeps the state and the long ZIP code on file", () => {
    // Nine digits would fail the test for a typed code, but this one passes because it equals the
    // code on file.
    const onFile = { ...lines, state: "AL", zipCode: "312011234" };
    const { editAddressCallback } = open({ ...onFile, id: "7" });
    type("Street address", "2 Oak St");
    fireEvent.press(button("Save"));
    // The `id` is not handed over, since the form copies only the lines that can be edited and
    // then adds the `state`.
    expect(editAddressCallback).toHaveBeenCalledWith({ ...onFile, streetAddress1: "2 Oak St" });
  });

  test("Cancel asks first once something is typed", () => {
    const { onPressCancel } = open();
    // Nothing is typed yet, so this press leaves at once. After the "M" the same press only opens
    // the question, and the count stays at 1 until Continue.
    fireEvent.press(button("Cancel"));
    expect(onPressCancel).toHaveBeenCalledTimes(1);
    type("City", "M");
    fireEvent.press(button("Cancel"));
    expect(onPressCancel).toHaveBeenCalledTimes(1);
    fireEvent.press(button("Continue"));
    expect(onPressCancel).toHaveBeenCalledTimes(2);
  });
});

describe("the shipping address page", () => {
  // The page is expected to navigate with this very action once a save has succeeded, so an empty
  // `moves` means that it stayed.
  const action = ReviewOrderActions.CHANGE_ADDRESS_OPTION_PRESSED;

  test("sends no address with a bad ZIP code, and a good one in capitals", async () => {
    const { moves, sent } = openScreen(<AddressInformation action={action} />);
    type("City", "Macon ");
    // Typing the city while the street is still empty is enough to bring up this message; no
    // button has been pressed.
    expect(screen.getByText("Please enter a valid address")).toBeTruthy();
    type("Address", " 1 Main St");
    fireEvent(screen.UNSAFE_getByType(DropDown), "change", { value: "GA" });
    type("ZIP code", "312a");
    fireEvent.press(button("Save"));
    expect(await screen.findByText("Please enter a valid ZIP code")).toBeTruthy();
    expect(sent).toEqual([]);

    type("ZIP code", "31201");
    fireEvent.press(button("Save"));
    await waitFor(() => expect(moves).toEqual([action]));
    // The city was typed as "Macon " and goes out in capitals without the blank. Only the
    // corrected attempt is in the list, as the first sent nothing.
    expect(sent.map(({ record }) => record)).toMatchObject([{ city: "MACON", zipCode: "31201" }]);
  });

  test("asks before a new address replaces the one of its type", async () => {
    // The address on file is also the one in the cart, so the test can see whether the cart
    // follows the replacement.
    const onFile = { ...lines, addressType: AddressType.ALTERNATE_ADDRESS, streetAddress1: "9 Old Rd" };
    const { appContext, moves, sent } = openScreen(
      <AddressInformation action={action} />,
      {},
      ({ appStateActions }) => {
        appStateActions.address.setMemberAddresses([onFile]);
        appStateActions.cart.setDeliveryAddress(onFile);
      },
    );
    type("Address", "1 Main St");
    type("City", "Macon");
    fireEvent(screen.UNSAFE_getByType(DropDown), "change", { value: "GA" });
    type("ZIP code", "31201");
    fireEvent.press(button("Save"));
    await screen.findByText("The new address will take the place of 9 Old Rd, Macon, GA 31201.");
    fireEvent.press(button("Cancel"));
    expect(sent).toEqual([]);

    // The typed lines have outlasted Cancel, so Save can be pressed again without filling in the
    // form anew.
    fireEvent.press(button("Save"));
    fireEvent.press(button("Replace"));
    await waitFor(() => expect(moves).toEqual([action]));
    expect(sent.map(({ record }) => record)).toMatchObject([{ streetAddress1: "1 MAIN ST" }]);
    expect(appContext.state.prescriptionCart.pharmacy.deliveryAddress?.streetAddress1).toBe("1 MAIN ST");
  });

  test("changes the default only after the gateway took it", async () => {
    const address = { ...lines, addressType: AddressType.ALTERNATE_ADDRESS, id: "7", isDefaultAddress: false };
    // The first save is refused and the second accepted, which lets one page go through both
    // outcomes.
    const { appContext, moves } = openScreen(<AddressInformation action={action} addressToEdit={address} />, {
      UPDATE_MEDICAID_ADDRESS: inTurn(new Refusal("500"), {}),
    });
    // An edit without changes can't be saved; flipping the switch is the change that enables the
    // button.
    expect(button("Save")).toBeDisabled();
    fireEvent(screen.getByRole("switch"), "valueChange");
    fireEvent.press(button("Save"));
    fireEvent.press(await screen.findByRole("button", { name: "OK" }));
    // After the refusal the address passed in still has its old flag, the selection has not taken
    // it over, and the page has not moved.
    expect([address.isDefaultAddress, appContext.state.selectedAddress?.id, moves]).toEqual([false, "", []]);

    fireEvent.press(button("Save"));
    await waitFor(() => expect(moves).toEqual([action]));
    expect(appContext.state.selectedAddress).toEqual({ ...address, isDefaultAddress: true });
  });
});
