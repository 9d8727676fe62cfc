import { DOUBLE_TAP_TIME } from "./ignoreSecondTap";

/**
 * For buttons whose second press undoes the first, or hits what has moved up. The returned function runs what a press
 * does, but not for the second half of a double tap. Buttons that share it count as one.
 */
export function createTapGuard() {
  let last = Number.NEGATIVE_INFINITY;
  return async (action: () => Promise<void>) => {
    if (performance.now() - last < DOUBLE_TAP_TIME) return;
    last = performance.now();
    await action();
    last = performance.now(); // a slow phone takes its time to redraw
  };
}
