import type { MetricType } from "../../../model/devices/MetricType";

/** What a member has let the app read from a health store. */
export class PermissionsResult {
  readonly declined: MetricType[];

  constructor(
    asked: MetricType[],
    readonly approved: MetricType[],
  ) {
    this.declined = asked.filter((metric) => !approved.includes(metric));
  }

  get gotAllPermissions(): boolean {
    return this.declined.length === 0;
  }

  get gotNoPermissions(): boolean {
    return this.approved.length === 0;
  }
}
