import type { AppContextInterface } from "../../../app/base/AppContextInterface";
import { APP_INIT, POST_INIT } from "../../../network/endpoints";
import { Languages } from "../../../types";
import { silent } from "../../common/silent";

/** Asks again for the start-up content that a missing connection kept away: no web page opens without it. */
export function loadMissingContent(appContext: AppContextInterface) {
  for (const payload of appContext.content.languagesWithoutLinks) {
    appContext
      .getServiceExecutor()
      .execute(APP_INIT, { ...silent, payload })
      .catch(() => {});
  }
}

/**
 * Fetches what the member's state adds to texts, links and switches: silently for the other language, then for theirs.
 * Without it the member is signed out again: the login page would hide an open session, which no time-out ends.
 */
export async function loadMemberContent(appContext: AppContextInterface) {
  const { memberContext, selectedLanguage } = appContext.state;
  const { stateLob: stateId } = memberContext;
  const otherLanguage = selectedLanguage === Languages.EN ? Languages.ES : Languages.EN;
  const executor = appContext.getServiceExecutor();
  loadMissingContent(appContext);
  executor.execute(POST_INIT, { ...silent, payload: { language: otherLanguage, stateId } }).catch(() => {});
  try {
    await executor.execute(POST_INIT, { payload: { language: selectedLanguage, stateId } });
  } catch (failure) {
    await appContext.appStateActions.logout.clearAppState();
    throw failure;
  }
}
