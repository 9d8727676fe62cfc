import { getStringByPath, mapDeepStringObject } from "../utils/records";
import { defaultContent } from "./defaultContent";
import type { Language } from "./Language";

export type Content = (typeof defaultContent)[Language];

/**
 * A new tree with the keys of the default one, in which each text of the host replaces the text at its key path.
 * The host's labels partly come from its server, so anything else in them is ignored.
 */
export const createContent = (language: Language, overrides?: unknown): Content =>
  mapDeepStringObject(defaultContent[language], (path, text) => {
    const override = getStringByPath(overrides, path);
    return typeof override === "string" ? override : text;
  });
