/*
 * Reads content documents through `GenericContentApi` and keeps them by key in one map for each
 * service object. `getContent` and the methods of subclasses both go through `read`, so they share
 * that map.
 */
import type { RequestOptions } from "../api/EngagementFetch";
import { GenericContentApi } from "../api/GenericContentApi";
import { getOrSet } from "../utils/getOrSet";
import type { Reader } from "../utils/readers";
import type { ServiceContext } from "./ServiceContext";

/** Fetches a content document in the member's language, and keeps it. */
export class ContentDocumentService<Document extends object> {
  private readonly documents = new Map<string, object>();
  private readonly api: GenericContentApi;

  constructor(
    { params, fetch, language, logger }: ServiceContext,
    private readonly documentKey: string,
    private readonly readDocument: Reader<Document>,
  ) {
    this.api = new GenericContentApi({ basePath: params.contentPath, fetch }, language, logger);
  }

  /** All callers share the result: never change it. */
  getContent(key = this.documentKey, options?: RequestOptions): Promise<Document> {
    return this.read(key, this.readDocument, options);
  }

  /**
   * The map holds documents of several types, so the cast is right only while a key is read with
   * the same reader each time.
   */
  protected read<Other extends object>(key: string, read: Reader<Other>, options?: RequestOptions): Promise<Other> {
    return getOrSet(this.documents, key, () => this.api.getContent(key, read, options)) as Promise<Other>;
  }
}
