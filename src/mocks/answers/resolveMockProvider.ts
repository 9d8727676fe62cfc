/*
 * Maps each write request to the fixture array it edits. These are the same objects that
 * getDefaultMockData serves for the matching reads, which is how a write becomes visible.
 */
import * as requests from "../../network/endpoints";
import { MOCK_GET_ADDRESSES } from "./fixtures/addresses";
import { MOCK_GET_MEDICAL_PROFILES } from "./fixtures/medicalProfiles";
import { MOCK_GET_ORDERS } from "./fixtures/orders";
import { MOCK_GET_PAYMENT_ACCOUNTS } from "./fixtures/payments";
import { MOCK_GET_SPECIALTY_ACCOUNTS } from "./fixtures/specialtyAccounts";

/**
 * Exported so that GET_PAYMENT_HISTORY can serve this very array and not another empty one.
 */
export const MOCK_GET_PAYMENT_HISTORY: unknown[] = [];

const providers = new Map<requests.ServiceEndpoint, unknown>([
  [requests.CREATE_CREDIT_CARD, MOCK_GET_PAYMENT_ACCOUNTS],
  [requests.GET_PAYMENT_ACCOUNTS, MOCK_GET_PAYMENT_ACCOUNTS],
  [requests.UPDATE_CREDIT_CARD, MOCK_GET_PAYMENT_ACCOUNTS],
  [requests.UPDATE_SPECIALTY_ACCOUNT, MOCK_GET_SPECIALTY_ACCOUNTS],
  [requests.MAKE_PBM_PAYMENT, MOCK_GET_PAYMENT_HISTORY],
  [requests.MAKE_SPECIALTY_PAYMENT, MOCK_GET_PAYMENT_HISTORY],
  [requests.UPDATE_MEDICAL_PROFILE, MOCK_GET_MEDICAL_PROFILES],
  [requests.CANCEL_ORDER, MOCK_GET_ORDERS],
  [requests.ADD_ADDRESS, MOCK_GET_ADDRESSES],
  [requests.UPDATE_ADDRESS, MOCK_GET_ADDRESSES],
]);

/** The sample data that a request edits. */
export function resolveMockProvider(endpoint: requests.ServiceEndpoint): unknown {
  // A request without an entry gets a new empty array each time, so whatever is put into it is not
  // kept here.
  return providers.get(endpoint) ?? [];
}
