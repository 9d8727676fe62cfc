import type { AppContextInterface } from "../../../app/base/AppContextInterface";
import { POST_INIT } from "../../../network/endpoints";
import { Languages } from "../../../types";

/** Fetches what the member's state adds to texts, links and switches: silently for the other language, then for theirs. */
export async function loadMemberContent(appContext: AppContextInterface) {
  const { memberContext, selectedLanguage } = appContext.state;
  const { stateLob: stateId } = memberContext;
  const otherLanguage = selectedLanguage === Languages.EN ? Languages.ES : Languages.EN;
  const executor = appContext.getServiceExecutor();
  executor
    .execute(POST_INIT, {
      errorConfig: { showModal: () => false },
      payload: { language: otherLanguage, stateId },
      showLoadingIndicator: false,
    })
    .catch(() => {});
  await executor.execute(POST_INIT, { payload: { language: selectedLanguage, stateId } });
}
