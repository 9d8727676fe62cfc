/*
 * Reads and saves the member's interests. The first good answer is reduced to the fields in use
 * and kept in `kept`, which later reads share until a save succeeds. Reads and saves both pass
 * their types through `transformTypes`, so the same fields go in and out.
 */
import { markStaleAfter } from "../../../platform/http/markStaleAfter";
import type { RequestOptions } from "../../api/EngagementFetch";
import { InterestsApi } from "../../api/tables/interestsApi";
import type { InterestsRecord, InterestType, MemberInterests, UpdateInterestsRequest } from "../../model/interests";
import { pick } from "../../utils/answers";
import { restService } from "../RestService";
import { listReader } from "../transforming";

const list = listReader("InterestsTransformer");

export class InterestsService extends restService(InterestsApi) {
  private kept: { record?: InterestsRecord } = {};

  /** Kept until a save. Rejects with a 404 for a member who has no record yet. */
  async getInterests<Content>(content?: Content, options?: RequestOptions): Promise<MemberInterests<Content>> {
    // A save puts a new record in place, so that a read begun before it can't bring the old choice back.
    const { kept } = this;
    if (!kept.record) {
      const answer = await this.api.interestsControllerGet({ mbrUid: this.mbrUid }, options);
      kept.record = {
        ...pick(answer, "dateOfLastUpdate", "hasAnswered", "hasDismissed"),
        interestTypes: this.transformTypes(answer.interestTypes, "dCSInterestTypes"),
      };
    }
    // The caller's content is only passed through and never kept, so each caller gets its own back
    // with the shared record.
    return { content, ...kept.record };
  }

  async updateInterests(request: UpdateInterestsRequest, options?: RequestOptions): Promise<void> {
    const body = {
      ...pick(request, "hasAnswered", "hasDismissed"),
      interestTypes: this.transformTypes(request.interestTypes, "interestTypes"),
    };
    const saving = this.api.interestsControllerUpdateInterests({ body, mbrUid: this.mbrUid }, options);
    // The holder is replaced only once the save has succeeded; after a refused one the kept record
    // still holds.
    await markStaleAfter(saving, () => {
      this.kept = {};
    });
  }

  /**
   * The two directions differ only in `listName`, which names the outer list in a warning. Absent
   * lists become empty ones.
   */
  private transformTypes(types: InterestType[] | undefined, listName: string): InterestType[] {
    return list(types, listName, this.context).map(({ interests, type }) => ({
      interests: list(interests, "dCSInterests", this.context).map((each) => pick(each, "code", "isSelected", "value")),
      type,
    }));
  }
}
