/**
 * Names the app and words the notice for a mandatory update.
 */
export const login = {
  appName: "Zelbrona",
  mandatoryUpdateModal: {
    body: "To continue please download the latest version of the Zelbrona app.",
  },
};
