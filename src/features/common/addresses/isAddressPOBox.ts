import type { Address } from "../../../types";

const PO_BOX = /\bP(ost|ostal)?([ ./-]*[O0](ffice)?)?[ .]*Box\b/i;

/** Whether a street line names a post-office box, where no cold pack may go. */
export const isAddressPOBox = (address: Address | null | undefined) =>
  [address?.streetAddress1, address?.streetAddress2].some((line) => PO_BOX.test(line ?? ""));
