import {
  ADD_MEDICAID_SPECIALTY_ACCOUNT,
  GET_SPECIALTY_ACCOUNTS,
  UPDATE_MEDICAID_SPECIALTY_ACCOUNT,
} from "../../../network/endpoints";
import type { Wallet } from "../methods/wallets";

/** The methods of the household's first specialty account. The requests that save one name no account. */
export const specialtyWallet: Wallet = {
  isSpecialty: true,
  load: async (screen) => (await screen.execute(GET_SPECIALTY_ACCOUNTS))[0]?.paymentMethods ?? [],
  getSelected: ({ appState }) => appState.selectedSpecialtyPaymentMethod,
  setSelected: ({ appStateActions }, method) => appStateActions.payments.setSelectedSpecialtyPaymentMethod(method),
  saveRequests: {
    bankAccount: ADD_MEDICAID_SPECIALTY_ACCOUNT,
    creditCard: ADD_MEDICAID_SPECIALTY_ACCOUNT,
    updateCreditCard: UPDATE_MEDICAID_SPECIALTY_ACCOUNT,
  },
};
