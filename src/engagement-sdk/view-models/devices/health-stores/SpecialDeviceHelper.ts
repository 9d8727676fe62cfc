import type { AggregatorSdk, SessionUser } from "../../../../platform/healthStores";
import { links } from "../../../../platform/links";
import { Connection } from "../../../model/devices/Connection";
import type { MetricType } from "../../../model/devices/MetricType";
import type { DeviceLabels } from "../DeviceLabels";
import type { PermissionsResult } from "./PermissionsResult";

export const getSessionUser = ({ session }: AggregatorSdk) =>
  new Promise<SessionUser | null>((resolve) => session.getUser(({ user }) => resolve(user ?? null)));

/** A phone's own health store. The server lists none among the trackers, so the app adds it. */
export abstract class SpecialDeviceHelper {
  abstract readonly deviceType: string;
  /** The key of its picture and of its texts. */
  abstract readonly key: "appleHealth" | "googleFit";
  abstract readonly supportedMetrics: MetricType[];
  readonly appInstallationUri: string = "";

  /** Asks for access to the data, and subscribes to it. */
  abstract connect(): Promise<PermissionsResult>;
  /** Has the store's history uploaded again, where the store can do that. */
  abstract fetchHistoricData(): Promise<boolean>;
  abstract getTooltipBody(labels: DeviceLabels): string;
  /** Checks access and subscriptions, and renews them where needed. */
  abstract hasPermissionsFor(metrics: MetricType[]): Promise<boolean>;
  /** The phone's own permission, which comes before access to the data. */
  abstract requestOSPermissions(): Promise<boolean>;

  /** Both stores work without their app. */
  async isAppInstalled(): Promise<boolean> {
    return true;
  }

  installApp(): Promise<void> {
    return links.open(this.appInstallationUri);
  }

  getDisplayName(labels: DeviceLabels): string {
    return labels[this.key];
  }

  makeConnection(labels: DeviceLabels): Connection {
    return new Connection({
      connectUrl: null,
      disconnectUrl: null,
      displayName: this.getDisplayName(labels),
      isConnected: false,
      isSpecial: true,
      logoUrl: null,
      tagline: labels[`${this.key}Tagline`],
      type: this.deviceType,
    });
  }
}
