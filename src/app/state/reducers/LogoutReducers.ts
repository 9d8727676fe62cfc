import { type AppState, getInitialAppState } from "../AppState";

export const LogoutReducers = {
  /** Leaves nothing of the member; the language and what is known about the device stay. */
  clearAppState: ({ selectedLanguage, isScreenReaderEnabled }: AppState): Partial<AppState> => ({
    ...getInitialAppState(selectedLanguage),
    isScreenReaderEnabled,
    defaultAddress: undefined,
    isEmulation: undefined,
    isRenew: undefined,
    manageAutoEnrollmentData: undefined,
    myFamilyAccessRights: undefined,
    pbmAccounts: undefined,
    prescribers: undefined,
    processedPrescription: undefined,
    savingOpportunityPrescription: undefined,
    selectedOrder: undefined,
    selectedRetailPrescription: undefined,
    specialtyAccounts: undefined,
    totalAccountBalance: undefined,
  }),
};
