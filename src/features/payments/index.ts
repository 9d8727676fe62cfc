export { PaymentMethodManager } from "./methods/manager/PaymentMethodManager";
export { pharmacyWallet, selectPreferredMethod } from "./methods/wallets";
