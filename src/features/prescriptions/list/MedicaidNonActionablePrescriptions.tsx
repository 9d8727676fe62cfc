import { MedicaidPrescriptionsView } from "./MedicaidPrescriptionsView";
import { medicaidListRules } from "./medicaidListRules";
import { Prescriptions } from "./Prescriptions";

/** The tab of the prescriptions that other pharmacies fill. */
export const MedicaidNonActionablePrescriptions = () => (
  <Prescriptions isNonActionable rules={medicaidListRules}>
    {(list) => <MedicaidPrescriptionsView {...list} isNonActionable />}
  </Prescriptions>
);
