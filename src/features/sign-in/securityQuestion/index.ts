export { AnswerSecurityQuestion } from "./AnswerSecurityQuestion";
export { MedicaidSecurityQuestion } from "./MedicaidSecurityQuestion";
