/*
 * Reads and saves a member's content records and runs the content search. The two reads go through
 * `getOrSet` and are kept in maps, by member and by member and item; searches go to the server
 * each time. A save replaces both maps once it has succeeded, so the next read fetches the new
 * state.
 */
import { markStaleAfter } from "../../../platform/http/markStaleAfter";
import type { RequestOptions } from "../../api/EngagementFetch";
import { expectList } from "../../api/errors";
import { ContentHubApi } from "../../api/tables/healthNewsApi";
import {
  type ContentItem2,
  type ContentList,
  ContentTypeEnum,
  type SearchFeed,
  type SearchItem,
  type UpdateContentItemsRequest,
} from "../../model/healthNews/contentHub";
import { pick, recordsOf } from "../../utils/answers";
import { getOrSet } from "../../utils/getOrSet";
import { restService } from "../RestService";
import { listReader } from "../transforming";

type MemberId = string | undefined;

const list = listReader("ContentHubTransformer");

const itemFields = [
  "_abstract",
  "author",
  "certifiedDt",
  "gender",
  "isRead",
  "language",
  "maxAge",
  "minAge",
  "publishedDt",
  "thumbnail",
  "thumbStatus",
  "title",
  "topicId",
  "type",
  "version",
] as const;

/** What the member has read, saved and rated, and the search. */
export class ContentHubService extends restService(ContentHubApi) {
  private contents = new Map<MemberId, ContentList>();
  private items = new Map<string, { status?: unknown }>();

  getContent(mbrUid: MemberId, options?: RequestOptions) {
    // The map is handed over at the call, so a read goes on with this one even if `clearCache`
    // replaces the field meanwhile. An undefined member is a key like any other, and `options` are
    // no part of the key.
    return getOrSet(this.contents, mbrUid, async () => {
      const { contents, mcId } = await this.api.contentHubControllerGet({ mbrUid }, options);
      return {
        contents: list(contents, "dCSContentItems", this.context).map((item) => pick(item, ...itemFields)),
        mcId,
      };
    });
  }

  getItem(mbrUid: MemberId, itemId: string, type: string, options?: RequestOptions) {
    return getOrSet(this.items, `${mbrUid}/${itemId}`, async () =>
      pick(await this.api.contentHubControllerGetItem({ mbrUid, itemId, type }, options), "status"),
    );
  }

  /** Up to `top` hits, after the first `skip`. */
  async searchContentFeed(
    mbrUid: MemberId,
    q: string,
    top: string | number,
    skip: string | number,
    metaConsumer?: string,
    referer?: string,
    options?: RequestOptions,
  ): Promise<SearchFeed> {
    const params = { mbrUid, q, top, skip, metaConsumer, referer };
    const feed = await this.api.contentHubControllerSearchContentFeed(params, options);
    // A hit without `data` is dropped here because `transformSearchItem` reads `item.data.title`
    // without a check.
    const hits = recordsOf(expectList(feed.items, "items")).filter((item) => item.data);
    return { ...feed, items: hits.map(transformSearchItem) };
  }

  async updateContentItem(
    mbrUid: MemberId,
    request: UpdateContentItemsRequest,
    options?: RequestOptions,
  ): Promise<void> {
    const contents = list(request.contents, "contentItem2", this.context).map(transformUpdate);
    const saving = this.api.contentHubControllerUpdate({ mbrUid, body: { contents } }, options);
    // The maps are dropped after the save, not before it: a read made in between could otherwise
    // keep the old state for good. A refused save leaves them as they are.
    await markStaleAfter(saving, () => this.clearCache());
  }

  /** Reads that are under way fill the old maps, not the new ones. */
  clearCache() {
    this.contents = new Map();
    this.items = new Map();
  }
}

/** Titles come by locale. Without an English one, the last title in a third language stands in for it. */
function transformSearchItem(item: SearchItem<Record<string, string>>): SearchItem {
  const consumer: SearchItem["data"]["title"]["consumer"] = {};
  const titles = Object.entries(item.data.title?.consumer ?? {});
  // `en-US` counts as English and `es-US` as Spanish. `{ fr: "X", de: "Y" }` gives Y as the
  // English title, since `de` is in last place; `{ "en-US": "A", fr: "X" }` keeps A, because `??=`
  // doesn't overwrite a title already found.
  for (const [index, [locale, title]] of titles.entries()) {
    if (locale.includes("es")) consumer.es = title;
    else if (locale.includes("en")) consumer.en = title;
    else if (index === titles.length - 1) consumer.en ??= title;
  }
  return { ...item, data: { ...item.data, title: { ...item.data.title, consumer } } };
}

const typesOfTheServer = [ContentTypeEnum.Article, ContentTypeEnum.Recipe, ContentTypeEnum.Video];

/**
 * Only the picked fields reach the server. A content type outside the three, such as `audio`,
 * becomes undefined and so disappears from the JSON body, while the rest of the item is still
 * saved.
 */
const transformUpdate = (item: ContentItem2): ContentItem2 => ({
  contentType: typesOfTheServer.find((type) => type === item.contentType),
  ...pick(item, "isRead", "isSaved", "secondsSpent", "thumbStatus", "topicId"),
});
