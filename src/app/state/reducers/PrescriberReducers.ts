import type { PrescriberInfo, PrescriptionInfo } from "../../../types";
import type { AppState } from "../AppState";
import { replace } from "./Reducer";

export const PrescriberReducers = {
  setApprovingPrescriber: ({ savingOpportunityPrescription }: AppState, prescriber: PrescriberInfo | null) => ({
    savingOpportunityPrescription: { ...savingOpportunityPrescription, prescriber } as PrescriptionInfo,
  }),
  setSearchedPrescribers: replace("prescribers"),
};
