import Constants from "expo-constants";

/** How the device's browser names itself. */
export const getUserAgent = async (): Promise<string> => (await Constants.getWebViewUserAgentAsync()) ?? "";
