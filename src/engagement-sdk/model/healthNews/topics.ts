export interface Topic {
  /** The content's source. */
  author?: string;
  category: { id?: string; name?: string };
  /** "article", "topic", "recipe" or "video". */
  contentType?: string;
  disease?: unknown;
  displayOrder?: number;
  image: string;
  isSaved?: boolean;
  title: string;
  /** May repeat within a list. */
  topicId: string;
  /** Where a topic from around the web lives. */
  url?: string;
}

export interface Pagination {
  currentPage?: number;
  lastTopicIndex?: number;
  /** Absent on the last page. */
  nextPage?: number;
  total?: number;
}

export interface TopicList {
  categoryId?: string;
  categoryName?: string;
  displayOrder?: number;
  pagination: Pagination;
  topics: Topic[];
}
