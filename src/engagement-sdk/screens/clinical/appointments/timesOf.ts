import type { Slot } from "../../../model/clinical/appointments";

/** A slot's start and end, as the values of a text's placeholders. No line breaks before "AM". */
export const timesOf = ({ endTime, endTimeDayPeriod, startTime, startTimeDayPeriod }: Slot) => ({
  "{from}": `${startTime}\u00a0${startTimeDayPeriod}`,
  "{to}": `${endTime}\u00a0${endTimeDayPeriod}`,
});
