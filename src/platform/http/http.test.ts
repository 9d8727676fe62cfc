/*
 * Runs the browser's client, `http`, and the phone's, `phone`, against one local server that
 * mostly echoes what it received, so that a test can read from the answer which method, headers
 * and body were really sent. The path of a request chooses the server's behaviour: a status, a
 * redirect, raw bytes or silence. The phone's module is loaded only after its setting and its
 * pinning library have been replaced. The last tests leave the server alone and check the
 * certificate setting.
 */
import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { readCertificates } from "./certificates";
import { type HttpAnswer, http } from "./index";

let server: Server;
/**
 * Known only once the server listens, so tables of cases, which are built earlier, can't contain
 * it.
 */
let base: string;
/** What the server was asked for. */
let paths: unknown[] = [];

// The phone's module reads this once, while it loads, so it has to be set before the `require`
// below.
process.env.EXPO_PUBLIC_CERTIFICATES = "gateway=AbC=";
const initializeSslPinning = jest.fn().mockRejectedValue(new Error("not a pin"));
// Unlike `jest.mock`, this isn't hoisted, so it can use the constant above; it affects only
// modules that are loaded after it, hence `require` in place of an import.
jest.doMock("react-native-ssl-public-key-pinning", () => ({ initializeSslPinning }));
const phone: typeof http = require("./index.native").http;

beforeAll(async () => {
  server = createServer((request, response) => {
    paths.push(request.url);
    // Leaves the request open for good, so that only the client's own time-out can end it.
    if (request.url === "/silent") return;
    const [, location] = request.url?.split("/moved?to=") ?? [];
    // 307 keeps the method, so a redirected POST arrives as a POST again.
    if (location) return response.writeHead(307, { location }).end();
    // "/401" gives 401, while "/" gives 0 and "/bytes" gives NaN, which both fall back to 200.
    const status = Number(request.url?.slice(1)) || 200;
    response.writeHead(status, [
      ["Set-Cookie", "a=1"],
      ["Set-Cookie", "b=2"],
    ] as never);
    // 20000 bytes take three rounds of the base64 conversion (8192, 8192 and 3616), and 0xfe is
    // never valid in UTF-8, so reading them as text would spoil them.
    if (request.url === "/bytes") return response.end(Buffer.alloc(20000, 0xfe));
    let body = "";
    request.on("data", (part) => (body += part));
    request.on("end", () => response.end(JSON.stringify({ method: request.method, headers: request.headers, body })));
  });
  // Port 0 lets the system pick a free one.
  await new Promise<void>((ready) => server.listen(0, "127.0.0.1", ready));
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  // The silent request never got an answer, and an open connection would hold up `close`.
  server.closeAllConnections();
  server.close();
});

test("sends method, body and the caller's own cookie, and leaves out headers without a value", async () => {
  const headers = { Cookie: "SMSESSION=x", SMUSER: "o’hara", "x-empty": undefined, "zuv-token": "Q" };
  // The curly apostrophe lies outside the characters that a header may hold, so it arrives as "?".
  const answer = await http.request(`${base}/`, { method: "POST", headers, body: "{}" });
  const seen = JSON.parse(answer.bodyString ?? "");
  expect(seen).toMatchObject({ method: "POST", body: "{}", headers: { cookie: "SMSESSION=x", smuser: "o?hara" } });
  expect(seen.headers).not.toHaveProperty("x-empty");
  expect(answer).toMatchObject({ status: 200, headers: { "set-cookie": "a=1, b=2" } });
});

test("gives long content as base64", async () => {
  const { data } = await http.request(`${base}/bytes`, { responseType: "base64" });
  expect(data).toBe(Buffer.alloc(20000, 0xfe).toString("base64"));
});

test.each([undefined, "base64"])(
  "rejects with the text of an error status, for the response type %s",
  async (responseType) => {
    // The server's echo contains the word "method", which shows that the body came as text even
    // where base64 was asked for.
    const failure = { status: 401, bodyString: expect.stringContaining("method") };
    await expect(http.request(`${base}/401`, { responseType })).rejects.toMatchObject(failure);
  },
);

test("rejects without an answer when none comes in time or nobody listens", async () => {
  const late = http.request(`${base}/silent`, { timeoutInterval: 50 });
  await expect(late).rejects.not.toHaveProperty("bodyString");
  await expect(http.request("http://127.0.0.1:1/")).rejects.not.toHaveProperty("bodyString");
});

