export { SecurityCodeFup } from "./SecurityCodeFup";
export { SecurityCodeLogin } from "./SecurityCodeLogin";
export { SecurityCodeRegistration } from "./SecurityCodeRegistration";
