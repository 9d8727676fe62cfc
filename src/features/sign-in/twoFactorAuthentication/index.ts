export { TwoFactorAuthenticationFup } from "./TwoFactorAuthenticationFup";
export { TwoFactorAuthenticationLogin } from "./TwoFactorAuthenticationLogin";
export { TwoFactorAuthenticationRegistration } from "./TwoFactorAuthenticationRegistration";
