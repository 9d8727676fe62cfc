/*
 * Shows an icon, the latest value and a caption, or an error with a retry, or a spinner, depending
 * on the status of the snapshot. The status and the value arrive as separate props: the status
 * picks the branch, and the value matters only once it is neither "error" nor "loading".
 */
import { Text, View } from "react-native";
import { useColorScheme } from "../../../../components";
import { useContent, useLanguage, useStyles, useSvgs } from "../../../core/hooks";
import { type MetricType, metricTypeToIcon, metricTypeToSnapshotCaption } from "../../../model/devices/MetricType";
import { square } from "../../../styles/mixins";
import { formatMetricMeasurement } from "../../../view-models/devices/charts/formatMetricMeasurement";
import type { SnapshotState } from "../../../view-models/devices/charts/ProgressGraphViewModel";
import { DeviceError } from "../shared/DeviceError";
import { Spinner } from "../shared/Spinner";

/**
 * Shown when loading went well but there is no value.
 */
const NO_DATA_VALUE = "---";

interface Props {
  metric: MetricType;
  onRetry: () => void;
  snapshot: SnapshotState;
  /**
   * Undefined means that nothing was measured. Zero is a measurement and gets formatted like other
   * numbers.
   */
  value?: number;
}

/** The latest value of a metric. */
export function SnapshotView({ metric, onRetry, snapshot, value }: Props) {
  const labels = useContent().deviceIntegration;
  const language = useLanguage();
  const styles = useStyles().devices.snapshot;
  const { primary } = useColorScheme();
  const Picture = metricTypeToIcon(useSvgs(), metric);
  // Returns early only after all hooks have run, because React needs the same hooks in the same
  // order on each render.
  if (snapshot.status === "error") return <DeviceError error={snapshot.error} onRetry={onRetry} />;
  if (snapshot.status === "loading") return <Spinner style={styles.activityIndicatorContainer} />;

  // Marked accessible as a whole, so a screen reader takes the value and its caption as one
  // element.
  return (
    <View accessible style={styles.container}>
      <View aria-hidden style={styles.icon}>
        <Picture {...square(64)} />
      </View>
      <Text maxFontSizeMultiplier={1.2} style={[styles.value, { color: primary }]}>
        {value === undefined ? NO_DATA_VALUE : formatMetricMeasurement(metric, value, language)}
      </Text>
      <Text style={styles.valueCaption}>{metricTypeToSnapshotCaption(labels, metric)}</Text>
    </View>
  );
}
