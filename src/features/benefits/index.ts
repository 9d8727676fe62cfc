export { type BenefitText, BenefitType, getBenefitTexts } from "./benefitTexts";
export { ZelbronaBenefits } from "./ZelbronaBenefits";
