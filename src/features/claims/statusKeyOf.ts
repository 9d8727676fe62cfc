import { ClaimStatusType } from "../../types";

export type StatusKey = "approved" | "denied" | "pending";

const keys = new Map<string | undefined, StatusKey>([
  [ClaimStatusType.APPROVED, "approved"],
  [ClaimStatusType.DENIED, "denied"],
  [ClaimStatusType.PENDED, "pending"],
  [ClaimStatusType.PENDING, "pending"],
]);

/** Names a status in the labels and the colour schema. Nothing for one that the app doesn't know. */
export const statusKeyOf = (status?: string) => keys.get(status);
