/*
 * Describes the texts and tables that the health news screens load, with one reader for each
 * document. Categories, the saved list and the news for the member share one layout, a group of
 * labels beside a list of category names, under a key that differs by document. The dashboard, the
 * explore page and the shared videos have layouts of their own.
 */
import { listOf, recordOf, tableOf } from "../../utils/readers";

interface CategoryName {
  code: string;
  name: string;
}

/**
 * Both parts are optional, so a screen must cope with a group that lacks its labels or its
 * categories.
 */
interface LabelGroup<Labels> {
  healthNewsCategory?: CategoryName[];
  labels?: Labels;
}

export interface CategoriesContent {
  MHN_CATEGORY?: LabelGroup<{ loadMore: string; more: string }>;
}

export interface SavedListLabels {
  nodatamsg: string;
  savedDescription: string;
  savedlist: string;
  viewarticles: string;
}

export interface SavedListContent {
  MHN_SAVEDLIST?: LabelGroup<SavedListLabels>;
}

export interface WhatsNewLabels {
  /** A copy of `discription`, as the document spells it. */
  description?: string;
  discription?: string;
  recommendedForYou?: string;
  updateyourinterests?: string;
  whatNew?: string;
}

export interface WhatsNewContent {
  MHN_FORYOU?: LabelGroup<WhatsNewLabels>;
}

/**
 * Either card may be missing, but the type promises all three texts for a card that is there.
 */
export type HealthNewsDashboardContent = Partial<
  Record<"covid" | "myHealthNews", { description: string; more: string; title: string }>
>;

export interface ExploreEntry {
  description: string;
  exploreId: string;
  imagePath: string;
  title: string;
}

/**
 * Here the top key holds a list of titled sections, each with its own entries, whereas the label
 * documents hold a single object under theirs.
 */
export interface ExploreContent {
  MHN_EXPLORE: { Explore: ExploreEntry[]; title: string }[];
}

/** The id at the video host, by topic id. */
export type SharedVideoContent = Record<string, { id: string } | undefined>;

/**
 * Named after the property it reads, so that the three label readers can take it in shorthand;
 * renaming it would change the key they pass.
 */
const healthNewsCategory = listOf(recordOf<CategoryName>({}));

export const asCategoriesContent = recordOf<CategoriesContent>({
  MHN_CATEGORY: recordOf({ healthNewsCategory, labels: recordOf({}) }),
});

export const asSavedListContent = recordOf<SavedListContent>({
  MHN_SAVEDLIST: recordOf({ healthNewsCategory, labels: recordOf({}) }),
});

export const asWhatsNewContent = recordOf<WhatsNewContent>({
  MHN_FORYOU: recordOf({ healthNewsCategory, labels: recordOf({}) }),
});

export const asDashboardContent = recordOf<HealthNewsDashboardContent>({
  covid: recordOf({}),
  myHealthNews: recordOf({}),
});

export const asExploreContent = recordOf<ExploreContent>({
  MHN_EXPLORE: listOf(recordOf({ Explore: listOf(recordOf({})) })),
});

/**
 * The keys are topic ids, which can't be listed ahead as fields, hence a table rather than a
 * record. A lookup may find no entry, which is why the type includes undefined.
 */
export const asSharedVideoContent = tableOf(recordOf<{ id: string }>({}));
