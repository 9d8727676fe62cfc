/*
 * Checks the small platform modules through the functions that the app calls. The two stores share
 * one test, which leaves its key removed; the map check loads its module afresh for each platform.
 */
import { decodeClaims } from "./jwt";
import { randomInteger, uuid } from "./random";
import { secureStorage } from "./secureStorage";
import { storage } from "./storage";
import { interval, ReplaySubject, take } from "./streams";

test("a UUID has version 4, variant 1 and differs each time", () => {
  const ids = Array.from({ length: 50 }, uuid);
  // Byte 8 is forced into 0x80 to 0xbf, so the fourth group starts with 8, 9, a or b.
  for (const id of ids) expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(new Set(ids).size).toBe(50);
});

test("random integers cover their range and stay in it", () => {
  // 200 draws miss one of the three values with a chance of about 2 in 10^35.
  const values = new Set(Array.from({ length: 200 }, () => randomInteger(3)));
  expect([...values].sort()).toEqual([0, 1, 2]);
});

test.each([
  ["storage", storage, (key: string) => storage.remove([key])],
  ["secureStorage", secureStorage, (key: string) => secureStorage.delete(key)],
])("%s keeps a text until it is removed", async (_, store, remove) => {
  expect(await store.get("key")).toBeNull();
  await store.set("key", "text");
  expect(await store.get("key")).toBe("text");
  await remove("key");
  expect(await store.get("key")).toBeNull();
});

test("reads the claims of a token with letters outside ASCII, and throws for no token", () => {
  const claims = { yvuToken: "ñ" };
  // "ñ" takes two bytes in UTF-8: base64 decoding alone would give two wrong letters.
  const token = `e30.${Buffer.from(JSON.stringify(claims)).toString("base64url")}.x`;
  expect(decodeClaims(token)).toEqual(claims);
  expect(() => decodeClaims("Q")).toThrow();
});

test("a late listener gets the last value, and a stream can be cut short", async () => {
  const subject = new ReplaySubject<number>(1);
  subject.next(1);
  subject.next(2);
  const seen: number[] = [];
  subject.subscribe((value) => seen.push(value));
  // Without `take(2)` the interval would never complete, and the test would wait for it in vain.
  await new Promise<void>((done) => interval(1).pipe(take(2)).subscribe({ complete: done }));
  expect(seen).toEqual([2]);
});

test.each([
  ["android", undefined, false],
  ["android", { hasAndroidMap: true }, true],
  ["ios", undefined, true],
])("%s with the settings %p draws a map: %s", (OS, extra, isAvailable) => {
  // The module reads the settings through its import, so the mock must stand before `require`, in
  // a fresh registry for each case.
  jest.isolateModules(() => {
    jest.doMock("expo-constants", () => ({ __esModule: true, default: { expoConfig: { extra } } }));
    require("react-native").Platform.OS = OS;
    expect(require("./map/isMapAvailable.native").isMapAvailable()).toBe(isAvailable);
  });
});
