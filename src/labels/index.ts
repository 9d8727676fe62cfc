import { mergeOnRead } from "../app/shared/merge";
import type { LabelTree } from "./types";

// A table is loaded on its first read, so that a start in one language never loads the texts of the other.
// "EN" is English; any other code reads Spanish.

export const baseLabelTree = (language: string): object =>
  language === "EN" ? require("./base/en") : require("./base/es");

export const medicaidLabelTree = (language: string): object =>
  language === "EN" ? require("./medicaid/en") : require("./medicaid/es");

export const brandLabelTree = (language: string): object =>
  language === "EN" ? require("./brand/en") : require("./brand/es");

/** The texts of the member's state; empty for a state without texts of its own and while nobody is signed in. */
export const stateLabelTree = (language: string, stateLob?: string | null): object => {
  const tables = language === "EN" ? require("./state/en").stateLabels : require("./state/es").stateLabelsES;
  return (stateLob && tables[stateLob]) || {};
};

/** The tree of one language from all built-in layers; later layers win. */
export const buildLabelTree = (language: string, stateLob?: string | null): LabelTree =>
  mergeOnRead<LabelTree>(
    baseLabelTree(language),
    medicaidLabelTree(language),
    brandLabelTree(language),
    stateLabelTree(language, stateLob),
  );
