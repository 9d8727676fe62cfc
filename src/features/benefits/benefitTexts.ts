import { FeatureNames } from "../../app/features/FeatureNames";
import type { Features } from "../../app/features/Features";
import type { KeyedTexts } from "../../labels/types";
import { type MemberContext, StateLob, ZelbronaPlanType } from "../../types";

export enum BenefitType {
  MEDICAL = "medical",
  PHARMACY = "pharmacy",
  VISION = "vision",
  DENTAL = "dental",
}

const switches: Record<BenefitType, FeatureNames> = {
  [BenefitType.MEDICAL]: FeatureNames.BENEFITS_MEDICAL_CARE,
  [BenefitType.PHARMACY]: FeatureNames.BENEFITS_PHARMACY,
  [BenefitType.VISION]: FeatureNames.BENEFITS_VISION,
  [BenefitType.DENTAL]: FeatureNames.BENEFITS_DENTAL_CARE,
};

export interface BenefitText {
  /** Missing where the plan has no text of its own. */
  content?: string;
  title: string;
}

/** All of Texas and one plan of Georgia have texts by plan. */
export const hasPlanSpecificContent = (stateLob?: StateLob | null, planType?: ZelbronaPlanType | null) =>
  stateLob === StateLob.TX || (stateLob === StateLob.GA && planType === ZelbronaPlanType.PATHWAYS);

/** The benefits that the member's plan has, in the given order, with the texts for the member's state and plan. */
export function getBenefitTexts(
  types: BenefitType[],
  texts: Record<BenefitType, { content: KeyedTexts; title: string }>,
  { stateLob, stateSpecificContext }: MemberContext,
  features: Pick<Features, "isRendered">,
): BenefitText[] {
  const planType = stateSpecificContext?.zelbronaPlanType;
  const key = hasPlanSpecificContent(stateLob, planType) ? `${stateLob}_${planType}` : (stateLob ?? "");
  return types
    .filter((type) => features.isRendered(switches[type]))
    .map((type) => ({ content: texts[type].content[key], title: texts[type].title }));
}
