import { version } from "../../../package.json";
import { EnvironmentConfig } from "./EnvironmentConfig";

test("a new version is told to the gateway and shown to the member", () => {
  expect([EnvironmentConfig.headers["X-KWEX-AppVersion"], EnvironmentConfig.uver]).toEqual([version, version]);
});
