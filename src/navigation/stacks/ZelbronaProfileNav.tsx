/*
 * Builds the profile stack, from the landing page to security, medical profile, care provider and
 * renewal pages, with nested stacks for contact details, preferences and payment. RenewalWebsite
 * is handed the url from its action together with goBack from its navigation, since no header of
 * this stack gives it a back button.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { BrandedHeader } from "../../ui/brandedHeader";
import type { ProfileActions } from "../actions";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { isFirstPage, titleHeader } from "./headers";
import { MedicaidCommunicationPreferencesNav } from "./MedicaidCommunicationPreferencesNav";
import { MedicaidContactInformationNav } from "./MedicaidContactInformationNav";
import { MedicaidProfilePaymentInformationNav } from "./MedicaidProfilePaymentInformationNav";
import { profile } from "./screens/profile";

/**
 * The names are compared with route.name, so they must follow the route keys if those change.
 */
const withoutHeader = ["ChangePCP", "RenewalWebsite"];

export const ZelbronaProfileNav = (context: AppContextInterface) =>
  createStack({
    first: "ProfileLandingPage",
    routes: {
      ChangePCP: profile.ChangePCP,
      CommunicationPreferences: MedicaidCommunicationPreferencesNav(context),
      ContactInformation: MedicaidContactInformationNav(context),
      LoginSecurity: profile.LoginSecurity,
      MedicalProfilePage: profile.MedicaidMedicalProfilePage,
      PaymentInformation: MedicaidProfilePaymentInformationNav(context),
      PCPInfo: profile.MedicaidPCPInfo,
      ProfileLandingPage: profile.MedicaidProfileLandingPage,
      RenewalBenefits: profile.ReneawlBenefits,
      RenewalWebsite: given<ProfileActions.RENEWAL_WEBSITE_PRESSED>(
        profile.RenewalWebsite,
        ({ url }, { navigation: { goBack } }) => ({ goBack, url }),
      ),
      UpdatePassword: profile.UpdatePassword,
      UpdateSecurityQuestions: profile.UpdateSecurityQuestions,
    },
    header: (header, { route }) => {
      // This comes before the test for the first page, so ChangePCP and RenewalWebsite stay
      // without a header even when one of them is at the bottom of the stack.
      if (withoutHeader.includes(route.name)) return null;
      return isFirstPage(header) ? <BrandedHeader /> : titleHeader(header);
    },
    titles: () => {
      // The landing page has no title because it shows the branded header, and the two pages
      // without a header need none. The three nested stacks are left out as well.
      const texts = context.labels.profile.navigator;
      return {
        LoginSecurity: texts.loginSecurity,
        MedicalProfilePage: texts.medicalProfile,
        PCPInfo: texts.pcpInformation,
        RenewalBenefits: texts.renewalInformation,
        UpdatePassword: texts.updatePassword,
        UpdateSecurityQuestions: texts.updateSecurityQuestions,
      };
    },
  });
