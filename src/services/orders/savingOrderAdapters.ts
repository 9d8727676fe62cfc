/*
 * Builds the gateway records for mail and retail orders from the app's requests, without sending
 * anything or changing the request. A mail order carries one prescription; a retail order has a
 * list, which `adaptOrder` converts entry by entry. Both rely on `writeDrug` for the drug's
 * fields.
 */
import type { MailOrderRequest, PrescriptionInfo, PrescriptionOrder, RetailOrderRequest } from "../../types";
import { pick } from "../pick";

// The general forms of the two orders that leave without the cart. The Medicaid gateway gets them as the screens build
// them, so `OrdersService` applies neither.

const writeDrug = ({ drugInfo = {} }: Partial<PrescriptionInfo>) => ({
  abbreviatedDrugName: drugInfo.name,
  dosageForm: drugInfo.form,
  drugClassCode: drugInfo.deaScheduling,
  ndc: drugInfo.ndcNumber,
  strength: drugInfo.dosage,
});

export const MailOrderAdapter = {
  toDTO(order: MailOrderRequest) {
    // The defaults stand in for parts that are undefined, not for null. The prescription with its
    // supply, and the shipping option, have no default and must be present.
    const { contact = {}, deliveryInfo = {}, prescription, shipTo: { address = {}, shippedTo = {} } = {} } = order;
    // Later keys win over spread ones, so the prescriber's fax and NPI numbers leave empty
    // whatever the request holds. The delivery system changes from text to number: "2" becomes 2.
    return {
      ...pick(order, "contractUid", "opportunityId", "paymentAccountName"),
      contactName: { ...contact, dateOfBirth: contact.dob, participantId: contact.participantId?.toString() },
      deliveryEndDate: deliveryInfo.endDate,
      deliveryStartDate: deliveryInfo.startDate,
      deliverySystem: Number(deliveryInfo.deliverySystem),
      prescriber: { ...order.prescriber, faxNumber: "", npiNumber: "" },
      prescription: {
        ...writeDrug(prescription),
        daysSupply: prescription.supply.quantity,
        fillDate: prescription.lastFilled,
        uniqueRxId: prescription.uniqueRxId,
      },
      shippingMethod: order.shippingOption.shippingType,
      shipTo: {
        address,
        name: { ...pick(shippedTo, "firstName", "lastName", "middleName"), dateOfBirth: shippedTo.dob },
      },
    };
  },
};

export const RetailOrderAdapter = {
  // Without order details the result has an empty list.
  toDTO({ orderDetails = [], pharmacyInfo = {} }: RetailOrderRequest) {
    return {
      orderDetails: orderDetails.map(adaptOrder),
      pharmacyDetails: {
        ...pick(pharmacyInfo, "name", "ncpdp", "npi", "phoneNumber"),
        address: pick(pharmacyInfo.address ?? {}, "city", "state", "streetAddress1", "zipCode"),
        storeId: pharmacyInfo.id,
      },
    };
  },
};

function adaptOrder(order: PrescriptionOrder) {
  // Only the first prescription of an order is written; with none, an empty record takes its place
  // and its fields come out undefined.
  const prescription: Partial<PrescriptionInfo> = order.prescriptions?.[0] ?? {};
  const { lastFilled, prescriber = {} } = prescription;
  // `getTime()` is NaN for an invalid date, so the fill date becomes "" for an invalid date as
  // well as a missing one. A valid date leaves as its long text, such as "Mon Apr 15 2019"
  // followed by the time.
  return {
    ...pick(order, "pickupDate", "pickupTime"),
    deliverySystem: order.deliveryInfo?.deliverySystem,
    opportunityId: prescription.opportunity?.opportunityId,
    prescriber: { ...pick(prescriber, "firstName", "lastName", "phoneNumber"), npi: prescriber.prescriberId },
    prescriptionInfo: {
      ...writeDrug(prescription),
      daysSupply: prescription.supply?.duration,
      fillDate: lastFilled?.getTime() ? String(lastFilled) : "",
    },
    uniqueRxId: prescription.uniqueRxId,
  };
}
