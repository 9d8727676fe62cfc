/*
 * Builds the stack for recovering a username or password, from finding the user to the security
 * question or code and the recovered account. FindUser receives memberIdRules whatever its route
 * parameters are.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { titleHeader } from "./headers";
import { memberIdRules } from "./memberIdRules";
import { signIn } from "./screens/signIn";

export const ZelbronaForgotUsernamePasswordNav = (context: AppContextInterface) =>
  createStack({
    first: "FindUser",
    routes: {
      AccountRecovery: signIn.AccountRecovery,
      AnswerSecurityQuestion: signIn.AnswerSecurityQuestion,
      FindUser: given(signIn.FindUser, () => memberIdRules),
      SecurityCodeFup: signIn.SecurityCodeFup,
      TwoFactorAuthenticationFup: signIn.TwoFactorAuthenticationFup,
    },
    header: (header) => titleHeader(header),
    titles: () => {
      // The label keys don't follow the route names: AccountRecovery shows accountFound, and the
      // two-factor page shows twoFa.
      const { accountFound, answerSecurityQuestion, findUser, securityCode, twoFa } = context.labels.fup.navigator;
      return {
        AccountRecovery: accountFound,
        AnswerSecurityQuestion: answerSecurityQuestion,
        FindUser: findUser,
        SecurityCodeFup: securityCode,
        TwoFactorAuthenticationFup: twoFa,
      };
    },
  });
