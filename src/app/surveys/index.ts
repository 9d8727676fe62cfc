export type { SurveyService } from "../base/AppContextInterface";
export { ApptentiveService } from "./ApptentiveService";
export { SurveyEvents } from "./SurveyEvents";
