/*
 * Gets one JSON document by its key, in the language fixed at construction, and passes it through
 * the caller's reader. An empty base path is only logged, and the request still goes out.
 */
import type { EngagementLogger } from "../utils/EngagementLogger";
import type { Reader } from "../utils/readers";
import type { RequestOptions } from "./EngagementFetch";
import { type Connection, json, send } from "./send";

export class GenericContentApi {
  constructor(
    private readonly connection: Connection,
    private readonly language: string,
    private readonly logger: EngagementLogger,
  ) {}

  getContent<Document extends object>(key: string, read: Reader<Document>, options?: RequestOptions) {
    if (!this.connection.basePath) this.logger.warn("API initialized without a basePath");
    const request = { method: "GET", path: `/${key}`, headers: { "Accept-Language": this.language } };
    // The options are laid over last, so a caller's own "Accept-Language" replaces the one set
    // above.
    return send(this.connection, request, options).then(json(read));
  }
}
