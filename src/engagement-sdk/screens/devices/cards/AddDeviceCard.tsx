/*
 * Invites the member to link a tracker, with the whole card as one button whose target depends on
 * what is linked already.
 */
import { CardLargeHorizontal } from "../../../../components";
import { spokenOnPhones } from "../../../../platform/accessibility/spoken";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useImages, useStyles } from "../../../core/hooks";
import { useCardActions } from "./useCardActions";

export function AddDeviceCard({ hasConnectedDevices }: { hasConnectedDevices: boolean }) {
  const { addDeviceSourceBody, addDeviceSourceHeadline } = useContent().deviceIntegration;
  const styles = useStyles().devices.addDevice;
  const { watchInCircle } = useImages().png;
  // With a linked tracker the press goes to the settings, where one can be selected; without one
  // it goes to adding a device. The text "AddDeviceCard" tells the handler which card was pressed,
  // as `HealthTrackingCard` shares it.
  const { onAddDeviceClicked, onSettingsClicked } = useCardActions();
  return (
    <Touchable
      {...spokenOnPhones(addDeviceSourceHeadline, addDeviceSourceBody)}
      accessibilityRole="button"
      onPress={hasConnectedDevices ? onSettingsClicked : () => onAddDeviceClicked("AddDeviceCard")}
      style={styles.card}
    >
      <CardLargeHorizontal
        body={addDeviceSourceBody}
        headline={addDeviceSourceHeadline}
        image={watchInCircle}
        style={styles.addDeviceCardContainer}
      />
    </Touchable>
  );
}
