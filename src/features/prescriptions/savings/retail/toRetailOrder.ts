/*
 * Builds the record that orders a store pickup from the chosen prescription, store, day and time.
 * It copies fields by name, so a field added to the store or prescriber doesn't reach the order
 * until it is listed here.
 */
import type { Address, PharmacyInfo, PrescriptionInfo, RetailOrderRequest } from "../../../../types";

const getLines = ({ city, state, streetAddress1, zipCode }: Address) => ({ city, state, streetAddress1, zipCode });

/** The order of the three steps. It holds only the fields of store and prescriber that the pharmacy needs. */
export function toRetailOrder(
  prescription: PrescriptionInfo,
  { address, distance, id, name, npi, phoneNumber, type }: PharmacyInfo,
  pickupDate: string,
  pickupTime: string,
): RetailOrderRequest {
  const { deliverySystem, prescriber } = prescription;
  const deliveryInfo = { deliverySystem, endDate: "", startDate: "" };
  // A store without an address keeps `undefined` here, which JSON leaves out of the record.
  const storeAddress = address && { ...getLines(address), isDefaultAddress: address.isDefaultAddress };
  return {
    orderDetails: [{ deliveryInfo, pickupDate, pickupTime, prescriptions: [prescription] }],
    pharmacyInfo: { address: storeAddress, distance, id, name, npi, phoneNumber, type },
    prescriber: {
      address: prescriber.address && getLines(prescriber.address),
      firstName: prescriber.firstName,
      lastName: prescriber.lastName,
    },
  };
}
