/*
 * Checks how an address becomes a maps link and how a refused position is handled, with the
 * network, links, alerts and positions replaced by spies. The lookup tests feed a canned body
 * through `geocode` and then read the link that `links.open` received. The platform decides the
 * form of that link, so the web and iPhone cases set it first.
 */
import { Platform } from "react-native";
import { locationAlert } from "../../labels/base/en";
import { alert } from "../../platform/alert";
import { http } from "../../platform/http";
import { links } from "../../platform/links";
import { location } from "../../platform/location";
import { onIPhone } from "../../testing/onIPhone";
import { currentLocation, geocode, getDistanceFromLatLong, openAddress } from "./location";

// This also puts `Platform.OS` back after the web test; otherwise the later tests would take the
// browser's path.
afterEach(() => jest.restoreAllMocks());

/**
 * Unencoded, the "&" would start a new query parameter and the "#" would cut the rest off. The ZIP
 * code shows that only its first five digits are sent.
 */
const address = { streetAddress1: "1 Main & Oak #2", city: "Atlanta", state: "GA", zipCode: "30303-1234" };
const found = { bodyString: '{"results":[{"geometry":{"location":{"lat":33.7,"lng":-84.3}}}]}' };
/**
 * The status stays 200, so a failure in these tests comes from the body alone.
 */
const answer = (body: object) => jest.spyOn(http, "request").mockResolvedValue({ status: 200, headers: {}, ...body });

test("an address is looked up and opened, each value encoded", async () => {
  const request = answer(found);
  const open = jest.spyOn(links, "open").mockResolvedValue();
  await openAddress(address, "k&y");
  const { searchParams } = new URL(request.mock.calls[0][0]);
  expect(Object.fromEntries(searchParams)).toEqual({ address: "1 Main & Oak #2 Atlanta, GA 30303", key: "k&y" });
  expect(open).toHaveBeenCalledWith("geo:33.7,-84.3?q=1%20Main%20%26%20Oak%20%232");
});

test("a browser opens an address before the press is over, or else Safari blocks the window", () => {
  jest.replaceProperty(Platform, "OS", "web");
  const open = jest.spyOn(links, "open").mockResolvedValue();
  // Not awaited on purpose: an `await` before `links.open` inside `openAddress` would make the
  // next line fail.
  openAddress(address, "key");
  expect(open).toHaveBeenCalledWith("https://maps.google.com/?q=1%20Main%20%26%20Oak%20%232%20Atlanta%2C%20GA%2030303");
});

test("an address that nobody knows is an error, and nothing opens", async () => {
  // With no results, reading `geometry` of `results[0]` throws. `geocode` passes that on as a
  // rejection, while `openAddress` hands it to `onError`.
  answer({ bodyString: '{"results":[]}' });
  const open = jest.spyOn(links, "open").mockResolvedValue();
  const onError = jest.fn();
  await openAddress(address, "key", onError);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(open).not.toHaveBeenCalled();
  await expect(geocode(address, "key")).rejects.toThrow();
});

test("one degree of latitude is about 69 miles", () => {
  // One degree is 3958.8 * π / 180, about 69.09 miles.
  expect(getDistanceFromLatLong(33, -84, 34, -84)).toBeCloseTo(69.09, 1);
  expect(getDistanceFromLatLong(33, -84, 33, -84)).toBe(0);
});

describe("on an iPhone", () => {
  onIPhone();

  test("an address opens in its own maps app", async () => {
    answer(found);
    const open = jest.spyOn(links, "open").mockResolvedValue();
    await openAddress({ ...address, streetAddress1: "1 Main" }, "key");
    expect(open).toHaveBeenCalledWith("https://maps.apple.com/?ll=33.7,-84.3&q=1%20Main");
  });

  test.each([
    [true, [["app-settings:"]]],
    [false, []],
  ])("without a position it offers the settings (chosen: %s), and then fails", async (isChosen, opened) => {
    jest.spyOn(location, "getPosition").mockRejectedValue(new Error("refused"));
    jest.spyOn(alert, "ask").mockResolvedValue(isChosen);
    // Opening the settings fails too, which must not keep `onFailure` from being called.
    const open = jest.spyOn(links, "open").mockRejectedValue(new Error("no settings"));
    // The promise resolves through the `onFailure` callback, so the test times out if that is
    // never called.
    await new Promise<void>((failed) => currentLocation(() => {}, failed, locationAlert));
    expect(open.mock.calls).toEqual(opened);
  });
});
