import {
  APP_INIT,
  defaultEndpointPaths,
  type EndpointParams,
  GET_APP_STATUS,
  GET_ATTACHMENT,
  GET_PLACES,
  GET_STATIC_CONTENT,
  KEEP_ALIVE,
  UPDATE_MEDICAID_SPECIALTY_ACCOUNT,
  UPDATE_ZUV_SMS_PREF,
} from ".";
import * as medicaidRequests from "./medicaidRequests";
import * as requests from "./requests";
import { ServiceEndpoint } from "./ServiceEndpoint";

const fill = (template: string, params: EndpointParams) =>
  new ServiceEndpoint({ name: "X", method: "get", endpoint: () => template }).applyParams(params).endpoint({});

test.each<[string, EndpointParams, string]>([
  ["a/{id}", [["id", "x/y z&é{id}"]], "a/x%2Fy%20z%26%C3%A9%7Bid%7D"],
  ["a/{id}?again={id}", [["id", 7]], "a/7?again=7"],
  ["a/{id}", [["id", "$&"]], "a/%24%26"],
  [
    "a/{id}/{other}",
    [
      ["ID", 1],
      ["more", 2],
    ],
    "a/{id}/{other}",
  ],
  [
    "a/{id}",
    [
      ["id", 1],
      ["id", 2],
    ],
    "a/2",
  ],
  ["a/{id}", [], "a/{id}"],
])("fills %s", (template, params, path) => {
  expect(fill(template, params)).toBe(path);
});

test("static content names its placeholders several times", () => {
  const path = GET_STATIC_CONTENT.applyParams([
    ["appId", "A"],
    ["stateId", "GA"],
    ["language", "ES"],
    ["contentId", "faq"],
  ]).endpoint(defaultEndpointPaths);
  expect(path).toBe("public/content/A/GA/ES/faq?extension=null&fallbackFile=A/A/ES/faq&isJson=true");
});

test("parameters replace each other whole and stay on the shared request", () => {
  expect(APP_INIT.applyParams([["appId", "A"]])).toBe(APP_INIT);
  APP_INIT.applyParams([["language", "EN"]]);
  expect(APP_INIT.endpoint(defaultEndpointPaths)).toBe("public/content/{appId}_EN_pre_{version}");
  expect([...(APP_INIT.getParams() ?? [])]).toEqual([["language", "EN"]]);
});

test("a path that the table lacks", () => {
  expect(KEEP_ALIVE.endpoint(defaultEndpointPaths)).toBeUndefined();
  expect(KEEP_ALIVE.endpoint({ KEEP_ALIVE: "secure/ping" })).toBe("secure/ping");
  expect(() => GET_PLACES.applyParams([["searchInput", "a"]]).endpoint({})).toThrow("GET_PLACES");
});

test("the catalogue", () => {
  const all = [...Object.entries(requests), ...Object.entries(medicaidRequests)];
  expect(all).toHaveLength(169);
  expect(all.filter(([name, request]) => request.name !== name)).toEqual([]);
  expect(all.filter(([, request]) => request.isYvu)).toHaveLength(13);
  expect(all.filter(([, request]) => request.endpoint(defaultEndpointPaths) === undefined)).toHaveLength(98);
  expect(GET_ATTACHMENT).toMatchObject({ method: "get" });
  expect(GET_APP_STATUS.endpoint(defaultEndpointPaths)).toMatch(/^https:\/\/.+\/v1\/pages$/);
  expect(UPDATE_MEDICAID_SPECIALTY_ACCOUNT.endpoint(defaultEndpointPaths)).toContain("type=specialty");
  expect(UPDATE_ZUV_SMS_PREF.endpoint({ UPDATE_ZUV_SMS_NUMBER: "sms" })).toBe("sms");
});
