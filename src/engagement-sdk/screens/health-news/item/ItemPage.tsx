import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { Caption } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import { RootScrollView, type ScrollHandle } from "../../../core/widgets/RootScrollView";
import { ScrollToTop } from "../../../core/widgets/ScrollToTop";
import { ChallengeRewardDrawer } from "../../common/contentPage/ChallengeRewardDrawer";
import { ImageIconHeader } from "../../common/contentPage/ImageIconHeader";
import { ItemToggles } from "../../common/contentPage/ItemToggles";
import { NextStepContainer } from "../../common/contentPage/NextStepContainer";
import { StartChallengeModal } from "../../common/contentPage/StartChallengeModal";
import { LoadStatus } from "../LoadStatus";
import type { ItemVisit } from "./useItemVisit";

/**
 * The types come from the header's own props, as these three are handed to it unchanged.
 */
interface Props extends Pick<ComponentProps<typeof ImageIconHeader>, "image" | "onPressMask" | "video"> {
  children?: ReactNode;
  /**
   * Picks the styles and the controls: a recipe is no plan step, and a video has neither the lower
   * toggles nor the way back to the top.
   */
  kind: "article" | "recipe" | "video";
  /** The address of the picture that the activity's rating shows. */
  ratingImage?: string;
  /**
   * The result of useItemVisit, which the screen calls itself because it needs the item for its
   * children too.
   */
  visit: ItemVisit;
}

/** The frame of an item: thumbs and bookmark in the news, the reward and "Next Step" in a plan. */
export function ItemPage({ children, kind, ratingImage, visit, ...picture }: Props) {
  const { categoryText, error, item, params, toggles } = visit;
  const { fromActionPlan, hideActions, showChallengeModal = false, topicId } = params;
  const { nextStep } = useContent().healthNews.details;
  const { healthNews } = useStyles();
  const scrollViewRef = useRef<ScrollHandle>(null);
  const [showsReward, setShowsReward] = useState(false);
  const [showsPreviewNote, setShowsPreviewNote] = useState(showChallengeModal);
  // The initial state counts only for the first render. If the screen stays mounted and gets new
  // parameters, this makes the note follow them, even after it was closed.
  useEffect(() => setShowsPreviewNote(showChallengeModal), [showChallengeModal]);

  // Loading is fixed to true so that there is a spinner even before the request has begun. An
  // error takes precedence and offers a reload. The return has to come after the hooks above,
  // which must run in each render.
  if (!item) return <LoadStatus error={error} hasGutters loading onReload={visit.reload} />;

  // Videos share the styles of articles.
  const styles = kind === "recipe" ? healthNews.recipe : healthNews.article;
  const isVideo = kind === "video";
  // An article or video from a "single-day" plan gets the reward and the next step. With any other
  // non-empty value the lower toggles are hidden as well, but no step is offered.
  const isPlanStep = fromActionPlan === "single-day" && kind !== "recipe";
  // The topic's id is the key of the scroll view, so another item on the same screen mounts a new
  // one that starts at the top.
  return (
    <>
      <RootScrollView key={topicId} ref={scrollViewRef} style={styles.rootContainer}>
        <ImageIconHeader
          {...picture}
          category={categoryText}
          iconPanelProps={{
            ...toggles,
            onPressRibbon: isPlanStep ? () => setShowsReward(true) : undefined,
            rightIconOverrides: fromActionPlan || hideActions ? null : undefined,
          }}
          showVideoMask={isVideo}
          title={item.title}
        >
          {children}
          {!fromActionPlan && !isVideo && (
            <View style={styles.bottomIconContainer}>
              <ItemToggles {...toggles} />
            </View>
          )}
          {isPlanStep && (
            <NextStepContainer buttonLabel={nextStep} onPress={() => visit.onPressNextStep(ratingImage)} />
          )}
          {item.copyright ? (
            <Caption maxFontSizeMultiplier={1.3} styleOverrides={{ caption: healthNews.details.copyrightText }}>
              {item.copyright}
            </Caption>
          ) : null}
        </ImageIconHeader>
        <View style={styles.scrollToTopContainer}>{!isVideo && <ScrollToTop scrollViewRef={scrollViewRef} />}</View>
      </RootScrollView>
      <StartChallengeModal isVisible={showsPreviewNote} onClose={() => setShowsPreviewNote(false)} />
      <ChallengeRewardDrawer onClose={() => setShowsReward(false)} showing={showsReward} />
    </>
  );
}
