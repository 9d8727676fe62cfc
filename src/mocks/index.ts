export { MedicaidMockDataService } from "./MedicaidMockDataService";
export { MedicaidMockDataServiceConfig } from "./MedicaidMockDataServiceConfig";
export { MockDataServiceConfigUI } from "./MockDataServiceConfigUI";
export { MockDataServiceUI } from "./MockDataServiceUI";
