/*
 * Checks how card details are read from recognised text and that a scan leaves no photo behind.
 * The tables call `readCard` directly; the last test runs whole scans against mocked camera, files
 * and text recognition, where each outcome is set just before the scan that uses it.
 */
import { launchCameraAsync } from "expo-image-picker";
import { extractTextFromImage } from "expo-text-extractor";
import { readCard } from "./readCard";
import type { CardScanner } from "./types";

/**
 * Jest lifts the `jest.mock` calls above this line and lets their factories use outer variables
 * only if the name starts with `mock`.
 */
const mockDelete = jest.fn();
jest.mock("expo-image-picker", () => ({
  launchCameraAsync: jest.fn(),
  requestCameraPermissionsAsync: async () => ({ granted: true }),
}));
jest.mock("expo-file-system", () => ({
  // An ordinary function because the scanner calls it with `new`, which an arrow function would
  // not allow.
  Directory: function Directory(...path: string[]) {
    return { delete: () => mockDelete(path.join("/")), exists: true };
  },
  Paths: { cache: "cache" },
}));
jest.mock("expo-text-extractor", () => ({ extractTextFromImage: jest.fn() }));

const VISA = "4111111111111111";

// In the third row 12/98 is dropped as last century, and 2028/03 sorts after 2024/12. In the
// fourth, 2019 and the next twelve digits also form 4-4-4-4 but sum to 39, so the overlapping
// match after it is taken.
test.each([
  ["BANK\n4111 1111 1111 1111\nVALID THRU 05/29\nM WHITAKER", VISA, "05", "2029"],
  ["4111\n1111\n1111\n1111\nEXP 11 / 2031", VISA, "11", "2031"],
  ["SINCE 12/98 FROM 12/24 THRU 03/28\n4111111111111111", VISA, "03", "2028"],
  ["SINCE 2019\n4111 1111 1111 1111 123", VISA, undefined, undefined],
  ["7997\n3782 822463 10005\n01/30", "378282246310005", "01", "2030"],
])("reads %j", (text, cardNumber, expiryMonth, expiryYear) => {
  expect(readCard(text)).toEqual({ cardNumber, expiryMonth, expiryYear });
});

// The second text differs from `VISA` in its last digit, which makes the sum 31 instead of 30.
test.each(["", "4111 1111 1111 1112", "4111 1111 1111", "Call 1-800-555-0100 05/29"])("finds no card in %j", (text) => {
  expect(readCard(text)).toBeUndefined();
});

test("the photo is deleted however the scan ends, and a failure to delete it doesn't lose the card", async () => {
  // Not imported: the type check for browsers would read it with their types of the packages.
  const cardScanner: CardScanner = require("./index.native").cardScanner;
  const read = jest.mocked(extractTextFromImage);
  const scan = (uri: string) => {
    jest.mocked(launchCameraAsync).mockResolvedValue({ assets: [{ height: 1, uri, width: 1 }], canceled: false });
    return cardScanner.scan();
  };
  read.mockResolvedValueOnce(["BANK", "4111 1111", "1111 1111"]);
  await expect(scan("sharp")).resolves.toMatchObject({ cardNumber: VISA });
  // No lines join to an empty text, in which no card is found.
  read.mockResolvedValueOnce([]);
  await expect(scan("blurred")).rejects.toThrow();
  read.mockRejectedValueOnce(new Error("no model"));
  await expect(scan("failed")).rejects.toThrow();
  // The picker copies the photo before it measures it, which can fail.
  jest.mocked(launchCameraAsync).mockRejectedValueOnce(new Error("no picture"));
  await expect(cardScanner.scan()).rejects.toThrow();
  // One deletion for each of the four scans so far, the three failed ones included.
  expect(mockDelete.mock.calls).toEqual(Array(4).fill(["cache/ImagePicker"]));

  const warn = jest.spyOn(console, "warn").mockImplementation(() => {});
  // An error escaping from the scanner's `finally` block would replace the card it was about to
  // return.
  mockDelete.mockImplementationOnce(() => {
    throw new Error("in use");
  });
  read.mockResolvedValueOnce([VISA]);
  await expect(scan("sharp")).resolves.toMatchObject({ cardNumber: VISA });
  warn.mockRestore();
});
