/*
 * Describes a pharmacy as store records and searches give it, and the error that tells which half
 * of a combined answer failed. The enum values are compared with server data, so changing one
 * breaks the match without a compile error.
 */
import type { Address } from "./addresses";

/** Compared with the texts of store records, odd spelling included. */
export enum PharmacyFeatures {
  BLOOD_PRESSURE_SCREENING = "BLOOD_PRESSURE_SCREENING",
  DRIVE_THRU = "DRIVE_THRU",
  DURABLE_MEDICAL_EQUIPMENT = "DURABLE_MEDICAL_EQUPMENT",
  ONSITE_MEDICAL_CLINIC = "ONSITE_MEDICAL_CLINIC",
  /**
   * The one value in another style; it doesn't follow from the key.
   */
  PHARMACY_OPEN_SEVEN_DAYS = "isOpen7Days",
  PRESCRIPTION_DELIVERY_SERVICE = "PRESCRIPTION_DELIVERY_SERVICE",
  PROVIDES_FLU_SHOTS = "PROVIDES_FLU_SHOTS",
  PROVIDES_COMPOUND_MEDICATIONS = "PROVIDES_COMPOUND_MEDICATIONS",
  RETAIL_90 = "RETAIL_90",
  /**
   * Key and value are spelled differently; only the value has to match the store records.
   */
  RXMAINTANENCE_90 = "RXMAINTENANCE_90",
  VACCINATIONS = "VACCINATIONS",
}

export enum PharmacyLevelIndicator {
  LEVEL_ONE = "LEVEL_ONE",
  LEVEL_TWO = "LEVEL_TWO",
}

export enum PharmacyDispenseType {
  /**
   * Zero is falsy, so test for `undefined` rather than truthiness, or a clinic pharmacy passes for
   * a missing type.
   */
  CLINIC_PHARMACY = 0,
  COMMUNITY_OR_RETAIL_PHARMACY = 1,
  COMPOUNDING_PHARMACY = 2,
  CUSTOMIZED_EQUIPMENT = 3,
  DEPARTMENT_OF_VETERAN_AFFAIRS_PHARMACY = 4,
  DIALISYS_EQUIPMENT = 5,
  DURABLE_MEDICAL_EQUIPMENT_SUPPLIER = 6,
  HOME_INFUSION_THERAPY_PROVIDER = 7,
  INDIAN_HEALTH_SERVICE_OR_TRIBAL_OR_URBAN_INDIAN_HEALTH_PHARMACY = 8,
  INSTITUTIONAL_PHARMACY = 9,
  LONG_TERM_CARE = 10,
  MAIL_ORDER = 11,
  MANAGED_CARE_ORGANIZATION_PHARMACY = 12,
  MILITARY_OR_US_COAST_GUARD_PHARMACY = 13,
  NON_PHARMACY_DISPENSING_SITE = 14,
  NUCLEAR_PHARMACY = 15,
  NURSING_FACILITY_SUPPLIES = 16,
  OXYGEN_EQUIPMENT = 17,
  PARENTERAL_AND_ENTERAL_NUTRITION = 18,
  SPECIALTY_PHARMACY = 19,
  UNKNOWN = 20,
}

export enum PharmacyLob {
  PBM = "PBM",
  SPECIALTY = "SPECIALTY",
}

export interface HoursOfOperation {
  friday?: string;
  monday?: string;
  /** Spelled `open24hours` in the answer of a pharmacy search. */
  open24Hours?: boolean;
  open24hours?: boolean;
  open7Days?: boolean;
  saturday?: string;
  sunday?: string;
  thursday?: string;
  tuesday?: string;
  wednesday?: string;
}

/**
 * Every field is optional, so even `id` and `name` need a check before use.
 */
export interface PharmacyInfo {
  address?: Address;
  dispenseTypeDescription?: string;
  dispenseTypeName?: string;
  /** Miles. */
  distance?: string;
  /** `PharmacyFeatures` values and others that the app doesn't show. */
  features?: string[];
  hoursOfOperation?: HoursOfOperation;
  /** The store number. */
  id?: string;
  levelIndicator?: PharmacyLevelIndicator;
  name?: string;
  ncpdp?: string;
  npi?: string;
  phoneNumber?: string;
  preferred?: boolean;
  spokenLanguages?: string[];
  stateLicenseNumber?: string;
  storeNumber?: string;
  type?: string;
  websiteUrl?: string;
}

/** The first two digits stand for the home-delivery half, the last two for the specialty half. */
export enum PharmacyPartialErrorCode {
  /**
   * Read in halves, "77" for home delivery failed and "00" for specialty not failed.
   */
  PBM_FAILED = "7700",
  PBM_SPECIALITY_FAILED = "7777",
  SERVICE_FAILED = "9999",
  /**
   * Has to stay text: as a number it would be 77, without its leading zeros.
   */
  SPECIALITY_FAILED = "0077",
  SUCCESS = "0000",
}

/**
 * Nothing ties the flags to `errorCode`, so code that builds one has to set them to agree.
 */
export interface PharmacyPartialError {
  errorCode: PharmacyPartialErrorCode;
  isPartialError: boolean;
  isPBMError: boolean;
  isSpecialtyError: boolean;
  isTransactionSuccess: boolean;
}
