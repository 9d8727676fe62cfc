export { unlinkMockTracker } from "../deviceAnswers";
export { sampleClip } from "./pictures/sampleClip";
export { samplePicture } from "./pictures/samplePicture";
export { linkSampleTracker, resetWalkthrough, walkthroughFetch } from "./walkthroughFetch";
