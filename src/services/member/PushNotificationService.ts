import { PUSH_DEVICE_REGISTRATION, PUSH_REGISTRATION } from "../../network/endpoints";
import type { DeviceRegistrationStatus, PushRegistrationData } from "../../types";
import { AbstractService } from "../AbstractService";

export const PushNotificationRegistrationAdapter = {
  toDTO({ deviceToken, email, os }: PushRegistrationData) {
    return { pushRegister: { email, phoneOS: os, phoneToken: deviceToken } };
  },
};

export class PushNotificationService extends AbstractService {
  async registerDeviceToken(model: PushRegistrationData) {
    await this.send(PUSH_REGISTRATION, PushNotificationRegistrationAdapter.toDTO(model));
  }

  async getDeviceRegistrationStatus(deviceToken: string): Promise<DeviceRegistrationStatus> {
    return this.ask(PUSH_DEVICE_REGISTRATION.applyParams([["deviceToken", deviceToken]]));
  }
}
