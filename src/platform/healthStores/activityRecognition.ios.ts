export { activityRecognition } from "./activityRecognition.web";
