import type { Slot } from "../../../model/clinical/appointments";

/** A slot's start and end, as the values of a text's placeholders. */
export const timesOf = ({ endTime, endTimeDayPeriod, startTime, startTimeDayPeriod }: Slot) => ({
  "{from}": `${startTime} ${startTimeDayPeriod}`,
  "{to}": `${endTime} ${endTimeDayPeriod}`,
});
