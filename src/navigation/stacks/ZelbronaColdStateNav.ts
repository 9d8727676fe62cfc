/*
 * Builds the outermost stack for people who aren't signed in, starting at the login page. Login is
 * the one page imported directly; the others are asked for by name through navigator and screen,
 * which the caller supplies from laterPages. The login page takes isInactivityTimeout from the
 * action that opened it, so it can tell a timeout from an ordinary visit.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import type { LoginActions } from "../actions";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { titleHeader } from "./headers";
import type { laterPages } from "./laterPages";
import { login } from "./screens/login";

/**
 * Both the header and the titles depend on this list. A page added here also needs an entry in
 * titles, or it shows a header without a title from this stack.
 */
const withHeader = ["MedicaidSecurityQuestion", "SecurityCodeLogin", "TwoFactorAuthenticationLogin"];

/** What anybody can reach: signing in and all that is open without it. */
export const ZelbronaColdStateNav = (
  context: AppContextInterface,
  { navigator, screen }: ReturnType<typeof laterPages>,
) =>
  createStack({
    first: "Login",
    routes: {
      ColdStateMoreMenuNavigator: navigator("ColdStateMoreMenuNavigator"),
      FindADoctorNavigator: navigator("FindADoctorNavigator"),
      ForgotUsernamePasswordNavigator: navigator("ForgotUsernamePasswordNavigator"),
      Login: given<LoginActions.LOGGED_IN_INACTIVITY_THRESHOLD_MET>(login.MedicaidLogin, ({ isInactivityTimeout }) => ({
        isInactivityTimeout,
        logoSeparatorVisible: true,
      })),
      MedicaidSecurityQuestion: screen("MedicaidSecurityQuestion"),
      RegistrationNavigator: navigator("RegistrationNavigator"),
      SecurityCodeLogin: screen("SecurityCodeLogin"),
      StaticContent: screen("StaticContent"),
      StaticContentBrowser: screen("StaticContentBrowser"),
      TempPasswordNavigator: navigator("TempPasswordNavigator"),
      TwoFactorAuthenticationLogin: screen("TwoFactorAuthenticationLogin"),
    },
    header: (header, { route }) => withHeader.includes(route.name) && titleHeader(header),
    titles: ({ name }) => {
      // Pages without a header leave before any label is read. For Login the result is an empty
      // object, while SecurityCodeLogin goes on and gets the same title as
      // TwoFactorAuthenticationLogin.
      if (!withHeader.includes(name)) return {};
      const { registration, twoFactorAuthentication } = context.labels;
      return {
        MedicaidSecurityQuestion: twoFactorAuthentication.navigator.securityQuestion,
        SecurityCodeLogin: registration.navigator.twoFactorAuthentication,
        TwoFactorAuthenticationLogin: registration.navigator.twoFactorAuthentication,
      };
    },
  });
