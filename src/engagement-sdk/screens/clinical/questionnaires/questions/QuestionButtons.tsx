/*
 * Renders the buttons below an item, and above them the closing text and the mistyped answers that
 * hold up a submit. Whether the first button goes on or submits depends on the answers so far,
 * because they decide which later items apply. The wide buttons share one path: they save the
 * draft first and act afterwards, so an action works with the text as it was typed.
 */
import { Keyboard, View } from "react-native";
import { ButtonType, H5 } from "../../../../../components";
import { useContent, useStyles } from "../../../../core/hooks";
import { useViewModel } from "../../../../core/useViewModel";
import { getQuestions, isTyped } from "../../../../view-models/clinical/questionnaires/items";
import type { Step } from "../../../../view-models/clinical/questionnaires/QuestionNavigationViewModel";
import { NurseLine } from "../../nurse/NurseLine";
import { WideButton } from "../../WideButton";
import { ErrorLine } from "../inputs/ErrorLine";
import { DoLaterLink } from "./DoLaterLink";

interface Props {
  onCancel: () => void;
  onSubmit: () => void;
  step: Step;
  /** The member has tried to submit from this screen, in vain. */
  wasRefused: boolean;
}

export function QuestionButtons({ onCancel, onSubmit, step, wasRefused }: Props) {
  const [detail, { displayNote, items }] = useViewModel("questionDetail");
  const [navigation] = useViewModel("questionNavigation");
  const texts = useContent().questionnaire.digitalQuestionnaireContent.navigationButton;
  const styles = useStyles().digitalQuestionnaire;
  const buttonStyles = { buttonContainer: styles.buttonSize, stretchGuard: styles.buttonView };
  const { showCancelBtn, showNurseLineLink } = step.config.displayQuestionnaireFeatures;
  const item = items[step.index];
  // `undefined` means that no later item applies, even if the list goes on. If the second of two
  // items needs a Yes to the first, a No there turns Next into Submit.
  const isLast = detail.getNextIndex(step.index) === undefined;
  // Sets the look of the first button, but disables it only if the item has no typed question. A
  // button that looks inactive can thus still be pressed, and the press saves the text that may
  // complete the answer.
  const canGoOn = navigation.canGoOn(step);
  // Says why nothing can be submitted where the reason is on another screen.
  const mistyped = isLast || wasRefused ? detail.getMistyped().filter((answer) => answer.item !== item) : [];

  // Builds a handler and doesn't run `action` yet. Saving has to come before the action, which
  // would otherwise check or send the answers without the latest text.
  const afterEditing = (action: () => void) => () => {
    Keyboard.dismiss();
    detail.saveDraft();
    action();
  };

  return (
    <View style={styles.buttonsContainer}>
      {isLast && displayNote.outroText ? <H5 style={styles.displayNote}>{displayNote.outroText}</H5> : null}
      {mistyped.map(({ question }) => (
        <ErrorLine key={question.linkId} question={question} />
      ))}
      <WideButton
        buttonText={isLast ? texts.submit : texts.next}
        // A text that is still being typed may be all that is missing.
        isDisabled={!canGoOn && !getQuestions(item).some(isTyped)}
        onPress={afterEditing(isLast ? onSubmit : () => navigation.navigateToNextQuestion(step))}
        styleOverrides={buttonStyles}
        type={canGoOn ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_PRIMARY_INACTIVE}
      />
      {step.index > 0 && (
        <WideButton
          buttonText={texts.prev}
          onPress={afterEditing(() => navigation.navigateToPreviousQuestion(step))}
          styleOverrides={buttonStyles}
          type={ButtonType.LARGE_SECONDARY_ACTIVE}
        />
      )}
      {showCancelBtn && (
        <WideButton
          buttonText={texts.cancel}
          onPress={afterEditing(onCancel)}
          styleOverrides={buttonStyles}
          type={ButtonType.LARGE_SECONDARY_ACTIVE}
        />
      )}
      {showNurseLineLink && <NurseLine onPress={() => navigation.trackStep(step, "nurselineButton")} />}
      <DoLaterLink step={step} />
    </View>
  );
}
