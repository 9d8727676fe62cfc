export enum OrderType {
  FAST_START = "FAST_START",
  NEW = "NEW",
  REFILL_ONLY = "REFILL_ONLY",
  UNKNOWN_TYPE = "UNKNOWN_TYPE",
}

export enum ShippingType {
  NEXT_DAY_DELIVERY = "NEXT_DAY_DELIVERY",
  TWO_DAY_DELIVERY = "TWO_DAY_DELIVERY",
  STANDARD_DELIVERY = "STANDARD_DELIVERY",
}

export enum LineOfBusinessType {
  PBM = "PBM",
  SPECIALTY = "SPECIALTY",
}

/** The first two digits stand for the home-delivery half, the last two for the specialty half. */
export enum PharmacyPartialErrorCode {
  PBM_FAILED = "7700",
  PBM_SPECIALITY_FAILED = "7777",
  SERVICE_FAILED = "9999",
  SPECIALITY_FAILED = "0077",
  SUCCESS = "0000",
}

export enum AnswerType {
  CHECKBOX = "CHECKBOX",
  RADIO_QUESTION = "RADIO_QUESTION",
  TEXT = "TEXT",
  NUMBER = "NUMBER",
  DATE = "DATE",
  DOSE_LEFT_QUESTIONS = "DOSE_LEFT_QUESTIONS",
}

export enum ResponseFieldIndicator {
  ALLERGY_DETAILS = "ALLERGY DETAILS",
  DOSE_LEFT = "DOSE_LEFT",
  DOSE_LEFT_IND = "DOSE LEFT IND",
  NEXT_DOSE = "NEXT_DOSE",
}
