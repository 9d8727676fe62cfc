import type { ServerRecord } from "../ServerRecord";

// Named by the gateway; no screen sends or reads them.

export type GrievanceRequest = ServerRecord;
export type GrievanceType = string;
export type SubmitCallbackRequest = ServerRecord;
export type Week = ServerRecord;
export type inquiryTypesResponse = ServerRecord;
export type waitTimeResponse = ServerRecord;
