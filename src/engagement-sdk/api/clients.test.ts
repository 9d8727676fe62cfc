/*
 * Checks the clients built from a table and the two generic ones against a mocked fetch, down to
 * the exact address, headers and body. A small table of one read and one write stands for the real
 * ones. The mock gives a fixed answer, so the tests cover both what is sent and how an answer's
 * status and body turn into a result or a failure.
 */
import { EngagementLogger } from "../utils/EngagementLogger";
import { recordOf } from "../utils/readers";
import { type ClientConfiguration, createClient } from "./createClient";
import type { EngagementFetch } from "./EngagementFetch";
import { GenericContentApi } from "./GenericContentApi";
import { GenericGraphqlApi } from "./GenericGraphqlApi";
import { json, jsonIfAny } from "./send";

/**
 * The query names run "b", "a" on purpose: an address that sorted them, or followed the order of
 * the given parameters, would fail the tests below.
 */
const table = {
  read: {
    method: "GET",
    path: "/items/{id}",
    query: ["b", "a"],
    headers: { from: "referer" },
    read: json(recordOf({})),
  },
  write: { method: "PUT", path: "/items", query: ["q"], required: ["q"], body: "json", read: jsonIfAny },
} as const;

/**
 * A `null` body is needed for status 204, because the `Response` constructor refuses a body with
 * that status.
 */
function start(body: string | null = "{}", status = 200, configuration?: Partial<ClientConfiguration>) {
  const fetch = jest.fn<ReturnType<EngagementFetch>, Parameters<EngagementFetch>>(
    async () => new Response(body, { status }),
  );
  const connection = { basePath: "https://host/base", fetch };
  return { api: createClient(table, { ...connection, ...configuration }), connection, fetch };
}

// An `undefined` parameter is left out, `null` gives "a=", and a list repeats its name. In the
// last case the caller's b of 9 replaces 2 but keeps its first place, since spreading over an
// existing key does not move it; the new c goes to the end.
test.each([
  [{ id: "a/b c$&" }, undefined, "/items/a%2Fb%20c%24%26"],
  [{ id: 1, a: true, b: "x&y" }, undefined, "/items/1?b=x%26y&a=true"],
  [{ id: 1, a: null, b: [0, 2] }, undefined, "/items/1?b=0&b=2&a="],
  [{ id: 1, a: 1, b: 2 }, { query: { c: 3, b: 9 } }, "/items/1?b=9&a=1&c=3"],
])("the address for %j with options %j", async (params, options, path) => {
  const { api, fetch } = start();
  await api.read(params, options);
  // The strict comparison also fails on keys holding `undefined`, so a GET must have no `body` key
  // at all.
  expect(fetch.mock.calls).toStrictEqual([[`https://host/base${path}`, { method: "GET", headers: {} }]]);
});

// The write also shows that 0 counts as a given parameter, that a missing `body` is sent as "{}",
// and that the caller's "Content-Type" wins over the one from the table.
test("headers: the key, given parameters, and the caller's over the client's", async () => {
  const { api, fetch } = start("{}", 200, { apiKey: (name) => `key for ${name}` });
  await api.read({ id: 1, from: "home" });
  await api.write({ q: 0 }, { headers: { "Content-Type": "text/plain" } });
  expect(fetch.mock.calls.map(([, request]) => request)).toEqual([
    { method: "GET", headers: { SMUNIVERSALID: "key for SMUNIVERSALID", referer: "home" } },
    { method: "PUT", headers: { SMUNIVERSALID: "key for SMUNIVERSALID", "Content-Type": "text/plain" }, body: "{}" },
  ]);
});

// The calls are wrapped in functions and not awaited because `RequiredError` is thrown before a
// promise exists.
test("a missing parameter is named, and nothing is sent", () => {
  const { api, fetch } = start();
  expect(() => api.read({ id: undefined })).toThrow("Required parameter id was null or undefined when calling read.");
  expect(() => api.write({ q: null })).toThrow(expect.objectContaining({ field: "q", name: "RequiredError" }));
  expect(fetch).not.toHaveBeenCalled();
});

// A bad status rejects with the response itself, hence the match on `status`. The 204 passes the
// status check but has no JSON to parse, and "null" parses but holds no record.
test.each([
  ["{}", 404, { status: 404 }],
  [null, 204, { name: "SyntaxError" }],
  ["<html>", 200, { name: "SyntaxError" }],
  ["null", 200, { name: "MalformedAnswerError" }],
])("a read answered %j with status %d fails", async (body, status, failure) => {
  await expect(start(body, status).api.read({ id: 1 })).rejects.toMatchObject(failure);
});

test("a write succeeds without an answer's body, but not with a web page in its place", async () => {
  await expect(start(null, 204).api.write({ q: 1 })).resolves.toBeUndefined();
  await expect(start("<html>Log in</html>").api.write({ q: 1 })).rejects.toHaveProperty("name", "SyntaxError");
});

// With an empty path the address is the base path plus the query, without a slash between them. In
// the second call the path's own v=1 comes before the caller's op.
test("GraphQL goes to the base path itself when it has no path, and content asks for its language", async () => {
  const { connection, fetch } = start();
  const logger = Object.assign(new EngagementLogger(), { debug() {} });
  const graphql = new GenericGraphqlApi(connection, logger);
  await graphql.query({ query: "{ a }" }, recordOf({}), "", "m", { query: { op: "a" } });
  await graphql.query({ query: "{ a }" }, recordOf({}), "/{mbrUid}/q?v=1", "m/1", { query: { op: "a" } });
  await new GenericContentApi(connection, "ES", logger).getContent("KEY_V1", recordOf({}));
  expect(fetch.mock.calls).toEqual([
    ["https://host/base?op=a", { method: "POST", headers: {}, body: '{"query":"{ a }"}' }],
    ["https://host/base/m%2F1/q?v=1&op=a", expect.anything()],
    ["https://host/base/KEY_V1", { method: "GET", headers: { "Accept-Language": "ES" } }],
  ]);
});
