/*
 * Reads the texts for the member's interests, a single content document whose loading is left to
 * `ContentDocumentService`.
 */
import type { RequestOptions } from "../../api/EngagementFetch";
import { asInterestsContent, type InterestsContent } from "../../model/interests";
import { ContentDocumentService } from "../ContentDocumentService";
import type { ServiceContext } from "../ServiceContext";

export class InterestsContentService extends ContentDocumentService<InterestsContent> {
  constructor(context: ServiceContext) {
    super(context, "ENGAGE_MEMBER_INTERESTS_RN_V1", asInterestsContent);
  }

  getInterestsContent(options?: RequestOptions) {
    // Without a key the document named in the constructor is read.
    return this.getContent(undefined, options);
  }
}
