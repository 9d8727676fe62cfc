/*
 * Shared by the view-models of single items: a subclass names its content type and route and
 * fetches the item, while `load` here keeps the state and tracks the view.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { ActivityItem } from "../../model/activityContent";
import type { ContentTypeEnum } from "../../model/healthNews/contentHub";

export interface ItemState<Item> extends LoadState {
  item?: Item;
  /** What was last asked for. */
  topicId?: string;
}

/** Loads the article, recipe or video on screen. */
export abstract class HealthNewsItemViewModel<Item extends ActivityItem> extends LoadingViewModel<ItemState<Item>> {
  abstract readonly contentType: ContentTypeEnum;
  abstract readonly route: EngagementRoutes;

  protected abstract fetchItem(topicId: string, author?: string): Promise<Item>;

  getInitialState(): ItemState<Item> {
    return {};
  }

  /** Resolves with nothing after a failure, and when the member has moved on. */
  async load(topicId: string, author?: string): Promise<Item | undefined> {
    // Loading the same topic again keeps its item visible; another topic clears it, so the old
    // item never appears under the new id.
    const meanwhile = { item: topicId === this.state.topicId ? this.state.item : undefined, topicId };
    const isLoaded = await this.request(async () => ({ item: await this.fetchItem(topicId, author) }), { meanwhile });
    const { item } = this.state;
    if (!isLoaded || !item) return undefined;
    this.track(this.route, `pelora | my health news | ${this.contentType} | ${item.title}`, undefined, "trackState");
    return item;
  }

  reinitializeState() {
    // Dropped before the state is cleared, as a late answer could put the old item back.
    this.dropRequest();
    // The keys are named with undefined because merging the empty initial state would clear
    // nothing.
    this.setState({ error: undefined, item: undefined, loading: false, topicId: undefined });
  }
}
