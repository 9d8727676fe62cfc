export { LoginSecurity } from "./LoginSecurity";
export { UpdatePassword } from "./UpdatePassword";
export { UpdateSecurityQuestions } from "./UpdateSecurityQuestions";
