import { dayjs, readDate } from "../../../../platform/dates";
import { type PaymentHistory, PharmacyLob } from "../../../../types";

const dateOf = ({ transactionDate }: PaymentHistory) => readDate(transactionDate, "MM/DD/YYYY");

/** Entries of the same second keep their order; those without a date come last. */
export const sortNewestFirst = (entries: PaymentHistory[]) =>
  entries
    .map((entry, index) => ({ entry, index, time: dateOf(entry)?.unix() ?? 0 }))
    .sort((a, b) => b.time - a.time || a.index - b.index)
    .map(({ entry }) => entry);

/** Whole months count: twelve months and twenty days are twelve. */
export const getRecentEntries = (entries: PaymentHistory[], months: number) =>
  sortNewestFirst(entries).filter((entry) => {
    const date = dateOf(entry);
    return date && dayjs().diff(date, "month") <= months;
  });

export const hasOrder = ({ lineOfBusiness, orderNumber }: PaymentHistory) =>
  lineOfBusiness === PharmacyLob.PBM && Boolean(orderNumber);
