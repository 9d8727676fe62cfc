export { defaultEndpointPaths } from "./defaultEndpointPaths";
// Two requests exist in both catalogues; the app sends the Medicaid ones, so these names win over the base ones.
export {
  ADD_MEDICAID_SPECIALTY_ACCOUNT,
  GET_ATTACHMENT,
  UPDATE_MEDICAID_ADDRESS,
  UPDATE_MEDICAID_SPECIALTY_ACCOUNT,
  UPDATE_MESSAGE,
} from "./medicaidRequests";
export * from "./requests";
export * from "./ServiceEndpoint";
