import type { Screen } from "../tree/Navigator";
import { given } from "./given";
import { help } from "./screens/help";

/** A page for each document of the content service, by route name. */
export const documentPages = (contentIds: Record<string, string>): Record<string, Screen> =>
  Object.fromEntries(
    Object.entries(contentIds).map(([name, contentId]) => [name, given(help.StaticContent, () => ({ contentId }))]),
  );
