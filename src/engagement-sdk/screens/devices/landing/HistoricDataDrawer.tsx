/*
 * Explains in a drawer why data may be missing and starts a new upload when the button is pressed.
 * The parent decides if the drawer is open; this component only asks for it to be closed, both on
 * dismissal and after the upload has been started.
 */
import { View } from "react-native";
import { BodyCopy, BottomDrawer, Button, ButtonType } from "../../../../components";
import { useContent, useEngagementSdk, useStyles } from "../../../core/hooks";
import { noFlex } from "../../../styles/mixins";
import { describeFailure } from "../../../utils/describeFailure";
import { getAllSpecialDevices } from "../../../view-models/devices/health-stores/specialDevices";

interface Props {
  drawerShown: boolean;
  onClosePressed: () => void;
}

/** Offers to upload the history of the phone's health store again. */
export function HistoricDataDrawer({ drawerShown, onClosePressed }: Props) {
  const engagement = useEngagementSdk();
  const labels = useContent().deviceIntegration;
  const { container } = useStyles().devices.historicalData;

  // Starts the stores one after another without waiting, so their uploads can overlap. Each has
  // its own catch, so a rejected upload is logged and doesn't hold up the others.
  const resync = () => {
    for (const store of getAllSpecialDevices(engagement)) {
      store
        .fetchHistoricData()
        .catch((failure) => engagement.logger.warn("Could not resync", describeFailure(failure)));
    }
    // Runs while the uploads may still be under way: a closed drawer means that they were started,
    // not that they succeeded.
    onClosePressed();
  };

  return (
    <BottomDrawer onClosePressed={onClosePressed} showing={drawerShown} showPelora title={labels.deviceHistoryTitle}>
      <View style={container}>
        <BodyCopy>{labels.deviceHistoryMessage}</BodyCopy>
        <Button
          buttonText={labels.deviceHistoryButton}
          onPress={resync}
          styleOverrides={{ stretchGuard: noFlex }}
          type={ButtonType.SMALL_PRIMARY_ACTIVE}
        />
      </View>
    </BottomDrawer>
  );
}
