export { AccountRecovery } from "./AccountRecovery";
export { FindUser } from "./FindUser";
export { TempPassword } from "./TempPassword";
