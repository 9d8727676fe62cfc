import type { RequestOptions } from "../../api/EngagementFetch";
import type { ActionPlansContent } from "../../model/actionPlans/ActionPlansContent";
import type { HealthNewsVideoIdsContent, VideoComponentContent } from "../../model/actionPlans/videos";
import { ContentDocumentService } from "../ContentDocumentService";
import type { ServiceContext } from "../ServiceContext";

export class ActionPlansContentService extends ContentDocumentService<ActionPlansContent> {
  constructor(context: ServiceContext) {
    super(context, "ENGAGE_ACTION-PLANS_RN_V1");
  }

  getVideoComponent(options?: RequestOptions) {
    return this.read<VideoComponentContent>("Engage_Action_Plan_Video_Component", options);
  }

  getHNVideos(options?: RequestOptions) {
    return this.read<HealthNewsVideoIdsContent>("HN_VIDEOS_ID_RN_V1", options);
  }
}
