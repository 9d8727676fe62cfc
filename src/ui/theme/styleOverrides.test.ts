/*
 * Checks the merged theme and brand overrides against the components that exist, so that renaming
 * a slot can't silently drop its restyling. `findSlots` loads the modules under `ui` and
 * `features`, constructs the named components and records the keys of their default styles. The
 * test then looks up each override in that map and lists the slots that a known component doesn't
 * have.
 */
import { readdirSync } from "node:fs";
import { join } from "node:path";
import { StyledComponent, type StyleRecord } from "../../app/base/StyledComponent";
import { merge } from "../../app/shared/merge";
import { colorSchema } from "../../brand/theme/colorSchema";
import { styleOverrides as brandStyleOverrides } from "../../brand/theme/styleOverrides";
import { galleryContext } from "../../gallery/galleryContext";
import { Languages } from "../../types";
import type { OverrideTable } from "./OverrideTable";
import { styleOverrides } from "./styleOverrides";

type Component = (new (
  props: object,
  context: object,
) => StyledComponent<object, StyleRecord>) & { defaultProps?: object };

/** A controller without a name has no slots, and may need props to be constructed. */
const setsName = (type: object | null): boolean =>
  !!type && type !== StyledComponent && (/this\.name = /.test(String(type)) || setsName(Object.getPrototypeOf(type)));

/** The style slots of every control and screen, by the name that the overrides know it by. */
function findSlots() {
  const context = galleryContext(Languages.EN);
  // Two components may share a name. Their slots are joined into one set, so an override passes if
  // either of them has the slot.
  const slots = new Map<string, Set<string>>();
  const source = join(__dirname, "../..");
  for (const folder of ["ui", "features"]) {
    for (const file of readdirSync(join(source, folder), { recursive: true, encoding: "utf8" })) {
      // Loading another test from here would register its tests in this run, so tests and testing
      // helpers are left out.
      if (!file.endsWith(".tsx") || /\.test\.|testing/.test(file)) continue;
      for (const exported of Object.values<Component>(require(join(source, folder, file)))) {
        if (!(exported?.prototype instanceof StyledComponent) || !setsName(exported)) continue;
        // `name` and `defaultStyle` are instance fields, so an instance is needed to read them,
        // though nothing is rendered.
        const { defaultStyle, name } = new exported({ ...exported.defaultProps }, context);
        // Just the keys count here, so any plausible screen will do. A component without a default
        // style gets an empty set, and an override for it is reported.
        const style = defaultStyle?.({ colorSchema, hairlineWidth: 1, isTextLarge: false, windowWidth: 390 }) ?? {};
        slots.set(name, new Set([...(slots.get(name) ?? []), ...Object.keys(style)]));
      }
    }
  }
  return slots;
}

test("what the theme overrides is there", () => {
  const table = merge(styleOverrides(colorSchema), brandStyleOverrides(colorSchema)) as OverrideTable;
  const slots = findSlots();
  // A name that `findSlots` didn't meet gives undefined, not false, and isn't reported.
  const lost = Object.entries(table).flatMap(([name, entry]) =>
    Object.keys(entry).flatMap((slot) => (slots.get(name)?.has(slot) === false ? `${name}.${slot}` : [])),
  );
  // If the scan found nothing, every lookup would be undefined and `lost` would be empty, so this
  // line keeps the test from passing on no components.
  expect(slots.get("FormPage")?.size).toBeGreaterThan(0);
  expect(lost).toEqual([]);
}, 180_000); // it loads every screen
