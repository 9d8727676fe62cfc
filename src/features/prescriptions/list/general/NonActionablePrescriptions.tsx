/*
 * Pairs the list of other pharmacies' prescriptions with rows that show saving opportunities;
 * loading, filtering and layout are left to the two components it nests.
 */
import type { PrescriptionInfo } from "../../../../types";
import { Prescriptions } from "../Prescriptions";
import { generalListRules } from "./generalListRules";
import { NonActionablePrescriptionItem } from "./NonActionablePrescriptionItem";
import { PrescriptionsView } from "./PrescriptionsView";

/**
 * The key ties a row's `isConfirmed` state to its prescription: if another one takes its place,
 * React mounts a new row instead of passing the old state on.
 */
const renderItem = (prescription: PrescriptionInfo) => (
  <NonActionablePrescriptionItem key={prescription.uniqueRxId} prescription={prescription} />
);

/** The prescriptions of other pharmacies, with their saving opportunities. */
export const NonActionablePrescriptions = () => (
  <Prescriptions isNonActionable rules={generalListRules}>
    {(list) => <PrescriptionsView {...list} renderItem={renderItem} />}
  </Prescriptions>
);
