/** The dashboard's sample answers and pictures. A release build has none. */
export function loadSampleBackEnd(): typeof import("../../engagement-sdk/mocks/walkthrough") | undefined {
  // Written out in full, so that the bundler sees at once what a release can leave out.
  if (process.env.EXPO_PUBLIC_SAMPLE_DATA === "1" || process.env.EXPO_PUBLIC_ADMIN_PANEL === "1") {
    return require("../../engagement-sdk/mocks/walkthrough");
  }
}
