import { readDay } from "../../../../platform/dates";
import {
  type FamilyAccessInformation,
  LineOfBusinessType,
  type OrderDetailResponse,
  type OrderInfo,
  OrderType,
  type PaymentHistory,
  type PersonInfo,
  type PrescriptionInfo,
  type ProductOrder,
} from "../../../../types";

const noDate = new Date(Number.NaN);

/** The member's own, else that of the last relative of this name. */
function findDateOfBirth({ firstName, lastName }: PersonInfo, family?: FamilyAccessInformation) {
  const people = [...(family?.privacyInfoList ?? []), family?.myInfoDetails].reverse();
  return people.find((person) => person && person.firstName === firstName && person.lastName === lastName)?.dob ?? "";
}

/** An order's details tell less of a prescription than the lists do. */
const toPrescription = ({
  futureFillDate,
  statusDetails,
  uniqueRxId = "",
  ...product
}: ProductOrder): PrescriptionInfo => ({
  ...product,
  autoPrescriptionPreferences: {},
  deliverySystem: "",
  dispensingStoreDetails: {},
  dosageDirections: "",
  drugInfo: product.drugInfo ?? {},
  eligibility: {},
  estimatedCopay: "",
  futureFillDate: readDay(futureFillDate)?.utc(true).toDate() ?? noDate,
  isOriginalFill: false,
  isSpecialty: false,
  lastFilled: noDate,
  lastStatusDate: noDate,
  opportunity: { opportunityType: "" },
  prescribedTo: product.prescribedTo ?? {},
  prescriber: {},
  refillStatus: "",
  remainingRefills: 0,
  renewStatus: "",
  // The reason offers removal or consent to ship, and both requests name the prescription by its id.
  statusDetails: { ...statusDetails, statusReasonCode: uniqueRxId ? statusDetails?.statusReasonCode : null },
  supply: {},
  therapeuticCategory: "",
  uniqueRxId,
});

/** The order of a history entry, as the order details screen takes it. */
export function toOrderInfo(
  { orderDate, payAmount, prescriptions = [], shippingAddress, shippingCost }: OrderDetailResponse,
  { lineOfBusiness, orderNumber }: PaymentHistory,
  family?: FamilyAccessInformation,
): OrderInfo {
  return {
    lineOfBusiness: lineOfBusiness && LineOfBusinessType[lineOfBusiness],
    orderDate,
    orderNumber,
    orderType: OrderType.UNKNOWN_TYPE,
    payAmount,
    prescriptions: prescriptions.map(toPrescription).map((prescription, index) => {
      if (index > 0) return prescription;
      const { prescribedTo } = prescription;
      return { ...prescription, prescribedTo: { ...prescribedTo, dob: findDateOfBirth(prescribedTo, family) } };
    }),
    shippingAddress,
    shippingCost: shippingCost?.toString(),
  };
}
