/*
 * Lets a member rate a finished action plan with stars and then choose where to go next. Focus
 * starts the load, and the view model's state decides between the loading view, the error view and
 * the page. Choosing a star just sets the rating; the two buttons pass the member's choice to the
 * view model, which sends the rating. A reward that comes back opens the drawer, and closing it is
 * reported to the view model too.
 */
import { Image, View } from "react-native";
import { BodyCopy, Button, ButtonType, H4 } from "../../../../components";
import { useContent, useImages, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import { ActionPlanType } from "../../../view-models/action-plans/ActionPlanType";
import { BusyPage } from "../../common/status/BusyPage";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { Accomplishment } from "./Accomplishment";
import { ActionPlanRewardDrawer } from "./ActionPlanRewardDrawer";
import { Stars } from "./Stars";

/**
 * Keyed by plan type, with names of PNG images as values. Unknown has an explicit undefined, so
 * such a plan is still rated, just without a picture.
 */
const pictures = {
  [ActionPlanType.EatHealthy]: "eatHealthyRate",
  [ActionPlanType.GetActive]: "getActiveRate",
  [ActionPlanType.HealthyWeight]: "achieveHealthyWeightRate",
  [ActionPlanType.IncreaseEnergy]: "increaseEnergyRate",
  [ActionPlanType.ReduceStress]: "reduceStressRate",
  [ActionPlanType.SleepBetter]: "sleepBetterRate",
  [ActionPlanType.Unknown]: undefined,
} as const;

export function ActionPlanRateScreen() {
  const [viewModel, { error, extra, loading }] = useViewModel("actionPlanRate");
  const { apiErrors, common } = useContent().actionPlans;
  const styles = useStyles().actionPlans.rate;
  const { png } = useImages();
  // void drops the promise, since neither the focus effect nor the reload link waits for it.
  const load = () => void viewModel.load();
  useNavFocusEffect(() => {
    viewModel.track(EngagementRoutes.ACTION_PLAN_RATE, "view", { name: viewModel.actionPlanName });
    load();
    // leave is passed as a bare function, without its view model, so it must work without being
    // called as a method.
    return viewModel.leave;
  });

  const type = viewModel.activeActionPlanType;
  if (loading) return <Loading text={common.loadingSingle} />;
  // A missing type is treated like a failed load, as there is no plan to rate. The fallback text
  // is given just when there is no error to describe.
  if (error || type === undefined) {
    return <LoadError error={error} onReload={load} text={error ? undefined : apiErrors.apiErrors.emptyUnknownGet} />;
  }

  const { rating, reward, updating } = extra;
  const picture = pictures[type];
  const question = viewModel.getString("pleaseRatePlanTxt");
  // Shared by both buttons: neither can be pressed until there is a rating. Their types below
  // change with the rating as well, so that look and behaviour agree.
  const buttonProps = {
    isDisabled: !rating,
    styleOverrides: { buttonContainer: styles.button, stretchGuard: styles.buttonStretchGuard },
  };
  return (
    <BusyPage isBusy={updating} style={styles.container}>
      <Accomplishment
        intro={viewModel.getString("rateYouMadeIt")}
        name={viewModel.actionPlanName}
        styles={styles}
        title={viewModel.getString("youGreatAtThisTxt")}
      >
        {picture && <Image resizeMode="contain" source={png[picture]} style={styles.image} />}
      </Accomplishment>
      <H4 maxFontSizeMultiplier={1.5} style={styles.question}>
        {viewModel.getString("oneLastThingTxt")}
      </H4>
      <BodyCopy style={styles.explanation}>{question}</BodyCopy>
      <Stars question={question} rating={rating} starPressed={(stars) => viewModel.onChooseRating(stars)} />
      <View style={styles.buttonsContainer}>
        <Button
          {...buttonProps}
          buttonText={viewModel.getString("pickNewPlanBtnTxt")}
          onPress={() => viewModel.onPickNewPlanPressed()}
          type={rating ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_PRIMARY_INACTIVE}
        />
        <Button
          {...buttonProps}
          buttonText={viewModel.getString("goToDashboardBtnTxt")}
          onPress={() => viewModel.onGoToDashboardPressed()}
          type={rating ? ButtonType.LARGE_SECONDARY_ACTIVE : ButtonType.LARGE_SECONDARY_INACTIVE}
        />
      </View>
      <ActionPlanRewardDrawer {...reward} onClosePressed={() => viewModel.onRewardDrawerClosePressed()} />
    </BusyPage>
  );
}
