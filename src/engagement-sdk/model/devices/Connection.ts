import { withFields } from "../withFields";

export interface ConnectionFields {
  /** The device type, such as "fitbit". */
  type: string;
  displayName: string;
  tagline: string;
  isConnected: boolean;
  /** The partner's page that links the tracker. Like `disconnectUrl` it carries the member's token. */
  connectUrl: string | null;
  disconnectUrl: string | null;
  logoUrl: string | null;
  /** A phone's own health store. */
  isSpecial: boolean;
}

export type Changes<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** An absent change keeps the old value. So does null, except in the fields that it may clear. */
export function applyChanges<Fields extends object>(
  old: Fields,
  changes: Changes<Fields>,
  clearable: (keyof Fields)[],
) {
  const made = Object.entries(changes).filter(([name, value]) =>
    value === null ? clearable.includes(name as keyof Fields) : value !== undefined,
  );
  return { ...old, ...Object.fromEntries(made) };
}

/** A tracker that the member has linked or may link. */
export class Connection extends withFields<ConnectionFields>() {
  /** A linked health store can only be unlinked in the phone's settings. */
  get shouldDisableSwitch(): boolean {
    return this.isSpecial && this.isConnected;
  }

  copy(changes: Changes<ConnectionFields>): Connection {
    return new Connection(applyChanges<ConnectionFields>(this, changes, ["connectUrl", "disconnectUrl", "logoUrl"]));
  }

  toConnectedDevice(): Connection {
    return this.copy({ isConnected: true, connectUrl: null });
  }
}