const seenHeaders = async (answer: Promise<HttpAnswer>) => JSON.parse((await answer).bodyString ?? "").headers;

test("a confidential answer is kept from the cache, in each platform's own way", async () => {
  // The spy still calls the real `fetch`, so the server answers as usual.
  const fetch = jest.spyOn(globalThis, "fetch");
  await http.request(`${base}/`, { isConfidential: true });
  expect(fetch.mock.lastCall?.[1]).toHaveProperty("cache", "no-store");
  const headers = await seenHeaders(phone.request(`${base}/`, { isConfidential: true }));
  expect(headers).toHaveProperty("cache-control", "no-cache, no-store");
  expect(fetch.mock.lastCall?.[1]).not.toHaveProperty("cache");
  fetch.mockRestore();
});

test("a browser follows no redirect of a confidential request", async () => {
  // Earlier tests have left their paths here.
  paths = [];
  await expect(http.request(`${base}/moved?to=/200`, { isConfidential: true })).rejects.not.toHaveProperty("status");
  expect(paths).toEqual(["/moved?to=/200"]);
  // The same redirect without the flag is followed, so the refusal above is due to the flag alone.
  await expect(http.request(`${base}/moved?to=/200`)).resolves.toMatchObject({ status: 200 });
});

test.each([
  ["GET", "/moved?to=/200", true],
  ["GET", "/moved?to=//localhost:PORT/200", false],
  ["POST", "/moved?to=/200", false],
  ["POST", "/{a b}?name=o'hara", true],
])("a phone takes the answer to a confidential %s %s: %s", async (method, path, isTaken) => {
  const answer = phone.request(base + path.replace("PORT", new URL(base).port), { isConfidential: true, method });
  if (isTaken) await expect(answer).resolves.toMatchObject({ status: 200 });
  else await expect(answer).rejects.toThrow("another address");
});

test("only a phone sends the headers that a browser would have to ask for", async () => {
  const headers = { "Content-Type": "image/gif", "Strict-Transport-Security": "preload", "User-Agent": "Phone 1" };
  const send = async (client: typeof http) => Object.values(await seenHeaders(client.request(`${base}/`, { headers })));
  expect(await send(phone)).toEqual(expect.arrayContaining(Object.values(headers)));
  expect((await send(http)).filter((value) => Object.values<unknown>(headers).includes(value))).toEqual([]);
});

test("a phone sends nothing before its pins are in force, nor after they were refused", async () => {
  const fetch = jest.spyOn(globalThis, "fetch");
  const ask = () => phone.request("https://gateway.example/", { sslPinning: { certs: ["gateway"] } });
  // Both requests wait for the same failed promise. The third one below finds its pins already
  // noted, doesn't set them again and fails by that promise too.
  await Promise.all([ask(), ask()].map((request) => expect(request).rejects.toThrow("not a pin")));
  await expect(ask()).rejects.toThrow("not a pin");
  expect(initializeSslPinning).toHaveBeenCalledWith({ "gateway.example": { publicKeyHashes: ["AbC="] } });
  expect(fetch).not.toHaveBeenCalled();
});

// Two names with the same pin don't pass for two pins, whereas an empty setting is accepted.
test.each([
  ["gateway=AbC=", true],
  ["gateway=AbC=,next=AbC=", true],
  ["gateway=AbC=,next=DeF=", false],
  ["", false],
])("a build with the certificates %p is refused: %s", (certificates, isRefused) => {
  jest.replaceProperty(process, "env", { ...process.env, EXPO_PUBLIC_CERTIFICATES: certificates });
  // A fresh module registry makes the configuration run again for each row; a cached one would
  // keep the first row's result.
  const readConfig = () => jest.isolateModules(() => require("../../../app.config"));
  if (isRefused) expect(readConfig).toThrow("Each host needs two");
  else expect(readConfig).not.toThrow();
  jest.restoreAllMocks();
});

test("reads the certificate setting", () => {
  // Only the first "=" divides a pair, so the padding stays in the pin, and a repeated name
  // collects its pins in order.
  expect(readCertificates("gateway=AbC+/=, portal 2026=xyz=, gateway=DeF=")).toEqual({
    gateway: ["AbC+/=", "DeF="],
    "portal 2026": ["xyz="],
  });
  expect(readCertificates("")).toEqual({});
});
