/*
 * Fills a bottom drawer with a title, an explanation and one or two captioned pictures. A single
 * feature flag governs the wording and the pictures alike, while the caller owns the open state
 * and changes it through `onClose`.
 */
import { Image, type ImageSourcePropType, View } from "react-native";
import { BodyCopy, BottomDrawer, FootNote, H3 } from "../../../../components";
import { useContent, useFeatures, useStyles } from "../../../core/hooks";
import { fixedImages } from "../../../images/png";
import { EngagementFeatures } from "../../../model/EngagementFeatures";

interface Props {
  onClose: () => void;
  showing?: boolean;
}

/** Explains badges, and rewards where the member can earn them. */
export function ChallengeRewardDrawer({ onClose, showing }: Props) {
  const texts = useContent().actionPlans.challengeRewardDrawer;
  const styles = useStyles().actionPlans.rewardDrawer;
  const hasRewards = useFeatures(EngagementFeatures.MONETARY_REWARDS);
  // Title and body are taken from the same set, so they cannot disagree about rewards. The second
  // picture below depends on the same flag: when it is off, the basic badge stands alone.
  const { body, title } = hasRewards ? texts.badgesAndRewards : texts.badges;

  const renderPrize = (picture: ImageSourcePropType, caption: string) => (
    <View style={styles.badge}>
      <Image resizeMode="contain" source={picture} style={styles.badgeImage} />
      <FootNote style={styles.caption}>{caption}</FootNote>
    </View>
  );

  return (
    <BottomDrawer onClosePressed={onClose} showing={showing} showPelora title={texts.peloraTitle}>
      <H3 maxFontSizeMultiplier={1.5} styleOverrides={{ h3: styles.title }}>
        {title}
      </H3>
      <BodyCopy style={styles.body}>{body}</BodyCopy>
      <View style={styles.badgeContainer}>
        {renderPrize(fixedImages.takeActionBasic, texts.basicBadge)}
        {hasRewards && renderPrize(fixedImages.group39, texts.rewardsBadge)}
      </View>
    </BottomDrawer>
  );
}
