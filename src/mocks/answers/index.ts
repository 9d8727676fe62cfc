export { addWalkthroughAnswers } from "./addWalkthroughAnswers";
export { getDefaultMockData } from "./getDefaultMockData";
export { getMedicaidMockData } from "./getMedicaidMockData";
export { resolveMockProvider } from "./resolveMockProvider";
