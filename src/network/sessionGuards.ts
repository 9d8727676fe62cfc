import { isSessionHost } from "../app/shared/sessionHosts";
import type { Headers, ServiceConfig } from "./ServiceConfig";
import type { SessionHandler } from "./SessionHandler";

/** The plan's own hosts, and the gateways of the settings: a developer's own may do without https. */
export function mayHaveSession(url: string, serviceConfig: ServiceConfig): boolean {
  const { defaultUrl, hotStateBaseUrls } = serviceConfig;
  const gateways = [serviceConfig.baseUrl(), defaultUrl, ...(hotStateBaseUrls?.values() ?? [])];
  return gateways.some((base) => url.startsWith(`${base.split("/", 3).join("/")}/`)) || isSessionHost(url);
}

const openHeaders = ["Content-Type", "x-kwex-language"];

/** What an address that may not have the session sees of a request. */
export const withoutSession = (headers: Headers): Headers =>
  Object.fromEntries(openHeaders.map((name) => [name, headers[name]]));

/** Never settles once the member has signed out: no answer to them may reach the state of the next one. */
export async function whileSessionLasts<T>(session: Pick<SessionHandler, "isOver">, request: Promise<T>): Promise<T> {
  try {
    return await request;
  } finally {
    if (session.isOver) await new Promise(() => {});
  }
}
