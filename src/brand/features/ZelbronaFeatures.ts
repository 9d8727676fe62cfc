import { BasicRestriction, Feature, type FeatureMap, RestrictionName } from "../../app/features/Feature";
import { FeatureNames } from "../../app/features/FeatureNames";
import { Features, type FeaturesContext } from "../../app/features/Features";
import type { MemberContext } from "../../types";
import { brandSwitches, plansToDisabledBenefits } from "./brandFeatureTables";
import { stateSwitches } from "./stateSwitches";

interface ZelbronaFeaturesContext extends FeaturesContext {
  initializeEngagement(): void;
}

/** The brand's switches: on top of the built-in ones, those of the member's plan and state. */
export class ZelbronaFeatures extends Features<ZelbronaFeaturesContext> {
  setDisabledFeatures({ stateLob, stateSpecificContext }: MemberContext, features: FeatureMap) {
    for (const [name, isRendered] of brandSwitches) features.set(name, new Feature(isRendered));
    const planType = stateSpecificContext?.zelbronaPlanType;
    for (const name of (planType && plansToDisabledBenefits.get(planType)) || [])
      features.set(name, this.getBenefitFeatureByName(name));
    for (const change of (stateLob && stateSwitches.get(stateLob)) || []) change(features);
    return features;
  }

  getBenefitFeatureByName(name: FeatureNames) {
    return name === FeatureNames.PLAN_BENEFITS
      ? new Feature(true, new BasicRestriction(RestrictionName.BENEFITS_PAGE))
      : new Feature(false);
  }

  /** The engagement screens are set up from the switches. */
  protected onUpdated() {
    super.onUpdated();
    this.appContext.initializeEngagement();
  }
}
