import { useEffect } from "react";
import { ScrollView } from "react-native";
import { BannerAlert } from "../../../../components";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { WhenLoaded } from "../blocks/WhenLoaded";
import { Analytics } from "./Analytics";
import { MyRewards } from "./MyRewards";

/** The member's rewards in dollars or points. The form for a report comes back here with a text to confirm it. */
export function MyRewardsScreen() {
  const { id, label, selfReportedMessage } = useNavigationParams<EngagementRoutes.MY_REWARDS>();
  const [viewModel, state] = useViewModel("earnRewardsDollars");
  const texts = useContent().rewards.myRewards;
  const { rootContainer } = useStyles().earnRewards.eearnRewardsDollars;
  const load = () => void viewModel.load();
  useNavFocusEffect(() => {
    viewModel.track(EngagementRoutes.MY_REWARDS, Analytics.MY_REWARDS);
    load();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only `id` tells a second report from the first.
  useEffect(() => {
    if (selfReportedMessage) viewModel.setBannerMessage(selfReportedMessage, label);
  }, [id, label, selfReportedMessage]);

  return (
    <ScrollView style={rootContainer}>
      <BannerAlert message={state.bannerAlertMessage} />
      <WhenLoaded errors={texts.errors} loadingText={texts.ajaxRewardDollars} onReload={load} state={state}>
        <MyRewards />
      </WhenLoaded>
    </ScrollView>
  );
}
