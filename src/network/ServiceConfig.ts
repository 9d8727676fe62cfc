export type Headers = Record<string, string | undefined>;

/** Where requests go and what each of them carries. */
export interface ServiceConfig {
  /** Read anew for every request. */
  readonly headers: Headers;
  /** Where the next request goes, with a slash at its end. */
  baseUrl(): string;
  /** Names of the certificates that the gateway may show. */
  readonly certs: string[];
  /** Milliseconds. */
  readonly timeoutInterval?: number;
  /** The gateway's address unless a state has one of its own; an answer may move it to such an address. */
  defaultUrl: string;
  /** By state code. */
  readonly hotStateBaseUrls?: ReadonlyMap<string, string>;
  /** An associate views the app as a member. */
  isEmulation?(): boolean;
  /** The signed-in member's id. */
  memberUid?(): string | undefined;
}
