/*
 * Supplies the general list with its filters, sorters, search and the test for what goes on top.
 * The list code gets them through the one object `generalListRules`; the sorters are built from
 * the label tree passed in, so their texts follow its language.
 */
import { byProperty } from "../../../../app/shared/lists";
import { hasText } from "../../../../app/shared/values";
import type { LabelTree } from "../../../../labels/types";
import type { PrescriptionInfo } from "../../../../types";
import { type Comparator, prescriptionFilterGroup, SortModal } from "../../../common/lists";
import { isEligibleForRefillOrRenew, isPrescriptionRequiringRenewal } from "../../../common/prescriptions";
import { byPropertyLastFilled, type ListRules, peopleFields } from "../ListRules";

/** Whatever the case of the letters; without a pharmacy last. */
function byPropertyFulfilledBy(): Comparator<PrescriptionInfo> {
  // `byProperty` reads a named property, so the upper-cased pharmacy is wrapped in an object under
  // `name`. By character code "beta" would come after "Gamma"; as "BETA" it comes before "GAMMA".
  const compare = byProperty("name");
  const pharmacyOf = ({ fulfilledBy }: PrescriptionInfo) => ({ name: fulfilledBy?.toUpperCase() });
  return (first, second) => compare(pharmacyOf(first), pharmacyOf(second));
}

function PrescriptionsDefaultSorts({ pharmacy }: LabelTree) {
  const { labelReset, sorters: texts } = pharmacy.prescriptionsDefaultSorts;
  // One key gives both the label and the value, so a sorter without a text doesn't compile.
  const entry = (value: keyof typeof texts) => ({ label: texts[value], value });
  return SortModal.create<PrescriptionInfo>({
    isSingle: true,
    labelReset,
    sorters: [
      { ...entry("lastFilledNewestToOldest"), method: byPropertyLastFilled(true) },
      { ...entry("lastFilledOldestToNewest"), method: byPropertyLastFilled() },
      { ...entry("medicationName"), method: byProperty("drugInfo.name") },
      { ...entry("fulfilledBy"), method: byPropertyFulfilledBy() },
      { ...entry("memberName"), method: byProperty("prescribedTo.firstName") },
    ],
  });
}

/** For a household: filters by date, member and status, and what needs the member's attention on top. */
export const generalListRules: ListRules = {
  getFilterGroup: prescriptionFilterGroup,
  getSortGroup: PrescriptionsDefaultSorts,
  // Either condition is enough: an item with no eligibility still goes on top when it requires
  // renewal.
  isListedFirst: (item) => isEligibleForRefillOrRenew(item) || isPrescriptionRequiringRenewal(item),
  matches: (text) => hasText(text, "drugInfo.name", "uniqueRxId", ...peopleFields),
  minSearchLength: 1,
};
