import type { PrescriptionInfo } from "../../../types";
import type { Comparator, ListRules as Rules } from "../../common/lists";

export type ListRules = Rules<PrescriptionInfo>;

/** Searched after the drug's name and number. */
export const peopleFields = [
  "prescriber.lastName",
  "prescriber.firstName",
  "prescribedTo.firstName",
  "prescribedTo.lastName",
];

/** A prescription that was never filled counts as the oldest. */
export const byPropertyLastFilled =
  (isNewestFirst = false): Comparator<PrescriptionInfo> =>
  (first, second) =>
    (isNewestFirst ? -1 : 1) * ((first.lastFilled.getTime() || 0) - (second.lastFilled.getTime() || 0));
