import type { AlertService } from "./types";

export type * from "./types";

export const alert: AlertService = {
  // The browser names the button itself.
  show: async (title, message) => window.alert(`${title}\n\n${message}`),
};
