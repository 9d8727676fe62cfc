/*
 * Picks one of five views by the status of its view model. Coming into focus, or a change of place
 * or feature, starts `refresh`, and the status then moves from loading to an error, the
 * invitation, the list or the values. The error's retry runs the same `refresh`, while the button
 * beside the values calls `reloadData`.
 */
import { useRef } from "react";
import { View } from "react-native";
import { ComponentLoadingIndicator } from "../../../../components";
import { useFeatures, useNavFocusEffect } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { DeviceSourceCardLocation } from "../../../view-models/devices/DeviceSourceCardViewModel";
import { DeviceError } from "../shared/DeviceError";
import { AddDeviceCard } from "./AddDeviceCard";
import { AllDevicesCard } from "./AllDevicesCard";
import { HealthTrackingCard } from "./HealthTrackingCard";

/** Today's values on the dashboard, the linked trackers in an action plan, or the invitation to link one. */
export function DeviceSourceCard({ inActionPlan }: { inActionPlan: boolean }) {
  const [viewModel, state] = useViewModel("deviceSourceCard");
  const hasNutrition = useFeatures(EngagementFeatures.NUTRITION_TRACKER);
  const location = inActionPlan ? DeviceSourceCardLocation.actionPlan : DeviceSourceCardLocation.dashboard;
  // `void` drops the view model's result, so neither the focus effect nor the retry receives it.
  const refresh = () => void viewModel.refresh(location, hasNutrition);
  useNavFocusEffect(refresh, [location, hasNutrition]);
  // A reload keeps the room of the values, so that the cards below don't jump.
  const valuesHeight = useRef(0);

  // There is no default case: a new status needs a view here, or nothing is drawn for it.
  switch (state.status) {
    case "loading":
      // The height is 0 until values have been shown once, so the first load takes only the
      // spinner's room. An action plan reserves none.
      return (
        <View style={{ justifyContent: "center", minHeight: inActionPlan ? 0 : valuesHeight.current }}>
          <ComponentLoadingIndicator isVisible />
        </View>
      );
    case "networkError":
      return <DeviceError error={state.errorResponse} onRetry={refresh} />;
    case "showAddDevice":
      return <AddDeviceCard hasConnectedDevices={state.hasConnectedDevices} />;
    case "showAllDevices":
      return <AllDevicesCard connectionsData={state.connectionsData} />;
    case "showHealthTracking":
      return (
        <View
          onLayout={({ nativeEvent: { layout } }) => {
            // A measured height of 0 is ignored: after 640 and then 0 the ref still holds 640.
            // Being a ref, it causes no redraw.
            valuesHeight.current = layout.height || valuesHeight.current;
          }}
        >
          <HealthTrackingCard onRefresh={() => viewModel.reloadData(hasNutrition)} summaryData={state.summaryData} />
        </View>
      );
  }
}
