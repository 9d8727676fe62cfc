import type { MessageUpdate } from "../../services/messages/MessageCenterAdapter";
import type { Address, PaymentMethod } from "../../types";
import { catalogueRequest } from "./catalogueRequest";

export const ADD_MEDICAID_SPECIALTY_ACCOUNT = catalogueRequest<PaymentMethod, void>(
  "post",
  "ADD_MEDICAID_SPECIALTY_ACCOUNT",
  {
    key: "UPDATE_SPECIALTY_ACCOUNT",
  },
);
export const GET_ATTACHMENT = catalogueRequest<string, string | undefined>("get", "GET_ATTACHMENT");
export const UPDATE_MEDICAID_ADDRESS = catalogueRequest<Address, void>("post", "UPDATE_MEDICAID_ADDRESS");
export const UPDATE_MEDICAID_SPECIALTY_ACCOUNT = catalogueRequest<PaymentMethod, void>(
  "put",
  "UPDATE_MEDICAID_SPECIALTY_ACCOUNT",
  {
    key: "UPDATE_SPECIALTY_ACCOUNT",
  },
);
export const UPDATE_MESSAGE = catalogueRequest<MessageUpdate, void>("put", "UPDATE_MESSAGE", { isYvu: true });
