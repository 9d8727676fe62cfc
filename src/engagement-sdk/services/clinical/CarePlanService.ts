import { CarePlanApi } from "../../api/tables/carePlanApi";
import type { CarePlanUpdate } from "../../model/clinical/carePlans";
import { restService } from "../RestService";

/** Hands answers on as they come, and keeps none. */
export class CarePlanService extends restService(CarePlanApi) {
  /** Without a code, all plans that the member is eligible for. */
  async getCarePlanDetails(programCode?: string) {
    return this.api.careplanControllerEligibleCareplan({ programCode });
  }

  /** `platformName` is the operating system's, in lower case. */
  async updateCarePlansDetails(platformName: string, body: CarePlanUpdate) {
    return this.api.careplanControllerCarePlanUpdate({ metaConsumer: platformName, body });
  }

  async getArticlesDetails(itemId: string | undefined) {
    return this.api.contentHubControllerGetItem({ mbrUid: this.mbrUid, itemId, type: "article", version: "2" });
  }

  async getFeatureEligibility() {
    return this.api.homeTestKitControllerGetOrderDetails({
      featureSet: "CLINICAL",
      mbrUid: this.mbrUid,
      cached: "false",
    });
  }
}
