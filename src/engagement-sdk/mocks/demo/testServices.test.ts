/*
 * Runs testServices against the mocked answers and then against failing ones, and reads the
 * outcome from a fake logger.
 */
import { startSdk, withStatus } from "../../testing/openEngagementScreen";
import { mockFetch } from "../mockFetch";
import { testServices } from "./testServices";

// The mocked answers wait through this function, so their delays take no real time here.
jest.mock("../../utils/wait", () => ({ wait: async () => {} }));

test("the service test logs an answer for each step, and ends at the first failure", async () => {
  const whole = startSdk({ config: { swaggerFetchAPI: mockFetch } }).sdk;
  const logger = { debug: jest.fn() };
  await testServices(whole.services.value, logger as never);
  // Drops the opening entry. Of the others, those with a truthy answer count.
  const [, ...steps] = logger.debug.mock.calls;
  expect(steps.filter(([, answer]) => answer)).toHaveLength(14);

  logger.debug.mockClear();
  const broken = startSdk({ answers: { GET: withStatus(500) } }).sdk;
  await expect(testServices(broken.services.value, logger as never)).rejects.toBeDefined();
  // The first request fails before its entry is written, so just the opening one is left.
  expect(logger.debug.mock.calls).toEqual([["test button pressed"]]);
});
