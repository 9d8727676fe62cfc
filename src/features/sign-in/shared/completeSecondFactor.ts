import type { AppContextInterface } from "../../../app/base/AppContextInterface";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { LoginActions } from "../../../navigation/actions";
import { BiometryHandler } from "../biometrics/BiometryHandler";
import { loadMemberContent } from "./loadMemberContent";

/**
 * The rest of a sign-in once the second factor has been accepted and the member context is set. Without the member's
 * content it leads back to the login screen, signed out; the member has been told of the failure.
 */
export async function completeSecondFactor(appContext: AppContextInterface) {
  const { appStateActions, features } = appContext;
  const go = (navigationAction: LoginActions) => appContext.getNavigationHandler().navigate({ navigationAction });
  try {
    await loadMemberContent(appContext);
  } catch {
    await appStateActions.logout.clearAppState();
    go(LoginActions.GO_TO_LOGIN);
    return;
  }
  const { password, userName } = appContext.state.userData;
  const land = () => go(LoginActions.LOGIN_PRESSED);
  if (features.isRendered(FeatureNames.BIOMETRIC_LOGIN)) await BiometryHandler.handlePostAuth(userName, password, land);
  else land();
}
