/*
 * Lists the trackers that can feed a metric as radio buttons and asks for confirmation before
 * passing a new choice on. The selection itself belongs to the parent: a press only remembers the
 * candidate, and the marked radio changes when new choices arrive with another isSelected. So a
 * cancelled or failed change leaves the old tracker marked.
 */
import { useState } from "react";
import { View } from "react-native";
import { RadioButton, SubsectionHeader } from "../../../../components";
import { sprintf } from "../../../content";
import { useContent, useStyles } from "../../../core/hooks";
import { type MetricType, metricTypeToName } from "../../../model/devices/MetricType";
import type { TrackingPreference } from "../../../view-models/devices/DevicesLandingViewModel";
import { Confirmation } from "../shared/Confirmation";

interface Props {
  choices: TrackingPreference[];
  metric: MetricType;
  /** Called once the member has confirmed. */
  onChoose: (deviceType: string) => void;
}

export function TrackingPreferences({ choices, metric, onChoose }: Props) {
  const labels = useContent().deviceIntegration;
  const styles = useStyles().devices.landing;
  // The choice awaiting confirmation, or undefined when no dialog is open. A press on the radio
  // that is already selected doesn't set it, so no dialog appears for a change that would change
  // nothing.
  const [pressed, setPressed] = useState<TrackingPreference>();
  // Without choices the heading is left out too. This has to come after the hooks, which React
  // needs to run on each render.
  if (choices.length === 0) return null;

  const name = metricTypeToName(labels, metric);
  return (
    <>
      <SubsectionHeader aria-level={2} styleOverrides={{ container: styles.h6Container }}>
        {labels.trackingPreferences}
      </SubsectionHeader>
      <View accessibilityLabel={labels.trackingPreferences} accessibilityRole="radiogroup">
        {choices.map((choice, index) => (
          <RadioButton
            key={choice.deviceType}
            label={choice.displayName}
            onPress={() => choice.isSelected || setPressed(choice)}
            selected={choice.isSelected}
            style={index === choices.length - 1 ? styles.radioButtonLast : styles.radioButton}
          />
        ))}
      </View>
      {pressed && (
        <Confirmation
          body={sprintf(labels.trackingPreferencesPopupBody, pressed.displayName, name)}
          confirmText={labels.update}
          onCancel={() => setPressed(undefined)}
          onConfirm={() => {
            // Closes the dialog before the update begins. The next line can still read the device
            // type, because pressed keeps this render's value until the component renders again.
            setPressed(undefined);
            onChoose(pressed.deviceType);
          }}
          title={sprintf(labels.trackingPreferencesPopupTitle, name)}
        />
      )}
    </>
  );
}
