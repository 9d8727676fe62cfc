import { dayjs, readDate } from "../../platform/dates";
import { fromZone, getZoneName } from "../../platform/dates/zones";
import { type ChatHours, TOPIC_STATUS } from "../../types";

export const getCurrentTime = () => dayjs().format("hh:mm A");

/** Of the device's zone, such as "EDT". */
export const getTimeZoneAbbreviation = () => getZoneName(dayjs());

/** "08:00am - 07:00pm EDT" on the device's clock, from the first days that the topic is open; empty without any. */
export function getTopicHours(chatHours?: ChatHours): string {
  const hours = chatHours?.regularHoursOfOperation?.find(({ openTime }) => openTime !== TOPIC_STATUS.TOPIC_CLOSED);
  const today = dayjs().format("YYYY-MM-DD");
  const [opens, closes] = [hours?.openTime, hours?.closeTime].map((time) => readDate(`${today}T${time}`));
  if (!opens || !closes) return "";
  return `${opens.format("hh:mma")} - ${closes.format("hh:mma")} ${getTimeZoneAbbreviation()}`;
}

/** "13:05" gives "01:05 pm". A text that is no time stays as it is. */
export function getTime(time: string): string {
  const read = dayjs.utc(time.trim(), "HH:mm");
  return read.isValid() ? read.format("hh:mm a") : time;
}

/** "08:00-17:00" gives "08:00 am - 05:00 pm". */
export function formatTimeRange(range: string, isClosed = false): string {
  if (isClosed || range.toUpperCase() === TOPIC_STATUS.TOPIC_CLOSED) return TOPIC_STATUS.TOPIC_CLOSED;
  return range.split("-").map(getTime).join(" - ");
}

interface LocalTimeOptions {
  inputFormat?: string;
  inputTimeZone?: string;
  outputFormat?: string;
  time: string;
}

/** A time of today in another zone, on the device's clock. A text that is no time stays as it is. */
export function toLocalTime({
  inputFormat = "hh:mm a",
  inputTimeZone = "America/New_York",
  outputFormat = "hh:mm a",
  time,
}: LocalTimeOptions): string {
  const read = dayjs(time, inputFormat);
  return read.isValid() ? fromZone(read, inputTimeZone).format(outputFormat) : time;
}
