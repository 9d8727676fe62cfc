/*
 * Holds the registration steps that hand a record to the server unchanged and give the answer back
 * as a record. They all run through `passOn` and differ in nothing but the endpoint. The two
 * passcode steps reject here, so a service that doesn't override them refuses before any request
 * goes out.
 */
import {
  CREATE_DIGITAL_ACCOUNT,
  FIND_MY_INFO,
  type ServiceEndpoint,
  UPDATE_TOU_REGISTRATION,
  VALIDATE_DIGITAL_ACCOUNT,
} from "../../network/endpoints";
import type { ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";
import { asRecord } from "../readers";

/** The steps of a registration that are the same with and without a second factor. */
export abstract class AbstractRegistrationService extends AbstractService {
  /**
   * Being async, it reports the refusal as a rejected promise, not as a throw at the moment of the
   * call.
   */
  async otp(_model: unknown): Promise<void> {
    throw new Error("2FA methods only! Must be implemented by a subclass.");
  }

  async validateOtp(_model: unknown): Promise<unknown> {
    throw new Error("2FA methods only! Must be implemented by a subclass.");
  }

  createDigitalAccount(record: ServerRecord): Promise<ServerRecord> {
    return this.passOn(CREATE_DIGITAL_ACCOUNT, record);
  }

  findMyInfo(record: ServerRecord): Promise<ServerRecord> {
    return this.passOn(FIND_MY_INFO, record);
  }

  updateTouRegistration(record: ServerRecord): Promise<ServerRecord> {
    return this.passOn(UPDATE_TOU_REGISTRATION, record);
  }

  validateDigitalAccount(record: ServerRecord): Promise<ServerRecord> {
    return this.passOn(VALIDATE_DIGITAL_ACCOUNT, record);
  }

  /** The step has succeeded also when its answer is no record. */
  private async passOn(endpoint: ServiceEndpoint, record: ServerRecord): Promise<ServerRecord> {
    return asRecord(await this.askValue(endpoint, record));
  }
}
