import type * as baseLabels from "./base/en";
import type * as brandLabels from "./brand/en";
import type { KeyedTexts } from "./KeyedTexts";
import type * as medicaidLabels from "./medicaid/en";

export type { KeyedTexts } from "./KeyedTexts";

/** A text that differs by the member's plan or state; `contextSpecificLabels` picks the one to show. */
export interface VariantLabel {
  content?: string;
  planSpecificContent?: KeyedTexts;
  stateSpecificContent?: KeyedTexts;
}

type Layer<T> = { [K in keyof T]: T[K] };
type MergedLabels = Layer<typeof baseLabels> & Layer<typeof medicaidLabels> & Layer<typeof brandLabels>;

/** Every text of one language, as screens read it: the layers merged into one tree. */
export interface LabelTree extends MergedLabels {}
