/*
 * Checks the two address formats on their own, then the physical addresses page as a member uses
 * it: editing, adding, leaving the sheet, and the page without a pharmacy. The page tests give the
 * answers to requests by name and read back through `updates` or `sent` what the page sent.
 */
import { act, screen } from "@testing-library/react-native";
import { Modal } from "react-native";
import { FeatureNames } from "../../../../app/features/FeatureNames";
import { openProfile, press, type, waitForSheetToClose } from "../../testing/openProfile";
import { formatAddress, formatProfileAddress } from "./formatAddress";
import { MedicaidContactInfoPhysicalAddresses } from "./MedicaidContactInfoPhysicalAddresses";

const address = { city: "Omaha", state: "NE", streetAddress1: "1 Elm St", zipCode: "68102" };

// Each row holds the changed field, the delivery format and the profile format. The zip code
// "681021234" gets a dash after its fifth character; in "68102-1234" the dash is matched and put
// back, so it isn't doubled; "68102" stays bare because nothing follows it. A second line of one
// space is dropped, and without a first line the whole address is empty.
test.each([
  [{ streetAddress2: " " }, "1 Elm St\nOmaha, NE 68102", "1 Elm St\nOmaha NE, 68102"],
  [{ zipCode: "681021234" }, "1 Elm St\nOmaha, NE 68102-1234", "1 Elm St\nOmaha NE, 68102-1234"],
  [{ zipCode: "68102-1234" }, "1 Elm St\nOmaha, NE 68102-1234", "1 Elm St\nOmaha NE, 68102-1234"],
  [{ streetAddress2: "Apt 2" }, "1 Elm St\nApt 2\nOmaha, NE 68102", "1 Elm St\nApt 2\nOmaha NE, 68102"],
  [{ streetAddress1: "" }, "", ""],
])("an address with %j", (change, delivery, profile) => {
  expect(formatAddress({ ...address, ...change })).toBe(delivery);
  expect(formatProfileAddress({ ...address, ...change })).toBe(profile);
});

test("an edit keeps the state on file; a new address lies in the member's own", async () => {
  const { updates } = openProfile(<MedicaidContactInfoPhysicalAddresses />, {
    GET_ADDRESSES: [{ ...address, addressType: "ALTERNATE_ADDRESS" }],
  });
  await press(/^1 Elm St/);
  type("Street address", "2 Oak St");
  await press("Save");
  await waitForSheetToClose();
  screen.getByText(/You updated an alternate address/);

  await press("Add a Pharmacy Home Delivery Address");
  // Only street, city and zip code are typed. The state "IA" expected below is the member's own.
  type("Street address", "3 Ash St");
  type("City", "Ames");
  type("Zip Code", "50010");
  await press("Save");
  await waitForSheetToClose();
  // The pharmacy home delivery address is sent with the type DEFAULT_ADDRESS. The alternate
  // address keeps "NE" from the stored one, though only its street was typed.
  expect(updates()).toMatchObject([
    { addressType: "ALTERNATE_ADDRESS", state: "NE", streetAddress1: "2 Oak St" },
    { addressType: "DEFAULT_ADDRESS", state: "IA", streetAddress1: "3 Ash St" },
  ]);
});

test("the phone's back button closes the sheet, and asks first once a line has changed", async () => {
  // React Native calls onRequestClose for Android's back button, so calling it stands for the
  // press. The modal is found by its label, as others may be mounted too.
  const pressBack = () =>
    act(() =>
      screen
        .UNSAFE_getAllByType(Modal)
        .find(({ props }) => props["aria-label"] === "Alternate Address")
        ?.props.onRequestClose(),
    );
  const { updates } = openProfile(<MedicaidContactInfoPhysicalAddresses />, {
    GET_ADDRESSES: [{ ...address, addressType: "ALTERNATE_ADDRESS" }],
  });
  await press(/^1 Elm St/);
  // Nothing has been typed yet, so the sheet closes without a question.
  pressBack();
  await waitForSheetToClose();

  await press(/^1 Elm St/);
  type("Street address", "2 Oak St");
  // The street now differs from the stored one, so "Continue" has to be pressed before the sheet
  // goes, and the change is dropped without a request.
  pressBack();
  await press("Continue");
  await waitForSheetToClose();
  expect(updates()).toEqual([]);
});

test("without a pharmacy there are the plan's addresses and the link to the portal", async () => {
  // The profile has a home address but no mailing address, which gives the text for one not on
  // file.
  const options = { off: [FeatureNames.PHARMACY], state: { memberProfile: { addresses: { home: address } } } };
  const { sent } = openProfile(<MedicaidContactInfoPhysicalAddresses />, {}, options);
  screen.getByText("1 Elm St\nOmaha NE, 68102");
  screen.getByText("No mailing address on file");
  screen.getByRole("link", { name: "How do I make other updates?" });
  // "Member Services" would come from the pharmacy subheading, so its absence shows that the plain
  // one is used.
  expect(screen.queryByText(/Alternate|Member Services/)).toBeNull();
  expect(sent).toEqual([]);
});
