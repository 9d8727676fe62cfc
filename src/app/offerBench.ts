import type { MedicaidAppContext } from "./context/MedicaidAppContext";
import { enlargeText } from "./enlargeText";

/** Hands the context to `npm run bench` and to browser tests, and lets those choose the size of all text. */
export function offerBench(context: MedicaidAppContext) {
  const { __textScale = 1 } = globalThis as { __textScale?: number };
  if (__textScale > 1) enlargeText(__textScale);
  Object.assign(globalThis, { __bench: { context } });
}
