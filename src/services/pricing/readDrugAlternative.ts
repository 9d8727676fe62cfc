/*
 * Reads a possible replacement for a drug, with its prices at pharmacies, from the gateway's
 * record. Parts the record lacks stay undefined.
 */
import type { DrugAlternative, PricingDetails, ServerRecord } from "../../types";
import { PharmacyAdapter } from "../pharmacies/PharmacyAdapter";
import { readDrug } from "../prescriptions/readDrug";
import { asFlag, asText, ifRecord, ifRecords, pickTexts } from "../readers";

/**
 * `readPrice` is declared further down, which works because it is looked up only when this
 * function is called.
 */
export const readDrugAlternative = (dto: ServerRecord): DrugAlternative => ({
  alternativeMedication: ifRecord(dto.alternativeMedication, (drug) => ({
    ...readDrug(drug),
    supplyInfo: ifRecord(drug.supplyInfo, (supply) => pickTexts(supply, "duration", "frequency", "quantity")),
  })),
  contractUid: asText(dto.contractUid),
  isGeneric: asFlag(dto.isGeneric),
  pricingDetails: ifRecords(dto.pricingDetails, readPrice),
});

const readPrice = (dto: ServerRecord): PricingDetails => ({
  coverageInfo: ifRecord(dto.coverageInfo, (coverage) =>
    pickTexts(coverage, "daysSupplyPriced", "drugCoverageStatus", "estimatedOutOfPocketCost", "quantityPriced"),
  ),
  pharmacyInfo: ifRecord(dto.pharmacyInfo, PharmacyAdapter.fromOwnForm),
});
