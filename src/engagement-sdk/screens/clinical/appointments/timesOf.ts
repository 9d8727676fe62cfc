import type { Slot } from "../../../model/clinical/appointments";

/** A slot's start and end, as the values of a text's placeholders. No line breaks before "AM". */
export const timesOf = ({ endTime, endTimeDayPeriod, startTime, startTimeDayPeriod }: Slot) => ({
  "{from}": [startTime, startTimeDayPeriod].join("\u00a0"),
  "{to}": [endTime, endTimeDayPeriod].join("\u00a0"),
});
