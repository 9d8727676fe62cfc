/*
 * Resolves the route's parameters to a questionnaire, asks for eligibility where a link requires
 * it, then loads the questions and shows the welcome page. Two view-models share the work:
 * `questionnaireDashboard` holds the check and `questionDetail` the questions, and the result of
 * the first decides whether the second may load. Until there are questions to offer, the screen
 * shows an error with a reload button, a notice or a loading indicator.
 */
import { useEffect, useLayoutEffect } from "react";
import { ScrollView, View } from "react-native";
import { ComponentLoadingIndicator } from "../../../../../components";
import { useContent, useStyles } from "../../../../core/hooks";
import { EngagementRoutes } from "../../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../../core/navigation/routeHooks";
import { useViewModel } from "../../../../core/useViewModel";
import { ApiErrorInlineAlert } from "../../../../core/widgets/ApiErrorInlineAlert";
import { ClinicalAnalytics } from "../../../../view-models/clinical/questionnaires/ClinicalAnalytics";
import { findQuestionnaireConfig } from "../../../../view-models/clinical/questionnaires/DigitalQuestionnaireConfig";
import { NotAvailableNotice } from "../NotAvailableNotice";
import { Welcome } from "./Welcome";

/** The first screen of a questionnaire, which loads it. A link opens it with `id`, the card with `questionnaireId`. */
export function QuestionnaireWelcomeViewCard() {
  const params = useNavigationParams<EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW>();
  const [detail, { error, items, loadedId }] = useViewModel("questionDetail");
  const [dashboard, check] = useViewModel("questionnaireDashboard");
  const { welcomeContent } = useContent().questionnaire;
  const { bodyContainer, eligibilityErrorBanner, getQuestionsErrorBanner } = useStyles().welcomeView;

  const known = findQuestionnaireConfig(params.questionnaireId ?? params.id);
  // An on-demand questionnaire is treated like an unknown one: `id` stays undefined, nothing is
  // loaded and the notice appears.
  const config = known?.displayQuestionnaireFeatures.onDemandQuestionnaire ? undefined : known;
  const id = config?.id;
  const hasCheck = Boolean(config?.welcomeViewFeatures.onDeepLinkEligibilityCheck);
  // Only a visit with `id` waits for the check. With `questionnaireId` alone this is false, so
  // `mayLoad` is true at once.
  const waitsForCheck = hasCheck && params.id !== undefined;
  const eligible = id && check.loaded ? dashboard.getEligibilityFor(id) : undefined;
  // A value in the parameters wins even when it is false, because `??` passes over only null and
  // undefined: false in the parameters and true in the check gives false.
  const isRx = params.isRx ?? (waitsForCheck ? eligible?.isRx : undefined);
  const mayLoad = !waitsForCheck || eligible !== undefined;

  useEffect(() => {
    dashboard.track(EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW, ClinicalAnalytics.START_MODAL);
    void dashboard.getNurseContent();
  }, [dashboard]);

  // Layout effects, so that what an earlier visit has left in the view-models is never painted.
  useLayoutEffect(() => {
    if (id && waitsForCheck) void dashboard.load(id);
  }, [dashboard, id, waitsForCheck]);

  // Effects run in the order of their declaration, so the check above has been started by now. The
  // loading flag is read from the view-model itself because `check` is still the snapshot of this
  // render. A result left by an earlier visit could make `mayLoad` true, and the questions would
  // then be requested on the strength of the old answer.
  useLayoutEffect(() => {
    const isChecking = waitsForCheck && dashboard.state.loading;
    if (id && mayLoad && !isChecking) void detail.loadQuestionnaire(id, isRx);
    else detail.resetViewModel();
  }, [dashboard, detail, id, isRx, mayLoad, waitsForCheck]);

  // Needs a finished check, so one that has not run or is still open does not count as a refusal.
  const isRefused = hasCheck && check.loaded && !eligible;
  // Comparing ids keeps the items of another questionnaire off this page. If the right one has
  // loaded but is empty, the code falls through to the notice.
  const isLoaded = loadedId === id;
  if (config && !isRefused && isLoaded && items.length > 0) return <Welcome config={config} isRx={isRx} />;
  return (
    <ScrollView contentContainerStyle={bodyContainer}>
      {id && error ? (
        <ApiErrorInlineAlert
          apiErrorProps={{
            apiErrorResponse: error,
            defaultErrorLabel: "qusGet",
            errorContent: welcomeContent[id].errors.apiErrors,
            reloadButtonText: welcomeContent[id].buttonReload,
          }}
          inlineAlertProps={{ styleOverrides: { alertContainer: getQuestionsErrorBanner } }}
          onPress={() => void detail.loadQuestionnaire(id, isRx)}
        />
      ) : !id || isRefused || isLoaded ? (
        <View style={eligibilityErrorBanner}>
          <NotAvailableNotice error={isRefused ? check.error : undefined} />
        </View>
      ) : (
        <ComponentLoadingIndicator isVisible loadingText={welcomeContent[id].loading} />
      )}
    </ScrollView>
  );
}
