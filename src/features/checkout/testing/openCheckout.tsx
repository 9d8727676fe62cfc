import { fireEvent, screen } from "@testing-library/react-native";
import type { Answers } from "../../../testing/answers";
import { openScreen } from "../../../testing/openScreen";
import type { PrescriptionInfo } from "../../../types";
import { MedicaidReviewOrder } from "../review/MedicaidReviewOrder";

export const addressRecord = (addressType: string, streetAddress1: string) => ({
  addressType,
  city: "Fernbridge",
  id: addressType,
  state: "VA",
  streetAddress1,
  zipCode: "23220",
});

export const cardRecord = (accountName: string, expirationDate: string, isDefault = false) => ({
  accountName,
  electronicPaymentType: "CC",
  expirationDate,
  preferredIndicatorCode: String(isDefault),
});

/** Two-day and standard shipping that arrive in this month. */
export const shippingRecords = (month = "06", twoDayCost = "17.0") => [
  {
    estimatedDeliveryDate: `2099-${month}-03`,
    estimatedShippingDate: `2099-${month}-01`,
    shippingCode: "J",
    shippingCost: twoDayCost,
  },
  {
    estimatedDeliveryDate: `2099-${month}-09`,
    estimatedShippingDate: `2099-${month}-05`,
    shippingCode: "B",
    shippingCost: "0.0",
  },
];

/** Opens checkout with these prescriptions in the cart, for a member who has an address, a card and a medical profile. */
export function openCheckout(prescriptions: PrescriptionInfo[], answers: Answers = {}) {
  const opened = openScreen(
    <MedicaidReviewOrder />,
    {
      GET_ADDRESSES: [addressRecord("HOME_ADDRESS", "1 Home St"), addressRecord("DEFAULT_ADDRESS", "2 Delivery Rd")],
      GET_MEDICAL_PROFILES: { medicalProfileSetup: true },
      GET_PAYMENT_ACCOUNTS: [cardRecord("AMEX-6012", "05/2099"), cardRecord("VISA-1234", "05/2099", true)],
      GET_SHIPPING_OPTIONS: shippingRecords(),
      PLACE_ORDER: { successfulPharmacyOrders: [] },
      ...answers,
    },
    (appContext) => void appContext.appStateActions.cart.togglePrescriptions(prescriptions),
  );
  return {
    ...opened,
    /** The bodies that this request was sent with. */
    bodiesOf: (name: string) => opened.sent.filter((call) => call.name === name).map(({ record }) => record),
    getCart: () => opened.appContext.state.prescriptionCart,
  };
}

/** Waits until the button can be pressed. */
export const findEnabled = (name: string) => screen.findByRole("button", { disabled: false, name });

export const press = async (name: string) => fireEvent.press(await findEnabled(name));
