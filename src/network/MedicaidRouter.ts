import type { Logger } from "../app/shared/Logger";
import type { RouterServices } from "../services/ServiceFactories";
import type { ServiceEndpoint } from "./endpoints";
import { routes } from "./routes";
import type { CallOptions, Router } from "./ServiceExecutor";

/** Hands each request to the one service operation that answers it. */
export class MedicaidRouter implements Router {
  constructor(private readonly services: RouterServices) {}

  /** Calls the service in the same step. A request that no service answers gives an empty text and sends nothing. */
  async route(endpoint: ServiceEndpoint, params: CallOptions, _environment: string, logger: Logger): Promise<unknown> {
    const route = routes.get(endpoint);
    if (route) return route(this.services, params.payload, params.headers);
    const { isYvu, method, name } = endpoint;
    const request = { isYvu, method, name, ...(endpoint.getParams() && { params: {} }) };
    logger.warn(`No mapping for service endpoint: ${JSON.stringify(request)}`);
    return "";
  }
}
