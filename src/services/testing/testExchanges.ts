import type { ServiceEndpoint } from "../../network/endpoints";
import { startServices } from "./startServices";

/** One request of a screen: what leaves the device for it, and what the screen gets of the answer. */
interface Exchange {
  execute: ServiceEndpoint;
  payload?: unknown;
  /** Tells it from others of the same request. */
  when?: string;
  /** Method and path; without it nothing may leave. */
  sends?: string;
  /** The record in the body; without it there is no body. */
  body?: unknown;
  answer?: unknown;
  gives?: unknown;
}

/** A test for each row. Absent and unset fields count as equal. */
export function testExchanges(exchanges: Exchange[], options?: Parameters<typeof startServices>[0]) {
  const named = exchanges.map((exchange) => [`${exchange.execute.name} ${exchange.when ?? ""}`, exchange] as const);
  test.each(named)("%s", async (_name, { answer = {}, body, execute, gives, payload, sends }) => {
    const services = startServices(options);
    services.answer(answer);
    await expect(services.execute(execute, payload)).resolves.toEqual(gives);
    const sent = services.sent.map(({ record, request }) => ({ record, request }));
    expect(sent).toEqual(sends ? [{ record: body, request: sends }] : []);
  });
}
