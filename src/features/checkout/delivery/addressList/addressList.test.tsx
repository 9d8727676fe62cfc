/*
 * Checks the address list in both modes: as a chooser for one half of the cart, and as a plain
 * list below the account's address. The tests follow the selection over repeated visits and look
 * for the effects in the app state and in the recorded moves.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { openScreen } from "../../../../testing/openScreen";
import { Addresses } from "./Addresses";
import { ReviewOrderAddressListing } from "./ReviewOrderAddressListing";

const town = { city: "Macon", state: "GA", zipCode: "31201" };
const home = { ...town, addressType: "HOME_ADDRESS", id: "1", streetAddress1: "1 Home St" };
const delivery = { ...town, addressType: "DEFAULT_ADDRESS", defaultAddress: true, id: "2", streetAddress1: "2 Oak Rd" };

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

test.each([
  [{}, "pharmacy", "specialty"],
  [{ isFromSpecialty: true }, "specialty", "pharmacy"],
] as const)("opened with %j, Save writes the %s half", async (params, half, otherHalf) => {
  // Two entries with different lines, so neither is dropped as a duplicate.
  const answers = { GET_ADDRESSES: [home, delivery] };
  const { appContext, moves } = openScreen(<ReviewOrderAddressListing />, answers, { params });
  fireEvent.press(await screen.findByRole("radio", { name: /2 Oak Rd Macon GA 31201 Default used for auto refill/ }));
  press("Save");
  const { defaultAddress, prescriptionCart } = appContext.state;
  // The default address is set by loading the list, so it is the same whichever half Save writes.
  expect([prescriptionCart[half].deliveryAddress?.id, defaultAddress?.id]).toEqual(["2", "2"]);
  expect(prescriptionCart[otherHalf].deliveryAddress).toBeFalsy();
  expect(moves).toEqual([ReviewOrderActions.SAVE_BUTTON_PRESSED]);
});

test("an address that wasn't known before is selected; with nothing new and nothing saved, none is", async () => {
  const { appContext, comeBack, paramsOf } = openScreen(<ReviewOrderAddressListing />, {
    GET_ADDRESSES: [home, delivery],
  });
  // Nothing was known before this visit, so both entries count as new and the first is selected.
  await screen.findByRole("radio", { name: /^Selected.*1 Home St/i });
  // Cuts the known list back to the home address. On the next visit two entries face one known,
  // and "2 Oak Rd" is the new one.
  await appContext.appStateActions.address.setMemberAddresses(appContext.state.memberAddresses.slice(0, 1));
  comeBack();
  await screen.findByRole("radio", { name: /^Selected.*2 Oak Rd/i });
  // Now both are known and nothing was ever saved, so no entry matches and Save is disabled.
  comeBack();
  await screen.findByRole("button", { disabled: true, name: "Save" });

  press("Edit Default address");
  expect(paramsOf(ReviewOrderActions.EDIT_ADDRESS_OPTION_PRESSED)).toMatchObject({ addressToEdit: { id: "2" } });
});

test("without a choice to make, the home address stands once, above the list, with its help", async () => {
  // Both entries have the same lines, so one is dropped and a single "Edit" remains, while the
  // home address still stands above the list.
  const answers = { GET_ADDRESSES: [home, { ...delivery, streetAddress1: "1 Home St" }] };
  openScreen(<Addresses onPressAddNewAddress={jest.fn()} onPressEditAddress={jest.fn()} />, answers);
  await screen.findByText("1 Home St\nMacon, GA 31201");
  expect(screen.getAllByText("Edit")).toHaveLength(1);
  expect(screen.queryByRole("radio")).toBeNull();
  press("How do I change this information?");
  expect(screen.getByText(/contact your benefit administrator/)).toBeTruthy();
  press("OK");
  press("Need to Make Changes?");
  expect(screen.getByText(/is to Add New\. If that's not an option.*help desk at \S.* \(TTY/)).toBeTruthy();
});
