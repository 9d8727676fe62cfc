import { Networking } from "react-native";
import { initializeSslPinning, type PinningOptions } from "react-native-ssl-public-key-pinning";
import { readCertificates } from "./certificates";
import { createRequest } from "./request";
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

export const http: HttpClient = {
  request: createRequest(pin),
  resetCookies: () => new Promise((done) => Networking.clearCookies(() => done())),
};
