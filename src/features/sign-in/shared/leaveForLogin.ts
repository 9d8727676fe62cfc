import type { NavigableComponent } from "../../../app/base/NavigableComponent";
import { RegistrationActions } from "../../../navigation/actions";

/**
 * Ends a registration or a recovery. All state goes, and with it the session: the gateway knows by now who the member
 * is, and the login screen can tell that only from state that is still there.
 */
export function leaveForLogin(
  screen: Pick<NavigableComponent, "appStateActions" | "navigate">,
  action:
    | RegistrationActions.REGISTRATION_CANCELED
    | RegistrationActions.REGISTRATION_SUCCESS_MODAL_PRESSED = RegistrationActions.REGISTRATION_CANCELED,
) {
  screen.appStateActions.logout.clearAppState();
  screen.navigate(action);
}
