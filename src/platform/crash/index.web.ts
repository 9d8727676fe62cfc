import { crashReporter } from "./reporter";
import type { CrashService } from "./types";

export { crashReporter } from "./reporter";
export type * from "./types";

const asError = (thrown: unknown) => (thrown instanceof Error ? thrown : new Error(String(thrown)));

export const crash: CrashService = {
  onUncaughtError(handler) {
    // A page lives on after an error, so none is fatal.
    globalThis.addEventListener?.("error", ({ error, message }) => handler(asError(error ?? message), false));
    globalThis.addEventListener?.("unhandledrejection", ({ reason }) => handler(asError(reason), false));
  },
  reportError: (text) => crashReporter.send(text),
};
