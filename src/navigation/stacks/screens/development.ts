import type { Screen } from "../../tree/Navigator";

/** The screens for testers. Each is loaded on its first visit. */
export const development: Record<string, Screen> = {
  AdminPanel: () => {
    // Written out in full, so that the bundler sees at once what a release can leave out.
    if (process.env.EXPO_PUBLIC_ADMIN_PANEL === "1")
      return (require("../../../features/admin-panel") as typeof import("../../../features/admin-panel")).AdminPanel;
  },
};
