import type { MedicalProfile, PrescriptionInfo } from "../../types";

/** The profile of the prescription's patient. One that names no member is the signed-in member's, as the gateway sends it. */
export const findMedicalProfile = (profiles: MedicalProfile[], prescription?: PrescriptionInfo | null) =>
  profiles.find(({ memberUid }) => memberUid && memberUid === prescription?.memberUid) ??
  profiles.find(({ memberUid }) => !memberUid);
