export { ZelbronaFindADoctorPlanSelect } from "./ZelbronaFindADoctorPlanSelect";
export { ZelbronaFindADoctorStateSelect } from "./ZelbronaFindADoctorStateSelect";
