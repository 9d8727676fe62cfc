export interface HttpRequest {
  method?: string;
  /** A header without a value is left out. */
  headers?: Record<string, string | null | undefined>;
  body?: string;
  /** The answer is never cached, and a redirect that may have misled the request fails it like a lost connection. */
  isConfidential?: boolean;
  /** "base64" puts the content into `data`. */
  responseType?: string;
  /** Accept only servers that hold one of these certificates; the names are keys of the certificate setting. */
  sslPinning?: { certs: string[] };
  /** Milliseconds; 45000 without one. */
  timeoutInterval?: number;
}

export interface HttpAnswer {
  status: number;
  statusText?: string;
  headers: Record<string, string>;
  bodyString?: string;
  data?: string;
}

export interface HttpClient {
  /**
   * Resolves with the answer of a status from 200 to 299 and rejects with the same record for any other. Without an
   * answer (no network, time-out, wrong certificate) it rejects with an Error.
   */
  request(url: string, request?: HttpRequest): Promise<HttpAnswer>;
  /** Empties the cookie store that requests and web views share. */
  resetCookies(): Promise<void>;
}
