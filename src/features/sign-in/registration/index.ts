export { AddRecoveryNumber } from "./contact/AddRecoveryNumber";
export { AddRecoveryNumberRegistration } from "./contact/AddRecoveryNumberRegistration";
export { EmailAddress } from "./contact/EmailAddress";
export { Eligibility } from "./eligibility/Eligibility";
export { EditInformation } from "./review/EditInformation";
export { ReviewInformation } from "./review/ReviewInformation";
export { SecurityQuestions } from "./securityQuestions/SecurityQuestions";
export { UsernamePassword } from "./usernamePassword/UsernamePassword";
