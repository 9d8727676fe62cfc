import { dayjs } from "../../../platform/dates";

/** A date or an ISO text as "MM/DD/YYYY" of the local day. What can't be read gives the empty text. */
export function formatDate(value: Date | string | null | undefined) {
  const isReadable = typeof value === "string" ? /^\d{4}-\d\d-\d\d/.test(value) : value?.getTime();
  return isReadable ? dayjs(value).format("MM/DD/YYYY") : "";
}

export const formatAmPm = (text: string) => text.replace("am", "a.m.").replace("pm", "p.m.");
