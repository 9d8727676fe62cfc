export interface ParsedTime {
  amPm: string;
  hours: string;
  minutes: string;
}

/** The parts of a text such as "7:05 PM", as they are written. Only the form is checked, not the ranges. */
export function timeParser(text?: string | null): ParsedTime | undefined {
  const [, hours, minutes, amPm] = /^(\d{1,2}):(\d\d) (AM|PM)$/.exec(text ?? "") ?? [];
  return hours ? { amPm, hours, minutes } : undefined;
}
