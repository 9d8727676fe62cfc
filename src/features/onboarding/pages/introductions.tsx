/*
 * Builds introduction pages from the label texts and settles which layout each one uses: the
 * bottom navigation page has its picture on top, the others have it beside the text. Each function
 * picks its own group out of `Texts` and returns an element with a fixed key, so pages from
 * different functions can stand in one array without clashing keys.
 */
import type { LabelTree } from "../../../labels/types";
import { ImageNames } from "../../../ui/theme/ImageNames";
import { OnBoardingRightImageScreen } from "./OnBoardingRightImageScreen";
import { OnBoardingTopImageScreen } from "./OnBoardingTopImageScreen";

type Texts = LabelTree["onboard"]["onboardingPages"];

// The pages that more than one introduction shows.

export const dashboardIntroduction = ({ dashBoardIntroduction }: Texts, headerTitle?: string) => (
  <OnBoardingRightImageScreen
    headerTitle={headerTitle}
    imageName={ImageNames.ONBOARDING_DASHBOARD}
    key="dashboard"
    subtitle={dashBoardIntroduction.dashBoardIntroductionMessage}
    title={dashBoardIntroduction.dashBoardIntroductionTitle}
  />
);

/**
 * The picture is a parameter, so introductions can show different menu bars with the same texts.
 */
export const bottomNavigationIntroduction = ({ bottomNavigation }: Texts, imageName: ImageNames) => (
  <OnBoardingTopImageScreen
    imageName={imageName}
    key="bottomNavigation"
    subtitle={bottomNavigation.bottomNavigationMessage}
    title={bottomNavigation.bottomNavigationTitle}
  />
);

export const findCareIntroduction = ({ findCare }: Texts) => (
  <OnBoardingRightImageScreen
    imageName={ImageNames.ONBOARDING_FIND_CARE}
    key="findCare"
    subtitle={findCare.findCareMessage}
    title={findCare.findCareTitle}
  />
);

/**
 * This page fills `description` besides `subtitle`, which gives it a second paragraph.
 */
export const refillIntroduction = ({ refillAndRenew }: Texts) => (
  <OnBoardingRightImageScreen
    description={refillAndRenew.refillAndRenewContent}
    imageName={ImageNames.ONBOARDING_REFILL_YOUR_MEDICATION}
    key="refill"
    subtitle={refillAndRenew.refillAndRenewMessage}
    title={refillAndRenew.refillAndRenewTitle}
  />
);
