/*
 * Holds the prescriptions involved in a saving offer and withdraws the offer after an opt-out.
 */
import { OpportunityType } from "../../../types";
import type { AppState } from "../AppState";
import { replace } from "./Reducer";

/**
 * An empty opt-out id is stored but matches no prescription, so the offers stay. Otherwise only
 * `opportunityType` changes, and the other details of the opportunity are kept.
 */
export const SavingOpportunityReducers = {
  /** The prescription that the member opted out of offers no saving any more. */
  setOptedOutPrescriptionId: ({ nonActionablePrescriptions }: AppState, optedOutPrescriptionId: string) => ({
    optedOutPrescriptionId,
    nonActionablePrescriptions: nonActionablePrescriptions.map((prescription) =>
      optedOutPrescriptionId && prescription.uniqueRxId === optedOutPrescriptionId
        ? { ...prescription, opportunity: { ...prescription.opportunity, opportunityType: OpportunityType.NONE } }
        : prescription,
    ),
  }),
  setProcessedPrescription: replace("processedPrescription"),
  setSelectedPrescription: replace("savingOpportunityPrescription"),
  setSelectedRetailPrescription: replace("selectedRetailPrescription"),
};
