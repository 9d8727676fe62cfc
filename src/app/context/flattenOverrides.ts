import { isRecord } from "../shared/merge";

type Overrides = Record<string, unknown>;

/**
 * Turns nested style overrides into one flat map. An override may hold, under the name of another component, how that
 * one looks inside it: it is filed under both names joined by a point.
 */
export function flattenOverrides(overrides: Overrides): Record<string, Overrides> {
  const flat: Record<string, Overrides> = {};
  const walk = (override: Overrides, path: string) => {
    const own: Overrides = {};
    for (const [key, value] of Object.entries(override)) {
      if (key in overrides && isRecord(value)) walk(value, `${path}.${key}`);
      else own[key] = value;
    }
    if (Object.keys(own).length > 0) flat[path] = own;
  };
  for (const [name, override] of Object.entries(overrides)) walk(override as Overrides, name);
  return flat;
}
