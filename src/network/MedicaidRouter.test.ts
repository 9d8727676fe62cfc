/*
 * Sends requests through `MedicaidRouter` to services that only echo the call, so nothing goes
 * over the network. The tests compare the operation that was reached and the values handed to it.
 * For a request without a route, the empty answer and the warning are checked instead.
 */
import { Logger, LogLevel } from "../app/shared/Logger";
import type { RouterServices } from "../services/ServiceFactories";
import {
  ADD_ADDRESS,
  APP_INIT,
  EMULATE,
  GET_ATTACHMENT,
  GET_STATIC_CONTENT,
  POST_INIT,
  type ServiceEndpoint,
  UPDATE_ADDRESS,
  UPDATE_SPECIALTY_ACCOUNT,
} from "./endpoints";
import * as baseRequests from "./endpoints/requests";
import { MedicaidRouter } from "./MedicaidRouter";

const logger = new Logger(false, LogLevel.WARN);

/** Services whose operations answer with their own name and what they were given. */
const echoes = new Proxy({} as RouterServices, {
  get: (_services, service: string) =>
    new Proxy(
      {},
      {
        // Any name gives a function, so `addressService.addOrUpdateAddress("home")` returns
        // ["addressService.addOrUpdateAddress", "home"]. A wrong name does not throw; it shows up
        // as a different text in the comparison.
        get:
          (_service, name: string) =>
          (...values: unknown[]) => [`${service}.${name}`, ...values],
      },
    ),
});

const route = (endpoint: ServiceEndpoint, params = {}) =>
  new MedicaidRouter(echoes).route(endpoint, params, "SIT1", logger);

test.each([
  [APP_INIT, "ES", ["appDataService.appInit", "RODIVA", "ES", undefined]],
  [POST_INIT, { language: "EN", stateId: "GA" }, ["appDataService.postInit", "RODIVA", "EN", "GA", undefined]],
  [
    GET_STATIC_CONTENT,
    { contentId: "tou", appId: "other", version: "v9" },
    ["staticContentService.getStaticContent", { contentId: "tou", appId: "RODIVA", version: undefined }],
  ],
  [ADD_ADDRESS, "home", ["addressService.addOrUpdateAddress", "home"]],
  [UPDATE_ADDRESS, "home", ["addressService.addOrUpdateAddress", "home"]],
  [UPDATE_SPECIALTY_ACCOUNT, "card", ["accountService.updateSpecialtyAccount", "card"]],
  [GET_ATTACHMENT, "7", ["messageCenterService.getAttachment", "7"]],
])("%p reaches its service", async (endpoint, payload, call) => {
  // `toEqual` treats an undefined property as absent, so the static content case passes with or
  // without `version`, but not with the caller's v9.
  await expect(route(endpoint, { payload })).resolves.toEqual(call);
});

test("an emulation gets the headers of its caller", async () => {
  const headers = { smsession: "1" };
  await expect(route(EMULATE, { payload: {}, headers })).resolves.toEqual(["loginService.emulate", {}, headers]);
});

test("a request without a service sends nothing and says so", async () => {
  const warn = jest.spyOn(logger, "warn").mockImplementation(() => {});
  await expect(route(baseRequests.GET_ATTACHMENT.applyParams([["attachmentId", "secret"]]))).resolves.toBe("");
  // The value `secret` must not reach the log: the router writes an empty `params`, which tells
  // only that the request had some.
  expect(warn).toHaveBeenCalledWith(
    'No mapping for service endpoint: {"isYvu":false,"method":"post","name":"GET_ATTACHMENT","params":{}}',
  );
});
