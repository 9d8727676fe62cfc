import { type HttpMethod, ServiceEndpoint } from "./ServiceEndpoint";

/** A request whose path stands under its own name in the path table, unless `key` names another one. */
export function catalogueRequest(
  method: HttpMethod,
  name: string,
  { key = name, isYvu }: { key?: string; isYvu?: boolean } = {},
): ServiceEndpoint {
  return new ServiceEndpoint({
    name,
    method,
    isYvu,
    endpoint: (paths) => (Object.hasOwn(paths, key) ? paths[key] : undefined),
  });
}
