/*
 * Reads the member's topic lists from the server and brings them into one shape. Each method adds
 * the member's id to the paging and filter values it was given, sends them, and passes the answer
 * through `toTopicList`. One answer holds several lists as categories, the others are a single
 * list.
 */
import type { RequestOptions } from "../../api/EngagementFetch";
import { HealthNewsApi, type TopicListAnswer } from "../../api/tables/healthNewsApi";
import type { TopicList } from "../../model/healthNews/topics";
import { pick } from "../../utils/answers";
import { restService } from "../RestService";
import { getItemImage, listReader } from "../transforming";

type Count = string | number;

const list = listReader("HealthNewsTransformer");

/** The member's lists of topics, unfiltered and never kept. */
export class HealthNewsService extends restService(HealthNewsApi) {
  async getHealthNewsTopics(
    limit?: Count,
    page?: Count,
    author?: string,
    categoryId?: string,
    categoryLimit?: Count,
    options?: RequestOptions,
  ): Promise<{ categories: TopicList[] }> {
    const params = { mbrUid: this.mbrUid, limit, page, author, categoryId, categoryLimit };
    const answer = await this.api.healthNewsControllerGetHealthNewsTopics(params, options);
    // An answer without categories gives an empty result and not an error; the name given here is
    // the one a warning would carry.
    const categories = list(answer.categories, "dCSCategories", this.context);
    return { categories: categories.map((category) => this.toTopicList(category)) };
  }

  async getNewContentTopics(limit?: Count, page?: Count, author?: string, options?: RequestOptions) {
    const params = { mbrUid: this.mbrUid, limit, page, author };
    // The whole answer is one list here, with its paging at the top level, so it goes to
    // `toTopicList` directly.
    return this.toTopicList(await this.api.healthNewsControllerGetNewContentTopics(params, options));
  }

  async getProviderTopics(limit?: Count, page?: Count, author?: string, categoryId?: string, options?: RequestOptions) {
    const params = { mbrUid: this.mbrUid, limit, page, author, categoryId };
    return this.toTopicList(await this.api.healthNewsControllerGetProviderTopics(params, options));
  }

  async getRecommendedTopics(limit?: Count, page?: Count, options?: RequestOptions) {
    const params = { mbrUid: this.mbrUid, limit, page };
    return this.toTopicList(await this.api.healthNewsControllerGetRecommendedTopics(params, options));
  }

  /** Rejects with a 404 when the member has saved nothing. */
  async getSavedTopics(limit?: Count, page?: Count, lastTopicIndex?: Count, options?: RequestOptions) {
    // `lastTopicIndex` is sent for this list only; `toTopicList` also hands out a value of that
    // name in `pagination`.
    const params = { mbrUid: this.mbrUid, limit, page, lastTopicIndex };
    return this.toTopicList(await this.api.healthNewsControllerGetSavedTopics(params, options));
  }

  async getTrendingTopics(limit?: Count, page?: Count, author?: string, options?: RequestOptions) {
    const params = { mbrUid: this.mbrUid, limit, page, author };
    return this.toTopicList(await this.api.healthNewsControllerGetTrendingTopics(params, options));
  }

  /**
   * Shared by all the lists, so a change here shows in each of them. Paging and topics may both be
   * absent: the result still has a `pagination` object and a `topics` array, so callers can read
   * them without a check.
   */
  private toTopicList({ categoryId, categoryNm, displayOrder, pagination, topics }: TopicListAnswer): TopicList {
    // A `nextPage` of null becomes undefined, so the last page looks the same whether the server
    // sends null or no paging at all. The picture is derived from the topic's id, CL1 giving
    // `dam/sme_md_lg_CL1.jpg`, and an `image` in the answer is ignored.
    return {
      categoryId,
      categoryName: categoryNm,
      displayOrder,
      pagination: {
        ...pick(pagination, "currentPage", "lastTopicIndex", "total"),
        nextPage: pagination?.nextPage ?? undefined,
      },
      topics: list(topics, "dCSTopics", this.context).map((topic) => ({
        ...pick(topic, "author", "contentType", "disease", "displayOrder", "isSaved", "title", "topicId", "url"),
        category: pick(topic.category, "id", "name"),
        image: getItemImage(topic.topicId, this.context),
      })),
    };
  }
}
