import type { PrescriberInfo } from "../../../types";
import type { AppState } from "../AppState";
import { replace } from "./Reducer";

export const PrescriberReducers = {
  /** Null leaves a prescriber without a name. Does nothing while no prescription is selected. */
  setApprovingPrescriber: (
    { savingOpportunityPrescription: selected }: AppState,
    prescriber: PrescriberInfo | null,
  ) => ({
    savingOpportunityPrescription: selected && { ...selected, prescriber: prescriber ?? {} },
  }),
  setSearchedPrescribers: replace("prescribers"),
};
