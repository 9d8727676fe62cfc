import { crashReporter } from "./reporter";
import type { CrashService, UncaughtErrorHandler } from "./types";

export { crashReporter } from "./reporter";
export type * from "./types";

declare const ErrorUtils: { setGlobalHandler(handler: (error: Error, isFatal?: boolean) => void): void };

export const crash: CrashService = {
  onUncaughtError(handler: UncaughtErrorHandler) {
    ErrorUtils.setGlobalHandler((error, isFatal) => handler(error, isFatal ?? false));
  },
  reportError: (text) => crashReporter.send(text),
};
