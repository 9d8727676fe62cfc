import { LOGOUT } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";

/** The member's data stays on the screen until the answer is here, so a dead connection must not hold it long. */
const TIMEOUT = 10_000;

export class LogoutService extends AbstractService {
  async logout() {
    await this.middlewareService.callService(LOGOUT, undefined, this.stringify({}), undefined, TIMEOUT);
  }
}
