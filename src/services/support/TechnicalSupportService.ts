/*
 * Passes a support request from the app on to the gateway, with the record unchanged as payload.
 */
import { SEND_TECH_SUPPORT_REQUEST } from "../../network/endpoints";
import type { TechSupportRequest } from "../../types";
import { AbstractService } from "../AbstractService";

export class TechnicalSupportService extends AbstractService {
  sendTechnicalSupportRequest(record: TechSupportRequest) {
    return this.send(SEND_TECH_SUPPORT_REQUEST, record);
  }
}
