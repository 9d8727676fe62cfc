import { EnvironmentConfig } from "../app/config/EnvironmentConfig";
import { APP_INIT, GET_APP_STATUS, type ServiceEndpoint } from "./endpoints";
import { type Route, route } from "./route";

const { headers, version } = EnvironmentConfig;

/** The requests that are sent before a member has done anything. Their services stand in `startFactories`. */
export const startRoutes: ReadonlyMap<ServiceEndpoint, Route> = new Map<ServiceEndpoint, Route>([
  route(APP_INIT, (to, payload) => to.appDataService.appInit(headers["X-KWEX-Appid"], payload, version)),
  route(GET_APP_STATUS, (to) => to.appStatusIoService.getStatus()),
]);
