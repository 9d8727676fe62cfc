/*
 * Checks which notices of the status page reach the app, in what order, and what happens when one
 * of the two lists can't be read. Answers are queued in the order of the configured endpoints:
 * incidents, then maintenance.
 */
import { GET_APP_STATUS } from "../../network/endpoints";
import { Provider } from "../../types";
import { Failure, startServices } from "../testing/startServices";
import { statusIoServiceConfig } from "./statusIoServiceConfig";

// The service reads the id from the shared config object at each call, so setting it here is
// enough.
beforeEach(() => {
  statusIoServiceConfig.appEnvId = "app";
});

/**
 * The second update is there to show that only the first one becomes the body.
 */
const incident = (name: string, ...ids: string[]) => ({
  components: ids.map((id) => ({ id })),
  incident_updates: [{ body: `<p>${name}</p>` }, { body: "older" }],
  name,
});

// "other" names the app second and "none" has no components, so both are left out.
test("notices of this app: incidents first, then maintenance", async () => {
  const { answer, execute, sent } = startServices();
  answer(
    {
      incidents: [incident("one", "app", "x"), incident("other", "x", "app"), incident("none"), incident("two", "app")],
    },
    { incidents: [incident("three", "app"), { components: [{ id: "app" }], name: "no text yet" }] },
  );
  expect(await execute(GET_APP_STATUS)).toEqual([
    { title: "one", body: "<p>one</p>" },
    { title: "two", body: "<p>two</p>" },
    { title: "three", body: "<p>three</p>" },
    { title: "no text yet", body: "" },
  ]);
  expect(sent).toMatchObject([
    { request: "GET https://status.example.com/api/v2/incidents/unresolved.json", headers: {}, timeoutInterval: 15000 },
    { request: "GET https://status.example.com/api/v2/incidents/active_maintenance.json" },
  ]);
});

// Each bad first list counts as empty, and "three" from the second still shows.
test.each([
  ["a failure", new Failure()],
  ["a page in place of JSON", "<html>"],
  ["an empty record", {}],
  ["a record without a list", { incidents: null }],
])("%s of one list leaves the notices of the other", async (_name, first) => {
  const { answer, execute } = startServices();
  answer(first, { incidents: [incident("three", "app")] });
  expect(await execute(GET_APP_STATUS)).toMatchObject([{ title: "three" }]);
});

test("sample data has no notices and needs no network", async () => {
  const { execute, sent } = startServices({ mockModeProvider: new Provider(() => true) });
  expect(await execute(GET_APP_STATUS)).toEqual([]);
  expect(sent).toEqual([]);
});
