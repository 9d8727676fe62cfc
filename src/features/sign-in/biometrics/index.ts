export { Biometry } from "./Biometry";
export { BiometryHandler } from "./BiometryHandler";
export { BiometryTypes } from "./BiometryTypes";
export { deleteBiometrics, getUsernameOptedInForBiometrics } from "./biometricStore";
