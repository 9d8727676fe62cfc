/*
 * Settings for requests to the status page, filled when the module loads. The service reads them
 * at each call.
 */
import { EnvironmentConfig } from "../../app/config/EnvironmentConfig";

export interface StatusIoServiceConfig {
  baseUrl: string;
  certs: readonly string[];
  endpoints: readonly string[];
  headers: Record<string, string>;
  /** How the status page names this app. */
  appEnvId: string;
}

/**
 * The order of `endpoints` decides the order in which notices are shown.
 */
export const statusIoServiceConfig: StatusIoServiceConfig = {
  baseUrl: `${process.env.EXPO_PUBLIC_STATUS_PAGE_URL ?? "https://status.example.com"}/api/v2`,
  certs: EnvironmentConfig.certs,
  endpoints: ["/incidents/unresolved.json", "/incidents/active_maintenance.json"],
  headers: {},
  appEnvId: EnvironmentConfig.statusIoId,
};
