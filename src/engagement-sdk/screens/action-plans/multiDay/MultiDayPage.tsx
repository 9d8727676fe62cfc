/*
 * Runs the common life of a challenge or meal plan page. Two view models work together: source
 * loads the content, and the activity view model then finds the matching activity, starts it and
 * holds the popup, alert and busy state. The content has to come first, as its id and title feed
 * the activity. The caller's children draw the middle of the page from the loaded content, while
 * the header, buttons, popups and reward drawer around it follow the activity's state.
 */
import { type ReactNode, useCallback, useEffect } from "react";
import { View } from "react-native";
import { BannerAlert, Button, ButtonType, Caption, PageAlert } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { useBehaviorSubject } from "../../../../platform/streams/useBehaviorSubject";
import { useContent, useNavFocusEffect } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import type {
  MultiDayContent,
  MultiDayContentViewModel,
} from "../../../view-models/action-plans/MultiDayContentViewModel";
import { ChallengeRewardDrawer } from "../../common/contentPage/ChallengeRewardDrawer";
import { ImageIconHeader } from "../../common/contentPage/ImageIconHeader";
import { RibbonIcon } from "../../common/contentPage/RibbonIcon";
import { BusyPage } from "../../common/status/BusyPage";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { useFallbackTitle } from "../common/useFallbackTitle";
import { MultiDayBottomButtonContainer } from "./MultiDayBottomButtonContainer";
import { MultiDayPopups } from "./MultiDayPopups";

interface Props<Content extends MultiDayContent> {
  /** What stands between the title and the publisher's notice. */
  children: (content: Content) => ReactNode;
  /**
   * Comes in as a prop because the two routes name it differently, challengeId and mealPlanId.
   * Without it no activity is loaded.
   */
  contentId: string | undefined;
  copyright: string;
  /**
   * Its type parameter ties the loaded content to what children receive, so a challenge can read
   * days and a meal plan levels.
   */
  source: MultiDayContentViewModel<Content>;
  /**
   * The second group may be missing from a caller's sheet. Where a component needs an object, the
   * page passes an empty one instead.
   */
  styles: Record<"rootContainer" | "tryThisButtonContainer" | "tryThisButtonText", Style> &
    Partial<Record<"copyrightContainer" | "copyrightText" | "imageHeaderContentContainer", Style>>;
}

type Route = EngagementRoutes.ACTION_PLAN_CHALLENGE | EngagementRoutes.ACTION_PLAN_MEALPLAN;

/** What a challenge and a meal plan share: loading, the header, and the ways to start, leave and finish. */
export function MultiDayPage<Content extends MultiDayContent>({
  children,
  contentId,
  copyright,
  source,
  styles,
}: Props<Content>) {
  const { fromInAppModal, inProgress, taskId, title } = useNavigationParams<Route>();
  const [viewModel, { activeActionPlan, error: plansError, extra, loading }] = useViewModel("actionPlanActivity");
  const [{ content, error: contentError }] = useBehaviorSubject(source.uiState);
  const { multiDay: texts, setup } = useContent().actionPlans;

  // Each value that it reads is a dependency, so a change of route parameters makes a new load,
  // and the effect below then resets and starts over.
  const load = useCallback(async () => {
    const loaded = await source.load(contentId);
    // The content's own id is preferred to the route's, and the route's title to the content's.
    // When the load yields nothing, the activity is left alone, which keeps an answer that came
    // too late from setting up an activity.
    if (loaded && contentId) viewModel.loadActivity(loaded.id ?? contentId, inProgress, title || loaded.title);
  }, [contentId, inProgress, source, title, viewModel]);

  // Not on focus: the activity's state has to outlast a visit to one of its links.
  useEffect(() => {
    // The view models outlive this page, so the state of the page before is cleared ahead of the
    // load. The cleanup clears both again on unmount, and also before a reload for other
    // parameters.
    viewModel.reset();
    void load();
    return () => {
      source.reset();
      viewModel.reset();
    };
  }, [load, source, viewModel]);

  // Sends the title to the header on focus, and again when the content arrives after that. An
  // empty title is not sent.
  useNavFocusEffect(() => {
    if (content?.title) viewModel.engagement.headerListener.next(content.title);
  }, [content]);
  // Needed only when the content failed and the route brought no title either, as there is then
  // nothing to show in the header.
  useFallbackTitle(Boolean(contentError) && !title);

  // An error of the content comes before one of the plans. Errors are checked ahead of the loading
  // state, because a failed load can leave content empty, and the next check would then show the
  // spinner without end. Reloading runs load alone, without the resets.
  const error = contentError ?? plansError;
  if (error) return <LoadError error={error} onReload={load} />;
  if (!content || loading) return <Loading />;

  const image = content.image ? { uri: content.image } : undefined;
  // A completed activity hides both the header button and the bottom row, so its content can still
  // be read but not started again.
  const { isActivityComplete } = viewModel;
  // Serves the header button and the bottom row. The order matters: another running activity is
  // checked first, or a start would end it without asking. If nothing runs, the activity starts.
  // If this one is already running, the press means leaving: back, or to the step of taskId when
  // an in-app message opened the page, since the screen behind it need not be that step. It
  // replaces this page, so going back does not return here.
  const onPressTry = () => {
    if (viewModel.isAnotherActivityInProgressForStep()) viewModel.showNewActivityModal(true);
    else if (!extra.inProgress) void viewModel.startActivity();
    else if (!fromInAppModal || !taskId) viewModel.navigateBack();
    else viewModel.navigateReplace({ params: { stepId: taskId }, routeName: EngagementRoutes.ACTION_PLAN_STEP });
  };

  // The label follows inProgress just as onPressTry does, so the button changes from starting to
  // leaving without a second handler.
  const tryThisButton = (
    <Button
      buttonText={extra.inProgress ? texts.trySomethingElseButton : texts.tryThisButton}
      onPress={onPressTry}
      styleOverrides={{ buttonContainer: styles.tryThisButtonContainer, buttonText: styles.tryThisButtonText }}
      type={ButtonType.LARGE_PRIMARY_ACTIVE}
    />
  );

  // A failed start shows an alert above the page and leaves the content in place, so the member
  // can press again. The popups and the drawer stand outside BusyPage, next to the content that it
  // covers.
  return (
    <>
      {extra.hasStartFailed && <PageAlert headline={setup.networkError} showing type="error" />}
      <BusyPage isBusy={extra.updating} style={styles.rootContainer}>
        <ImageIconHeader
          category={activeActionPlan?.planName}
          iconPanelProps={{
            leftIconOverrides: isActivityComplete ? null : tryThisButton,
            rightIconOverrides: <RibbonIcon onPress={() => viewModel.setChallengeRewardPopup(true)} />,
          }}
          image={image}
          styles={{ contentContainer: styles.imageHeaderContentContainer ?? {} }}
          title={content.title}
        >
          {children(content)}
          <View style={styles.copyrightContainer}>
            <Caption maxFontSizeMultiplier={1.4} styleOverrides={{ caption: styles.copyrightText ?? {} }}>
              {copyright}
            </Caption>
          </View>
        </ImageIconHeader>
        {!isActivityComplete && <MultiDayBottomButtonContainer image={image} onPressStartChallenge={onPressTry} />}
      </BusyPage>
      <MultiDayPopups />
      <ChallengeRewardDrawer
        onClose={() => viewModel.setChallengeRewardPopup(false)}
        showing={extra.showChallengeRewardPopup}
      />
      <BannerAlert message={extra.bannerAlert} />
    </>
  );
}
