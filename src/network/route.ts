import type { RouterServices } from "../services/ServiceFactories";
import type { ServiceEndpoint } from "./endpoints";

export type Route<Payload = unknown, Answer = unknown> = (
  to: RouterServices,
  payload: Payload,
  headers?: Record<string, string>,
) => Promise<Answer>;

/** Checks an operation against its request: it takes the payload, and gives the answer unless that is `void`. */
export const route = <Payload, Answer>(
  request: ServiceEndpoint<Payload, Answer>,
  operation: NoInfer<Route<Payload, void extends Answer ? unknown : Answer>>,
) => [request, operation as Route] as const;
