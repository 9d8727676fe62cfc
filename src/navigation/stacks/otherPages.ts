import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { MedicaidHotStateNav } from "./MedicaidHotStateNav";
import { help } from "./screens/help";
import { signIn } from "./screens/signIn";
import { TempPasswordNav } from "./TempPasswordNav";
import { linkedPage } from "./webPages";
import { ZelbronaColdStateMoreMenuNav } from "./ZelbronaColdStateMoreMenuNav";
import { ZelbronaFindADoctorNav } from "./ZelbronaFindADoctorNav";
import { ZelbronaForgotUsernamePasswordNav } from "./ZelbronaForgotUsernamePasswordNav";
import { ZelbronaRegistrationNav } from "./ZelbronaRegistrationNav";

/** All that lies behind the login page. Reach it through `laterPages`: a browser fetches it after the first screen. */
export const createOtherPages = (context: AppContextInterface) => ({
  navigators: {
    ColdStateMoreMenuNavigator: ZelbronaColdStateMoreMenuNav(context),
    FindADoctorNavigator: ZelbronaFindADoctorNav(context),
    ForgotUsernamePasswordNavigator: ZelbronaForgotUsernamePasswordNav(context),
    HotStateNavigator: MedicaidHotStateNav(context),
    RegistrationNavigator: ZelbronaRegistrationNav(context),
    TempPasswordNavigator: TempPasswordNav(context),
  },
  screens: {
    MedicaidSecurityQuestion: signIn.MedicaidSecurityQuestion,
    SecurityCodeLogin: signIn.SecurityCodeLogin,
    StaticContent: help.StaticContent,
    StaticContentBrowser: linkedPage,
    TwoFactorAuthenticationLogin: signIn.TwoFactorAuthenticationLogin,
  },
});
