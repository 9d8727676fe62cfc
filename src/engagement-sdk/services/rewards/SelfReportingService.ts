import { SelfReportedActivityRequestApi } from "../../api/tables/rewardsApi";
import type { SelfReportedActivityRequest } from "../../model/rewards/selfReporting";
import { restService } from "../RestService";

export class SelfReportingService extends restService(SelfReportedActivityRequestApi) {
  /** A refused report resolves, too: look at its `status`. */
  postSelfReporting(body: SelfReportedActivityRequest) {
    return this.api.selfReportedActivityRequest({ metaSenderapp: "mobile", body });
  }
}
