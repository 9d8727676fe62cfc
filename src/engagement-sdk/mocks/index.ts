export { getActionPlansMockResponse, setActionPlansMockResponse } from "./actionPlanAnswers";
export { setRandomChartDataShouldBeEmptyForMetrics } from "./chartAnswers";
export {
  getMockDeviceTypesResponse,
  getMockSummaryResponse,
  setMockDeviceTypesResponse,
  setMockSummaryResponse,
} from "./deviceAnswers";
export { wrapFetchWithLogging } from "./logging/wrapFetchWithLogging";
export { mockedResponses } from "./mockedResponses";
export { mockFetch } from "./mockFetch";
export {
  eatHealthyResponse,
  getActiveResponse,
  noActionPlanResponse,
  reduceStressResponse,
} from "./payloads/actionPlans/planLists";
export * from "./payloads/devices/deviceTypes";
export * from "./payloads/devices/summaries";
