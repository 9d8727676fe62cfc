import type { FindCareActions, StaticContentActions } from "../actions";
import type { Screen } from "../tree/Navigator";
import { given } from "./given";
import { help } from "./screens/help";

/** The page at the parameter `url`. Without `useSMCookie` the browser decides whether the session goes with it. */
export const webPage: Screen = given<FindCareActions.CHECK_SYMPTOMS_PRESSED>(
  help.InAppBrowser,
  ({ url, useSMCookie }, { navigation: { goBack } }) => ({
    goBack,
    url,
    useSMCookie,
  }),
);

/** The page that a link of a document leads to. Only an exact `false` keeps the session back. */
export const linkedPage: Screen = given<StaticContentActions.EXTERNAL_URL_PRESSED>(
  help.InAppBrowser,
  ({ externalUrl, useSMCookie }, { navigation: { goBack } }) => ({
    goBack,
    url: externalUrl,
    useSMCookie: useSMCookie !== false,
  }),
);
