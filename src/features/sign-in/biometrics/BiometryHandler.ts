/*
 * Forwards calls to the instance that `Biometry` registers in `reference` when it mounts. The
 * import is type-only, which avoids a cycle at run time, as `Biometry` imports this object. Until
 * an instance is registered, the optional calls do nothing and return undefined.
 */
import type { Biometry } from "./Biometry";

/** Reaches the one mounted `Biometry` from every screen. */
export const BiometryHandler = {
  reference: undefined as Biometry | undefined,

  findSensor: () => BiometryHandler.reference?.findSensor(),
  // Unlike the others it must act without an instance too: the continuation takes the member
  // onward after signing in.
  async handlePostAuth(username: string, password: string, continuation: () => void) {
    if (BiometryHandler.reference) await BiometryHandler.reference.handlePostAuth(username, password, continuation);
    else continuation();
  },
  loginWithBiometrics: (username: string, continuation: Parameters<Biometry["loginWithBiometrics"]>[1]) =>
    BiometryHandler.reference?.loginWithBiometrics(username, continuation),
  showAnotherAccountModal: () => BiometryHandler.reference?.showAnotherAccountModal(),
  showBiometricsFailedModal: (continuation?: () => void) =>
    BiometryHandler.reference?.showBiometricsFailedModal(continuation),
  showOptInFriendlyReminderModal: (continuation?: () => void) =>
    BiometryHandler.reference?.showOptInFriendlyReminderModal(continuation),
  updateCredentials: (username: string, password: string) =>
    BiometryHandler.reference?.updateCredentials(username, password),
};
