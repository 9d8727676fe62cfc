/*
 * Sends a single keep-alive request and discards whatever the server answers.
 */
import { KEEP_ALIVE } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";

export class KeepAliveService extends AbstractService {
  async keepAlive() {
    await this.send(KEEP_ALIVE);
  }
}
