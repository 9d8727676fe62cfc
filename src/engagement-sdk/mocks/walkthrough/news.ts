/*
 * Serves the health news lists from the sample library: by category, new, trending, another
 * site's, saved, and search results. Most answers pick items with `itemsOf` and hand them to
 * `topicList`, which cuts out the requested page and marks what the member has saved. Search pages
 * by hit offset instead of page number and returns titles in both languages. Item order comes from
 * the library object, so moving an entry there changes what counts as new or trending.
 */
import { explore } from "../payloads/healthNews/explore";
import { categoryLabels, dashboardTexts, savedListLabels, whatsNewLabels } from "../payloads/healthNews/newsLabels";
import { inEnglish, inSpanish, type Translate } from "../payloads/localized";
import { contentDocument, onGet, type SampleRequest } from "./Answer";
import { PUBLISHER } from "./content";
import type { CategoryId, LibraryItem } from "./library/LibraryItem";
import { library } from "./library/library";
import { drawings } from "./pictures/drawings";

/**
 * Serves both as the author that the provider request is compared with and as the category id
 * under which those topics are listed.
 */
const AROUND_THE_WEB = "Qurvane";
const PAGE_SIZE = 10;

const feedCategories: CategoryId[] = ["HEALTHY_EATING", "EXERCISE", "MIND_BODY", "SLEEP", "FAMILY_HEALTH", "OTHER"];

const itemsIn = (t: Translate) => Object.values(t(library.EN, library.ES));

/**
 * Undefined when the explore list has no entry with this id.
 */
const nameOf = (categoryId: string, t: Translate) =>
  t(explore.EN, explore.ES).MHN_EXPLORE[0].Explore.find(({ exploreId }) => exploreId === categoryId)?.title;

/** The items behind an entry of the explore list. */
function itemsOf(categoryId: string, t: Translate): LibraryItem[] {
  // The first three ids are selections across the library, not categories of items: a place among
  // the first seven, an even index, or a mention in the text. They have to be handled before the
  // plain comparison.
  const items = itemsIn(t);
  if (categoryId === "NEW") return items.slice(0, 7);
  if (categoryId === "Trending") return items.filter((_, index) => index % 2 === 0);
  if (categoryId === "COVID-19") return items.filter(({ text }) => text.includes(categoryId));
  return items.filter((item) => item.categoryId === categoryId);
}

/** One page of a list. `listedUnder` replaces the topics' own categories. */
function topicList(items: LibraryItem[], { query, member, t }: SampleRequest<unknown>, listedUnder?: string) {
  // `Number` gives NaN for a missing or non-numeric value, which is falsy like 0, so those cases
  // fall back to ten items and to page 1.
  const size = Number(query.limit) || PAGE_SIZE;
  const currentPage = Number(query.page) || 1;
  // With 17 items and a size of 10, page 2 ends at 20: the slice from 10 to 20 holds 7 topics, and
  // as 20 is not below 17 there is no next page.
  const end = currentPage * size;
  return {
    topics: items.slice(end - size, end).map(({ id, title, contentType, categoryId }, index) => ({
      topicId: id,
      title,
      author: PUBLISHER,
      contentType,
      isSaved: member.saved.has(id),
      displayOrder: index + 1,
      category: { id: listedUnder ?? categoryId, name: nameOf(listedUnder ?? categoryId, t) },
    })),
    pagination: { total: items.length, currentPage, nextPage: end < items.length ? currentPage + 1 : undefined },
  };
}

/** The library's articles as another site would offer them. */
function aroundTheWeb(request: SampleRequest<unknown>) {
  const list = topicList(itemsOf("OTHER", request.t), request, AROUND_THE_WEB);
  const topics = list.topics.map((topic) => ({
    ...topic,
    author: AROUND_THE_WEB,
    url: `https://news.example.org/${topic.topicId}`,
  }));
  return { ...list, topics };
}

/**
 * NFD splits an accented letter into its base letter and a combining mark, and the replacement
 * drops the mark, so "Sueño" becomes "sueno".
 */
const withoutAccents = (text: string) =>
  text
    .toLowerCase()
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "");

/** Finds the items that hold every word of the query in their texts or their category's name, in either language. */
function search({ query: { q = "", skip, top } }: SampleRequest<unknown>) {
  // Blank input leaves no words, and `every` is true for an empty list, so such a search finds the
  // whole library.
  const words = withoutAccents(q).split(/\s+/).filter(Boolean);
  const matches = ({ title, text, categoryId }: LibraryItem, t: Translate) => {
    const searched = withoutAccents(`${title} ${text} ${nameOf(categoryId, t)}`);
    return words.every((word) => searched.includes(word));
  };
  // Paired with the English items by index, so both languages must hold the same items in the same
  // order. A mismatch would show one item's Spanish title on another.
  const spanishItems = itemsIn(inSpanish);
  const hits = itemsIn(inEnglish)
    .map((english, index) => [english, spanishItems[index]])
    .filter(([english, spanish]) => matches(english, inEnglish) || matches(spanish, inSpanish));
  // Counts hits, not pages: with 17 hits, a skip of 10 brings the last 7, while the count stays
  // 17.
  const start = Number(skip) || 0;
  return {
    items: hits
      .slice(start, start + (Number(top) || PAGE_SIZE))
      .map(([{ id, contentType, picture, title }, spanish]) => ({
        topicId: id,
        data: {
          id,
          type: contentType,
          thumbnail: drawings[picture],
          title: { consumer: { "en-US": title, "es-US": spanish.title } },
        },
      })),
    pagination: { count: hits.length },
  };
}

/** The lists of the health news. No title mentions COVID and no author is filtered out, so every host shows them. */
export const newsAnswers = [
  onGet("healthnews/categories", (request) => ({
    categories: (request.query.categoryId ? [request.query.categoryId] : feedCategories).map((categoryId, index) => ({
      categoryId,
      categoryNm: nameOf(categoryId, request.t),
      displayOrder: index + 1,
      ...topicList(itemsOf(categoryId, request.t), request),
    })),
  })),
  onGet("healthnews/newcontent", (request) => topicList(itemsOf("NEW", request.t), request, "NEW")),
  onGet(/healthnews\/(trending|recommended)/, (request) => topicList(itemsOf("Trending", request.t), request)),
  onGet("healthnews/provider", (request) =>
    request.query.author === AROUND_THE_WEB ? aroundTheWeb(request) : topicList(itemsIn(request.t), request),
  ),
  onGet("healthnews/savedlist", (request) => {
    // Looks the ids up one by one instead of filtering the library, which keeps the order of
    // saving; reversed, the latest save comes first.
    const saved = [...request.member.saved]
      .reverse()
      .flatMap((id) => itemsIn(request.t).filter((item) => item.id === id));
    // With nothing saved there is no body at all, which reaches the news service as a 404.
    return saved.length > 0 ? topicList(saved, request) : undefined;
  }),
  onGet("/search?", search),

  contentDocument("HN_CATEGORY_RN_V1", categoryLabels),
  contentDocument("HN_EXPLORE_RN_V1", explore),
  contentDocument("HN_SAVEDLIST_RN_V1", savedListLabels),
  contentDocument("HN_WHATSNEW_RN_V1", whatsNewLabels),
  contentDocument("MYHEALTH_DASHBOARD_RN_V1", dashboardTexts),
];
