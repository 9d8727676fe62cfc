/*
 * Checks how the sample data service wraps answers, fails on gaps, keeps edits and delays slow
 * answers. Most tests start from startSampleData, whose requests and service belong together.
 */
import { GET_ORDER_DETAIL } from "../network/endpoints";
import type { MockData } from "./answers/MockData";
import { MockDataServiceUI } from "./MockDataServiceUI";
import { startSampleData } from "./testing/startSampleData";

// One test installs fake timers; they must not leak into the next.
afterEach(() => jest.useRealTimers());

test("answers come as JSON text, an empty one as an empty record", async () => {
  const { requests, service } = startSampleData();
  expect(await service.callService(requests.KEEP_ALIVE)).toEqual({ bodyString: "true" });
  // LOGOUT has an empty answer, which becomes {} before it is turned into text; for "base64" the
  // object is returned as it is.
  expect(await service.callService(requests.LOGOUT)).toEqual({ bodyString: "{}" });
  expect(await service.callService(requests.LOGOUT, undefined, "base64")).toEqual({});
});

test("a request without a sample answer fails", async () => {
  const { send } = startSampleData();
  await expect(send("GET_ACCOUNTS")).rejects.toThrow("GET_ACCOUNTS");
});

test("an answer sees the path parameters of its own call", async () => {
  class Echo extends MockDataServiceUI {
    protected override async createMockData(): Promise<MockData> {
      return new Map([[GET_ORDER_DETAIL, (_body, _provider, params) => params?.get("memberUid")]]);
    }
  }
  // Both calls have to find the single GET_ORDER_DETAIL key, so they share that endpoint object.
  // callService therefore takes the parameters before its first await; read later, the first
  // answer could see "2" as well.
  const service = new Echo();
  const answers = ["1", "2"].map((memberUid) =>
    service.callService(GET_ORDER_DETAIL.applyParams([["memberUid", memberUid]])),
  );
  expect(await Promise.all(answers)).toEqual([{ bodyString: '"1"' }, { bodyString: '"2"' }]);
});

test("an edit shows in the answers of a later service", async () => {
  const { requests, send, service } = startSampleData();
  await send("ADD_ADDRESS", { city: "Alder Point" });
  // Using the constructor of the first service keeps the second on the same class, and so on the
  // same loaded data.
  const later = new (service.constructor as typeof MockDataServiceUI)();
  const { bodyString } = await later.callService(requests.GET_ADDRESSES);
  expect(JSON.parse(bodyString as string)).toContainEqual({ city: "Alder Point", id: "50" });
});

test.each([
  ["GET_CHAT_HOURS", 1500],
  ["GET_ATTACHMENT", 3000],
  ["SAVE_ATTACHMENT", 2000],
] as const)("%s is answered after %i ms", async (name, pause) => {
  // Has to come before the request, so that its pause runs on the fake clock.
  jest.useFakeTimers();
  const { send } = startSampleData();
  const answered = jest.fn();
  const answer = send(name).then(answered);
  // Stops one millisecond short, at 1499 for GET_CHAT_HOURS, so that an answer given too early
  // fails the test.
  await jest.advanceTimersByTimeAsync(pause - 1);
  expect(answered).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  await answer;
  expect(answered).toHaveBeenCalled();
});
