/*
 * Asks whether a finished activity was helpful and sends the answer when the member goes on. The
 * activity id from the navigation parameters drives the load on focus, and the loaded activity
 * supplies the question. A chosen face is kept in the view model until the button is pressed. The
 * reward drawer then stands between the answer and the next screen if something was earned.
 */
import { Image, View } from "react-native";
import { BodyCopy, Button, ButtonType, H4 } from "../../../../components";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { actionPlanStringIDs } from "../../../view-models/action-plans/actionPlanStringIDs";
import { BusyPage } from "../../common/status/BusyPage";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { Accomplishment } from "./Accomplishment";
import { ActionPlanRewardDrawer } from "./ActionPlanRewardDrawer";
import { Faces } from "./Faces";

const keys = actionPlanStringIDs.rateActivityScreen;

export function ActivityRateScreen() {
  const { activityId, image } = useNavigationParams<EngagementRoutes.ACTIVITY_RATE>();
  const [viewModel, { error, extra, loading }] = useViewModel("activityRate");
  const texts = useContent().dashboard.activity;
  const styles = useStyles().activity.rate;
  // Used for the first load and again by the reload link, with the same activity id.
  const load = () => void viewModel.loadActivityRate(activityId);
  useNavFocusEffect(() => {
    viewModel.track(EngagementRoutes.ACTIVITY_RATE, "view", { activityId });
    load();
    // The id is a dependency of this effect, so a change of activity tracks the view and loads
    // again. leave is returned as a bare function and must not rely on its receiver.
    return viewModel.leave;
  }, [activityId]);

  const { activity, rateActivityImage, rating, reward, updating } = extra;
  if (loading) return <Loading text={texts.loading} />;
  // Without an error there can still be no activity to rate; that case gets its own text, while a
  // real error is left to LoadError to describe.
  if (error || !activity) {
    const text = error ? undefined : texts.errors.apiErrors.emptyUnknownGet;
    return <LoadError error={error} onReload={load} reloadText={texts.tryAgain} text={text} />;
  }

  // An image passed along by the previous screen wins over the loaded one. The loaded address is
  // wrapped as a uri source, and with neither of them the picture is left out.
  const picture = image ?? (rateActivityImage ? { uri: rateActivityImage } : undefined);
  const title = viewModel.getString(keys.onARollTxt);
  // Takes the first feedback entry's question. With an empty list this is "", which hides the
  // heading, but the faces stay usable and the answer can still be chosen.
  const question = activity.feedback[0]?.question ?? "";
  // The button keeps its active type throughout; until there is a rating it is disabled and its
  // container gets the unrated style instead.
  return (
    <BusyPage isBusy={updating} style={styles.container}>
      <Accomplishment
        intro={viewModel.getString(keys.rateActivityComplete)}
        name={viewModel.activityDescription}
        styles={styles}
        title={title}
      >
        {picture ? (
          <Image
            accessibilityLabel={title}
            resizeMode="cover"
            source={picture}
            style={[styles.image, styles.roundedImage]}
          />
        ) : null}
      </Accomplishment>
      {question ? (
        <H4 maxFontSizeMultiplier={1.5} style={styles.question}>
          {question}
        </H4>
      ) : null}
      <Faces onChoose={(choice) => viewModel.onChooseRating(choice)} question={question} rating={rating} />
      <BodyCopy style={styles.explanation}>{viewModel.getString(keys.provideFeedbackTxt)}</BodyCopy>
      <View style={[styles.buttonsContainer, !rating && styles.unrated]}>
        <Button
          buttonText={viewModel.getString(keys.nextStepBtnTxt)}
          isDisabled={!rating}
          onPress={() => viewModel.onContinuePressed()}
          styleOverrides={{ buttonContainer: styles.button, stretchGuard: styles.buttonStretchGuard }}
          type={ButtonType.LARGE_PRIMARY_ACTIVE}
        />
      </View>
      <ActionPlanRewardDrawer {...reward} onClosePressed={() => viewModel.onRewardDrawerClosePressed()} />
    </BusyPage>
  );
}
