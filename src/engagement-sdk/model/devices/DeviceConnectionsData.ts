/*
 * Holds the member's credentials at the aggregator together with the list of trackers, and answers
 * which of these can be added or removed. Changes go through `copy`, which builds a new object and
 * leaves the old one as it was. The server's list is completed by `withExtraConnections` and
 * `withTagLines`; tag lines reach just the connections present at that moment, so extras that need
 * one must be added first.
 */
import { withFields } from "../withFields";
import { applyChanges, type Changes, type Connection } from "./Connection";
import type { SummaryData } from "./SummaryData";

/** The member's credentials at the tracker aggregator: never log them. */
export interface ValidicUserData {
  accessToken: string;
  orgId: string;
  proxyId: string;
  userId: string;
  marketplaceToken: string | null;
}

export interface DeviceConnectionsFields {
  validicUserId: string;
  validicProxyId: string;
  validicMobileToken: string;
  validicOrgId: string;
  validicMarketplaceToken: string | null;
  connections: Connection[];
}

/** Tag lines by device type. */
export type DeviceTagLines = Readonly<Record<string, string | null | undefined>>;

/**
 * Lower-casing both names keeps capitals from deciding the order.
 */
const byName = (a: Connection, b: Connection) => a.displayName.toLowerCase().localeCompare(b.displayName.toLowerCase());

export class DeviceConnectionsData extends withFields<DeviceConnectionsFields>() {
  get addableDevices(): Connection[] {
    // `filter` returns a new array, so sorting it leaves the order of `connections` alone.
    return this.connections.filter((connection) => !connection.isConnected).sort(byName);
  }

  get validicUserData(): ValidicUserData {
    return {
      accessToken: this.validicMobileToken,
      orgId: this.validicOrgId,
      proxyId: this.validicProxyId,
      userId: this.validicUserId,
      marketplaceToken: this.validicMarketplaceToken,
    };
  }

  /**
   * Null clears the marketplace token, the one credential that may be missing. For the other
   * fields null means "keep the old value".
   */
  copy(changes: Changes<DeviceConnectionsFields>): DeviceConnectionsData {
    return new DeviceConnectionsData(applyChanges<DeviceConnectionsFields>(this, changes, ["validicMarketplaceToken"]));
  }

  /** Adds the phone's health stores, which the server never lists. One that the summary knows is connected. */
  withExtraConnections(summary: SummaryData, extras: Connection[]): DeviceConnectionsData {
    // An extra that the summary knows, as a selected or an available device, also loses its
    // `connectUrl`. Nothing is checked for repeats: a second call with the same extras would list
    // them twice.
    const added = extras.map((extra) => (summary.hasDeviceType(extra.type) ? extra.toConnectedDevice() : extra));
    return this.copy({ connections: [...this.connections, ...added] });
  }

  withTagLines(tagLines: DeviceTagLines): DeviceConnectionsData {
    // A type without a tag line yields undefined or null, and `copy` keeps the old tag line for
    // both.
    return this.copy({ connections: this.connections.map((each) => each.copy({ tagline: tagLines[each.type] })) });
  }

  hasConnectedDevices(): boolean {
    return this.connections.some((connection) => connection.isConnected);
  }

  hasConnectedSpecialDevices(): boolean {
    return this.connections.some((connection) => connection.isConnected && connection.isSpecial);
  }

  /**
   * Being connected is not enough: without a `disconnectUrl` there is nothing to open for the
   * unlinking, so such a tracker is left out.
   */
  getRemovableConnections(): Connection[] {
    return this.connections.filter((connection) => connection.isConnected && connection.disconnectUrl).sort(byName);
  }
}
