import type { baseLabels } from "./base/en";
import type { brandLabels } from "./brand/en";
import type { KeyedTexts } from "./KeyedTexts";
import type { medicaidLabels } from "./medicaid/en";

export type { KeyedTexts } from "./KeyedTexts";

/** A text that differs by the member's plan or state; `contextSpecificLabels` picks the one to show. */
export interface VariantLabel {
  content?: string;
  planSpecificContent?: KeyedTexts;
  stateSpecificContent?: KeyedTexts;
}

type MergedLabels = typeof baseLabels & typeof medicaidLabels & typeof brandLabels;

/** Every text of one language, as screens read it: the layers merged into one tree. */
export interface LabelTree extends MergedLabels {}
