/*
 * Sends a prescription's automatic preferences with one flag changed and, once the request has
 * succeeded, writes the same set to the app state.
 */
import type { BaseComponent } from "../../../app/base/BaseComponent";
import { UPDATE_AUTO_PREFERENCES } from "../../../network/endpoints";
import type { PrescriptionInfo } from "../../../types";
import { type AutoType, autoServices } from "./autoServices";

/** Enrolls a prescription or takes it out, and says whether that worked. The app state changes only then. */
export async function saveEnrollment(
  screen: Pick<BaseComponent, "appStateActions" | "execute" | "logger">,
  { autoPrescriptionPreferences: before, uniqueRxId }: PrescriptionInfo,
  type: AutoType,
  isEnrolled: boolean,
) {
  // A copy, so the prescription passed in stays unchanged. The other preferences go along: leaving
  // one of two services sends one flag as false and the other still as true.
  const autoPrescriptionPreferences = { ...before, [autoServices[type].isEnrolled]: isEnrolled };
  try {
    await screen.execute(UPDATE_AUTO_PREFERENCES, { payload: { ...autoPrescriptionPreferences, uniqueRxId } });
  } catch (failure) {
    // The failure ends here, so callers don't need a `catch` but have to look at the result.
    screen.logger.warn("Failed to update auto status: ", failure as object);
    return false;
  }
  screen.appStateActions.manageAuto.updatePrescriptionPreferences({ autoPrescriptionPreferences, uniqueRxId });
  return true;
}
