/*
 * Lays out the dashboard: a fixed header, then a scrolling column with the clinical heading and
 * the cards whose features are on. The screen only decides what is present and in which order; a
 * card gets at most a fixed prop or two. Its scroll ref is registered under "dashboard", through
 * which other screens can move the column.
 */
import { useFeatures, useNavFocusEffect } from "../../core/hooks";
import { useRootScrollRef, useViewModel } from "../../core/useViewModel";
import { RootContainer } from "../../core/widgets/RootContainer";
import { QuestionnaireId } from "../../model/clinical/questionnaires";
import { EngagementFeatures as Features } from "../../model/EngagementFeatures";
import { DashboardCard } from "./DashboardCard";
import { DashboardHeader } from "./DashboardHeader";
import { ManageMyHealthHeader } from "./ManageMyHealthHeader";

/** The first screen: a card for each feature that is on. Each card loads what it shows. */
export function DashboardScreen() {
  const [viewModel] = useViewModel("dashboard");
  useNavFocusEffect(() => viewModel.onFocus());
  // These two are read ahead because `useFeatures` is a hook: inside `a || b` the second call
  // would be skipped whenever the first is true, and the order of hooks would change between
  // draws.
  const hasReviewCalls = useFeatures(Features.CLINICALQUESTIONNAIRE_CMR_SCHEDULING);
  const hasGitCalls = useFeatures(Features.CLINICALQUESTIONNAIRE_GIT_SCHEDULING);
  // The hooks within the markup are fine only on the left of `&&`, where they run on each draw.
  // Keep them out of the right side and out of branches.
  return (
    <>
      <DashboardHeader />
      <RootContainer refCallback={useRootScrollRef("dashboard")}>
        <ManageMyHealthHeader />
        {useFeatures(Features.CLINICALQUESTIONNAIRE) && (
          <DashboardCard name="QuestionnaireDashboard" questionnaireType={QuestionnaireId.Questionnaire_8} />
        )}
        {(hasReviewCalls || hasGitCalls) && <DashboardCard name="CpccDashboard" />}
        {useFeatures(Features.CAREPLAN) && <DashboardCard name="CarePlanDashboard" />}
        {useFeatures(Features.ACTION_PLANS) && <DashboardCard name="ActionPlansCarousel" />}
        {useFeatures(Features.DEVICE_SOURCE) && <DashboardCard inActionPlan={false} name="DeviceSourceCard" />}
        {useFeatures(Features.YOUR_HEALTH) && <DashboardCard name="YourHealth" />}
        {useFeatures(Features.PROGRAMS) && <DashboardCard name="FeaturedPrograms" />}
        {useFeatures(Features.HEALTH_NEWS) && <DashboardCard name="HealthNewsCards" />}
        {/* Stays the last: the news feed scrolls to the end to reach it. */}
        {useFeatures(Features.INTERESTS) && <DashboardCard name="InterestsCards" />}
      </RootContainer>
    </>
  );
}
