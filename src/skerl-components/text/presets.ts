/**
 * The names of the text presets, from which the `Preset` type and its runtime check both follow.
 */
export const presetsList = [
  "text",
  "h1",
  "h2",
  "h3",
  "h4",
  "h5",
  "h6",
  "body",
  "bodySmall",
  "caption",
  "dataHuge",
  "dataLarge",
  "dataNormal",
] as const;

export type Preset = (typeof presetsList)[number];

export const isPreset = (name: string): name is Preset => (presetsList as readonly string[]).includes(name);
