import { activityRecognition, healthStores, type SessionUser } from "../../platform/healthStores";

/**
 * Gives the phone an aggregator's SDK with both stores, until the test ends. Call it at the top of a file or `describe`;
 * the record says what the member answers, and what the SDK has been told.
 */
export function fakeHealthStores() {
  const getFresh = () => ({
    /** The data types of Google Fit that the member allows when asked. */
    allows: ["nutrition", "stepCount", "weight"],
    allowsActivity: true,
    granted: [] as string[],
    historyRequests: 0,
    listeners: {} as Record<string, (payload: Record<string, unknown>) => void>,
    /** Holds back the member's answer. */
    question: Promise.resolve() as Promise<unknown>,
    /** "end", or "start" with the user's id. */
    sessionCalls: [] as string[],
    subscriptions: [] as string[],
    user: null as SessionUser | null,
  });
  const phone = getFresh();
  const accessTo = (types: string[]) => Object.fromEntries(types.map((type) => [type, phone.granted.includes(type)]));
  const subscribe = (types: string[]) => void Object.assign(phone, { subscriptions: types });

  beforeEach(() => {
    Object.assign(phone, getFresh());
    jest.spyOn(activityRecognition, "isGranted").mockImplementation(async () => phone.allowsActivity);
    healthStores.sdk = {
      addListener: (event, listener) => Object.assign(phone.listeners, { [event]: listener }),
      googleFit: {
        DataTypeNutrition: "nutrition",
        DataTypeStepCount: "stepCount",
        DataTypeWeight: "weight",
        currentSubscriptions: async () => phone.subscriptions,
        hasDataAccess: async (types) => accessTo(types),
        async requestPermissions(types) {
          await phone.question;
          phone.granted = phone.allows;
          return accessTo(types);
        },
        subscribe,
      },
      healthKit: {
        SampleTypes: {
          HKCategoryTypeIdentifierSleepAnalysis: "sleep",
          HKQuantityTypeIdentifierBodyMass: "mass",
          HKQuantityTypeIdentifierDietaryEnergyConsumed: "energy",
          HKQuantityTypeIdentifierStepCount: "steps",
        },
        fetchHistory: async () => ++phone.historyRequests > 0,
        getCurrentSubscriptionsPromise: async () => phone.subscriptions,
        observeCurrentSubscriptions() {},
        setSubscriptions: subscribe,
      },
      session: {
        endSession() {
          phone.user = null;
          phone.sessionCalls.push("end");
        },
        getUser: (callback) => callback({ user: phone.user }),
        startSession(user) {
          phone.user = user;
          phone.sessionCalls.push(`start ${user.user_id}`);
        },
      },
    };
  });
  afterEach(() => {
    healthStores.sdk = undefined;
  });
  return phone;
}
