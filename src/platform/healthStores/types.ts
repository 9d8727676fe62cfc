/** Whom the aggregator's SDK uploads for. The token is a credential: never log it. */
export interface SessionUser {
  org_id: string;
  user_id: string;
  user_token: string;
}

/** While a session runs, the SDK uploads what the subscribed stores record. */
export interface MobileSession {
  /** Harmless when none runs. */
  endSession(): void;
  getUser(callback: (answer: { user: SessionUser | null }) => void): void;
  startSession(user: SessionUser): void;
}

/** Whether the member has allowed it, by data type. */
export type DataAccess = Record<string, boolean | undefined>;

/** Google Fit, on Android. */
export interface FitBridge {
  DataTypeNutrition: string;
  DataTypeStepCount: string;
  DataTypeWeight: string;
  currentSubscriptions(): Promise<string[]>;
  hasDataAccess(dataTypes: string[]): Promise<DataAccess>;
  /** Resolves once the member has answered. */
  requestPermissions(dataTypes: string[]): Promise<DataAccess>;
  subscribe(dataTypes: string[]): void;
}

export type SampleType =
  | "HKCategoryTypeIdentifierSleepAnalysis"
  | "HKQuantityTypeIdentifierBodyMass"
  | "HKQuantityTypeIdentifierDietaryEnergyConsumed"
  | "HKQuantityTypeIdentifierStepCount";

/** Apple Health, on iOS. */
export interface HealthKitBridge {
  SampleTypes: Record<SampleType, string>;
  fetchHistory(historyTypes: number[], callback: (error: unknown, results: unknown) => boolean): Promise<boolean>;
  getCurrentSubscriptionsPromise(): Promise<string[]>;
  observeCurrentSubscriptions(): void;
  /** Asks the member for what they haven't been asked before. */
  setSubscriptions(sampleTypes: string[]): void;
}

export type AggregatorEvent =
  | "validic:fit:onerror"
  | "validic:fit:onrecords"
  | "validic:healthkit:onrecords"
  | "validic:session:onerror"
  | "validic:session:onsuccess";

/** What the app needs of the tracker aggregator's SDK, which reads the phone's health store and uploads its records. */
export interface AggregatorSdk {
  addListener(event: AggregatorEvent, listener: (payload: Record<string, unknown>) => void): void;
  googleFit?: FitBridge;
  healthKit?: HealthKitBridge;
  session: MobileSession;
}

/** Android's permission to count steps. */
export interface ActivityRecognition {
  isGranted(): Promise<boolean>;
  /** Asks the member, and resolves with whether they allowed it. */
  request(): Promise<boolean>;
}
