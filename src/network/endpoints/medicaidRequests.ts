import { catalogueRequest } from "./catalogueRequest";

export const ADD_MEDICAID_SPECIALTY_ACCOUNT = catalogueRequest("post", "ADD_MEDICAID_SPECIALTY_ACCOUNT", {
  key: "UPDATE_SPECIALTY_ACCOUNT",
});
export const GET_ATTACHMENT = catalogueRequest("get", "GET_ATTACHMENT");
export const UPDATE_MEDICAID_ADDRESS = catalogueRequest("post", "UPDATE_MEDICAID_ADDRESS");
export const UPDATE_MEDICAID_SPECIALTY_ACCOUNT = catalogueRequest("put", "UPDATE_MEDICAID_SPECIALTY_ACCOUNT", {
  key: "UPDATE_SPECIALTY_ACCOUNT",
});
export const UPDATE_MESSAGE = catalogueRequest("put", "UPDATE_MESSAGE", { isYvu: true });
