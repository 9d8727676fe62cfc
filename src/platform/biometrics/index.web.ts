import type { Biometrics } from "./types";

export type * from "./types";

export const biometrics: Biometrics = {
  getSensor: async () => undefined,
  authenticate: async () => {
    throw new Error("Biometric checks are not available in a browser");
  },
};
