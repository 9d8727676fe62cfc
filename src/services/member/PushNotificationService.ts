import { PUSH_DEVICE_REGISTRATION, PUSH_REGISTRATION } from "../../network/endpoints";
import type { DeviceRegistrationStatus, PushRegistrationData } from "../../types";
import { AbstractService } from "../AbstractService";

export class PushNotificationService extends AbstractService {
  async registerDeviceToken({ deviceToken, email, os }: PushRegistrationData) {
    await this.send(PUSH_REGISTRATION, { pushRegister: { email, phoneOS: os, phoneToken: deviceToken } });
  }

  async getDeviceRegistrationStatus(deviceToken: string): Promise<DeviceRegistrationStatus> {
    return this.ask(PUSH_DEVICE_REGISTRATION.applyParams([["deviceToken", deviceToken]]));
  }
}
