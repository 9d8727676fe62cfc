export { type BenefitText, BenefitType, getBenefitTexts } from "./benefitTexts";
