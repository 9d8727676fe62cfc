/*
 * Shows the item at the route's `index`, and handles loading, failure, submitting and leaving
 * around it. Items and answers live in the `questionDetail` view model, which the stacked screens
 * share; focus, the leave drawer and a refused submit belong to the single screen. The first
 * screen has a special part: it loads a questionnaire that comes on demand, and resets the answers
 * when it goes. Screens below the top one stay mounted, so the loading indicator and the retry
 * drawer show only on the focused one.
 */
import { useEffect, useState } from "react";
import { ButtonType, ModalLoadingIndicator } from "../../../../../components";
import { FormScrollView } from "../../../../../platform/interaction/FormScrollView";
import { useContent, useNavFocusEffect, useStyles } from "../../../../core/hooks";
import type { EngagementRoutes } from "../../../../core/navigation/EngagementRoutes";
import { useBackHandler, useNavigationParams } from "../../../../core/navigation/routeHooks";
import { useViewModel } from "../../../../core/useViewModel";
import { ApiErrorInlineAlert } from "../../../../core/widgets/ApiErrorInlineAlert";
import { findQuestionnaireConfig } from "../../../../view-models/clinical/questionnaires/DigitalQuestionnaireConfig";
import type { Step } from "../../../../view-models/clinical/questionnaires/QuestionNavigationViewModel";
import { WideButton } from "../../WideButton";
import { NotAvailableNotice } from "../NotAvailableNotice";
import { QuestionTryAgainDrawer } from "../QuestionTryAgainDrawer";
import { DoLaterLink } from "./DoLaterLink";
import { Question } from "./Question";
import { QuestionButtons } from "./QuestionButtons";
import { QuestionSubmitDrawer } from "./QuestionSubmitDrawer";

/** One item of the questionnaire in progress. Next pushes another one of these screens, over the same model. */
export function DigitalQuestionnaire() {
  const {
    appointment,
    index = 0,
    isRx,
    questionnaireId,
  } = useNavigationParams<EngagementRoutes.DIGITAL_QUESTIONNAIRE>();
  // Without a configuration there is no step to build, so `ItemScreen` can rely on having one.
  const config = findQuestionnaireConfig(questionnaireId);
  const { mainContainer } = useStyles().digitalQuestionnaire;
  return (
    <FormScrollView contentContainerStyle={mainContainer}>
      {config ? <ItemScreen step={{ appointment, config, index, isRx }} /> : <NoItem />}
    </FormScrollView>
  );
}

function ItemScreen({ step }: { step: Step }) {
  const { config, index, isRx } = step;
  const features = config.displayQuestionnaireFeatures;
  const [detail, { error, items, loadedId, loading, submit }] = useViewModel("questionDetail");
  const [navigation] = useViewModel("questionNavigation");
  const { apiErrors, buttonReload } = useContent().questionnaire.digitalQuestionnaireContent.questionnaireErrorState;
  const { questionnaireLoadingErrorStateContainer: alertContainer } = useStyles().digitalQuestionnaire;
  const [isFocused, setFocused] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const [wasRefused, setRefused] = useState(false);
  // The model may still hold another questionnaire, whose items must not appear here. An index
  // past the end gives `undefined` too.
  const item = loadedId === config.id ? items[index] : undefined;
  const isBusy = loading || submit === "sending";
  const load = () => void detail.loadQuestionnaire(config.id, isRx);

  // Coming back to the first screen doesn't load again, since `loadedId` then matches; later
  // screens rely on what the first one loaded.
  useNavFocusEffect(() => {
    if (index === 0 && features.onDemandQuestionnaire && loadedId !== config.id && !loading) load();
    setFocused(true);
    return () => setFocused(false);
  });

  // The cleanup exists only at index 0: going back from a later item keeps the answers, while
  // leaving the first forgets them.
  useEffect(() => (index === 0 ? () => detail.resetWithoutQuestionnaire() : undefined), [detail, index]);

  // Waits for the item, so a page that is still loading or has failed isn't tracked as a view.
  useEffect(() => {
    if (item) navigation.trackPageView(config, item);
  }, [config, item, navigation]);

  // Back undoes the topmost thing first: it does nothing while busy, then closes the leave drawer,
  // then clears a failed submit, and only then leaves the item. The draft is saved before that, so
  // that `cancel` finds a text still being typed among the answers. If the features allow neither
  // way out of the first item, Back stays there.
  useBackHandler(() => {
    if (isBusy) return;
    if (isLeaving) setLeaving(false);
    else if (submit === "failed") detail.clearSubmit();
    else {
      detail.saveDraft();
      if (index > 0 || features.allowNavigateToRoot) navigation.navigateBack();
      else if (features.showCancelBtn) cancel();
    }
  });

  // Remembers whether the model allows the submit, so that the buttons can name mistyped answers
  // of other screens after a refusal.
  const send = () => {
    setRefused(!detail.allowSubmitCall());
    void navigation.submit(step);
  };

  const cancel = () => {
    navigation.trackStep(step, "cancelButton");
    if (detail.hasAnswers()) setLeaving(true);
    else navigation.navigateToDashboard();
  };

  // An item wins over an error, so the questions stay when a later request fails. The notice waits
  // for focus and for the end of loading; without that it would flash up before the first load has
  // begun.
  return (
    <>
      {item ? (
        <>
          <Question item={item} key={item.linkId} />
          <QuestionButtons onCancel={cancel} onSubmit={send} step={step} wasRefused={wasRefused} />
        </>
      ) : error ? (
        <>
          <ApiErrorInlineAlert
            apiErrorProps={{
              apiErrorResponse: error,
              defaultErrorLabel: "fetchError",
              errorContent: apiErrors,
              reloadButtonText: buttonReload,
            }}
            inlineAlertProps={{ styleOverrides: { alertContainer } }}
            onPress={load}
          />
          {features.showDoLaterBtn ? <DoLaterLink step={step} /> : <LeaveButton />}
        </>
      ) : (
        isFocused && !isBusy && <NoItem />
      )}
      <QuestionSubmitDrawer
        onCancel={() => navigation.discard(step)}
        onDismiss={() => setLeaving(false)}
        onSubmit={send}
        showing={isLeaving && Boolean(features.showSubmitDrawer)}
      />
      <QuestionTryAgainDrawer
        onClosePressed={() => detail.clearSubmit()}
        onTryAgain={send}
        showing={isFocused && submit === "failed"}
      />
      <ModalLoadingIndicator isVisible={isFocused && isBusy} />
    </>
  );
}

const NoItem = () => (
  <>
    <NotAvailableNotice />
    <LeaveButton />
  </>
);

/** The header has no way back, so a screen without a question brings one. */
function LeaveButton() {
  const [navigation] = useViewModel("questionNavigation");
  const { cancel } = useContent().questionnaire.digitalQuestionnaireContent.navigationButton;
  const { buttonSize, buttonView } = useStyles().digitalQuestionnaire;
  return (
    <WideButton
      buttonText={cancel}
      onPress={() => navigation.navigateToDashboard()}
      styleOverrides={{ buttonContainer: buttonSize, stretchGuard: buttonView }}
      type={ButtonType.LARGE_SECONDARY_ACTIVE}
    />
  );
}
