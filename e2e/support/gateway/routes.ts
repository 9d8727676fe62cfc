import * as catalogue from "../../../src/network/endpoints";

export interface Call {
  body: string;
  method: string;
  /** With the query, without the leading slash. */
  path: string;
}

export type RequestName = {
  [Name in keyof typeof catalogue]: (typeof catalogue)[Name] extends catalogue.ServiceEndpoint ? Name : never;
}[keyof typeof catalogue];

/** The requests of the catalogue that have a path, each with a pattern that reads the path's parameters. */
const routes = Object.entries(catalogue).flatMap(([name, request]) => {
  if (!(request instanceof catalogue.ServiceEndpoint)) return [];
  const template = request.endpoint(catalogue.defaultEndpointPaths);
  if (!template) return [];
  const keys = [...template.matchAll(/{(\w+)}/g)].map(([, key]) => key);
  const pattern = new RegExp(`^${template.replace(/[.?]/g, "\\$&").replace(/{\w+}/g, "([^/&?]*)")}$`);
  return [{ keys, method: request.method.toUpperCase(), name: name as RequestName, pattern }];
});

/** The catalogue's request for a call. Those of the health dashboard and the status page are not in it. */
export function findRequest({ method, path }: Call) {
  const route = routes.find((each) => each.method === method && each.pattern.test(path));
  if (!route) return undefined;
  const [, ...values] = route.pattern.exec(path) ?? [];
  return { name: route.name, params: new Map(route.keys.map((key, at) => [key, decodeURIComponent(values[at])])) };
}

/** What a test calls a request: "GET_ORDERS", "APP_INIT ES", or else its method and the end of its path, "GET summary". */
export function nameOf(call: Call): string {
  const request = findRequest(call);
  if (!request) return `${call.method} ${call.path.split("?")[0].split("/").pop()}`;
  return [request.name, request.params.get("language")].filter(Boolean).join(" ");
}
