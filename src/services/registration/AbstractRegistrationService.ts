import {
  CREATE_DIGITAL_ACCOUNT,
  FIND_MY_INFO,
  UPDATE_TOU_REGISTRATION,
  VALIDATE_DIGITAL_ACCOUNT,
} from "../../network/endpoints";
import type { ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";

/** The steps of a registration that are the same with and without a second factor. */
export abstract class AbstractRegistrationService extends AbstractService {
  async otp(_model: unknown): Promise<void> {
    throw new Error("2FA methods only! Must be implemented by a subclass.");
  }

  async validateOtp(_model: unknown): Promise<unknown> {
    throw new Error("2FA methods only! Must be implemented by a subclass.");
  }

  createDigitalAccount(record: ServerRecord): Promise<ServerRecord> {
    return this.ask(CREATE_DIGITAL_ACCOUNT, record);
  }

  findMyInfo(record: ServerRecord): Promise<ServerRecord> {
    return this.ask(FIND_MY_INFO, record);
  }

  updateTouRegistration(record: ServerRecord): Promise<ServerRecord> {
    return this.ask(UPDATE_TOU_REGISTRATION, record);
  }

  validateDigitalAccount(record: ServerRecord): Promise<ServerRecord> {
    return this.ask(VALIDATE_DIGITAL_ACCOUNT, record);
  }
}
