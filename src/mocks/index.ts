export { createSampleAnswers } from "./createSampleAnswers";
