export { MedicaidLogin } from "./MedicaidLogin";
