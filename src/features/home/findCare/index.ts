export { ZelbronaFindCare } from "./ZelbronaFindCare";
