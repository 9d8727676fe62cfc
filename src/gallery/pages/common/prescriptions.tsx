/*
 * Builds three sample prescriptions once at import and draws them with the list-row and detail
 * components, in Medicaid and ordinary variants. The exhibits share these objects, so a change to
 * one sample can show in several of them.
 */
import {
  MedicaidPrescriptionDetails,
  MedicaidPrescriptionItem,
  PrescriptionDetails,
  PrescriptionItem,
} from "../../../features/common/prescriptions";
import { GlobalModal } from "../../../ui/globalModal";
import type { Exhibits } from "../../Exhibit";
import { samplePrescription } from "../../samplePrescription";

const refill = samplePrescription("atorvastatin calcium");
const renewal = samplePrescription("lisinopril", { eligibility: { renew: true }, remainingRefills: 0 });
const specialty = samplePrescription("adalimumab", { isSpecialty: true, shipsWithColdPack: true });

export const prescriptions: Exhibits = {
  // Rows are keyed by uniqueRxId, so the three samples need ids that differ from one another.
  MedicaidPrescriptionItem: () => (
    <>
      {[refill, renewal, specialty].map((prescription) => (
        <MedicaidPrescriptionItem key={prescription.uniqueRxId} prescription={prescription} />
      ))}
      <GlobalModal />
    </>
  ),
  "MedicaidPrescriptionItem, in the cart": () => <MedicaidPrescriptionItem isCart prescription={renewal} />,
  MedicaidPrescriptionDetails: () => <MedicaidPrescriptionDetails prescription={specialty} />,
  PrescriptionItem: () => <PrescriptionItem prescription={refill} />,
  PrescriptionDetails: () => <PrescriptionDetails prescription={refill} />,
};
