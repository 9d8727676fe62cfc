const longest = 60_000;

type TimerArguments = Parameters<typeof setTimeout>;

interface LongTimer {
  platformTimer?: ReturnType<typeof setTimeout>;
}

/**
 * Android keeps no timer of more than a minute reliably, so longer ones run as a chain of short ones. Their handles are
 * texts. The callback waits until running animations have finished.
 */
export function installLongTimers(
  scope: Pick<typeof globalThis, "setTimeout" | "clearTimeout"> = globalThis,
  afterInteractions: (work: () => void) => void = requestIdleCallback,
) {
  const { setTimeout: start, clearTimeout: stop } = scope;
  const pending = new Map<string, LongTimer>();
  let started = 0;

  const startLong = (callback: (...values: unknown[]) => void, delay: number, values: unknown[]) => {
    const id = `_lt_${started++}`;
    const timer: LongTimer = {};
    const deadline = Date.now() + delay;
    pending.set(id, timer);
    const step = () => {
      const left = deadline - Date.now();
      if (left > 1) {
        timer.platformTimer = start(step, Math.min(left, longest));
        return;
      }
      afterInteractions(() => {
        if (pending.delete(id)) callback(...values);
      });
    };
    step();
    return id;
  };

  scope.setTimeout = ((callback: TimerArguments[0], delay: number, ...values: unknown[]) =>
    delay > longest
      ? startLong(callback as (...values: unknown[]) => void, delay, values)
      : start(callback, delay, ...values)) as typeof setTimeout;

  scope.clearTimeout = ((handle: unknown) => {
    if (typeof handle !== "string" || !handle.startsWith("_lt_")) return stop(handle as number);
    stop(pending.get(handle)?.platformTimer);
    pending.delete(handle);
  }) as typeof clearTimeout;
}
