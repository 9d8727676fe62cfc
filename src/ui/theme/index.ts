export type { ColorSchema } from "./ColorSchema";
export { IconNames } from "./IconNames";
export { ImageNames } from "./ImageNames";
