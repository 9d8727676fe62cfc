import type { Liked } from "./Liked";

export enum ContentTypeEnum {
  Audio = "audio",
  Video = "video",
  Article = "article",
  Recipe = "recipe",
}

/** "Article" for "article": the word that analytics texts use. */
export const getContentTypeName = (contentType: string | undefined): string | undefined =>
  Object.entries(ContentTypeEnum).find(([, value]) => value === contentType)?.[0];

export type ThumbStatus = `${Liked}`;

/** What the member did with one item; set only the fields of that event. */
export interface ContentItem2 {
  contentType?: string;
  isRead?: boolean;
  isSaved?: boolean;
  secondsSpent?: number;
  thumbStatus?: ThumbStatus;
  topicId: string;
}

export interface UpdateContentItemsRequest {
  contents: ContentItem2[];
}

export interface ContentItem {
  _abstract?: string;
  author?: string;
  certifiedDt?: string;
  gender?: string;
  isRead?: boolean;
  language?: string;
  maxAge?: number;
  minAge?: number;
  publishedDt?: string;
  thumbnail?: string;
  thumbStatus?: string;
  title?: string;
  topicId: string;
  type?: string;
  version?: string;
}

export interface ContentList {
  contents: ContentItem[];
  mcId?: string;
}

export interface SearchItem<Titles = { en?: string; es?: string }> {
  data: { id: string; thumbnail?: string; title: { consumer: Titles }; type?: string };
}

export interface SearchFeed {
  items: SearchItem[];
  /** `count` is the number of all hits. */
  pagination?: { count?: number };
}
