/*
 * Loads the pharmacist calls whenever the dashboard gains focus and draws one card for each entry,
 * with a loading indicator or an error alert above them. The same condition that decides whether
 * anything is drawn also tells the header's view model whether to show the CMR heading, so the two
 * can't disagree.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { ComponentLoadingIndicator } from "../../../../components";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { ApiErrorInlineAlert } from "../../../core/widgets/ApiErrorInlineAlert";
import { useWords } from "../../../core/words";
import { CardType } from "../../../view-models/dashboard/ManageMyHealthHeaderViewModel";
import { CpccCard } from "./CpccCard";

/** The dashboard's cards for calls with a pharmacist. */
export function CpccDashboard() {
  const [viewModel, { entries, error, loading }] = useViewModel("cpccDashboard");
  const [header] = useViewModel("manageMyHealthHeader");
  const texts = useContent().questionnaire.dashboardContent.Questionnaire_22;
  const { cpccCardContainer, cpccCarePlanCardContainer } = useStyles().cpccCardStyles;
  const { reload } = useWords();
  // An error counts as content, because the alert with its reload button has to stay visible. Only
  // a finished load without error or entries hides the section.
  const isShown = Boolean(loading || error || entries.length);

  useNavFocusEffect(() => void viewModel.load());
  // Has to run before the early return below: hooks may not be skipped, and the heading must also
  // be told when the section disappears.
  useEffect(() => header.setHeaderVisibilityFor(CardType.CMR, isShown), [header, isShown]);

  if (!isShown) return null;
  return (
    <View style={entries.length ? cpccCardContainer : cpccCarePlanCardContainer}>
      <ComponentLoadingIndicator isVisible={loading} loadingText={texts.loading} />
      {error ? (
        <ApiErrorInlineAlert
          apiErrorProps={{
            apiErrorResponse: error,
            defaultErrorLabel: "defaultGet",
            errorContent: texts,
            reloadButtonText: reload,
          }}
          inlineAlertProps={{ type: "info" }}
          onPress={() => void viewModel.load()}
        />
      ) : null}
      {entries.map((entry) => (
        <CpccCard
          appointmentType={entry.appointmentType}
          key={`${entry.appointmentType} ${entry.id}`}
          onAction={() => viewModel.handleNavigation(entry)}
          status={entry.status}
        />
      ))}
    </View>
  );
}
