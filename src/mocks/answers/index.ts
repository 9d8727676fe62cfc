export { getDefaultMockData } from "./getDefaultMockData";
export { getMedicaidMockData } from "./getMedicaidMockData";
export { getWalkthroughMockData } from "./getWalkthroughMockData";
export { resolveMockProvider } from "./resolveMockProvider";
