import type { BaseComponent } from "../../../app/base/BaseComponent";
import {
  CREATE_BANK_ACCOUNT,
  CREATE_CREDIT_CARD,
  GET_PAYMENT_ACCOUNTS,
  type ServiceEndpoint,
  UPDATE_CREDIT_CARD,
} from "../../../network/endpoints";
import type { PaymentMethod } from "../../../types";
import { findPreferredMethod } from "./selection";

type Screen = Pick<BaseComponent, "appState" | "appStateActions" | "execute">;

export type MethodChange = "bankAccount" | "creditCard" | "updateCreditCard";

/** Where one of the two pharmacies keeps the member's payment methods. */
export interface Wallet {
  isSpecialty: boolean;
  load(screen: Screen): Promise<PaymentMethod[]>;
  /** The method selected last, on any screen. */
  getSelected(screen: Screen): PaymentMethod | null;
  setSelected(screen: Screen, method: PaymentMethod): void;
  saveRequests: Record<MethodChange, ServiceEndpoint<PaymentMethod, void>>;
}

export const pharmacyWallet: Wallet = {
  isSpecialty: false,
  load: (screen) => screen.execute(GET_PAYMENT_ACCOUNTS),
  getSelected: ({ appState }) => appState.selectedPaymentMethod,
  setSelected: ({ appStateActions }, method) => appStateActions.payments.setSelectedPaymentMethod(method),
  saveRequests: {
    bankAccount: CREATE_BANK_ACCOUNT,
    creditCard: CREATE_CREDIT_CARD,
    updateCreditCard: UPDATE_CREDIT_CARD,
  },
};

/** Returns the method selected last, else the default one, and stores it as selected. Never an expired card. */
export function selectPreferredMethod(screen: Screen, wallet: Wallet, methods: PaymentMethod[]) {
  const method = findPreferredMethod(methods, wallet.getSelected(screen));
  if (method) wallet.setSelected(screen, method);
  return method;
}
