import { inYearToDate } from "../../../app/shared/dateRanges";
import { formatCurrency, toAmount } from "../../../app/shared/texts";
import type { ListedClaim } from "../list/ListedClaim";

/** The sums of this year's claims, formatted. A claim without a date isn't counted. */
export function totalClaimsDetails(claims: ListedClaim[]) {
  const counted = claims.filter(({ day }) => day && inYearToDate(day));
  const sum = (field: "clientPayAmount" | "payAmount") =>
    counted.reduce((total, { claim }) => total + toAmount(claim[field]), 0);
  const [plan, member] = [sum("clientPayAmount"), sum("payAmount")];
  return {
    clientPayAmount: formatCurrency(plan),
    totalClaimValue: formatCurrency(plan + member),
    userPayAmount: formatCurrency(member),
  };
}
