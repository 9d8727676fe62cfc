/*
 * Describes each state's feature changes as a list of small functions that write into a feature
 * map. A caller looks up the state and runs its operations on the map; a state without an entry,
 * such as NJ, yields undefined.
 */
import { Feature, type FeatureMap } from "../../app/features/Feature";
import { FeatureNames } from "../../app/features/FeatureNames";
import { StateLob } from "../../types";

/**
 * Changes the given map in place and returns nothing, so it has to run after the defaults it is
 * meant to override.
 */
type Operation = (features: FeatureMap) => void;

/**
 * Binds the name now and creates the `Feature` only when the operation runs, so each map gets an
 * object of its own.
 */
const enable =
  (name: FeatureNames): Operation =>
  (features) =>
    features.set(name, new Feature(true));
const disable =
  (name: FeatureNames): Operation =>
  (features) =>
    features.set(name, new Feature(false));

/**
 * States can share these operations, as they hold nothing but a name. Within a state's list no
 * name occurs twice, so the order there does not matter.
 */
const enableApptentive = enable(FeatureNames.APPTENTIVE);
const enableExplanationOfBenefits = enable(FeatureNames.EXPLANATION_OF_BENEFITS);
const enableMemberMaterials = enable(FeatureNames.MEMBER_MATERIALS);
const enableStatePlanUrl = enable(FeatureNames.STATE_PLAN_URL);
const enableSupportCall = enable(FeatureNames.SUPPORT_CALL);
const disableCommunicationPreferences = disable(FeatureNames.COMMUNICATION_PREFERENCES);
const disableDeeplinkedPharmacy = disable(FeatureNames.PHARMACY_DEEPLINKED);
const disableFindPharmacy = disable(FeatureNames.FIND_PHARMACY);
const disablePharmacy = disable(FeatureNames.PHARMACY);
const disableRenewalBenefits = disable(FeatureNames.RENEWAL_BENEFITS);

/** What a state changes for its members. */
export const stateSwitches: ReadonlyMap<StateLob, readonly Operation[]> = new Map([
  [StateLob.DC, [enableMemberMaterials]],
  [StateLob.GA, [enableApptentive, enableSupportCall, enableStatePlanUrl]],
  [
    StateLob.IA,
    [enableExplanationOfBenefits, enableMemberMaterials, enableSupportCall, enableApptentive, enableStatePlanUrl],
  ],
  [StateLob.MD, [enableApptentive, enableStatePlanUrl]],
  [
    StateLob.TN,
    [
      disableCommunicationPreferences,
      disableDeeplinkedPharmacy,
      disableFindPharmacy,
      disablePharmacy,
      disableRenewalBenefits,
      enableApptentive,
      enableStatePlanUrl,
    ],
  ],
  [StateLob.TX, [enableApptentive]],
  [StateLob.WA, [enableStatePlanUrl]],
]);
