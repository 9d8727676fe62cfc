import equal from "fast-deep-equal";
import { BehaviorSubject } from "../../platform/streams";
import type { EngagementConfig } from "./EngagementConfig";

/** Keeps one view-model per key, for as long as member and language stay the same. */
export class ViewModelCache {
  /** Counts the clears. */
  readonly generation = new BehaviorSubject(0);
  private readonly map = new Map<string, unknown>();
  private config?: EngagementConfig;

  getOrPutViewModel<ViewModel>(key: string, create: () => ViewModel): ViewModel {
    if (!this.map.has(key)) this.map.set(key, create());
    return this.map.get(key) as ViewModel;
  }

  clear() {
    this.map.clear();
    this.generation.next(this.generation.value + 1);
  }

  /** Takes each configuration of the SDK, and clears when what the view-models hold doesn't suit it. */
  follow(config: EngagementConfig) {
    const last = this.config;
    this.config = config;
    if (last && !isSameForViewModels(last, config)) this.clear();
  }
}

const isSameForViewModels = (a: EngagementConfig, b: EngagementConfig) =>
  a.language === b.language &&
  equal(a.serviceParams, b.serviceParams) &&
  haveSameEntries(a.serviceOverrides, b.serviceOverrides) &&
  haveSameEntries(a.viewModelOverrides, b.viewModelOverrides);

const haveSameEntries = (a: Record<string, unknown> = {}, b: Record<string, unknown> = {}) =>
  Object.keys({ ...a, ...b }).every((key) => a[key] === b[key]);
