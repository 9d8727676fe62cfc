/*
 * Turns a pharmacy's hours, feature codes and languages into label texts. Both exports read the
 * same table, so a code that `isKnownFeature` rejects is also one that `getFeatureLines` skips.
 */
import { formatText } from "../../../app/base/formatLabel";
import type { LabelTree } from "../../../labels/types";
import { PharmacyFeatures, type PharmacyInfo } from "../../../types";
import { isOpen24Hours } from "../../common/stores";

type FeatureTexts = LabelTree["pharmacy"]["pharmacyDetails"]["featuresExpanded"]["featureList"];

/**
 * The keys are typed as `string` so that codes outside the enum can be looked up too; they give
 * undefined. A code added here is shown and no longer logged by `StoreDetails`.
 */
const labelKeys: ReadonlyMap<string, keyof FeatureTexts> = new Map([
  [PharmacyFeatures.BLOOD_PRESSURE_SCREENING, "bloodPressureScreening"],
  [PharmacyFeatures.DRIVE_THRU, "driveThru"],
  [PharmacyFeatures.DURABLE_MEDICAL_EQUIPMENT, "durableMedicalEquipment"],
  [PharmacyFeatures.ONSITE_MEDICAL_CLINIC, "onsiteMedicalClinic"],
  [PharmacyFeatures.PHARMACY_OPEN_SEVEN_DAYS, "open7Days"],
  [PharmacyFeatures.PRESCRIPTION_DELIVERY_SERVICE, "prescriptionDeliveryService"],
  [PharmacyFeatures.PROVIDES_COMPOUND_MEDICATIONS, "compoundMedications"],
  [PharmacyFeatures.PROVIDES_FLU_SHOTS, "fluShots"],
  [PharmacyFeatures.RETAIL_90, "retail90"],
  [PharmacyFeatures.RXMAINTANENCE_90, "rxMaintenance90"],
  [PharmacyFeatures.VACCINATIONS, "vaccinations"],
]);

export const isKnownFeature = (code: string) => labelKeys.has(code);

/** What a pharmacy offers, one line each: long hours, services, languages. Unknown codes are left out. */
export function getFeatureLines(labels: LabelTree, { features = [], hoursOfOperation, spokenLanguages }: PharmacyInfo) {
  const texts = labels.pharmacy.pharmacyDetails.featuresExpanded.featureList;
  // Holds label keys and not codes, so `open7Days` appears once even when hours and features both
  // report it. A set keeps insertion order: long hours first, then features as they came.
  const keys = new Set([
    isOpen24Hours(hoursOfOperation) && ("twentyFourHourService" as const),
    hoursOfOperation?.open7Days && ("open7Days" as const),
    ...features.map((code) => labelKeys.get(code)),
  ]);
  // Failed conditions and unknown codes are false or undefined here, and the empty array drops
  // them. DRIVE_THRU and SOMETHING_NEW together give one line.
  const lines = [...keys].flatMap((key) => (key ? texts[key] : []));
  return spokenLanguages?.length ? [...lines, formatText(texts.languages, spokenLanguages.join(", "))] : lines;
}
