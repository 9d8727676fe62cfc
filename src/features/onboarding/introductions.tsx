/*
 * Builds ready-made pages for the introductions, each from the text group it destructures out of
 * `Texts`. They are plain functions that return elements, so a caller can place the results
 * directly in its `contents` array. Each page carries a fixed key, which means that one array can
 * hold a given page only once; a second copy would give React duplicate keys.
 */
import type { LabelTree } from "../../labels/types";
import { ImageNames } from "../../ui/theme/ImageNames";
import { OnBoardingPage } from "./OnBoardingPage";

type Texts = LabelTree["onboard"]["onboardingPages"];

// The pages that more than one introduction shows.

export const dashboardIntroduction = ({ dashBoardIntroduction }: Texts, headerTitle?: string) => (
  <OnBoardingPage
    headerTitle={headerTitle}
    imageName={ImageNames.ONBOARDING_DASHBOARD}
    key="dashboard"
    subtitle={dashBoardIntroduction.dashBoardIntroductionMessage}
    title={dashBoardIntroduction.dashBoardIntroductionTitle}
  />
);

/**
 * The caller picks the picture here, while the other pages fix their own. `isImageFromAbove` is
 * set on this page alone.
 */
export const bottomNavigationIntroduction = ({ bottomNavigation }: Texts, imageName: ImageNames) => (
  <OnBoardingPage
    isImageFromAbove
    imageName={imageName}
    key="bottomNavigation"
    subtitle={bottomNavigation.bottomNavigationMessage}
    title={bottomNavigation.bottomNavigationTitle}
  />
);

export const findCareIntroduction = ({ findCare }: Texts) => (
  <OnBoardingPage
    imageName={ImageNames.ONBOARDING_FIND_CARE}
    key="findCare"
    subtitle={findCare.findCareMessage}
    title={findCare.findCareTitle}
  />
);

export const refillIntroduction = ({ refillAndRenew }: Texts) => (
  <OnBoardingPage
    description={refillAndRenew.refillAndRenewContent}
    imageName={ImageNames.ONBOARDING_REFILL_YOUR_MEDICATION}
    key="refill"
    subtitle={refillAndRenew.refillAndRenewMessage}
    title={refillAndRenew.refillAndRenewTitle}
  />
);
