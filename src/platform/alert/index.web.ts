import type { AlertService } from "./types";

export type * from "./types";

export const alert: AlertService = {
  // The browser names the buttons itself.
  show: async (title, message) => window.alert(`${title}\n\n${message}`),
  ask: async (title, message) => window.confirm(`${title}\n\n${message}`),
};
