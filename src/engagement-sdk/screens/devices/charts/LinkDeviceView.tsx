/*
 * Shows a heading, a watch picture and a button that opens the page for adding a device.
 * ProgressGraphView returns it in place of the whole graph when its view model answers "no
 * device".
 */
import { View } from "react-native";
import { BodyCopy, ButtonType, H3 } from "../../../../components";
import { useContent, useNavigate, useStyles, useSvgs } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { square } from "../../../styles/mixins";
import { CenteredButton } from "../shared/CenteredButton";

/** Stands in for the chart of a metric that no tracker feeds. */
export function LinkDeviceView({ darkMode }: { darkMode: boolean }) {
  const labels = useContent().deviceIntegration;
  const navigate = useNavigate();
  // Besides the colours, darkMode picks the wording: the body text for an action plan on dark, the
  // general one on light.
  const styles = useStyles().devices[darkMode ? "progressGraphDarkMode" : "progressGraph"];
  // The capital letter matters: JSX reads a lowercase tag as a built-in element, not as the
  // component held in this variable.
  const Watch = useSvgs()[darkMode ? "Watch" : "WatchBlack"];
  return (
    <View style={styles.linkDeviceContainer}>
      <H3 maxFontSizeMultiplier={1.4} styleOverrides={{ h3: styles.metricHeader }} testID="Sync Your Stats">
        {labels.syncYourStats}
      </H3>
      <View aria-hidden>
        <Watch {...square(80)} />
      </View>
      <BodyCopy style={styles.linkDeviceBodyCopy}>
        {darkMode ? labels.linkDeviceBodyInActionPlan : labels.linkDeviceBody}
      </BodyCopy>
      <CenteredButton
        onPress={() => navigate(EngagementRoutes.MANAGE_DEVICE_ADD)}
        text={labels.linkDeviceButton}
        type={darkMode ? ButtonType.LARGE_SECONDARY_WHITE : ButtonType.LARGE_SECONDARY_ACTIVE}
      />
    </View>
  );
}
