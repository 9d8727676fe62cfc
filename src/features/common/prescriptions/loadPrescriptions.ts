import type { BaseComponent } from "../../../app/base/BaseComponent";
import { reportBug } from "../../../app/shared/reportBug";
import { GET_PRESCRIPTIONS } from "../../../network/endpoints";
import type { CallOptions } from "../../../network/ServiceExecutor";
import { PrescriptionCartCheckout, type PrescriptionInfo } from "../../../types";
import { silent } from "../silent";
import { isEligibleForRefillOrRenew } from "./eligibility";

type Screen = Pick<BaseComponent, "appContext" | "appStateActions" | "execute">;

/** The gateway may list a prescription twice, and one that it doesn't list may still be ordered. */
function isRefused({ uniqueRxId }: PrescriptionInfo, list: PrescriptionInfo[]) {
  const listed = list.filter((item) => item.uniqueRxId === uniqueRxId);
  return listed.length > 0 && !listed.some(isEligibleForRefillOrRenew);
}

/** Reads both lists into the app state. What they say can't be ordered leaves the cart. */
export async function loadPrescriptions(screen: Screen, options?: CallOptions<undefined>) {
  const answer = await screen.execute(GET_PRESCRIPTIONS, options);
  const { prescriptions } = answer.actionablePrescriptions;
  const { cart } = screen.appStateActions;
  const { selectedPrescriptions } = new PrescriptionCartCheckout(screen.appContext.state.prescriptionCart);
  const refused = selectedPrescriptions.filter((item) => isRefused(item, prescriptions));
  if (refused.length) cart.togglePrescriptions(refused);
  await cart.loadPrescriptions(prescriptions, answer.nonActionablePrescriptions.prescriptions);
}

/**
 * Call this after every order and cancellation. It reads the prescriptions without holding the member up. Until they
 * are here, no screen offers any, and one that needs them asks for them itself.
 */
export function refreshPrescriptions(screen: Screen) {
  screen.appStateActions.cart.expirePrescriptions();
  loadPrescriptions(screen, silent).catch(reportBug);
}
