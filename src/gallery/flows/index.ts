import type { Flow } from "./Flow";

/** `?flow=<name>` opens one. */
export const flows: Record<string, () => Flow> = {};
