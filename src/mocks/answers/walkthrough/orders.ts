/*
 * Keeps the list of orders, newest first, that the order and billing answers share. An order holds
 * copies of the member's prescriptions with a status of their own, so a change to one doesn't
 * reach the other. A new order therefore does both: it marks the prescriptions as in process and
 * then copies them into the list. Canceling and consenting swap the status object of a copy.
 */
import type { Json, JsonRecord } from "../MockData";
import { sampleAddress } from "../sampleAddress";
import { writtenOn } from "../writtenOn";
import { findPrescription, prescriptions, putOnOrder } from "./prescriptions";

interface OrderedPrescription extends JsonRecord {
  statusDetails: JsonRecord;
}

interface Order extends JsonRecord {
  prescriptions: OrderedPrescription[];
}

const TODAY = "2020-03-20";

const dated = <T>(data: T) => writtenOn(TODAY, data);

const status = (statusDescription: string, statusReasonCode: Json = null) => ({ statusDescription, statusReasonCode });
/**
 * The status objects here are shared by several prescriptions, so a status is changed by assigning
 * another object, never by editing one.
 */
const inProcess = status("In Process", "3");
const shipped = status("Shipped", "8");
const delivered = status("Delivered");
/**
 * submitShipConsent compares with this very object, so an equal one made by another call to status
 * would not count as waiting.
 */
const waitsForConsent = status("On Hold", "11");

/** One of the sample member's prescriptions, as an order has it since the given day. */
function ordered(drug: string, statusDetails: JsonRecord, day: string, more: JsonRecord = {}): OrderedPrescription {
  const prescription = findPrescription(drug);
  // The status comes last, to win over the prescription's own fields. What is in more overrides
  // the day, as addOrder does with a null fill date.
  return {
    ...prescription,
    payAmount: prescription.estimatedCopay,
    ...dated({ fillDate: day, lastStatusDate: day, ...more }),
    statusDetails,
  };
}

const place = { city: "Fernbridge", state: "VA" };

const home = { shippingAddress: { ...place, streetAddress1: "1508 Larkspur Lane", zipCode: "23220" } };

/** A store that the pharmacy search knows. */
const store = (shippedToStoreNumber: string, streetAddress1: string, zipCode: string) => ({
  shippedToStoreNumber,
  shippingAddress: { ...place, storeName: "ZOD Pharmacy", streetAddress1, zipCode },
});

const tracked = (trackingNumber: string) => ({
  ...home,
  trackingNumber,
  trackingUrl: sampleAddress(`https://tracking.example/shipments/${trackingNumber}`),
});

/**
 * Needs at least one item, as the first decides the line of business. The delivery is spread last,
 * so it can replace that and the shipping cost, as the orders from the checkout do.
 */
const order = (orderNumber: string, day: string, delivery: JsonRecord, ...items: OrderedPrescription[]): Order => ({
  lineOfBusiness: items[0].specialty ? "SPECIALTY" : "PBM",
  orderDate: dated(day),
  orderNumber,
  orderType: "REFILL",
  prescriptions: items,
  shippingCost: "0.0",
  ...delivery,
});

/** The orders behind the last fills of the sample member's prescriptions, and those that are still open. */
export const orders = [
  order("20482315", "2020-03-18", home, ordered("BUPROPION", inProcess, "2020-03-19")),
  order(
    "20482291",
    "2020-03-16",
    home,
    ordered("PROZAC", waitsForConsent, "2020-03-16"),
    ordered("CELEBREX", status("Future Fill", "10"), "2020-03-16", { futureFillDate: "2020-03-27" }),
  ),
  order(
    "20482047",
    "2020-03-03",
    store("4127", "3120 Larkspur Lane", "23224"),
    ordered("ASPRIN", status("Ready for pickup"), "2020-03-05"),
    ordered("TYLENOL", status("Ready for pickup"), "2020-03-04"),
  ),
  order(
    "20481992",
    "2020-02-19",
    { ...tracked("4102937"), shippingCost: "17.0" },
    ordered("CELEBREX", shipped, "2020-02-21"),
  ),
  order("20480764", "2019-12-27", tracked("4098215"), ordered("ZETIA", shipped, "2019-12-30")),
  order(
    "20480133",
    "2019-11-15",
    store("4218", "210 Canal Walk", "23218"),
    ordered("CITALOPRAM", status("Picked up"), "2019-11-18"),
  ),
  order("20479318", "2019-01-03", home, ordered("MADDERALL", delivered, "2019-01-08")),
];

/** Puts an order of today at the top of the list, unless it has no prescriptions. */
export function addOrder(uniqueRxIds: string[], delivery: JsonRecord) {
  // Comes first, so that the copies below already carry the in-process state.
  putOnOrder(...uniqueRxIds);
  const all: JsonRecord[] = prescriptions.actionablePrescriptions;
  // The items follow the order of the prescription list, not of the ids. An id from the
  // non-actionable list is put on order above but finds nothing here, so it makes no order.
  const items = all
    .filter(({ uniqueRxId }) => uniqueRxIds.includes(String(uniqueRxId)))
    // Nothing has been filled yet.
    .map(({ drugInfo }) => ordered(String((drugInfo as JsonRecord).name), inProcess, TODAY, { fillDate: null }));
  // The list starts with seven orders, so the first new number is 20482407 and the next 20482408.
  // As orders are only ever added, a number isn't given twice.
  if (items.length) orders.unshift(order(String(20482400 + orders.length), TODAY, delivery, ...items));
}

/** The app sends the prescription's `uniqueRxId` as `rxNumber`. */
export function cancelOrder(body: string) {
  const { orderNumber, rxNumber } = JSON.parse(body);
  const prescription = orders
    .find((item) => item.orderNumber === orderNumber)
    ?.prescriptions.find(({ uniqueRxId }) => uniqueRxId === rxNumber);
  // Covers both an unknown order and a prescription that isn't in it.
  if (!prescription) throw new Error(`No such prescription in order ${orderNumber}`);
  prescription.statusDetails = status("Canceled", "24");
}

export function submitShipConsent(body: string) {
  const { uniqueRxIds } = JSON.parse(body);
  for (const prescription of orders.flatMap((item) => item.prescriptions)) {
    // A canceled prescription has another status object by now, so a late consent doesn't revive
    // it. flatMap gives the orders' own prescriptions, so the assignment shows in the list.
    if (prescription.statusDetails === waitsForConsent && uniqueRxIds.includes(prescription.uniqueRxId)) {
      prescription.statusDetails = inProcess;
    }
  }
}
