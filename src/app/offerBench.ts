import { LoginActions } from "../navigation/actions";
import { fetchOtherPages } from "../navigation/stacks/laterPages";
import type { PrescriptionInfo } from "../types";
import type { MedicaidAppContext } from "./context/MedicaidAppContext";
import { enlargeText } from "./enlargeText";

/**
 * Lets `npm run bench` time how long a change of the app state takes until it is drawn, and browser tests open any page
 * at any text size.
 */
export function offerBench(context: MedicaidAppContext) {
  const { __textScale = 1 } = globalThis as { __textScale?: number };
  if (__textScale > 1) enlargeText(__textScale);

  const { cart, login, pharmacies } = context.appStateActions;
  const prescriptions = (count: number) =>
    Array.from({ length: count }, (_, index) => ({
      uniqueRxId: String(index),
      eligibility: { refill: index % 2 === 0 },
      drugInfo: { name: `Drug ${index}`, dosage: "10 mg", form: "tablet" },
    })) as PrescriptionInfo[];
  let isViewed = false;

  Object.assign(globalThis, {
    __bench: {
      context,
      fetchOtherPages,
      /** Signs in, so that the change meets mounted screens, and fills the state. */
      async prepare(count: number) {
        await login.isLoggedIn(true);
        await context.getNavigationHandler().navigate({ navigationAction: LoginActions.LOGIN_PRESSED });
        await cart.loadPrescriptions(prescriptions(count), []);
      },
      change() {
        isViewed = !isViewed;
        return pharmacies.setRapidRefillViewed(isViewed);
      },
    },
  });
}
