/*
 * Derives amounts, names and dates from an order, for the screens that show it. The functions are
 * pure and keep no state. Missing data gives 0, false or an empty text, so callers can test the
 * result directly.
 */
import { toAmount } from "../../../app/shared/texts";
import {
  LineOfBusinessType,
  ORDER_STATUS,
  type OrderInfo,
  OrderType,
  type PersonInfo,
  type PrescriptionInfo,
} from "../../../types";
import { formatDate, getFullName } from "../../common/prescriptions";
import { statusOf } from "../orderStatus";

/** What a screen shows that was opened without an order. */
export const emptyOrder: OrderInfo = { orderType: OrderType.UNKNOWN_TYPE, prescriptions: [] };

/**
 * The estimate goes first. If it is missing or empty, the paid amount counts: without an estimate,
 * "3.5" gives 3.5.
 */
export const getPayAmount = ({ estimatedCopay, payAmount }: PrescriptionInfo) => toAmount(estimatedCopay || payAmount);

/**
 * An order without prescriptions totals 0.
 */
export const getTotalPayAmount = ({ prescriptions }: OrderInfo) =>
  prescriptions.reduce((sum, prescription) => sum + getPayAmount(prescription), 0);

const isPbm = ({ lineOfBusiness }: OrderInfo) => lineOfBusiness === LineOfBusinessType.PBM;

export const isSpecialty = ({ lineOfBusiness }: OrderInfo) => lineOfBusiness === LineOfBusinessType.SPECIALTY;

/** Only the home-delivery pharmacy charges for it. */
export const getShippingCost = (order: OrderInfo) => (isPbm(order) ? toAmount(order.shippingCost) : 0);

/**
 * The second street line isn't required.
 */
export const hasCompleteAddress = ({ shippingAddress: { city, state, streetAddress1, zipCode } = {} }: OrderInfo) =>
  Boolean(city && state && streetAddress1 && zipCode);

export function getPatientName(
  { patientName, prescriptions }: OrderInfo,
  member: Pick<PersonInfo, "firstName" | "lastName">,
) {
  const patient = prescriptions.at(0)?.prescribedTo;
  // The order's own patient name wins, then the first prescription's patient if a first name is
  // known, then the member.
  return patientName || getFullName(patient?.firstName ? patient : member);
}

// The first prescription speaks for the order in what follows. A date that isn't known is the empty text.

export function getShippedDate(order: OrderInfo) {
  const first = order.prescriptions.at(0);
  if (!first) return "";
  // Outside PBM the fill date is given whatever the status; a PBM order has a date only once it is
  // shipped.
  if (!isPbm(order)) return formatDate(first.fillDate);
  return statusOf(first) === ORDER_STATUS.SHIPPED ? formatDate(first.lastStatusDate) : "";
}

export function getPickupDate(order: OrderInfo) {
  const first = order.prescriptions.at(0);
  // A specialty order has a pickup date just while it is ready. For other orders the status isn't
  // looked at.
  if (!first || (isSpecialty(order) && statusOf(first) !== ORDER_STATUS.READY)) return "";
  return formatDate(first.lastStatusDate);
}
