/**
 * The SDK's log, written to the console. It filters nothing: pass a failure through `describeFailure`, and never hand
 * it tokens or a member's data.
 */
export class EngagementLogger {
  debug(message: string, ...detail: unknown[]) {
    if (__DEV__) console.debug(message, ...detail);
  }

  info(message: string, ...detail: unknown[]) {
    console.info(message, ...detail);
  }

  log(message: string, ...detail: unknown[]) {
    this.info(message, ...detail);
  }

  warn(message: string, ...detail: unknown[]) {
    console.warn(message, ...detail);
  }

  error(message: string) {
    console.error(message);
  }

  toString(value?: unknown): string {
    return String(value);
  }
}
