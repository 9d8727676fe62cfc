import { type HttpMethod, ServiceEndpoint } from "./ServiceEndpoint";

/**
 * A request whose path stands under its own name in the path table, unless `key` names another one. It has types if the
 * router knows it: `undefined` for no payload, `void` for an answer that tells nothing.
 */
export function catalogueRequest<Payload = unknown, Answer = unknown>(
  method: HttpMethod,
  name: string,
  { key = name, isYvu }: { key?: string; isYvu?: boolean } = {},
): ServiceEndpoint<Payload, Answer> {
  return new ServiceEndpoint({
    name,
    method,
    isYvu,
    endpoint: (paths) => (Object.hasOwn(paths, key) ? paths[key] : undefined),
  });
}
