import { getRandomValues } from "./getRandomValues";

/** A random UUID (version 4). */
export function uuid(): string {
  const bytes = getRandomValues(new Uint8Array(16));
  bytes[6] = (bytes[6] & 0x0f) | 0x40; // version 4
  bytes[8] = (bytes[8] & 0x3f) | 0x80; // variant 1
  const hex = Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
  return [hex.slice(0, 8), hex.slice(8, 12), hex.slice(12, 16), hex.slice(16, 20), hex.slice(20)].join("-");
}

/** A random whole number from 0 up to, but not including, `end` (at most 2^32). */
export const randomInteger = (end: number): number =>
  Math.floor((getRandomValues(new Uint32Array(1))[0] / 2 ** 32) * end);
