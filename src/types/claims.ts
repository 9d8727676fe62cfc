export enum ClaimStatusType {
  APPROVED = "Approved",
  DENIED = "Denied",
  PENDING = "Pending",
  PENDED = "Pended",
  UNKNOWN = "Unknown",
}

export enum ClaimType {
  MEDICAL = "Medical",
  MEDICAL_ALTERNATE = "Medical Claim",
  PHARMACY = "Pharmacy Claim",
}
