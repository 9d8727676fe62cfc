/*
 * Checks the registry of pictures and the drawings in it: overrides, the fallback for unknown
 * keys, the keys that the texts use, and that drawings accept a size and keep their gradient ids
 * apart.
 */
import { render, screen } from "@testing-library/react-native";
import { defaultContent } from "../content";
import { createImages, defaultImages, getPngByKey } from ".";

const drawn = () => JSON.stringify(screen.toJSON());

test("a host's picture replaces the one of its key whole, and may bring a new key", () => {
  const [backArrow, cake] = [{ uri: "https://example.org/back.png" }, { uri: "https://example.org/cake.png" }];
  const images = createImages({ png: { backArrow, cake } });
  expect(images).toEqual({ png: { ...defaultImages.png, backArrow, cake }, svg: defaultImages.svg });
  // The defaults are shared by the whole module, so an override must not have been written into
  // them.
  expect(defaultImages.png.backArrow).not.toEqual(backArrow);
  expect(getPngByKey(images, "cake")).toBe(cake);
});

// `constructor` is in the list because the `in` operator would find it on the prototype, while
// `getPngByKey` accepts own keys only.
test.each(["cake", "", "constructor"])("a tile that names the unknown picture %j still gets one", (key) => {
  expect(getPngByKey(defaultImages, key)).toBe(defaultImages.png.achieve);
});

test("every picture that the texts name exists", () => {
  const named = [...JSON.stringify(defaultContent).matchAll(/"imageKey\w*":"(\w*)"/g)].map(([, key]) => key);
  // Without a match the next check would pass on an empty list and prove nothing.
  expect(named).not.toHaveLength(0);
  expect(named.filter((key) => !(key in defaultImages.png))).toEqual([]);
});

test.each(Object.entries(defaultImages.svg))("%s takes the caller's size", (_, Drawing) => {
  render(<Drawing height={71} width={73} />);
  expect(screen.root.props).toMatchObject({ bbHeight: 71, bbWidth: 73 });
});

test("two copies of a drawing share no gradient", () => {
  const { Calories } = defaultImages.svg;
  render(
    <>
      <Calories />
      <Calories />
    </>,
  );
  const ids = drawn().match(/"name":"[^"]+"/g) ?? [];
  expect(ids).not.toHaveLength(0);
  expect(new Set(ids).size).toBe(ids.length);
});
