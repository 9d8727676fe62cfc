/*
 * Stores the medical profiles as a whole, without merging in earlier ones.
 */
import { replace } from "./Reducer";

export const MedicalProfileReducers = { setMedicalProfiles: replace("medicalProfiles") };
