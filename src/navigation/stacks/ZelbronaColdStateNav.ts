import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { titleHeader } from "./headers";
import { help } from "./screens/help";
import { signIn } from "./screens/signIn";
import { TempPasswordNav } from "./TempPasswordNav";
import { linkedPage } from "./webPages";
import { ZelbronaColdStateMoreMenuNav } from "./ZelbronaColdStateMoreMenuNav";
import { ZelbronaFindADoctorNav } from "./ZelbronaFindADoctorNav";
import { ZelbronaForgotUsernamePasswordNav } from "./ZelbronaForgotUsernamePasswordNav";
import { ZelbronaRegistrationNav } from "./ZelbronaRegistrationNav";

const withHeader = ["MedicaidSecurityQuestion", "SecurityCodeLogin", "TwoFactorAuthenticationLogin"];

/** What anybody can reach: signing in and all that is open without it. */
export const ZelbronaColdStateNav = (context: AppContextInterface) =>
  createStack({
    first: "Login",
    routes: {
      ColdStateMoreMenuNavigator: ZelbronaColdStateMoreMenuNav(context),
      FindADoctorNavigator: ZelbronaFindADoctorNav(context),
      ForgotUsernamePasswordNavigator: ZelbronaForgotUsernamePasswordNav(context),
      Login: given(signIn.MedicaidLogin, ({ isInactivityTimeout }) => ({
        isInactivityTimeout,
        logoSeparatorVisible: true,
      })),
      MedicaidSecurityQuestion: signIn.MedicaidSecurityQuestion,
      RegistrationNavigator: ZelbronaRegistrationNav(context),
      SecurityCodeLogin: signIn.SecurityCodeLogin,
      StaticContent: help.StaticContent,
      StaticContentBrowser: linkedPage,
      TempPasswordNavigator: TempPasswordNav(context),
      TwoFactorAuthenticationLogin: signIn.TwoFactorAuthenticationLogin,
    },
    header: (header, { route }) => withHeader.includes(route.name) && titleHeader(header),
    titles: ({ name }) => {
      if (!withHeader.includes(name)) return {};
      const { registration, twoFactorAuthentication } = context.labels;
      return {
        MedicaidSecurityQuestion: twoFactorAuthentication.navigator.securityQuestion,
        SecurityCodeLogin: registration.navigator.twoFactorAuthentication,
        TwoFactorAuthenticationLogin: registration.navigator.twoFactorAuthentication,
      };
    },
  });
