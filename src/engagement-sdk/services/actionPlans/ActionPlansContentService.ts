/*
 * Adds the action plans' documents to the kept reading of `ContentDocumentService`: the plan texts
 * are the default document, and the video documents go through the inherited `read` under keys of
 * their own, each with the reader that gives it its type.
 */
import type { RequestOptions } from "../../api/EngagementFetch";
import { type ActionPlansContent, asActionPlansContent } from "../../model/actionPlans/ActionPlansContent";
import { asHealthNewsVideoIds, asVideoComponentContent } from "../../model/actionPlans/videos";
import { ContentDocumentService } from "../ContentDocumentService";
import type { ServiceContext } from "../ServiceContext";

export class ActionPlansContentService extends ContentDocumentService<ActionPlansContent> {
  constructor(context: ServiceContext) {
    super(context, "ENGAGE_ACTION-PLANS_RN_V1", asActionPlansContent);
  }

  getVideoComponent(options?: RequestOptions) {
    return this.read("Engage_Action_Plan_Video_Component", asVideoComponentContent, options);
  }

  getHNVideos(options?: RequestOptions) {
    return this.read("HN_VIDEOS_ID_RN_V1", asHealthNewsVideoIds, options);
  }
}
