/** Kinds of sensors. On Android every sensor counts as a fingerprint sensor. */
export enum BiometryTypes {
  FACEID = "FaceID",
  FINGERPRINT = "Fingerprint",
  NOT_SURE = "TouchID/FaceID",
  TOUCHID = "TouchID",
}
