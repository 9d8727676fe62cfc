/**
 * Shapes for registering a device token under an e-mail address and an operating system.
 */
export enum PushNotificationRegistrationOSTypes {
  ANDROID = "Android",
  IOS = "iphone",
}

export interface PushRegistrationData {
  deviceToken: string;
  email: string;
  os: PushNotificationRegistrationOSTypes;
}

export interface DeviceRegistrationStatus {
  isDeviceRegistered?: boolean;
}
