/*
 * Draws one milestone: its text, its progress, and then an ending that depends on the status.
 * LOCKED swaps the button and link for a lock and a reason, while COMPLETED adds a message and
 * keeps both. The progress is capped at 100, since a member can earn more than a milestone asks
 * for: 120 percent fills the bar and goes no further. Presses go to the parent, which knows the
 * milestone's code.
 */
import { Image, Text, View } from "react-native";
import {
  BodyCopy,
  BodyLink,
  Button,
  ButtonType,
  FootNote,
  H3,
  HorizontalRule,
  IconNames,
  ProgressBar,
} from "../../../../components";
import { useContent, useStyles, useSvgs } from "../../../core/hooks";
import type { Milestone } from "../../../model/rewards/milestones";
import { spokenName } from "../../../utils/spokenName";

interface Props {
  milestone: Milestone;
  onManageRewardsPress: () => void;
  /**
   * Takes no argument: the parent has already bound it to this milestone, while
   * onManageRewardsPress is the same for all the cards.
   */
  onViewActivityPress: () => void;
}

/** A locked milestone says why in place of its button and link. */
export function MilestoneCard({ milestone, onManageRewardsPress, onViewActivityPress }: Props) {
  // The title and the image may be empty, and their elements are then left out. The title is also
  // joined to the button's spoken name, because the visible text is the same on each card.
  const { imageUrl, status, title } = milestone;
  const texts = useContent().rewards.collectRewardsPoints;
  const styles = useStyles().earnRewards.milestoneCard;
  const { GatekeeperLockBlack } = useSvgs();
  return (
    <View style={styles.rootContainer}>
      {title ? <H3 styleOverrides={{ h3: styles.title }}>{title}</H3> : null}
      <HorizontalRule styleOverrides={{ horizontalRule: styles.horizontalRule }} />
      {imageUrl ? <Image aria-hidden source={{ uri: imageUrl }} style={styles.image} /> : null}
      <BodyCopy style={styles.description}>{milestone.body}</BodyCopy>
      <View style={styles.progressBar}>
        <ProgressBar percentageComplete={Math.min(milestone.pointsPercentage, 100)} />
      </View>
      <FootNote>{milestone.earnedPointsLabel}</FootNote>
      {status === "COMPLETED" && <BodyCopy style={styles.completionNotice}>{milestone.completionMessage}</BodyCopy>}
      {status === "LOCKED" ? (
        <View style={styles.lockContainer}>
          <View aria-hidden>
            <GatekeeperLockBlack height={20} width={20} />
          </View>
          <BodyCopy>
            <Text style={styles.locked}>{texts.locked}</Text> {milestone.lockedDisclaimer}
          </BodyCopy>
        </View>
      ) : (
        <View style={styles.buttonContainer}>
          <Button
            accessibilityLabel={spokenName(texts.viewActivity, title)}
            buttonText={texts.viewActivity}
            onPress={onViewActivityPress}
            type={ButtonType.SMALL_PRIMARY_ACTIVE}
          />
          <BodyLink
            iconName={IconNames.EXTERNAL_LINK}
            onPress={onManageRewardsPress}
            styleOverrides={{ rootContainer: styles.manageRewardsLink }}
          >
            {texts.manageRewardsLink}
          </BodyLink>
        </View>
      )}
    </View>
  );
}
