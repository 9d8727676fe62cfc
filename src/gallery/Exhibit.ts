import type { ReactNode } from "react";

/** One page of the gallery: examples by title. */
export type Exhibits = Record<string, () => ReactNode>;
