export interface RedirectCatcher {
  /**
   * Shows another site's page in the system's browser, and waits for the member to come back: by the site's redirect, or
   * by themselves. What they did there, only that site's server knows.
   *
   * `getUrl` gets the address that the site is to redirect to; in a browser there is none. Resolves with false when a
   * later visit has taken this one's place, and rejects when the page can't be opened.
   */
  visit(getUrl: (redirectUri?: string) => string): Promise<boolean>;
}
