/*
 * Lays the plans out in a sideways scroller, with a dot below for each. Scrolling is the one
 * source for the current index: a dot's press just moves the scroller, whose scroll events then
 * update the dots. Slide width, snapping, the index and the dots' targets all build on slideWidth,
 * so they have to change together.
 */
import { useRef, useState } from "react";
import { Platform, ScrollView, View } from "react-native";
import { IllustrationCard, IllustrationCardType } from "../../../../components";
import { useColumnWidth } from "../../../../platform/column";
import { chosen } from "../../../../platform/interaction/chosen";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { sprintf } from "../../../content";
import { useContent, useContentImage, useStyles } from "../../../core/hooks";
import type { ActionPlan } from "../../../model/actionPlans/ActionPlan";
import { GUTTER } from "../../../styles/mixins";

interface Props {
  onPressPlan: (plan: ActionPlan) => void;
  plans: ActionPlan[];
}

const isBrowser = Platform.OS === "web";

/** A row of plans that snaps to the start of each, with a dot for each under it. */
export function PlanSlides({ onPressPlan, plans }: Props) {
  const styles = useStyles().actionPlansCarousel;
  const { goToSlide } = useContent().actionPlans.dashboard;
  const getImage = useContentImage();
  // Empty until the scroller is mounted, hence the optional call in the dots' onPress.
  const scrollView = useRef<ScrollView>(null);
  // Counts from 0, while the spoken label of a dot counts from 1.
  const [current, setCurrent] = useState(0);
  const width = useColumnWidth();
  // In a column 400 wide a slide takes 180. An offset of 350 gives 350 / 180 = 1.94, rounded to 2,
  // so the third dot is active; pressing that dot scrolls to 2 * 180 = 360.
  const slideWidth = 0.45 * width;

  // For n slides in that column, the content is n * 180 + 220 wide, so scrolling ends at (n - 1) *
  // 180, exactly the start of the last slide. In a browser, pagingEnabled brings CSS scroll
  // snapping and scrollPaddingLeft keeps the snapped slide a GUTTER away from the edge; elsewhere
  // snapToInterval does this.
  return (
    <>
      <ScrollView
        // The room at the end lets the last slide reach the start, too.
        contentContainerStyle={{ paddingLeft: GUTTER, paddingRight: width - slideWidth - GUTTER }}
        decelerationRate="fast"
        horizontal
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / slideWidth))}
        pagingEnabled={isBrowser}
        ref={scrollView}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToInterval={slideWidth}
        style={isBrowser && ({ scrollPaddingLeft: GUTTER } as object)}
      >
        {plans.map((plan) => (
          <Touchable
            accessibilityRole="button"
            key={plan.actionPlanId}
            onPress={() => onPressPlan(plan)}
            style={{ flexGrow: 1, width: slideWidth }}
          >
            <IllustrationCard
              backgroundImage={getImage(plan.images.card)}
              content={plan.widgetSubtitle}
              styleOverrides={{ internalImageContainer: styles.slideContent, title: styles.slideTitle }}
              title={plan.planName}
              type={IllustrationCardType.SMALL_VERTICAL}
            />
          </Touchable>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {plans.map(({ actionPlanId }, index) => (
          <Touchable
            {...chosen(index === current)}
            accessibilityLabel={sprintf(goToSlide, index + 1, plans.length)}
            accessibilityRole="button"
            key={actionPlanId}
            onPress={() => scrollView.current?.scrollTo({ x: index * slideWidth })}
            style={styles.dotButton}
          >
            <View style={index === current ? styles.activeDot : styles.inactiveDot} />
          </Touchable>
        ))}
      </View>
    </>
  );
}
