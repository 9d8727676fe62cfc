/*
 * Checks the addresses the service requests and the moves it reports, with the HTTP call replaced
 * by one that always rejects. So each report sent here also shows that a failed request doesn't
 * reach the caller of `track`.
 */
import { http } from "../../platform/http";
import { EnvironmentConfig } from "../config/EnvironmentConfig";
import { MedicaidAnalyticsService } from "./MedicaidAnalyticsService";

const request = jest.spyOn(http, "request").mockRejectedValue(new Error("offline"));
/**
 * `track` returns before its request is made; a timer fires only after the promise callbacks
 * already queued, so by then the mocked calls are recorded.
 */
const settled = () => new Promise((done) => setTimeout(done));

function create(userAgent: Promise<string> | string = "Phone 1, like 100% & more") {
  const getUserAgent = async () => userAgent;
  return new MedicaidAnalyticsService({ appId: "RODIVA", getUserAgent, suite: "suite", systemVersion: "29" });
}

// The configuration object is shared and one test blanks its host, so it is set again before each
// test.
beforeEach(() => {
  request.mockClear();
  EnvironmentConfig.analytics.host = "metrics.example.com";
});

test("an event tells of page, action, device and member state", async () => {
  const service = create();
  service.setStateLob("GA");
  service.track({ name: "Dashboard" });
  service.track({ name: "Initial App Load" }, "Tips, tricks & more #1");
  await settled();

  const [first, second] = request.mock.calls.map(([address]) => address);
  expect(first).toMatch(/^https:\/\/metrics\.example\.com\/b\/ss\/suite\/1\/JS-2\.17\.0\/s(0|[1-9]\d{0,13})\?AQB=1/);
  const device = "&a.osversion=Phone 1, like 100%25 %26 more&a.platformVersion=29&a.brand=RODIVA&a.state=GA&.c&AQE=1";
  // Compared from the question mark on, because the number before it is random.
  expect(first.slice(first.indexOf("?"))).toBe(
    `?AQB=1&ndh=1&pf=1&ce=UTF-8&pageName=medicaidapp|Home&ch=ZelbronaApp&c.${device}`,
  );
  expect(second.slice(second.indexOf("&pageName"))).toBe(
    `&pageName=medicaidapp|InitialAppLoad&ch=ZelbronaApp&c.&pe=lnk_o&pev1=Tips, tricks %26 more %231` +
      `&a.action=Tipstricks%26more%231Pressed${device}`,
  );
});

test("without the device's description or a collection host nothing is sent", async () => {
  // The host is looked at before the first `await`, so this call passes that check before the next
  // line blanks the host, and stops only at the rejected user agent.
  create(Promise.reject(new Error("unknown"))).track({ name: "Login" });
  EnvironmentConfig.analytics.host = "";
  create().track({ name: "Login" });
  await settled();
  expect(request).not.toHaveBeenCalled();
});

// Exclusions go one way: Login to Dashboard is silent, the way back is reported.
test.each([
  ["Login", "Dashboard", false],
  ["Dashboard", "Login", true],
  ["EmailAddress", "Login", false],
  ["Profile", "Profile", false],
])("moving from %s to %s is reported: %s", (from, to, isReported) => {
  expect(create().shouldTrack(from, to)).toBe(isReported);
});
