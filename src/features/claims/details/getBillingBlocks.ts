/*
 * Builds the billing rows of a claim as plain data. Three tables pair a label key with an amount
 * field; the function picks one by status and claim type, then resolves the pairs into titles and
 * formatted values. Another row takes just another pair in a table.
 */
import { formatCurrency } from "../../../app/shared/texts";
import type { LabelTree } from "../../../labels/types";
import { ClaimStatusType, type ClientMemberClaim } from "../../../types";

type Texts = LabelTree["claims"]["details"]["billingInfo"];

/** Only the details know the deductible. */
type BilledClaim = ClientMemberClaim & { deductibleAmount?: string };

/**
 * The template type admits fields whose names end in Amount, so pairing a label with, say, the
 * status does not compile.
 */
type Block = [label: keyof Texts, field: keyof BilledClaim & `${string}Amount`][];

const medical: Block[] = [
  [
    ["billed", "billedAmount"],
    ["allowedByPlan", "allowedAmount"],
    ["notAllowedByPlan", "notAllowedAmount"],
    ["planPays", "planPaysAmount"],
    ["youPay", "memberPaysAmount"],
  ],
  [
    ["copay", "copayAmount"],
    ["deductible", "deductibleAmount"],
    ["coinsurance", "coinsuredAmount"],
  ],
];

const pharmacy: Block[] = [
  [
    ["averageRetailPrice", "billedAmount"],
    ["ourDiscountedPrice", "allowedAmount"],
    ["amountNotCovered", "notAllowedAmount"],
    ["amountPlanPaid", "planPaysAmount"],
    ["youPay", "memberPaysAmount"],
  ],
  [
    ["appliedTowardsDeductible", "deductibleAmount"],
    ["coinsurance", "coinsuredAmount"],
    ["copay", "copayAmount"],
    ["planSavings", "planSavingsAmount"],
  ],
];

const unapproved: Block = [
  ["billed", "billedAmount"],
  ["total", "billedAmount"],
];

/** The rows that end in a sum and, for an approved claim, those that explain it. */
export function getBillingBlocks(texts: Texts, claim: BilledClaim, isPharmacy: boolean) {
  const approved = isPharmacy ? pharmacy : medical;
  // Status outranks type: a denied pharmacy claim gets the one unapproved block, with billed and
  // total both read from billedAmount. An approved one gets two blocks, of five and four rows.
  return (claim.status === ClaimStatusType.APPROVED ? approved : [unapproved]).map((block) =>
    block.map(([label, field]) => ({ title: texts[label], value: formatCurrency(claim[field]) })),
  );
}
