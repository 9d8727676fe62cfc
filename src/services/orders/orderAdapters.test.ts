/*
 * Checks how orders are converted between the gateway's records and the app's own form. One record
 * is read with `OrdersAdapter.fromDTO` while the module loads, and the resulting order and its
 * first prescription are shared, so a test that changed them would affect the ones after it. The
 * first two tests write orders back with `OrdersAdapter.toDTO`; the last two hand the shared
 * prescription to the mail and retail adapters.
 */
import { ShippingType } from "../../types";
import { OrdersAdapter } from "./OrdersAdapter";
import { MailOrderAdapter, RetailOrderAdapter } from "./savingOrderAdapters";

const prescriptionDto = {
  drugInfo: { dosage: "10MG", name: "ZETIA", ndcNumber: "665" },
  fillDetails: { acceptDigitalRefill: true, lastFilled: "2019-04-15" },
  lastPaid: "47.05",
  opportunity: { opportunityId: "7", opportunityType: "Choice", optoutEligible: true },
  prescribedTo: { dateOfBirth: "1984-06-12", firstName: "Maria", lastName: "Diaz" },
  prescriber: { firstName: "Ada", lastName: "Obi" },
  refillEligible: true,
  specialty: true,
  statusDetails: { statusReasonCode: "103" },
  supplyInfo: { duration: "30", quantity: "90" },
  uniqueFill: "F1",
  uniqueRxId: "RX1",
};
const orderDto = {
  lineOfBusiness: "SPECIALTY",
  orderNumber: "41",
  orderType: "REFILL",
  prescriptions: [prescriptionDto],
  shippingAddress: { addressType: "HOME_ADDRESS", city: "Macon" },
  shippingOption: { estimatedDeliveryDate: "2020-03-05", shippingCode: "J", shippingCost: "17.0" },
  trackingNumber: "1234590",
};
const order = OrdersAdapter.fromDTO(orderDto);
const [prescription] = order.prescriptions;
/**
 * The drug as both saving adapters are expected to write it; the values are those of `drugInfo`,
 * under other field names.
 */
const drug = { abbreviatedDrugName: "ZETIA", ndc: "665", strength: "10MG" };

test("an order is written back as it was read", () => {
  // The overrides are the fields that don't come back as they came: the fill date leaves as a date
  // string, and the patient's names are joined without a space.
  expect(OrdersAdapter.toDTO(order)).toMatchObject({
    ...orderDto,
    prescriptions: [
      {
        ...prescriptionDto,
        fillDetails: { acceptDigitalRefill: true, lastFilled: "Mon Apr 15 2019" },
        lineOfBusiness: "SPECIALTY",
        patientName: "MariaDiaz",
        statusDetails: { statusReasonCode: "101" },
      },
    ],
  });
});

test("what the gateway has no word for is left out of an order, and the log says so", () => {
  const warn = jest.spyOn(console, "warn").mockReturnValue();
  const bare = OrdersAdapter.fromDTO({ prescriptions: [{}] });
  // Reading the bare record may log too; clearing here leaves only the warnings of writing for the
  // check below.
  warn.mockClear();
  expect(OrdersAdapter.toDTO(bare)).toMatchObject({
    orderType: undefined,
    prescriptions: [{ lastFilled: undefined }],
    shippingOption: { estimatedDeliveryDate: undefined, placeOrderAddresses: null, shippingCode: "" },
  });
  // The comparison is exact, so an additional warning or another order of the same four fails the
  // test.
  expect(warn.mock.calls.flat()).toEqual([
    "Line of business undefined not found",
    "Order type UNKNOWN_TYPE not found",
    "Status reason code null not found",
    "No code is set for shipping type null",
  ]);
});

test("a mail order in the general form", () => {
  const dto = MailOrderAdapter.toDTO({
    contact: { dob: "1984-06-12", participantId: 41 },
    deliveryInfo: { deliverySystem: "2", endDate: "2020-03-05" },
    prescriber: { lastName: "Obi", npiNumber: "173" },
    prescription,
    shippingOption: { shippingType: ShippingType.STANDARD_DELIVERY },
  });
  // `toEqual` ignores keys whose value is undefined, so absent parts such as the start date need
  // no mention. Months count from zero in `Date`, which makes 3 April.
  expect(dto).toEqual({
    contactName: { dateOfBirth: "1984-06-12", dob: "1984-06-12", participantId: "41" },
    deliveryEndDate: "2020-03-05",
    deliverySystem: 2,
    prescriber: { faxNumber: "", lastName: "Obi", npiNumber: "" },
    prescription: { ...drug, daysSupply: "90", fillDate: new Date(2019, 3, 15), uniqueRxId: "RX1" },
    shippingMethod: "STANDARD_DELIVERY",
    shipTo: { address: {}, name: {} },
  });
});

test("a retail order in the general form", () => {
  // The empty second order shows that one without prescriptions is still written, with an empty
  // fill date.
  const dto = RetailOrderAdapter.toDTO({
    orderDetails: [{ pickupDate: "2020-03-05", prescriptions: [prescription] }, {}],
    pharmacyInfo: { address: { city: "Macon", latitude: 32 }, id: "2852" },
  });
  // Only the start of the fill date is matched, because the rest of the string depends on the
  // machine's time zone. The latitude is gone, as it isn't among the address fields that are
  // picked.
  expect(dto).toEqual({
    orderDetails: [
      {
        opportunityId: "7",
        pickupDate: "2020-03-05",
        prescriber: { firstName: "Ada", lastName: "Obi" },
        prescriptionInfo: { ...drug, daysSupply: "30", fillDate: expect.stringMatching(/^Mon Apr 15 2019 /) },
        uniqueRxId: "RX1",
      },
      { prescriber: {}, prescriptionInfo: { fillDate: "" } },
    ],
    pharmacyDetails: { address: { city: "Macon" }, storeId: "2852" },
  });
});
