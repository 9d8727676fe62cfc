export { memberServicesNumber, memberServicesPharmacyNumber } from "../memberServicesNumbers";
export { login } from "./login";
export { memberServicesLabel } from "./memberServicesLabel";
