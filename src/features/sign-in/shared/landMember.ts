import type { AppContextInterface } from "../../../app/base/AppContextInterface";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { LoginActions } from "../../../navigation/actions";
import { BiometryHandler } from "../biometrics/BiometryHandler";

/** Opens the member's half of the app, after the offer to sign in by fingerprint next time. */
export async function landMember(appContext: AppContextInterface) {
  const { features, state } = appContext;
  const { password, userName } = state.userData;
  const land = () => appContext.getNavigationHandler().navigate({ navigationAction: LoginActions.LOGIN_PRESSED });
  if (features.isRendered(FeatureNames.BIOMETRIC_LOGIN)) await BiometryHandler.handlePostAuth(userName, password, land);
  else land();
}
