import type { ChatDetail, ServerRecord } from "../../types";
import { asText, ifRecord, ifRecords, pickFlags, pickTexts } from "../readers";

/** One topic of the chat with its hours. */
export const readChatDetail = (dto: ServerRecord): ChatDetail => ({
  ...pickFlags(dto, "availableNow", "closedToday"),
  channelProvider: asText(dto.channelProvider),
  chatHours: ifRecord(dto.chatHours, (hours) => ({
    ...pickFlags(hours, "closeOverrideFlag", "openOverrideFlag"),
    regularHoursOfOperation: ifRecords(hours.regularHoursOfOperation, (days) =>
      pickTexts(days, "closeTime", "openTime", "scheduleDay", "timeZone"),
    ),
  })),
  // The topic goes back to the gateway when the chat starts.
  topic: ifRecord(dto.topic, (topic) => ({ ...topic, ...pickTexts(topic, "code", "name") })),
});
