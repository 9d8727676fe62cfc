import type { BehaviorSubject } from "../../platform/streams";
import { useBehaviorSubject } from "../../platform/streams/useBehaviorSubject";
import type { ViewModelKey, ViewModels } from "./defaultViewModels";
import { useEngagementSdk, useGeneration } from "./hooks";

/**
 * The view-model of a key and its state. All screens share it, and it keeps its state between their visits. Another
 * member or language brings a new one.
 */
export function useViewModel<Key extends ViewModelKey>(key: Key): [ViewModels[Key], ViewModels[Key]["state"]] {
  useGeneration();
  const viewModel = useEngagementSdk().getViewModel(key);
  const [state] = useBehaviorSubject(viewModel.uiState as unknown as BehaviorSubject<ViewModels[Key]["state"]>);
  return [viewModel, state];
}

/** For the `refCallback` of `RootContainer`: lets the view-model of a key scroll the screen. */
export const useRootScrollRef = (key: ViewModelKey) => useViewModel(key)[0].setScrollViewRef;
