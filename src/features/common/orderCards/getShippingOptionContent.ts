import { formatCurrency } from "../../../app/shared/texts";
import type { AppState } from "../../../app/state/AppState";
import type { LabelTree } from "../../../labels/types";
import { formatDate, readDay } from "../../../platform/dates";
import { Languages, type ShippingOption, ShippingType } from "../../../types";

/** The key of each type in the tables of labels. */
export const shippingTypeNames = {
  [ShippingType.NEXT_DAY_DELIVERY]: "oneDayShipping",
  [ShippingType.STANDARD_DELIVERY]: "standardShipping",
  [ShippingType.TWO_DAY_DELIVERY]: "twoDayShipping",
} as const;

/** "Jun. 05", but "May 03": only a shortened name takes a point. Spanish has "5 de junio". */
function formatDay(language: Languages, text?: string) {
  const day = readDay(text);
  if (!day) return "";
  if (language === Languages.ES) return formatDate(day, "MMMM D", language);
  return day.format("MMM. DD").replace("May.", "May");
}

interface Screen {
  appState: Pick<AppState, "selectedLanguage">;
  labels: LabelTree;
}

/** When a shipping option arrives, and its name with its cost. */
export function getShippingOptionContent({ appState, labels }: Screen, option: ShippingOption | null | undefined) {
  if (!option) return undefined;
  const { cost, endDate, shippingType, startDate } = option;
  const days = [startDate, endDate].map((date) => formatDay(appState.selectedLanguage, date));
  const name = shippingType && labels.pharmacy.shippingOptionsCard[shippingTypeNames[shippingType]];
  return [days.filter(Boolean).join(" - "), `${name ?? ""} (${formatCurrency(cost)})`];
}
