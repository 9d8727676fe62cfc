/*
 * Checks which requests the Medicaid configuration answers on the device, and that the sample
 * answers cover them. The tests share one mockMode variable, which the provider reads through a
 * closure, so a test can switch the mode after the configuration is built.
 */
import * as requests from "../network/endpoints";
import * as baseRequests from "../network/endpoints/requests";
import { Provider } from "../types/Provider";
import { getMedicaidMockData } from "./answers";
import { MedicaidMockDataServiceConfig } from "./MedicaidMockDataServiceConfig";

let mockMode = true;
const createConfig = (extraEntries?: [requests.ServiceEndpoint, boolean][]) =>
  new MedicaidMockDataServiceConfig(new Provider(() => mockMode), extraEntries);

// One test turns the mode off, so it is restored before each.
beforeEach(() => {
  mockMode = true;
});

test("a request is answered on the device while mock mode and its own flag are on", () => {
  const config = createConfig();
  expect(config.isMocked(requests.LOGIN)).toBe(true);
  // Clearing one flag must leave the others alone, while switching the mode off overrules flags
  // that are still true.
  config.mockConfig.set(requests.LOGIN, false);
  expect([config.isMocked(requests.LOGIN), config.isMocked(requests.GET_ORDERS)]).toEqual([false, true]);
  mockMode = false;
  expect(config.isMocked(requests.GET_ORDERS)).toBe(false);
});

// The map compares endpoint objects by identity, so an equal name is not enough to match.
test("requests of one name in two catalogues are told apart", () => {
  const config = createConfig();
  expect(config.isMocked(requests.GET_ATTACHMENT)).toBe(true);
  expect(config.isMocked(baseRequests.GET_ATTACHMENT)).toBe(false);
  expect(config.isMocked(requests.UPDATE_MESSAGE)).toBe(true);
  expect(config.isMocked(baseRequests.UPDATE_MESSAGE)).toBe(false);
  expect(config.isMocked(requests.UPDATE_MEDICAID_ADDRESS)).toBe(false);
});

// A Map keeps a key where it was first inserted, even when a later pair replaces its value.
test("an extra entry changes a flag and keeps its place", () => {
  const places = [...createConfig().mockConfig.keys()];
  const config = createConfig([[requests.GET_ORDERS, false]]);
  expect([...config.mockConfig.keys()]).toEqual(places);
  expect(config.isMocked(requests.GET_ORDERS)).toBe(false);
});

// 131 flags less the seven names below leaves 124 answered requests. Mocking a new request changes
// the size, and one without an answer also has to join this list, in map order.
test("all but seven of the 131 mocked requests have an answer", () => {
  const { mockConfig } = createConfig();
  const answers = getMedicaidMockData();
  expect(mockConfig.size).toBe(131);
  expect([...mockConfig.keys()].filter((request) => !answers.has(request)).map(({ name }) => name)).toEqual([
    "DELETE_MED_REMINDER",
    "GET_ACCOUNTS",
    "GET_MED_REMINDERS",
    "GET_PRESCRIPTION_FILL_HISTORY",
    "SETUP_MED_REMINDER",
    "UPDATE_MED_REMINDER",
    "UPDATE_MED_REMINDER_STATUS",
  ]);
});
