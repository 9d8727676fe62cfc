/**
 * Fixes the exact texts and numbers for a member's coverage, relationship and enrollment. Texts
 * match case-sensitively, while the numeric enums also map a number back to its name.
 */
export enum MemberStatus {
  ACTIVE = "Active",
  TERMED = "Termed",
  FUTURE_ACTIVE = "Future Active",
  UNKNOWN_STATUS = "Unknown Status",
}

export enum EligibilityCoverageStatus {
  ACTIVE = "Active",
  FUTURE_ACTIVE = "Future Active",
  TERMED = "Termed",
}

export enum RelationshipCode {
  OTHER = 0,
  CARD_HOLDER = 1,
  SPOUSE = 2,
  CHILD = 3,
  ADULT_DEPENDENT = 7,
  UNKNOW_RELATIONSHIP_CODE = 9999,
}

/** Two values hold a no-break space, as the server sends them. */
export enum EnrollmentStatus {
  ENROLLED = "ENROLLED",
  NOT_AVAILABLE = "NOT\u00a0AVAILABLE",
  NOT_ENROLLED = "NOT\u00a0ENROLLED",
}

export enum EnrollmentStatusCodes {
  ENROLLED = 1,
  /**
   * Zero is falsy, so a truth test confuses this code with a missing one.
   */
  NOT_ENROLLED = 0,
  NOT_AVAILABLE = 4,
}

export enum HouseholdType {}
