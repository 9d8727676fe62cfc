/*
 * Runs long timers on a fake clock and a scope of their own, so the global timers stay unpatched.
 * `install` collects the work that waits for animations, and a callback runs only once
 * `finishInteractions` is called.
 */
import { installLongTimers } from "./longTimers";

function install() {
  const scope = { setTimeout, clearTimeout };
  // The spy must be in place before `installLongTimers` takes its `start` from the scope, or the
  // short timers of the chain would go unrecorded.
  const start = jest.spyOn(scope, "setTimeout");
  const waiting: (() => void)[] = [];
  installLongTimers(scope, (work) => waiting.push(work));
  return {
    scope,
    platformDelays: () => start.mock.calls.map(([, delay]) => delay),
    finishInteractions: () => {
      for (const work of waiting.splice(0)) work();
    },
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a long timer runs as a chain of timers of at most a minute", () => {
  const { scope, platformDelays, finishInteractions } = install();
  const done = jest.fn();
  scope.setTimeout(done, 150_000, "value");
  jest.advanceTimersByTime(149_000);
  finishInteractions();
  expect(done).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1_000);
  finishInteractions();
  expect(done).toHaveBeenCalledWith("value");
  expect(platformDelays()).toEqual([60_000, 60_000, 30_000]);
});

test("cancelling one long timer leaves the other alone, also after its deadline", () => {
  const { scope, finishInteractions } = install();
  const [cancelled, kept] = [jest.fn(), jest.fn()];
  const first = scope.setTimeout(cancelled, 60_001);
  scope.setTimeout(kept, 60_001);
  // After 60,000 ms only 1 ms is left, which counts as due, so both callbacks are already queued.
  // Cancelling still works because the id is looked up again just before the call.
  jest.advanceTimersByTime(60_001);
  scope.clearTimeout(first);
  finishInteractions();
  expect(cancelled).not.toHaveBeenCalled();
  expect(kept).toHaveBeenCalledTimes(1);
});
