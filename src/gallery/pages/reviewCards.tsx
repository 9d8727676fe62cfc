/*
 * Shows review cards with made-up data: delivery dates counted from today, one store, and a
 * prescriber card without a prescriber.
 */
import { DeliveryDateCard } from "../../features/prescriptions/savings/review/DeliveryDateCard";
import {
  PharmacyTransferCard,
  PharmacyTransferType,
} from "../../features/prescriptions/savings/review/PharmacyTransferCard";
import { PrescriberCard } from "../../features/prescriptions/savings/review/PrescriberCard";
import { dayjs } from "../../platform/dates";
import type { Exhibits } from "../Exhibit";

/**
 * Counted once, when the module loads, so the dates don't move on while the app stays open. Loaded
 * on the 30th of a month with 31 days, it gives the 31st, the 1st, the 2nd and the 5th: the list
 * has a gap.
 */
const nextDays = [1, 2, 3, 6].map((days) => dayjs().add(days, "day").format("MM/DD/YYYY"));

const store = {
  address: { city: "Fernbridge", state: "VA", streetAddress1: "210 Canal Walk", zipCode: "23218" },
  name: "ZOD Pharmacy",
  phoneNumber: "8045550138",
};

/** The cards and variants that the reviews of the flow `prescriptions` don't show. */
export const reviewCards: Exhibits = {
  DeliveryDateCard: () => <DeliveryDateCard shippingDates={nextDays} />,
  "PharmacyTransferCard, flat": () => (
    <PharmacyTransferCard isFlat selectedPharmacy={store} transferType={PharmacyTransferType.TO} />
  ),
  "PrescriberCard, nobody chosen": () => <PrescriberCard />,
};
