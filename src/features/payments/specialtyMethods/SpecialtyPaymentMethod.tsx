/*
 * Shows the shared payment method manager with the specialty wallet.
 */
import { MedicaidPaymentMethod } from "../methods/manager/MedicaidPaymentMethod";
import { specialtyWallet } from "./specialtyWallet";

export const SpecialtyPaymentMethod = () => <MedicaidPaymentMethod wallet={specialtyWallet} />;
