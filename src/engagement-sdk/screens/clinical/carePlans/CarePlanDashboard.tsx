import { View } from "react-native";
import { ComponentLoadingIndicator, H3 } from "../../../../components";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { CarePlanCard } from "./CarePlanCard";

/** A member with any other clinical feature has the dashboard's own heading over the clinical cards. */
const FEATURES_WITHOUT_HEADING = ["CLINICALCAREPLAN", "SHOW_KVOAPPLNK"];

/** The dashboard's cards for the member's care plans. A failed load is tried again at the next focus. */
export function CarePlanDashboard() {
  const [viewModel, { data, features, loading, wcsContent }] = useViewModel("carePlanDashboard");
  const { header, loadingText } = useContent().carePlan.carePlanDashboardContent;
  const styles = useStyles().questionnaire;

  useNavFocusEffect(() => {
    void viewModel.load();
    void viewModel.clinicalEligibility();
  });

  if (loading) {
    return (
      <View style={styles.dashboardCarePlanCardContainer}>
        <ComponentLoadingIndicator isVisible loadingText={loadingText} />
      </View>
    );
  }
  return (
    <View>
      {features.every((name) => FEATURES_WITHOUT_HEADING.includes(name)) && (
        <View style={styles.headContainer}>
          <H3 accessibilityLabel={header} styleOverrides={{ h3: styles.title }}>
            {wcsContent?.content?.careplanDashboardCard?.card_title || header}
          </H3>
        </View>
      )}
      {data.map((plan) => (
        <View key={plan.programCode} style={styles.dashboardCarePlanCardContainer}>
          <CarePlanCard plan={plan} />
        </View>
      ))}
    </View>
  );
}
