export type UncaughtErrorHandler = (error: Error, isFatal: boolean) => void;

export interface CrashService {
  /** Takes every error that nothing caught, in place of the platform's own handling. */
  onUncaughtError(handler: UncaughtErrorHandler): void;
  /** Sends a text to the crash reporter. */
  reportError(text: string): void;
}
