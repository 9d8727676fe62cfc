/*
 * Describes the requests for health news topics, the texts of their screens, and the content hub
 * with its search. Topic lists share one reader, and the list of categories wraps that same
 * reader, so a change to it reaches all of them. The screen texts go through readers kept with the
 * model and are chosen by language. Rows that repeat a method, reader or header spread a common
 * fragment and add their own path.
 */
import {
  asCategoriesContent,
  asDashboardContent,
  asExploreContent,
  asSavedListContent,
  asWhatsNewContent,
} from "../../model/healthNews/content";
import type { ContentList, SearchFeed, SearchItem } from "../../model/healthNews/contentHub";
import type { Pagination, Topic } from "../../model/healthNews/topics";
import { asFlag, asItIs, asNumber, listOf, type Reader, recordOf } from "../../utils/readers";
import type { Operations } from "../createClient";
import { json, raw } from "../send";
import { MEMBER } from "./paths";

/**
 * One category with a page of its topics. The topics come without the model's `image`, which has
 * to be added afterwards.
 */
export interface TopicListAnswer {
  categoryId?: string;
  categoryNm?: string;
  displayOrder?: number;
  pagination?: Pagination;
  topics?: Omit<Topic, "image">[];
}

export type CategoriesAnswer = { categories?: TopicListAnswer[] };
/**
 * The `data` of a found item is typed loosely as texts by name, in place of the model's own type.
 */
export type SearchAnswer = Omit<SearchFeed, "items"> & { items?: SearchItem<Record<string, string>>[] };

/**
 * `disease` is passed through `asItIs`, so code that uses it must check its shape itself.
 */
const asTopicList = recordOf<TopicListAnswer>({
  displayOrder: asNumber,
  pagination: recordOf({ currentPage: asNumber, lastTopicIndex: asNumber, nextPage: asNumber, total: asNumber }),
  topics: listOf(recordOf({ category: recordOf({}), disease: asItIs, displayOrder: asNumber, isSaved: asFlag })),
});

/** The categories may come as a bare list. */
const asCategories: Reader<CategoriesAnswer> = (value) =>
  recordOf<CategoriesAnswer>({ categories: listOf(asTopicList) })(Array.isArray(value) ? { categories: value } : value);

/**
 * The ages and the read mark are converted, so they can be compared as numbers and tested as a
 * flag.
 */
const asContentList = recordOf<Partial<ContentList>>({
  contents: listOf(recordOf({ isRead: asFlag, maxAge: asNumber, minAge: asNumber })),
});

/**
 * Names a reader for each level down to `consumer`, the innermost part of a title.
 */
const asSearch = recordOf<SearchAnswer>({
  items: listOf(recordOf({ data: recordOf({ title: recordOf({ consumer: recordOf({}) }) }) })),
  pagination: recordOf({ count: asNumber }),
});

const NEWS = `${MEMBER}/healthnews` as const;
/**
 * Holds what the five plain topic lists have in common. The categories row stands apart, since its
 * answer holds several such lists.
 */
const topicList = { method: "GET", read: json(asTopicList) } as const;

/**
 * The lists are paged with `limit` and `page`. Saved topics also take `lastTopicIndex`, the name
 * of a field that the reader takes from an answer's `pagination`. All of these parameters are
 * optional, and one that is undefined stays out of the address.
 */
export const HealthNewsApi = {
  healthNewsControllerGetHealthNewsTopics: {
    method: "GET",
    path: `${NEWS}/categories`,
    query: ["limit", "page", "author", "categoryId", "categoryLimit"],
    read: json(asCategories),
  },
  healthNewsControllerGetNewContentTopics: {
    ...topicList,
    path: `${NEWS}/newcontent`,
    query: ["limit", "page", "author"],
  },
  healthNewsControllerGetProviderTopics: {
    ...topicList,
    path: `${NEWS}/provider`,
    query: ["limit", "page", "author", "categoryId"],
  },
  healthNewsControllerGetRecommendedTopics: { ...topicList, path: `${NEWS}/recommended`, query: ["limit", "page"] },
  healthNewsControllerGetSavedTopics: {
    ...topicList,
    path: `${NEWS}/savedlist`,
    query: ["limit", "page", "lastTopicIndex"],
  },
  healthNewsControllerGetTrendingTopics: { ...topicList, path: `${NEWS}/trending`, query: ["limit", "page", "author"] },
} as const satisfies Operations;

/**
 * `as const` keeps the method as the literal "GET"; widened to `string` it would no longer fit a
 * row. Within this module the name hides the browser's global `document`.
 */
const document = { method: "GET", headers: { language: "Accept-Language" } } as const;

/**
 * These paths carry no member prefix, so the client needs the base path of the content documents.
 * Each row has its own reader, and none requires a parameter.
 */
export const HealthNewsContentApi = {
  getCategories: { ...document, path: "/HN_CATEGORY_RN_V1", read: json(asCategoriesContent) },
  getDashboard: { ...document, path: "/MYHEALTH_DASHBOARD_RN_V1", read: json(asDashboardContent) },
  getExplore: { ...document, path: "/HN_EXPLORE_RN_V1", read: json(asExploreContent) },
  getSavedList: { ...document, path: "/HN_SAVEDLIST_RN_V1", read: json(asSavedListContent) },
  getWhatsNew: { ...document, path: "/HN_WHATSNEW_RN_V1", read: json(asWhatsNewContent) },
} as const satisfies Operations;

/**
 * Here an item is fetched for its `status` alone. A search needs its three query parameters, but 0
 * counts as given, so the first page with q "flu", top 10 and skip 0 is sent as
 * "?q=flu&top=10&skip=0". Its two headers are optional and left out when not given. The update
 * hands back the response itself.
 */
export const ContentHubApi = {
  contentHubControllerGet: { method: "GET", path: `${MEMBER}/contents`, read: json(asContentList) },
  contentHubControllerGetItem: {
    method: "GET",
    path: `${MEMBER}/hwcontent/{itemId}`,
    query: ["type"],
    required: ["type"],
    read: json(recordOf<{ status?: string }>({})),
  },
  contentHubControllerSearchContentFeed: {
    method: "GET",
    path: `${MEMBER}/search`,
    query: ["q", "top", "skip"],
    headers: { metaConsumer: "meta-consumer", referer: "referer" },
    required: ["q", "top", "skip"],
    read: json(asSearch),
  },
  contentHubControllerUpdate: { method: "PUT", path: `${MEMBER}/contents`, body: "json", read: raw },
} as const satisfies Operations;
