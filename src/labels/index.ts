import { mergeOnRead } from "../app/shared/merge";
import type { LabelTree } from "./types";

/**
 * The tree of one language from all built-in layers; later layers win. The member's state has a layer only while
 * somebody is signed in, and only some states do. "EN" is English; any other code reads Spanish. A start in one language
 * never loads the texts of the other.
 */
export function buildLabelTree(language: string, stateLob?: string | null): LabelTree {
  const isEnglish = language === "EN";
  const states = isEnglish ? require("./state/en").stateLabels : require("./state/es").stateLabelsES;
  return mergeOnRead<LabelTree>(
    isEnglish ? require("./base/en") : require("./base/es"),
    isEnglish ? require("./medicaid/en") : require("./medicaid/es"),
    isEnglish ? require("./brand/en") : require("./brand/es"),
    stateLob && states[stateLob],
  );
}
