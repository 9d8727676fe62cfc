/*
 * Checks the ratio read from PNG and JPEG bytes, and the card's shape as the fallback.
 */
import { front } from "../../../mocks/answers/fixtures/idCards";
import { CARD_ASPECT_RATIO, readAspectRatio } from "./readAspectRatio";

const base64 = (hex: string) => Buffer.from(hex.replaceAll(" ", ""), "hex").toString("base64");

// The JPEG holds 012c (300) for height before 0258 (600) for width; the ffc00000 inside its first
// segment must be skipped.
test.each([
  ["a PNG file", front, 2025 / 1275],
  ["a PNG file in lines", front.replace(/.{64}/g, "$&\r\n"), 2025 / 1275],
  ["a JPEG file of 600 by 300", base64("ffd8 ffe1 0006 ffc00000 ffc2 0011 08 012c 0258 030000"), 2],
  ["a JPEG file that is cut off", base64("ffd8 ffe1 4000 0000"), CARD_ASPECT_RATIO],
  ["no picture", "not ¡ base64", CARD_ASPECT_RATIO],
])("the shape of %s", (_name, picture, ratio) => {
  expect(readAspectRatio(`data:image/png;base64,${picture}`)).toBe(ratio);
});
