/*
 * Checks that start-up content is handed to the application's callbacks before the caller's
 * promise resolves, with both written to one `steps` list so that their order shows. The second
 * test covers the paths on which no callback may run.
 */
import { APP_INIT, POST_INIT } from "../../network/endpoints";
import { Failure, startServices } from "../testing/startServices";

test("start-up content goes to the application before the caller has it", async () => {
  const steps: unknown[] = [];
  const { answer, execute, sent } = startServices({
    onAppInit: (...values) => steps.push("app", ...values),
    onPostInit: (...values) => steps.push("post", ...values),
  });
  answer({ labels: { a: "b" } }, {});
  steps.push(await execute(APP_INIT, "ES"));
  // `GAMCD` is cut to its first two letters, hence `GA` in the path below.
  steps.push(await execute(POST_INIT, { language: "EN", stateId: "GAMCD" }));
  const labels = { labels: { a: "b" } };
  expect(steps).toEqual(["app", labels, "ES", labels, "post", {}, "EN", {}]);
  expect(sent.map(({ request }) => request)).toEqual([
    "GET public/content/RODIVA_ES_pre_v1",
    "GET public/content/RODIVA_GA_EN_post_v1",
  ]);
});

test("a failure reaches the caller alone, and no state means no request", async () => {
  const onPostInit = jest.fn();
  const { answer, execute, sent } = startServices({ onPostInit });
  answer(new Failure({ errorCode: "made.up" }));
  await expect(execute(POST_INIT, { stateId: "GA" })).rejects.toEqual({ errorCode: "made.up" });
  // This throws before anything is sent, so the one request counted below is the failed one.
  await expect(execute(POST_INIT, { language: "EN" })).rejects.toBeInstanceOf(TypeError);
  expect([sent.length, onPostInit.mock.calls.length]).toEqual([1, 0]);
});
