export enum PushNotificationRegistrationOSTypes {
  ANDROID = "Android",
  IOS = "iphone",
}
