/*
 * Gives the prescription tests their sample gateway answers and small helpers for finding buttons,
 * pressing them and reading what was sent. Answers are keyed by request name, so a test can spread
 * `memberOnFile` and replace single ones.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { Sent } from "../../../testing/answers";
import { addressRecord, cardRecord, shippingRecords } from "../../checkout/testing/openCheckout";

export { addressRecord, cardRecord, shippingRecords };

/** A member with all that an order needs. */
export const memberOnFile = {
  GET_ADDRESSES: [addressRecord("ALTERNATE_ADDRESS", "2 Other Rd"), addressRecord("HOME_ADDRESS", "1 Home St")],
  GET_MEDICAL_PROFILES: { medicalProfileSetup: true },
  GET_MEMBER_PREFERENCES: {
    communicationPreferences: [],
    pharmacyContactDetail: { email: "maria@example.com", phoneNumber: "5155550163" },
  },
  GET_PAYMENT_ACCOUNTS: [cardRecord("AMEX-6012", "05/2099"), cardRecord("VISA-1234", "05/2099", true)],
  GET_SHIPPING_OPTIONS: shippingRecords(),
  GET_TOU_ACCEPTANCE: { consentStatus: true },
};

/** That member's home address and standard delivery, as an order holds them. */
export const home = {
  addressType: "HOME",
  city: "Fernbridge",
  id: "HOME_ADDRESS",
  state: "VA",
  storeName: "",
  streetAddress1: "1 Home St",
  streetAddress2: "",
  zipCode: "23220",
};
export const standardDelivery = {
  address: null,
  cost: "0.0",
  endDate: "2099-06-09",
  shippingType: "STANDARD_DELIVERY",
  startDate: "2099-06-05",
};

/**
 * A round trip through JSON drops keys whose value is undefined: `{ a: 1, b: undefined }` becomes
 * `{ a: 1 }`.
 */
export const asSent = (value: unknown) => JSON.parse(JSON.stringify(value));

/**
 * The records of one request in the order they were sent; an empty list if it never was.
 */
export const bodiesOf = (sent: Sent[], request: string) =>
  sent.filter(({ name }) => name === request).map(({ record }) => record);

/**
 * Throws unless exactly one button matches.
 */
export const getButton = (name: string | RegExp) => screen.getByRole("button", { name });

/** Waits until the button can be pressed. */
export async function press(name: string | RegExp) {
  // Pressing a disabled button would do nothing, and the test would fail later for no clear
  // reason. The button is looked up again for the press, since a render may have replaced it.
  await waitFor(() => expect(getButton(name)).toBeEnabled());
  fireEvent.press(getButton(name));
}
