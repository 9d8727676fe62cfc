/*
 * Keeps the version written into the configuration equal to the package's, and checks that host
 * settings work despite stray spaces, capitals and a trailing comma.
 */
import { version } from "../../../package.json";
import { EnvironmentConfig } from "./EnvironmentConfig";

test("a new version is told to the gateway and shown to the member", () => {
  expect([EnvironmentConfig.headers["X-KWEX-AppVersion"], EnvironmentConfig.uver]).toEqual([version, version]);
});

test("hosts of the settings get the session however they are written", () => {
  process.env.EXPO_PUBLIC_SESSION_HOSTS = "Care.Plan.test, rewards.test ,";
  process.env.EXPO_PUBLIC_PORTAL_DOMAIN = " Portal.test";
  // The configuration reads its settings once, as it loads, so only modules required after this
  // reset see the values set above.
  jest.resetModules();
  const { isSessionHost } = require("../shared/sessionHosts") as typeof import("../shared/sessionHosts");
  const hosts = ["care.plan.test", "rewards.test", "my.portal.test", "other.test"];
  expect(hosts.map((host) => isSessionHost(`https://${host}/`))).toEqual([true, true, true, false]);
});
