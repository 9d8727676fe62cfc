/*
 * Builds the registration stack, which opens at the eligibility form. The shared registration
 * screens come first, then two routes that depend on this app: the form with its member id rules,
 * and the terms of use as a nested navigator built from the same context. Page titles are worked
 * out from the context's labels, features and state.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { titleHeader } from "./headers";
import { MedicaidTermsOfUseNav } from "./MedicaidTermsOfUseNav";
import { memberIdRules } from "./memberIdRules";
import { registration } from "./screens/registration";

/**
 * Order matters in `routes`: `Eligibility` stands after the spread and so replaces the bare screen
 * of the same name. Placed before it, the form would lose `memberIdRules`.
 */
export const ZelbronaRegistrationNav = (context: AppContextInterface) =>
  createStack({
    first: "Eligibility",
    routes: {
      ...registration,
      Eligibility: given(registration.Eligibility, () => memberIdRules),
      RegistrationTermsOfUseNavigator: MedicaidTermsOfUseNav(context),
    },
    header: (header) => titleHeader(header),
    // A function and not a fixed object, so that each call reads the language and the registration
    // data as they are then. With the feature rendered and `wasSetEarly` false, `EmailAddress`
    // takes `emailAddress2FA`; once it is true, `emailAddress`.
    titles: () => {
      const { features, labels, state } = context;
      const texts = labels.registration.navigator;
      // A member who gives a recovery number only after the account data has one more step to count.
      const hasOneMoreStep =
        features.isRendered("TWO_FACTOR_AUTHENTICATION") && !state.registrationData.accountRecovery.wasSetEarly;
      return {
        AddRecoveryNumber: texts.addAccountRecoveryNumber,
        AddRecoveryNumberRegistration: texts.accountRecoveryNumberRegistration,
        EditInformation: hasOneMoreStep ? texts.editInformation2FA : texts.editInformation,
        Eligibility: texts.eligibility,
        EmailAddress: hasOneMoreStep ? texts.emailAddress2FA : texts.emailAddress,
        ReviewInformation: hasOneMoreStep ? texts.reviewInformation2FA : texts.reviewInformation,
        SecurityCodeRegistration: texts.securityCode,
        SecurityQuestions: hasOneMoreStep ? texts.securityQuestions2FA : texts.securityQuestions,
        TwoFactorAuthenticationRegistration: texts.twoFactorAuthentication,
        UsernamePassword: hasOneMoreStep ? texts.usernamePassword2FA : texts.usernamePassword,
      };
    },
  });
