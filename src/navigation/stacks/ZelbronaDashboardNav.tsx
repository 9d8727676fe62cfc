/*
 * Builds the stack of the dashboard, with the onboarding pages and the web pages it leads to. The
 * health dashboard's address is read from the context inside the function handed to given, not
 * copied while the stack is built.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { BrandedHeader } from "../../ui/brandedHeader";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { help } from "./screens/help";
import { home } from "./screens/home";
import { onboarding } from "./screens/onboarding";
import { webPage } from "./webPages";

/** The Home tab. */
export const ZelbronaDashboardNav = (context: AppContextInterface) =>
  createStack({
    first: "Dashboard",
    routes: {
      Dashboard: home.ZelbronaDashboard,
      DashboardManagePharmacy: webPage,
      MedicaidAndPharmacyOnboarding: onboarding.MedicaidAndPharmacyOnBoarding,
      MedicaidOnboarding: onboarding.MedicaidOnboarding,
      MyHealthDashboardDeeplink: given(help.InAppBrowser, () => ({ url: context.content.deeplinks.myHealthDashboard })),
      PharmacyOnboarding: onboarding.PharmacyOnBoarding,
    },
    // The other routes yield false, so the branded header belongs to the dashboard alone.
    header: (_header, { route }) => route.name === "Dashboard" && <BrandedHeader />,
  });
