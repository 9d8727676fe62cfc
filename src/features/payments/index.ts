export { PaymentMethodManager } from "./methods/manager/PaymentMethodManager";
export { findSameMethod } from "./methods/selection";
export { pharmacyWallet, selectPreferredMethod } from "./methods/wallets";
