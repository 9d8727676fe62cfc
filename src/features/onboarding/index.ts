export { MedicaidAndPharmacyOnBoarding } from "./MedicaidAndPharmacyOnBoarding";
export { MedicaidOnboarding } from "./MedicaidOnboarding";
export { PharmacyOnBoarding } from "./PharmacyOnBoarding";
