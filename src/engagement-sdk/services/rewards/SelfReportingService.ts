/*
 * Sends activities that members report themselves and ties the report to the kept reward dollars,
 * which it may change.
 */
import { markStaleAfter } from "../../../platform/http/markStaleAfter";
import { SelfReportedActivityRequestApi } from "../../api/tables/rewardsApi";
import type { SelfReportedActivityRequest } from "../../model/rewards/selfReporting";
import { restService } from "../RestService";
import type { ServiceContext } from "../ServiceContext";
import type { BexService } from "./BexService";

export class SelfReportingService extends restService(SelfReportedActivityRequestApi) {
  /**
   * Must be the same `BexService` that callers read from, since clearing another instance would
   * leave their answers in place.
   */
  constructor(
    context: ServiceContext,
    private readonly bexService: BexService,
  ) {
    super(context);
  }

  /** May earn dollars. A refused report resolves, too: look at its `status`. */
  postSelfReporting(body: SelfReportedActivityRequest) {
    const reporting = this.api.selfReportedActivityRequest({ metaSenderapp: "mobile", body });
    // Clears activities and incentives alike, so the next read of either asks the server again.
    return markStaleAfter(reporting, () => this.bexService.clearCache());
  }
}
