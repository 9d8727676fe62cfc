/*
 * Decides whether the dashboard invites the member to a questionnaire, and loads the eligibility
 * for that if nobody has done so yet. The view-model's state leads to one of four results: a
 * loading indicator, the card, an error with a reload button, or nothing. The section's header is
 * told of each change, so that it can follow what is shown.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { ComponentLoadingIndicator } from "../../../../../components";
import { useContent, useStyles } from "../../../../core/hooks";
import { useViewModel } from "../../../../core/useViewModel";
import { ApiErrorInlineAlert } from "../../../../core/widgets/ApiErrorInlineAlert";
import { QuestionnaireId } from "../../../../model/clinical/questionnaires";
import { CardType } from "../../../../view-models/dashboard/ManageMyHealthHeaderViewModel";
import { ClinicalCard } from "../../ClinicalCard";

interface Props {
  questionnaireType?: QuestionnaireId;
}

/** Invites a member who is due for a questionnaire, and shows nothing to any other. */
export function QuestionnaireDashboard({ questionnaireType = QuestionnaireId.Questionnaire_8 }: Props) {
  const [viewModel, { error, loading, showCard }] = useViewModel("questionnaireDashboard");
  const [header] = useViewModel("manageMyHealthHeader");
  const { clinicalContent, dashboardContent } = useContent().questionnaire;
  const { dashboardCardContainer } = useStyles().questionnaire;
  // An eligibility counts only while `showCard` is set. If there is one, the card is shown even
  // when an error is present, because `due` is tested before the error below.
  const due = showCard ? viewModel.getEligibilityFor(questionnaireType) : undefined;
  const isShown = Boolean(loading || error || due);

  useEffect(() => {
    // Reads the state directly at the time of the effect. It is no dependency, so a failed load
    // isn't repeated by itself, only by the reload button.
    if (!viewModel.state.loaded && !viewModel.state.loading) void viewModel.load(questionnaireType);
  }, [questionnaireType, viewModel]);

  // Stands before the early return, so that the header also learns when there is nothing to show.
  useEffect(() => header.setHeaderVisibilityFor(CardType.PDQ, isShown), [header, isShown]);

  if (!isShown) return null;
  return (
    <View style={dashboardCardContainer}>
      {loading ? (
        <ComponentLoadingIndicator isVisible loadingText={clinicalContent.loading.PDQ} />
      ) : due ? (
        <ClinicalCard
          onAction={() => viewModel.handleNavigation(questionnaireType, due.isRx ?? false)}
          texts={dashboardContent[questionnaireType]}
        />
      ) : (
        <ApiErrorInlineAlert
          apiErrorProps={{
            apiErrorResponse: error,
            defaultErrorLabel: "PDQ",
            errorContent: clinicalContent.defaultGet,
            reloadButtonText: clinicalContent.buttonReload,
          }}
          inlineAlertProps={{ type: "info" }}
          onPress={() => void viewModel.load(questionnaireType)}
        />
      )}
    </View>
  );
}
