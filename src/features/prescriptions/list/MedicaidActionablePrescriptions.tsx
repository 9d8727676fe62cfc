import { MedicaidPrescriptionsView } from "./MedicaidPrescriptionsView";
import { medicaidListRules } from "./medicaidListRules";
import { Prescriptions } from "./Prescriptions";
import { ViewCartBar } from "./ViewCartBar";

/** The tab of the prescriptions that the plan's own pharmacy fills. */
export const MedicaidActionablePrescriptions = () => (
  <>
    <Prescriptions rules={medicaidListRules}>{(list) => <MedicaidPrescriptionsView {...list} />}</Prescriptions>
    <ViewCartBar />
  </>
);
