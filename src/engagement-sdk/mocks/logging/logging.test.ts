/*
 * Checks the printed curl command and the logging wrapper around fetch. The command is compared
 * piece by piece and also run through a real shell. For the wrapper, console spies collect the
 * entries, which must hold no credentials, while the caller must get the very response or failure
 * that fetch produced.
 */
import { execFileSync } from "node:child_process";
import { curlCommand } from "./curlCommand";
import { wrapFetchWithLogging } from "./wrapFetchWithLogging";

const URL = "https://host.example.org/a";

/**
 * Each entry is the console level followed by the arguments of the call, in the order of logging.
 */
let entries: unknown[][];
beforeEach(() => {
  entries = [];
  for (const level of ["info", "debug", "warn"] as const) {
    jest.spyOn(console, level).mockImplementation((...entry) => entries.push([level, ...entry]));
  }
});

// "GET" and an empty body add no piece, but "get" does, since the comparison respects case. A body
// with a secret member at any depth is withheld as a whole.
test.each([
  [{ method: "GET", body: "" }, []],
  [{ method: "get" }, ["-X get"]],
  [
    {
      method: "PUT",
      headers: { "Content-Type": "application/json", "zuv-smsession": "s", SMUNIVERSALID: "k" },
      body: '{"a":1}',
    },
    [
      "-X PUT",
      '-H "Content-Type: application/json"',
      '-H "zuv-smsession: ***"',
      '-H "SMUNIVERSALID: ***"',
      '-d "{\\"a\\":1}"',
    ],
  ],
  [{ body: '{"user":"ann","logins":[{"Passcode":"1"}]}' }, ['-d "<withheld: holds credentials>"']],
])("%j is printed with the pieces %j", (request, pieces) => {
  expect(curlCommand(URL, request).split(" \\\n\t")).toEqual(["$ curl -v", ...pieces, `"${URL}"`]);
});

test("a shell hands curl the very texts of the request and runs nothing in them", () => {
  // Holds the four characters that need a backslash between double quotes: the dollar sign, the
  // backtick, the double quote and the backslash itself.
  const text = '$(echo run) `echo run` \\" $HOME';
  // With printf in place of curl, the shell prints each argument on a line of its own, just as
  // curl would have received it.
  const command = curlCommand(URL + text, { headers: { Note: text }, body: text }).replace(
    "$ curl -v",
    "printf '%s\\n'",
  );
  expect(execFileSync("sh", ["-c", command], { encoding: "utf8" })).toBe(
    `-H\nNote: ${text}\n-d\n${text}\n${URL}${text}\n`,
  );
});

test("the caller gets the response unread, and the log no credential of it", async () => {
  // The token in connectUrl sits in an address nested inside another query, which the masking has
  // to follow.
  const body = {
    validicMobileToken: "SECRET",
    devices: [{ name: "Polar", connectUrl: `${URL}?next=${URL}?token=SECRET&x=1` }],
  };
  const response = new Response(JSON.stringify(body), { headers: { "Set-Cookie": "SECRET" } });

  expect(await wrapFetchWithLogging(async () => response)(`${URL}?apiKey=SECRET`)).toBe(response);
  // The body can still be read because the wrapper read a clone.
  expect(await response.json()).toEqual(body);
  expect(entries).toEqual([
    ["info", `$ curl -v \\\n\t"${URL}?apiKey=***"`],
    ["debug", `Response: ${JSON.stringify(body).replaceAll("SECRET", "***")}`, { status: 200 }],
  ]);
});

test("a response without a body stays a success", async () => {
  // Parsing the missing body fails inside the logging, which must not turn into a warning or a
  // rejection.
  const response = new Response(null, { status: 204 });
  expect(await wrapFetchWithLogging(async () => response)(URL)).toBe(response);
  expect(entries.map(([level]) => level)).toEqual(["info", "debug"]);
});

const circular: Record<string, unknown> = {};
// Masking this record recurses until the stack overflows, and the wrapper catches that.
circular.self = circular;

test.each([
  [{ status: 401, headers: { "zuv-smsession": "SECRET" }, bodyString: '{"token":"SECRET"}' }, '"status":401'],
  [new Error(`No route to ${URL}?token=SECRET`), "No route to"],
  [circular, "contains itself"],
])("a failure is logged once, without credentials, and passed on (%#)", async (failure, logged) => {
  await expect(wrapFetchWithLogging(() => Promise.reject(failure))(`${URL}?token=SECRET`)).rejects.toBe(failure);
  // The first entry is the curl command, logged before the request is sent.
  expect(entries.slice(1)).toEqual([
    ["warn", expect.stringContaining(`Request failed to ${URL}?token=***: `), expect.anything()],
  ]);
  expect(entries[1][1]).toContain(logged);
  expect(JSON.stringify(entries)).not.toContain("SECRET");
});
