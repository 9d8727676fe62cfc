/*
 * Chooses the price that applies and turns it into the texts of the price card. For a drug and for
 * an alternative alike, one function selects the record and another formats it as `CostTexts`; a
 * missing record passes through both and ends as no cost and no coverage.
 */
import { formatText } from "../../../app/base/formatLabel";
import type { Logger } from "../../../app/shared/Logger";
import { formatCurrency } from "../../../app/shared/texts";
import { isStringNumber } from "../../../app/shared/values";
import type { LabelTree } from "../../../labels/types";
import {
  CoverageStatus,
  type DrugDetails,
  type DrugPrice,
  PharmacyPricingType,
  type PricingDetails,
} from "../../../types";

type Texts = LabelTree["prescriptionPricingCard"];

export interface CostTexts {
  /** None when there is no price. */
  cost?: string;
  /** What the plan does about it. */
  coverage?: string;
}

/** The gateway writes "N/A" or nothing where it has no amount. */
const formatAmount = (text?: string) => (text?.trim() && isStringNumber(text) ? formatCurrency(text) : undefined);

/**
 * Retail is decided first, so `isSpecialty` has no effect there.
 */
export function getSelectedPriceDetails(drug: DrugDetails, isMail: boolean, isSpecialty?: boolean) {
  if (!isMail) return drug.retailPrice;
  return isSpecialty ? drug.specialtyPrice : drug.mailPrice;
}

export function getDrugCost({ coverageStatus }: Texts, price?: DrugPrice): CostTexts {
  const cost = formatAmount(price?.memberCost?.cost);
  const employerCost = formatAmount(price?.employerCost?.cost);
  // Coverage needs both amounts: "20.00" and "282.05" give it, while "0.0" and "N/A" give "$0.00"
  // alone.
  return { cost, coverage: cost && employerCost && formatText(coverageStatus.employerCost, employerCost) };
}

/** The last entry for mail order or for retail. */
export function getAlternativePricingDetails(pricingDetails: PricingDetails[], isMail: boolean, logger: Logger) {
  const wanted = isMail ? PharmacyPricingType.MAIL : PharmacyPricingType.RETAIL;
  // Types are compared trimmed and in upper case, so " mail" counts as MAIL. An entry without a
  // type is logged and skipped; with no match the result is undefined.
  return pricingDetails
    .filter(({ pharmacyInfo }) => {
      if (!pharmacyInfo?.type) logger.warn("pharmacy info/type does not exist on pricing detail");
      return pharmacyInfo?.type?.trim().toUpperCase() === wanted;
    })
    .at(-1);
}

export function getAlternativeCost({ coverageStatus }: Texts, pricing?: PricingDetails): CostTexts {
  const { drugCoverageStatus = "", estimatedOutOfPocketCost } = pricing?.coverageInfo ?? {};
  const statuses: Record<string, string | undefined> = {
    [CoverageStatus.COVERED]: coverageStatus.covered,
    [CoverageStatus.NOT_COVERED]: coverageStatus.NotCovered,
  };
  const cost = formatAmount(estimatedOutOfPocketCost);
  // An unknown status such as "Not included" finds no text, so the cost is shown without coverage.
  const status = statuses[drugCoverageStatus];
  return { cost, coverage: cost && status && formatText(coverageStatus.alternativeCoverageStatus, status) };
}
