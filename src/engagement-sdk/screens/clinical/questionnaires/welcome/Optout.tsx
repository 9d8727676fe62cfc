/*
 * Lets a member opt out of a questionnaire in two steps: the button opens a confirmation drawer,
 * and the drawer's primary button makes the call. Whether the drawer is open is local state, while
 * the progress and the failure of the call come from the view-model and drive the loading
 * indicator and the try-again drawer. Trying again runs the same function as the first attempt.
 */
import { useEffect, useState } from "react";
import { ButtonType, ModalLoadingIndicator } from "../../../../../components";
import type { Content } from "../../../../content";
import { useStyles } from "../../../../core/hooks";
import { useViewModel } from "../../../../core/useViewModel";
import { spokenName } from "../../../../utils/spokenName";
import { ClinicalAnalytics } from "../../../../view-models/clinical/questionnaires/ClinicalAnalytics";
import type { QuestionnaireConfig } from "../../../../view-models/clinical/questionnaires/DigitalQuestionnaireConfig";
import { WideButton } from "../../WideButton";
import { QuestionDrawer } from "../QuestionDrawer";
import { QuestionTryAgainDrawer } from "../QuestionTryAgainDrawer";

interface Props {
  config: QuestionnaireConfig;
  texts: Content["questionnaire"]["welcomeContent"]["Questionnaire_8"];
  trackEvent: (text?: ClinicalAnalytics) => void;
}

/** "Don't show me this again", with its confirmation. */
export function Optout({ config, texts, trackEvent }: Props) {
  const [viewModel, { error, loading = false }] = useViewModel("welcomeViewModel");
  const styles = useStyles().welcomeView;
  const [isAsking, setAsking] = useState(false);
  // The error lives in the view-model and can outlast this component. Clearing it on unmount keeps
  // an old failure from opening the try-again drawer on a later visit.
  useEffect(() => () => viewModel.clearError(), [viewModel]);

  const ask = () => {
    trackEvent(config.analytics.doNotShowButton);
    setAsking(true);
  };

  // The confirmation closes first, so it does not stay open beneath the loading indicator or the
  // try-again drawer. The event is sent without waiting for the call, so it counts attempts and
  // not successes: one failure and one retry give two events.
  const optOut = () => {
    setAsking(false);
    void viewModel.callOptout(config.id);
    trackEvent(ClinicalAnalytics.OPTOUT_SUBMIT);
  };

  // Runs for the secondary button alone. Closing the drawer through `onClosePressed` sends no
  // event.
  const cancel = () => {
    trackEvent(ClinicalAnalytics.OPTOUT_CANCEL);
    setAsking(false);
  };

  return (
    <>
      <WideButton
        accessibilityLabel={spokenName(texts.return, texts.returnAccessibilityText)}
        buttonText={texts.return}
        onPress={ask}
        styleOverrides={{
          buttonContainer: styles.buttonNegative,
          buttonText: styles.buttonText,
          stretchGuard: styles.button,
        }}
        type={ButtonType.LARGE_SECONDARY_WHITE}
      />
      <QuestionDrawer
        body={texts.drawerDescription}
        onClosePressed={() => setAsking(false)}
        primary={{ onPress: optOut, text: texts.buttonPositive }}
        secondary={{ onPress: cancel, text: texts.buttonNegative }}
        showing={isAsking}
        title={texts.drawerTitle}
      />
      <QuestionTryAgainDrawer
        onClosePressed={() => viewModel.clearError()}
        onTryAgain={optOut}
        showing={Boolean(error)}
      />
      <ModalLoadingIndicator isVisible={loading} />
    </>
  );
}
