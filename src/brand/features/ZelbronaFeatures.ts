/*
 * Layers the brand's tables over the built-in switches and starts the engagement set-up whenever
 * the switches were updated. The tables themselves live in a separate module; this class decides
 * their order and what a plan's entry means.
 */
import { Feature, type FeatureMap } from "../../app/features/Feature";
import { FeatureNames } from "../../app/features/FeatureNames";
import { Features, type FeaturesContext } from "../../app/features/Features";
import type { MemberContext } from "../../types";
import { brandSwitches, plansToDisabledBenefits, stateSwitches } from "./brandFeatureTables";

interface ZelbronaFeaturesContext extends FeaturesContext {
  initializeEngagement(): void;
}

/** The brand's switches: on top of the built-in ones, those of the member's plan and state. */
export class ZelbronaFeatures extends Features<ZelbronaFeaturesContext> {
  /**
   * Writes into the given map, where a later write wins: brand, then plan, then state. For a TN
   * member APPTENTIVE is first set to false and then to true.
   */
  setDisabledFeatures({ stateLob, stateSpecificContext }: MemberContext, features: FeatureMap) {
    // The default covers a state without an entry, such as NJ, which then changes nothing.
    const setAll = (switches: object = {}) => {
      for (const [name, isRendered] of Object.entries(switches)) features.set(name, new Feature(isRendered));
    };
    setAll(brandSwitches);
    const planType = stateSpecificContext?.zelbronaPlanType;
    for (const name of (planType && plansToDisabledBenefits.get(planType)) || [])
      features.set(name, this.getBenefitFeatureByName(name));
    if (stateLob) setAll(stateSwitches[stateLob]);
  }

  /**
   * Plan benefits stay rendered but become restricted, while any other benefit of a plan is no
   * longer rendered.
   */
  getBenefitFeatureByName(name: FeatureNames) {
    return name === FeatureNames.PLAN_BENEFITS ? new Feature(true, true) : new Feature(false);
  }

  /** The engagement screens are set up from the switches. */
  protected onUpdated() {
    super.onUpdated();
    this.appContext.initializeEngagement();
  }
}
