import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { readCertificates } from "./certificates";
import { http } from "./index";
import { createRequest } from "./request";

let server: Server;
let base: string;

beforeAll(async () => {
  server = createServer((request, response) => {
    if (request.url === "/silent") return;
    const status = Number(request.url?.slice(1)) || 200;
    response.writeHead(status, [
      ["Set-Cookie", "a=1"],
      ["Set-Cookie", "b=2"],
    ] as never);
    if (request.url === "/bytes") return response.end(Buffer.alloc(20000, 0xfe));
    let body = "";
    request.on("data", (part) => (body += part));
    request.on("end", () => response.end(JSON.stringify({ method: request.method, headers: request.headers, body })));
  });
  await new Promise<void>((ready) => server.listen(0, "127.0.0.1", ready));
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

test("sends method, body and the caller's own cookie, and leaves out headers without a value", async () => {
  const headers = { Cookie: "SMSESSION=x", SMUSER: "o’hara", "x-empty": undefined, "zuv-token": "Q" };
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
    const failure = { status: 401, bodyString: expect.stringContaining("method") };
    await expect(http.request(`${base}/401`, { responseType })).rejects.toMatchObject(failure);
  },
);

test("rejects without an answer when none comes in time or nobody listens", async () => {
  const late = http.request(`${base}/silent`, { timeoutInterval: 50 });
  await expect(late).rejects.not.toHaveProperty("bodyString");
  await expect(http.request("http://127.0.0.1:1/")).rejects.not.toHaveProperty("bodyString");
});

test("asks for the pins of an https host before anything is sent, and sends nothing when that fails", async () => {
  const pin = jest.fn().mockRejectedValue(new Error("no pin"));
  const request = createRequest(pin);
  await expect(request("https://gateway.example/a", { sslPinning: { certs: ["one"] } })).rejects.toThrow("no pin");
  expect(pin).toHaveBeenCalledWith("gateway.example", ["one"]);
});

test("a phone sends nothing before its pins are in force, nor after they were refused", async () => {
  process.env.EXPO_PUBLIC_CERTIFICATES = "gateway=AbC=";
  const initializeSslPinning = jest.fn().mockRejectedValue(new Error("not a pin"));
  jest.doMock("react-native-ssl-public-key-pinning", () => ({ initializeSslPinning }));
  const phone: typeof http = require("./index.native").http;
  const fetch = jest.spyOn(globalThis, "fetch");
  const ask = () => phone.request("https://gateway.example/", { sslPinning: { certs: ["gateway"] } });
  await Promise.all([ask(), ask()].map((request) => expect(request).rejects.toThrow("not a pin")));
  await expect(ask()).rejects.toThrow("not a pin");
  expect(initializeSslPinning).toHaveBeenCalledWith({ "gateway.example": { publicKeyHashes: ["AbC="] } });
  expect(fetch).not.toHaveBeenCalled();
});

test("reads the certificate setting", () => {
  expect(readCertificates("gateway=AbC+/=, portal 2026=xyz=")).toEqual({ gateway: "AbC+/=", "portal 2026": "xyz=" });
  expect(readCertificates("")).toEqual({});
});
