/*
 * Checks that a nested key is moved out only if it also stands at the top level: `Button` is,
 * `Footer` stays within `Card`.
 */
import { flattenOverrides } from "./flattenOverrides";

test("an override inside another component gets a name of both", () => {
  // `List` holds only a `Button`, so it gets no entry itself.
  const overrides = {
    Card: { root: { margin: 8 }, Button: { root: { margin: 4 } }, Footer: { margin: 1 } },
    Button: { root: { margin: 2 } },
    List: { Button: { root: { margin: 3 } } },
  };
  expect(flattenOverrides(overrides)).toEqual({
    Card: { root: { margin: 8 }, Footer: { margin: 1 } },
    "Card.Button": { root: { margin: 4 } },
    Button: { root: { margin: 2 } },
    "List.Button": { root: { margin: 3 } },
  });
});
