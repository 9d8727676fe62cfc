import type { Router } from "../../network/ServiceExecutor";
import { startRoutes } from "../../network/startRoutes";
import type { RouterServices, ServiceInputs } from "../../services/ServiceFactories";
import { buildOnRead, startFactories } from "../../services/startFactories";
import type { LaterCode } from "./LaterCode";

const NO_CONNECTION = { errorCode: "1" };

/** A browser's first router. It answers what the login page asks on opening; any other request waits for the services. */
export class EarlyRouter implements Router {
  private readonly services: RouterServices;
  private router?: Router;

  constructor(
    private readonly inputs: ServiceInputs,
    private readonly fetchLaterCode: () => Promise<LaterCode>,
  ) {
    this.services = buildOnRead(startFactories, inputs);
  }

  async route(...request: Parameters<Router["route"]>) {
    const [endpoint, { headers, payload }] = request;
    const route = startRoutes.get(endpoint);
    if (route) return route(this.services, payload, headers);
    if (!this.router) {
      const { createRouter } = await this.fetchLaterCode().catch(() => Promise.reject(NO_CONNECTION));
      this.router ??= createRouter(this.inputs); // requests that waited together share their services
    }
    return this.router.route(...request);
  }
}
