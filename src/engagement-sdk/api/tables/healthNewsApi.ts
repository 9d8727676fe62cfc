import type {
  CategoriesContent,
  ExploreContent,
  HealthNewsDashboardContent,
  SavedListContent,
  WhatsNewContent,
} from "../../model/healthNews/content";
import type { ContentList, SearchFeed, SearchItem } from "../../model/healthNews/contentHub";
import type { Pagination, Topic } from "../../model/healthNews/topics";
import type { Operations } from "../createClient";
import { json, raw } from "../send";
import { MEMBER } from "./paths";

export interface TopicListAnswer {
  categoryId?: string;
  categoryNm?: string;
  displayOrder?: number;
  pagination?: Pagination;
  topics?: Omit<Topic, "image">[];
}

export type CategoriesAnswer = { categories?: TopicListAnswer[] } | TopicListAnswer[];
export type SearchAnswer = Omit<SearchFeed, "items"> & { items?: SearchItem<Record<string, string>>[] };

const NEWS = `${MEMBER}/healthnews` as const;
const topicList = { method: "GET", read: json<TopicListAnswer> } as const;

export const HealthNewsApi = {
  healthNewsControllerGetHealthNewsTopics: {
    method: "GET",
    path: `${NEWS}/categories`,
    query: ["limit", "page", "author", "categoryId", "categoryLimit"],
    read: json<CategoriesAnswer>,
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

const document = { method: "GET", headers: { language: "Accept-Language" } } as const;

export const HealthNewsContentApi = {
  getCategories: { ...document, path: "/HN_CATEGORY_RN_V1", read: json<CategoriesContent> },
  getDashboard: { ...document, path: "/MYHEALTH_DASHBOARD_RN_V1", read: json<HealthNewsDashboardContent> },
  getExplore: { ...document, path: "/HN_EXPLORE_RN_V1", read: json<Partial<ExploreContent>> },
  getSavedList: { ...document, path: "/HN_SAVEDLIST_RN_V1", read: json<SavedListContent> },
  getWhatsNew: { ...document, path: "/HN_WHATSNEW_RN_V1", read: json<WhatsNewContent> },
} as const satisfies Operations;

export const ContentHubApi = {
  contentHubControllerGet: { method: "GET", path: `${MEMBER}/contents`, read: json<Partial<ContentList>> },
  contentHubControllerGetItem: {
    method: "GET",
    path: `${MEMBER}/hwcontent/{itemId}`,
    query: ["type"],
    required: ["type"],
    read: json<{ status?: unknown }>,
  },
  contentHubControllerSearchContentFeed: {
    method: "GET",
    path: `${MEMBER}/search`,
    query: ["q", "top", "skip"],
    headers: { metaConsumer: "meta-consumer", referer: "referer" },
    required: ["q", "top", "skip"],
    read: json<SearchAnswer>,
  },
  contentHubControllerUpdate: { method: "PUT", path: `${MEMBER}/contents`, body: "json", read: raw },
} as const satisfies Operations;
