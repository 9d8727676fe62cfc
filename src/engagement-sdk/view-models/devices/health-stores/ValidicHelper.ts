/*
 * Follows the device service of the member who is signed in, has it load its data, and starts or
 * ends the aggregator's session to match. User data and selected device types arrive by
 * subscription, and a change in either asks for a step. Steps run one after another, and each
 * reads the latest state when it begins. As a step may wait for the phone several times, a shared
 * flag tells it when that state has become old. Session events go to the debug record with their
 * token properties left out.
 */
import equal from "fast-deep-equal";
import { type AggregatorSdk, healthStores } from "../../../../platform/healthStores";
import { Subscription } from "../../../../platform/streams";
import type { EngagementSDK } from "../../../core/EngagementSDK";
import type { ValidicUserData } from "../../../model/devices/DeviceConnectionsData";
import { allMetricTypes } from "../../../model/devices/MetricType";
import type { SelectedDeviceTypes } from "../../../model/devices/SummaryData";
import type { DeviceIntegrationService } from "../../../services/devices/DeviceIntegrationService";
import { describeFailure } from "../../../utils/describeFailure";
import { wait } from "../../../utils/wait";
import { getSessionUser } from "./SpecialDeviceHelper";
import { getAllSpecialDevices } from "./specialDevices";

const ATTEMPTS = 3;
const RETRY_MS = 1000;
/** The SDK doesn't say when a session has ended. */
const ENDING_MS = 1000;

/**
 * Goes by the name of a property, at any depth: user_token is left out because its name contains
 * "token".
 */
const withoutTokens = (value: unknown) =>
  JSON.stringify(value, (name, each) => (/token/i.test(name) ? undefined : each), 2);

/** Keeps the aggregator's session running, as the member who is signed in, while a health store feeds a metric. */
export class ValidicHelper {
  private devicesService?: DeviceIntegrationService;
  private subscriptions = new Subscription();
  private validicUserData: ValidicUserData | null = null;
  private selectedDeviceTypes?: SelectedDeviceTypes;
  private connectionInProgress = false;
  /** Member or selection have changed since the last step began. */
  private isOutdated = false;

  /** Does nothing on a phone without a health store. */
  static createInstance(engagement: EngagementSDK) {
    const { sdk } = healthStores;
    // Nothing is returned, as the listeners added in start keep the helper at work.
    if (sdk && getAllSpecialDevices(engagement).length > 0) new ValidicHelper(engagement, sdk).start();
  }

  private constructor(
    private readonly engagement: EngagementSDK,
    private readonly sdk: AggregatorSdk,
  ) {}

  private start() {
    const { engagement, sdk } = this;
    engagement.services.subscribe(({ deviceIntegrationService }) => this.follow(deviceIntegrationService));
    sdk.addListener("validic:session:onsuccess", (event) => {
      const earlier = engagement.debugGetValue("validic.success") ?? "";
      engagement.debugSetValue("validic.success", `${earlier}${withoutTokens(event)}\n\n`);
    });
    sdk.addListener("validic:session:onerror", (event) =>
      engagement.debugSetValue("validic.error", withoutTokens(event)),
    );
    void getSessionUser(sdk).then((user) => engagement.debugSetValue("validic.sessionUser", withoutTokens(user)));
  }

  private follow(service: DeviceIntegrationService) {
    if (service === this.devicesService) return;
    this.engagement.debugSetValue("validic.success");
    this.devicesService = service;
    // Has to happen before the new subscriptions are made, or the previous service could still
    // change the state.
    this.subscriptions.unsubscribe();
    this.subscriptions = service.$validicUserData.subscribe((userData) => {
      // A reload that brings the same data must not cause another step.
      if (equal(userData, this.validicUserData)) return;
      this.validicUserData = userData;
      for (const name of ["orgId", "proxyId", "userId"] as const) {
        this.engagement.debugSetValue(`validic.${name}`, userData?.[name] ?? "--null--");
      }
      void this.connect();
    });
    this.subscriptions.add(
      service.$selectedDeviceTypes.subscribe((selection) => {
        if (equal(selection, this.selectedDeviceTypes)) return;
        this.selectedDeviceTypes = selection;
        void this.connect();
      }),
    );
    // Comes after subscribing, so that the listeners are in place for what is loaded.
    void this.fetch(service);
  }

  /** The service publishes what it loads. */
  private async fetch(service: DeviceIntegrationService) {
    if (!service.isLoggedIn) return;
    for (const load of [() => service.loadSummary(true), () => service.loadConnectionData()]) {
      for (let attempt = 1; service === this.devicesService; attempt++) {
        // A failed load is one that resolves to an Error. The pauses are 1 and 2 seconds, and
        // after each the loop ends if the service has been replaced.
        if (!((await load()) instanceof Error) || attempt === ATTEMPTS) break;
        await wait(attempt * RETRY_MS);
      }
    }
  }

  /** One step at a time; a change during a step brings one more. */
  private async connect() {
    // Set before the check below, so that a step already running learns of the change.
    this.isOutdated = true;
    if (this.connectionInProgress) return;
    this.connectionInProgress = true;
    while (this.isOutdated) {
      // Cleared before the step and not after it, or a change during the step would be lost.
      this.isOutdated = false;
      // A failure must not break out of the loop, or connectionInProgress would stay true and no
      // later step would run.
      await this.updateSession().catch((failure) =>
        this.engagement.logger.warn("Could not update the tracker session", describeFailure(failure)),
      );
    }
    this.connectionInProgress = false;
  }

  /** Gives up after any wait in which it became outdated: the phone's data must not go to the member who was here. */
  private async updateSession() {
    const { selectedDeviceTypes, validicUserData } = this;
    const { session } = this.sdk;
    if (!this.devicesService?.isLoggedIn || !validicUserData || !selectedDeviceTypes) return;

    let isStoreInUse = false;
    for (const store of getAllSpecialDevices(this.engagement)) {
      const metrics = allMetricTypes.filter((metric) => selectedDeviceTypes[metric] === store.deviceType);
      if (metrics.length === 0) continue;
      isStoreInUse = true;
      // Called to renew access and subscriptions; the answer isn't used.
      await store.hasPermissionsFor(metrics);
    }
    // Nothing has been waited for on this path, so the state can't be outdated yet.
    if (!isStoreInUse) return session.endSession();

    const { accessToken, orgId, userId } = validicUserData;
    const running = await getSessionUser(this.sdk);
    // Covers both waits above, for the permissions and for the session user.
    if (this.isOutdated) return;
    // All three must match, so a new token alone is enough for a restart.
    if (running?.user_id === userId && running.org_id === orgId && running.user_token === accessToken) return;
    if (running) {
      session.endSession();
      await wait(ENDING_MS);
      if (this.isOutdated) return;
    }
    session.startSession({ org_id: orgId, user_id: userId, user_token: accessToken });
  }
}
