export { ZelbronaDashboard } from "./ZelbronaDashboard";
