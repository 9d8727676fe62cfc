import { LOGOUT } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";

export class LogoutService extends AbstractService {
  async logout() {
    await this.send(LOGOUT, {});
  }
}
