import type { Overrides } from "./sheet";

/** The prop that every widget has, by the factory of its slice. */
export interface Themed<Factory extends (...args: never[]) => unknown> {
  styleOverrides?: Overrides<ReturnType<Factory>>;
}
