/*
 * Draws the dashboard's title bar. `DashboardScreen` puts it beside the scrolling container, not
 * inside, so the way back stays in view while the cards move.
 */
import { View } from "react-native";
import { useContent, useNavigateBack, useStyles } from "../../core/hooks";
import { HeaderBar } from "../../core/navigation/HeaderBar";

/** The page's title, with the way back to the host. */
export function DashboardHeader() {
  const { header, headerContainer } = useStyles().dashboardHeader;
  const navigateBack = useNavigateBack();
  return (
    <View style={headerContainer} testID="dashboardHeader">
      <HeaderBar
        onPressBack={navigateBack}
        title={useContent().dashboard.labels.header}
        styles={{ headerText: header }}
      />
    </View>
  );
}
