/*
 * Drives the queue and the delayed promise with fake timers, so the waits are exact to the
 * millisecond.
 */
import { setTimeoutPromise, ThrottledQueue } from "./timing";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a queue delivers one by one; a push makes the next delivery wait", () => {
  const delivered: string[] = [];
  const queue = new ThrottledQueue<string>(1000, (item) => delivered.push(item));
  queue.push(["a", "b"]);
  jest.advanceTimersByTime(1500);
  // "a" went out at 1000; this push at 1500 restarts the wait, so "b" is due at 2500 and not at
  // 2000.
  queue.push("c");
  jest.advanceTimersByTime(999);
  expect(delivered).toEqual(["a"]);
  jest.advanceTimersByTime(1);
  expect(delivered).toEqual(["a", "b"]);
  jest.advanceTimersByTime(10000);
  expect(delivered).toEqual(["a", "b", "c"]);
  expect(jest.getTimerCount()).toBe(0);
});

test("delayed work settles as the work does", async () => {
  const late = setTimeoutPromise(() => Promise.resolve("done"), 100);
  const failing = setTimeoutPromise(() => {
    throw new Error("no");
  }, 100);
  // Attached before the clock moves, so the rejection has a handler when it comes.
  const failure = expect(failing).rejects.toThrow("no");
  await jest.advanceTimersByTimeAsync(100);
  await expect(late).resolves.toBe("done");
  await failure;
});
