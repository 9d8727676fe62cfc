/*
 * Posts a GraphQL query as JSON to a path the caller gives and passes the answer through the
 * caller's reader. An empty base path is only logged, while a missing body stops the call.
 */
import type { EngagementLogger } from "../utils/EngagementLogger";
import { fillTemplate } from "../utils/fillTemplate";
import type { Reader } from "../utils/readers";
import type { RequestOptions } from "./EngagementFetch";
import { RequiredError } from "./errors";
import { type Connection, json, send } from "./send";

export class GenericGraphqlApi {
  constructor(
    private readonly connection: Connection,
    private readonly logger: EngagementLogger,
  ) {}

  /** Posts to the path, in which "{mbrUid}" stands for the member's id. */
  query<Answer extends object>(
    body: { query: string },
    read: Reader<Answer>,
    path: string,
    mbrUid?: string,
    options?: RequestOptions,
  ) {
    this.logger.debug("GenericGraphQLConfiguration.query path is ", path);
    if (!this.connection.basePath) this.logger.warn("API initialized without a basePath");
    // The method is not async, so this throws at the call itself and a `catch` on the returned
    // promise would not see it.
    if (body == null) throw new RequiredError("body", "query");
    // A missing id becomes an empty text, and "m/1" becomes "m%2F1", so an id cannot add a path
    // segment.
    const request = {
      method: "POST",
      path: fillTemplate(path, { "{mbrUid}": encodeURIComponent(mbrUid ?? "") }),
      body: JSON.stringify(body),
    };
    return send(this.connection, request, options).then(json(read));
  }
}
