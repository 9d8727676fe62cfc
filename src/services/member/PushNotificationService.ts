/*
 * Registers a phone's push token with the gateway and asks whether a token is known there. The two
 * calls share no state.
 */
import { PUSH_DEVICE_REGISTRATION, PUSH_REGISTRATION } from "../../network/endpoints";
import type { DeviceRegistrationStatus, PushRegistrationData } from "../../types";
import { AbstractService } from "../AbstractService";
import { pickFlags } from "../readers";

export class PushNotificationService extends AbstractService {
  async registerDeviceToken({ deviceToken, email, os }: PushRegistrationData) {
    // The gateway nests these under `pushRegister` and has its own names: `os` leaves as
    // `phoneOS`, `deviceToken` as `phoneToken`.
    await this.send(PUSH_REGISTRATION, { pushRegister: { email, phoneOS: os, phoneToken: deviceToken } });
  }

  async getDeviceRegistrationStatus(deviceToken: string): Promise<DeviceRegistrationStatus> {
    const answer = await this.ask(PUSH_DEVICE_REGISTRATION.applyParams([["deviceToken", deviceToken]]));
    return pickFlags(answer, "isDeviceRegistered");
  }
}
