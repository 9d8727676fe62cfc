/*
 * Reads the explore entries, dropping the `QURVANE` one unless it is wanted.
 */
import type { ExploreEntry } from "../../model/healthNews/content";
import type { Services } from "../../services/defaultServices";
import { QURVANE } from "./topicLists";

export async function fetchExploreEntries(services: Services, showQurvane: boolean): Promise<ExploreEntry[]> {
  const { MHN_EXPLORE } = await services.healthNewsContentService.getExplore();
  // A missing first block gives an empty list, not an error.
  return (MHN_EXPLORE[0]?.Explore ?? []).filter(({ exploreId }) => showQurvane || exploreId !== QURVANE);
}
