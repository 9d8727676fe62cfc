/** How the device's browser names itself. */
export const getUserAgent = async (): Promise<string> => navigator.userAgent;
