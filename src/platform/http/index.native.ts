import { Networking } from "react-native";
import { initializeSslPinning, type PinningOptions } from "react-native-ssl-public-key-pinning";
import { readCertificates } from "./certificates";
import { createRequest, type Send } from "./request";
import type { HttpClient } from "./types";

export type * from "./types";

if (process.env.EXPO_PUBLIC_USE_RN_FETCH !== "1") {
  throw new Error("Set EXPO_PUBLIC_USE_RN_FETCH=1: without it requests go round the certificate check");
}

const certificates = readCertificates();
const pins: PinningOptions = {};
/** Ends once `pins` are in force. It stays failed when they are refused: no request may leave without them. */
let pinning = Promise.resolve();

async function pin(host: string, certs: string[]): Promise<void> {
  const publicKeyHashes = certs.flatMap((name) => certificates[name] ?? []);
  if (publicKeyHashes.length === 0) {
    if (__DEV__) return; // a developer's gateway may have no certificate on record
    throw new Error(`No pin is set for any certificate of ${host}`);
  }
  if (String(pins[host]?.publicKeyHashes) !== String(publicKeyHashes)) {
    pinning = initializeSslPinning({ ...pins, [host]: { publicKeyHashes } });
    pins[host] = { publicKeyHashes };
  }
  await pinning;
}

/** Platforms differ in which characters of an address they escape. */
const withoutEscapes = ({ pathname, search }: URL) =>
  (pathname + search).replace(/%([\da-f]{2})/gi, (_escape, code) => String.fromCharCode(Number.parseInt(code, 16)));

/** A phone follows every redirect, and tells only where the last one led. A read may move within its host. */
function wasMisled(url: string, answeredFrom: string, method = "GET"): boolean {
  if (!answeredFrom || answeredFrom === url) return false;
  const [asked, answered] = [new URL(url), new URL(answeredFrom)];
  return asked.origin !== answered.origin || (method !== "GET" && withoutEscapes(asked) !== withoutEscapes(answered));
}

const send: Send = async (url, init, { isConfidential, sslPinning }) => {
  if (sslPinning && url.startsWith("https:")) await pin(new URL(url).hostname, sslPinning.certs);
  if (!isConfidential) return fetch(url, init);
  // This `fetch` would turn the option `cache` into a query parameter. An iPhone heeds the header only with both words.
  const response = await fetch(url, { ...init, headers: { ...init.headers, "Cache-Control": "no-cache, no-store" } });
  if (wasMisled(url, response.url, init.method)) throw new Error("The answer came from another address");
  return response;
};

export const http: HttpClient = {
  request: createRequest(send),
  resetCookies: () => new Promise((done) => Networking.clearCookies(() => done())),
};
