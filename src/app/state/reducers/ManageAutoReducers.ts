/*
 * Stores which automatic flow is under way and the medical profile chosen for it, and patches a
 * prescription in the actionable list. The patch matches on `uniqueRxId`, so an unknown id leaves
 * each item as it was.
 */
import type { PrescriptionInfo } from "../../../types";
import type { AppState } from "../AppState";
import { replace, replaceIn } from "./Reducer";

export const ManageAutoReducers = {
  isRenew: replace("isRenew"),
  setSelectedMedicalProfile: replaceIn("manageAutoEnrollmentData", "selectedMedicalProfile"),

  /** Takes over the automatic refill and renewal enrolment of the given prescription. */
  updatePrescriptionPreferences: (
    { actionablePrescriptions }: AppState,
    { uniqueRxId, autoPrescriptionPreferences }: Pick<PrescriptionInfo, "uniqueRxId" | "autoPrescriptionPreferences">,
  ) => ({
    actionablePrescriptions: actionablePrescriptions.map((prescription) =>
      prescription.uniqueRxId === uniqueRxId ? { ...prescription, autoPrescriptionPreferences } : prescription,
    ),
  }),
};
