/** A record that the app passes on as it is, without reading its fields. */
export type ServerRecord = Record<string, unknown>;
