/** Path key to path template. Templates are relative to the gateway's base address and may hold {placeholders}. */
export type EndpointPaths = Readonly<Record<string, string>>;

export type EndpointParams = ReadonlyArray<readonly [name: string, value: unknown]>;

export type HttpMethod = "get" | "post" | "put";

export interface ServiceEndpointOptions {
  name: string;
  method: HttpMethod;
  endpoint: (paths: EndpointPaths) => string | undefined;
  isYvu?: boolean;
}

/**
 * One request of the catalogue, with the types of what its caller gives and gets. There is one shared object per
 * request, told apart by identity.
 */
export class ServiceEndpoint<Payload = unknown, Answer = unknown> {
  /** Never set: it carries the two types for the compiler. */
  readonly types?: { payload: Payload; answer: Answer };
  readonly name: string;
  readonly method: HttpMethod;
  readonly isYvu: boolean;
  private readonly _endpoint: ServiceEndpointOptions["endpoint"];
  private params?: Map<string, unknown>;

  constructor({ name, method, endpoint, isYvu = false }: ServiceEndpointOptions) {
    this.name = name;
    this.method = method;
    this._endpoint = endpoint;
    this.isYvu = isYvu;
  }

  /**
   * For services, which take the values from the payload: fills the path's placeholders until the next call. Hand the
   * request to the middleware in the same step, with no wait in between, or another caller's values end up in the address.
   */
  applyParams(params: EndpointParams): this {
    this.params = new Map(params);
    return this;
  }

  getParams(): ReadonlyMap<string, unknown> | undefined {
    return this.params;
  }

  /**
   * The path under the given table with the current parameters filled in, or undefined when the table lacks the key.
   * Throws when there are parameters but no path to fill.
   */
  endpoint(paths: EndpointPaths): string | undefined {
    const template = this._endpoint(paths);
    if (!this.params) return template;
    if (template === undefined) throw new Error(`No path for request ${this.name}`);
    let path = template;
    for (const [name, value] of this.params) path = path.split(`{${name}}`).join(encodeURIComponent(String(value)));
    return path;
  }
}
