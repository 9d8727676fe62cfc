/*
 * Runs each operation of the `operations` table against sample answers, first whole and then
 * damaged in one place at a time. `cases` turns the table into named calls, and each call builds
 * new services, so nothing kept by one run can answer the next. Whole answers must give the listed
 * result; damaged ones may fail, but only with the errors meant for that.
 */
import type { EngagementFetch } from "../api/EngagementFetch";
import { mockFetch } from "../mocks";
import { defaultServices, type Services } from "./defaultServices";
import { type Call, furtherAnswers, operations } from "./testing/operations";
import { testContext } from "./testing/startServices";

jest.mock("../utils/wait", () => ({ wait: async () => {} }));

const cases = Object.entries(operations).flatMap(([service, calls]) =>
  Object.entries<Call>(calls).map(([operation, [args, result]]) => ({
    name: `${service}.${operation}`,
    result,
    async call(fetch: EngagementFetch) {
      const services = defaultServices(testContext(fetch));
      const target: object = services[service as keyof Services];
      // Arguments given as a function are worked out from the same services the operation then
      // runs on. `apply` keeps `this` in place.
      return Reflect.get(target, operation).apply(target, typeof args === "function" ? await args(services) : args);
    },
  })),
);

const sampleFetch: EngagementFetch = async (url, request) => {
  const further = furtherAnswers.find(([pattern]) => pattern.test(`${request?.method} ${url}`));
  return further ? new Response(JSON.stringify(further[1])) : mockFetch(url, request);
};

/** The value with one part of it replaced, for every part and every kind of replacement. Of lists and tables, the start. */
function* broken(value: unknown): Generator<unknown> {
  // An object `{ a: 1 }` gives twelve values: six in place of the whole and six in place of `a`.
  yield* [undefined, null, 7, "text", {}, [null]];
  if (Array.isArray(value)) {
    for (const first of broken(value[0])) yield [first, ...value.slice(1)];
  } else if (typeof value === "object" && value !== null) {
    for (const [key, part] of Object.entries(value).slice(0, 16))
      for (const other of broken(part)) yield { ...value, [key]: other };
  }
}

beforeAll(() => {
  jest.spyOn(console, "info").mockImplementation();
});

test.each(cases)("$name gives its result from the sample answers", async ({ call, result }) => {
  expect({ result: await call(sampleFetch) }).toMatchObject({ result });
});

test.each(cases)("$name crashes on no broken answer", async ({ call }) => {
  const answers = new Map<string, unknown>();
  await call(async (url, request) => {
    answers.set(url, await (await sampleFetch(url, request)).json());
    return new Response(JSON.stringify(answers.get(url)));
  });

  // Holds stack traces, so a crash that many broken answers share is reported once.
  const crashes = new Set<unknown>();
  for (const [brokenUrl, answer] of answers) {
    for (const brokenAnswer of broken(answer)) {
      // A real `Response` for each of these many calls would be slow.
      const fetch: EngagementFetch = async (url) => {
        const body = url === brokenUrl ? brokenAnswer : answers.get(url);
        const response = { json: async () => body, status: 200, text: async () => JSON.stringify(body) ?? "" };
        return { ...response, clone: () => response } as Response;
      };
      // Some operations resolve with an Error and others reject, so both end up in `outcome`.
      // `Object` makes sure that even a rejection with undefined can be looked into.
      const outcome = await call(fetch).catch(Object);
      const error = outcome?.cause ?? outcome;
      if (error instanceof Error && !/^(MalformedAnswer|Required)Error$/.test(error.name)) crashes.add(error.stack);
    }
  }
  expect([...crashes]).toEqual([]);
});
