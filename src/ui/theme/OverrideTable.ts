import type { ColorSchema } from "./ColorSchema";

/** Partial styles by component name and slot. A property set to null clears what the component's own style sets. */
export type OverrideTable = Record<string, Record<string, Record<string, unknown>>>;

export type StyleOverrides = (colorSchema: ColorSchema) => OverrideTable;
