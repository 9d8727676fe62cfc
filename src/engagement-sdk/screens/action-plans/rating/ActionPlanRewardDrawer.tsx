/*
 * Turns an earned reward into a bottom drawer with up to two badges, one for points and one for a
 * badge. Both rating screens spread their reward into it and handle the closing themselves.
 * Features decide separately which of the two prizes may be drawn.
 */
import type { ImageSourcePropType } from "react-native";
import { Badge, BadgeType, BottomDrawer } from "../../../../components";
import { useContent, useFeatures, useImages, useStyles } from "../../../core/hooks";
import { getPngByKey } from "../../../images";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import type { EarnedReward } from "../../../view-models/rewards/transformRewardResponse";

/** Shows what a rating has earned, for as long as there are points or a badge. */
export function ActionPlanRewardDrawer({
  badge,
  onClosePressed,
  points,
}: EarnedReward & { onClosePressed: () => void }) {
  const { activity, yourHealth } = useContent().dashboard;
  const texts = activity.content.rate.rewardDrawer;
  const { rate } = useStyles().activity;
  const images = useImages();
  const hasPoints = useFeatures(EngagementFeatures.NON_MONETARY_REWARDS);
  const hasBadges = useFeatures(EngagementFeatures.BADGES);

  // The badge container's styles are spread last, so they win over the general root container
  // where both set a property.
  const styles = {
    description: rate.rewardDrawerBadgeDescription,
    icon: rate.rewardDrawerBadgeIcon,
    rootContainer: { ...rate.rootContainer, ...rate.rewardDrawerBadgeContainer },
    title: rate.rewardDrawerBadgeTitle,
  };
  const renderPrize = (icon: ImageSourcePropType | undefined, title: string, description: string) => (
    <Badge description={description} icon={icon} styleOverrides={styles} title={title} type={BadgeType.BADGE_2} />
  );
  // Points use a ternary because `0 && …` would yield a bare 0, which React Native can't render
  // outside a Text. A badge without an icon address is drawn with no icon.
  return (
    <BottomDrawer
      onClosePressed={onClosePressed}
      showing={points != null || badge != null}
      showPelora
      title={texts.title}
    >
      {hasPoints && points
        ? renderPrize(getPngByKey(images, yourHealth.earnRewards.imageKey), String(points), texts.points)
        : null}
      {hasBadges && badge && renderPrize(badge.icon ? { uri: badge.icon } : undefined, badge.title, badge.subtitle)}
    </BottomDrawer>
  );
}
