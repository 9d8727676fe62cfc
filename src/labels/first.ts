import { mergeOnRead } from "../app/shared/merge";
import type { LabelTree } from "./types";

/** Only the areas that the login page reads, with its notices and dialogs: a browser has no others at the start. */
export function buildFirstLabelTree(language: string): LabelTree {
  const isEnglish = language === "EN";
  return mergeOnRead<LabelTree>(
    isEnglish ? require("./base/en/first") : require("./base/es/first"),
    isEnglish ? require("./medicaid/en/first") : require("./medicaid/es/first"),
    isEnglish ? require("./brand/en/first") : require("./brand/es/first"),
  );
}
