/*
 * Shows the prescription pricing card fed with a sample drug, with a sample alternative, and with
 * only the flag for a drug that wasn't found. The samples are constants of this module, shared by
 * the exhibits that use them.
 */
import { PrescriptionPricingCard } from "../../features/prescriptions/pricing/PrescriptionPricingCard";
import type { DrugAlternative, DrugDetails } from "../../types";
import type { Exhibits } from "../Exhibit";

/**
 * Costs are strings inside a `cost` object. `rejectionMessages` has one entry without fields, so
 * its length is 1 though it holds no message.
 */
const lipitor: DrugDetails = {
  isBrandName: true,
  mailPrice: { employerCost: { cost: "282.05" }, memberCost: { cost: "20.00" }, rejectionMessages: [{}] },
  name: "Lipitor",
  strength: "10MG",
};

/**
 * Goes in through `theraticDetails` in place of `drugDetails`. Its cost is a bare string, not
 * wrapped in a `cost` object as in the drug above.
 */
const alternative: DrugAlternative = {
  alternativeMedication: { name: "Simvastatin" },
  pricingDetails: [
    {
      coverageInfo: { drugCoverageStatus: "Covered", estimatedOutOfPocketCost: "4.5" },
      pharmacyInfo: { type: "Mail" },
    },
  ],
};

export const pricing: Exhibits = {
  PrescriptionPricingCard: () => <PrescriptionPricingCard drugDetails={lipitor} isFooterVisible />,
  "PrescriptionPricingCard, no retail price and no request": () => (
    <PrescriptionPricingCard
      drugDetails={lipitor}
      isFooterVisible
      mailPrice={false}
      requestANewPrescriptionSuppressed
    />
  ),
  "PrescriptionPricingCard, alternative": () => <PrescriptionPricingCard theraputicDetails={alternative} />,
  "PrescriptionPricingCard, not found": () => <PrescriptionPricingCard showDrugNotFoundCard />,
};
