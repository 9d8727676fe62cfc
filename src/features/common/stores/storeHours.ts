import type { HoursOfOperation } from "../../../types";

export const isOpen24Hours = (hours?: HoursOfOperation) => Boolean(hours?.open24Hours || hours?.open24hours);

const timeConvert = (hour: number) => `${String(hour % 12 || 12).padStart(2, "0")}:00${hour % 24 < 12 ? "am" : "pm"}`;

/** A code holds the opening and the closing hour: "0920" is "09:00am - 08:00pm". Any other text stays as it is. */
export function hoursOfOperationFormat(code = "") {
  if (!/^\d{4}$/.test(code)) return code;
  return `${timeConvert(Number(code.slice(0, 2)))} - ${timeConvert(Number(code.slice(2)))}`;
}
