import type { AppContextInterface } from "../../../app/base/AppContextInterface";
import { LoginActions } from "../../../navigation/actions";
import { landMember } from "./landMember";
import { loadMemberContent } from "./loadMemberContent";

/**
 * The rest of a sign-in once the second factor has been accepted and the member context is set. Without the member's
 * content it leads back to the login screen, signed out; the member has been told of the failure.
 */
export async function completeSecondFactor(appContext: AppContextInterface) {
  try {
    await loadMemberContent(appContext);
  } catch {
    appContext.getNavigationHandler().navigate({ navigationAction: LoginActions.GO_TO_LOGIN });
    return;
  }
  await landMember(appContext);
}
