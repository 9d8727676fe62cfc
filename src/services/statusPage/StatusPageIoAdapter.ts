/*
 * Turns an incident into a notice; the first update gives the body, or "" without one.
 */
import type { StatusPageIoResponse, StatusPageIoResponseDto } from "../../types";

export type Incident = NonNullable<StatusPageIoResponseDto["incidents"]>[number];

export const StatusPageIoAdapter = {
  fromDTO({ incident_updates, name }: Incident): StatusPageIoResponse {
    return { title: name, body: incident_updates?.[0]?.body ?? "" };
  },
};
