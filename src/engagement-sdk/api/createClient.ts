import type { QueryValue } from "../utils/urls";
import type { RequestOptions } from "./EngagementFetch";
import { RequiredError } from "./errors";
import { type Connection, type Request, send } from "./send";

/** One row of a client's table. */
export interface Operation {
  method: "GET" | "POST" | "PUT" | "DELETE";
  /** Each name in braces is a required parameter. */
  path: string;
  /** Query parameters, in the order in which they are sent. */
  query?: readonly string[];
  /** Header names by parameter. */
  headers?: Readonly<Record<string, string>>;
  /** Required besides those of the path. */
  required?: readonly string[];
  /** Sends the parameter `body` as JSON, with or without saying so in "Content-Type". */
  body?: "json" | "jsonWithoutType";
  read(response: Response): Promise<unknown>;
}

export type Operations = Record<string, Operation>;

type PathNames<Path> = Path extends `${string}{${infer Name}}${infer Rest}` ? Name | PathNames<Rest> : never;
type Listed<List> = List extends readonly (infer Name extends string)[] ? Name : never;

type Params<Row extends Operation> = Record<
  Exclude<PathNames<Row["path"]> | Listed<Row["required"]>, "body">,
  QueryValue
> &
  Partial<Record<Listed<Row["query"]> | (Row extends { headers: infer Names } ? keyof Names : never), QueryValue>> &
  (Row extends { body: string } ? { body?: object } : unknown);

export type Client<Table extends Operations> = {
  [Name in keyof Table]: (params: Params<Table[Name]>, options?: RequestOptions) => ReturnType<Table[Name]["read"]>;
};

export interface ClientConfiguration extends Connection {
  apiKey?: string | ((header: string) => string);
}

const API_KEY_HEADER = "SMUNIVERSALID";
const PLACEHOLDER = /\{(\w+)\}/g;

/** One function for each row of the table. A missing parameter throws `RequiredError` at the call. */
export function createClient<Table extends Operations>(table: Table, configuration: ClientConfiguration) {
  const functions = Object.entries(table).map(([name, operation]) => [
    name,
    (params: Record<string, unknown>, options?: RequestOptions) =>
      send(configuration, buildRequest(name, operation, params, configuration), options).then(operation.read),
  ]);
  return Object.fromEntries(functions) as Client<Table>;
}

function buildRequest(
  name: string,
  { method, path, query = [], headers: headerNames = {}, required = [], body }: Operation,
  params: Record<string, unknown>,
  { apiKey }: ClientConfiguration,
): Request {
  const pathNames = (path.match(PLACEHOLDER) ?? []).map((placeholder) => placeholder.slice(1, -1));
  const missing = [...pathNames, ...required].find((param) => params[param] == null);
  if (missing) throw new RequiredError(missing, name);

  const headers: Record<string, string> = {};
  if (apiKey) headers[API_KEY_HEADER] = typeof apiKey === "string" ? apiKey : apiKey(API_KEY_HEADER);
  for (const [param, header] of Object.entries(headerNames)) {
    if (params[param] != null) headers[header] = String(params[param]);
  }
  if (body === "json") headers["Content-Type"] = "application/json";

  return {
    method,
    path: path.replace(PLACEHOLDER, (_, param) => encodeURIComponent(String(params[param]))),
    query: Object.fromEntries(query.map((param) => [param, params[param] as QueryValue])),
    headers,
    ...(body && { body: JSON.stringify(params.body || {}) }),
  };
}
