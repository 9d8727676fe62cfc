/*
 * Shows one achievement as a badge over a progress bar, with the progress and next-level labels
 * beneath.
 */
import { View } from "react-native";
import { Badge, BadgeType, FootNote, ProgressBar } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import type { Achievement } from "../../../model/rewards/badges";

/**
 * The bar is capped at 100, so a progress of 120 draws as full; there is no lower cap, and the
 * labels are shown as they come. `onPress` goes to the badge, so the bar and the footer do not
 * react to a press.
 */
export function BadgeCard({ badge, onPress }: { badge: Achievement; onPress: () => void }) {
  const styles = useStyles().badges;
  return (
    <View style={styles.badgeCard}>
      <Badge
        description={badge.description}
        icon={{ uri: badge.imageUrl }}
        onPress={onPress}
        styleOverrides={{
          description: styles.badgeDesc,
          icon: styles.badgeImage,
          rootContainer: styles.badgeTopSection,
          title: styles.badgeTitle,
        }}
        title={badge.title}
        type={BadgeType.BADGE_2}
      />
      <View style={styles.badgeProgressSection}>
        <ProgressBar percentageComplete={Math.min(badge.progressPercentage, 100)} />
      </View>
      <View style={[styles.badgeFooterSection, styles.footerSection]}>
        <FootNote style={styles.footerProgres}>{badge.progressLabel}</FootNote>
        <FootNote style={styles.badgeLevel}>{badge.nextLevelLabel}</FootNote>
      </View>
    </View>
  );
}
