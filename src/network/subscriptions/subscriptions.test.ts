/*
 * Drives the executor's repeated requests and the subscription handler with fake timers and a
 * router that hands out prepared answers. The clock is moved by `advanceTimersByTimeAsync`, which
 * also lets promises settle between timers, so the results are in when the expectations run.
 */
import { LoadingIndicatorHandler } from "../../app/shared/handlers/LoadingIndicatorHandler";
import { Logger, LogLevel } from "../../app/shared/Logger";
import { GET_CHAT_HOURS, KEEP_ALIVE } from "../endpoints";
import { ServiceExecutor } from "../ServiceExecutor";
import { ServiceSubscriptionHandler } from "./ServiceSubscriptionHandler";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function create(...answers: unknown[]) {
  // Each call takes the next answer. An `Error` becomes a rejection, and when the answers are used
  // up the result is undefined.
  const route = jest.fn(async () => {
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const executor = new ServiceExecutor("SIT1", jest.fn(), new Logger(false, LogLevel.WARN), { route });
  return { executor, route };
}

test("a repeated request hands over each new result once, and a failure as its code", async () => {
  const failure = Object.assign(new Error(), { code: "chat.1", errorCode: "2" });
  // Runs at 0, 1000, 2000, 3000 and 4000 ms use up five answers. The second equals the first and
  // isn't handed over, nor is the fourth, which equals the last good result although a failure
  // came between. The sixth must not show up after `close`.
  const { executor } = create({ open: true }, { open: true }, failure, { open: true }, { open: false }, { open: true });
  const results: unknown[] = [];
  const stream = executor.subscribe(GET_CHAT_HOURS, { interval: 1000 });
  stream.subscribe((result) => results.push(result));
  await jest.advanceTimersByTimeAsync(4500);
  stream.close();
  await jest.advanceTimersByTimeAsync(4500);
  // The failure carries both `code` and `errorCode`; the listener gets the value of `code`.
  expect(results).toEqual([null, { open: true }, { errorCode: "chat.1" }, { open: false }]);
  expect(executor.subjectMap.size).toBe(0);
});

test("a repeated request goes on through a new router", async () => {
  const { executor } = create("old", "old again");
  const stream = executor.subscribe(GET_CHAT_HOURS, { interval: 1000 });
  await jest.advanceTimersByTimeAsync(500);
  // The first run has taken "old" by now. The one at 1000 ms must ask the new router, so "old
  // again" stays unused.
  executor.updateRouter({ route: async () => "new" });
  await jest.advanceTimersByTimeAsync(1000);
  expect(stream.value).toBe("new");
  stream.close();
});

test("the busy overlay covers the first run alone, also when the subscription ends before it", async () => {
  const overlay = { show: jest.fn(), hide: jest.fn() };
  LoadingIndicatorHandler.register(overlay);
  const { executor } = create(1, 2, 3);
  const options = { interval: 1000, showLoadingIndicatorFirstCall: true };
  const stream = executor.subscribe(GET_CHAT_HOURS, options);
  await jest.advanceTimersByTimeAsync(2500);
  stream.close();
  executor.subscribe(KEEP_ALIVE, options).close();
  // The first stream runs three times yet shows the overlay once. The second is closed as soon as
  // it is opened and must still hide what it showed, which makes two of each.
  expect([overlay.show, overlay.hide].map((step) => step.mock.calls.length)).toEqual([2, 2]);
});

test("one subscription for each request, which can be run out of turn", async () => {
  const { executor, route } = create("first", "second");
  const handler = new ServiceSubscriptionHandler(executor);
  const callback = jest.fn();
  const subscription = { endpoint: GET_CHAT_HOURS, params: { payload: "x" }, callback };
  expect(handler.invokeSubscription(GET_CHAT_HOURS)).toBe(false);
  expect([handler.createSubscription(subscription), handler.createSubscription(subscription)]).toEqual([true, false]);
  // Lets the first run settle, so that its result comes before the one out of turn.
  await jest.advanceTimersByTimeAsync(1);
  expect(handler.invokeSubscription(GET_CHAT_HOURS)).toBe(true);
  await jest.advanceTimersByTimeAsync(1);
  expect(callback.mock.calls).toEqual([["first"], ["second"]]);
  expect(route).toHaveBeenLastCalledWith(
    GET_CHAT_HOURS,
    expect.objectContaining({ payload: "x", showLoadingIndicator: false }),
    "SIT1",
    expect.anything(),
  );
  expect([handler.deleteSubscription(GET_CHAT_HOURS), handler.deleteSubscription(GET_CHAT_HOURS)]).toEqual([
    true,
    false,
  ]);
});
