/*
 * Shows an error popup that is visible from its first render and, when closed, takes the member
 * back to the dashboard.
 */
import { useState } from "react";
import { Popup } from "../../../../components";
import { useContent } from "../../../core/hooks";
import { useReturnToDashboard } from "./useReturnToDashboard";

export function CarePlanErrorModal() {
  const { errorButtonText, errorMessage, errorTitle } = useContent().carePlan.carePlanDashboardContent;
  const [isVisible, setVisible] = useState(true);
  const returnToDashboard = useReturnToDashboard();
  // Serves both the button and a tap on the backdrop, so either way of dismissing it also leaves
  // the failed page.
  const close = () => {
    setVisible(false);
    returnToDashboard();
  };
  return (
    <Popup
      body={errorMessage}
      buttons={[{ onPress: close, text: errorButtonText, type: "primary" }]}
      isVisible={isVisible}
      onBackdropPress={close}
      title={errorTitle}
    />
  );
}
