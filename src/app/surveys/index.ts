export { ApptentiveService } from "./ApptentiveService";
export { SurveyEvents } from "./SurveyEvents";
