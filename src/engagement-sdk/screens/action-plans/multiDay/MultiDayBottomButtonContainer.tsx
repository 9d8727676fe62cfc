/*
 * Draws the row of buttons at the foot of a multi-day page from the state of the activity view
 * model. Before the start it pairs a way back with the start handler that the page passes in. Once
 * the activity is in progress the row is empty until its time has passed, and then holds one
 * button that leads on to the rating.
 */
import { View } from "react-native";
import { Button, ButtonType } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";

interface Props {
  /** Handed on to the rating. */
  image?: { uri: string };
  /**
   * The same handler as the page's header button, so both ask the same questions before a start.
   */
  onPressStartChallenge: () => void;
}

/** Offers to start an activity, and to rate it once it has run for its days. */
export function MultiDayBottomButtonContainer({ image, onPressStartChallenge }: Props) {
  const [viewModel, { extra }] = useViewModel("actionPlanActivity");
  const texts = useContent().actionPlans.multiDay.bottomButtons;
  const styles = useStyles().actionPlans.multiDay;
  // Both conditions are needed: an activity that has not started must still show its start
  // buttons, whatever the elapsed time says.
  if (extra.inProgress && !viewModel.hasEnoughTimeElapsed()) return null;

  const renderButton = (text: string, onPress: () => void, type = ButtonType.SMALL_PRIMARY_ACTIVE) => (
    <Button
      buttonText={text}
      onPress={onPress}
      styleOverrides={{
        buttonContainer: styles.bottomButton,
        buttonText: styles.bottomButtonText,
        stretchGuard: styles.bottomButtonStretchGuard,
      }}
      type={type}
    />
  );
  return (
    <View style={styles.bottomButtonContainer}>
      {extra.inProgress ? (
        renderButton(texts.nextStep, () => viewModel.onPressNextStep(image))
      ) : (
        <>
          {renderButton(texts.trySomethingElse, () => viewModel.navigateBack(), ButtonType.SMALL_SECONDARY_ACTIVE)}
          {renderButton(texts.tryThis, onPressStartChallenge)}
        </>
      )}
    </View>
  );
}
