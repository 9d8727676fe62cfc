/*
 * Turns a care plan into a `ClinicalCard`, taking its texts from the loaded `wcsContent` where
 * there are any. Pressing the card's button navigates to the plan and records the tap.
 */
import { useContent } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import type { CarePlanProgram } from "../../../model/clinical/carePlans";
import { textOf } from "../../../utils/answers";
import { CarePlanAnalytics } from "../../../view-models/clinical/carePlans/CarePlanAnalytics";
import { describePlan } from "../../../view-models/clinical/carePlans/CarePlanDashboardViewModel";
import { ClinicalCard } from "../ClinicalCard";

export function CarePlanCard({ plan }: { plan: CarePlanProgram }) {
  const [viewModel, { wcsContent }] = useViewModel("carePlanDashboard");
  const { planStartButton, planText } = useContent().carePlan.carePlanDashboardContent;
  // Undefined until the content has loaded or when it lacks this card, hence the optional reads.
  // Only the button's text has a bundled fallback.
  const texts = wcsContent?.content?.careplanDashboardCard;
  // Joined without a space, so `planText` has to bring its own separator. `open` passes the same
  // title on to the navigation.
  const title = planText + describePlan(plan).carePlanName;
  const open = () => {
    viewModel.handleNavigation(title, plan);
    viewModel.track(EngagementRoutes.CAREPLAN_GOALS, CarePlanAnalytics.MY_HEALTH_DASHBOARD_VIEW_BUTTON);
  };
  return (
    <ClinicalCard
      onAction={open}
      texts={{
        description: textOf(texts?.description?.text),
        getStarted: texts?.navigateBtnText || planStartButton,
        getStartedAccessibilityText: textOf(texts?.accesibilityLabel),
        title,
      }}
    />
  );
}
