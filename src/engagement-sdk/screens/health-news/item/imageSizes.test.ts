/*
 * Checks the two size helpers against a stubbed Image, so that no real picture is needed.
 */
import { Image } from "react-native";
import { getImageAspectRatio, getMaxHeight } from "./imageSizes";

afterEach(() => jest.restoreAllMocks());

test("a packaged picture keeps its shape on a phone and in a browser", () => {
  jest.spyOn(Image, "resolveAssetSource").mockReturnValue({ height: 50, scale: 2, uri: "a", width: 200 });
  // At width 100 the packaged 200 by 50 picture gives 100 * 50 / 200 = 25, the 200 by 300 record
  // gives 150, and the empty record falls back to the width.
  expect([7, { height: 300, width: 200 }, {}].map((source) => getMaxHeight(source, 100))).toEqual([25, 150, 100]);
});

test("a picture on the web has a ratio only when it has a size", async () => {
  const sizes = { empty: [0, 0], wide: [90, 30] };
  const getSize = (uri: keyof typeof sizes, onSize: (...size: number[]) => void) => onSize(...sizes[uri]);
  jest.spyOn(Image, "getSize").mockImplementation(getSize as never);
  await expect(getImageAspectRatio({ uri: "wide" })).resolves.toBe(3);
  await expect(getImageAspectRatio({ uri: "empty" })).rejects.toThrow();
});
