/*
 * Draws the coach's check-ins as one row, with a bulleted block inside it for each check-in
 * program. The points appear at two levels: the row's amount is the upper limit for all of them,
 * and each bullet gives the points of one program with its frequency. The parent gets the link of
 * the program whose button was pressed.
 */
import { Text, View } from "react-native";
import { BulletItem } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import type { LarkAboutRewards } from "../../../model/rewards/AboutRewards";
import type { SsoLink } from "../../../model/SsoPayload";
import { fillTemplate } from "../../../utils/fillTemplate";
import { RewardRow } from "../blocks/RewardRow";
import { RowButton } from "../blocks/RowButton";

interface Props {
  lark: LarkAboutRewards;
  /**
   * The link may be undefined because a program can lack one; the receiver has to cope with that.
   */
  onPress: (link: SsoLink | undefined) => void;
}

/**
 * Keeps these lines from growing beyond 1.2 times their size when the member has set large text.
 */
const asBodyCopy = { maxFontSizeMultiplier: 1.2 };

/** The coach's check-ins, as one way to earn. Only the one that is due has a button. */
export function LarkRewardItem({ lark, onPress }: Props) {
  const { collectRewardsPoints, howToEarnRewardsPoints } = useContent().rewards;
  const styles = useStyles().earnRewards.larkRewardItem;
  return (
    <RewardRow
      alreadyEarned={lark.alreadyEarnedString}
      amount={lark.programPoints ? fillTemplate(howToEarnRewardsPoints.upTo, { "{points}": lark.programPoints }) : ""}
      description={lark.description}
      hasNoDivider
      slice="larkRewardItem"
      suffix={lark.pointsText.trim()}
      title={lark.title}
    >
      {lark.programs.map((program, position) => {
        // A program without points reads as 0 here, whereas the row's own amount above is left
        // blank when it is missing or 0. The nullish operator replaces null and undefined and lets
        // a real 0 through, with the same result.
        const points = fillTemplate(collectRewardsPoints.activityPoints, { "{points}": program.programPoints ?? 0 });
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the server repeats ids.
          <View key={`${position} ${program.programCd}`} style={styles.programContainer}>
            <BulletItem styleOverrides={{ rootContainer: styles.programTextWrapper }}>
              <Text {...asBodyCopy} style={styles.programTitle}>{`${program.title} - `}</Text>
              <Text {...asBodyCopy} style={styles.programPoints}>{`${points} ${program.frequencyDescription}`}</Text>
            </BulletItem>
            {program.checkinsCompleted ? (
              <BulletItem styleOverrides={{ rootContainer: styles.programTextWrapper }}>
                <Text {...asBodyCopy} style={styles.programCheckinsCompleted}>
                  {program.checkinsCompleted}
                </Text>
              </BulletItem>
            ) : null}
            {program.shouldShowActionButton && (
              <RowButton
                detail={program.title}
                isPrimary
                onPress={() => onPress(program.ssoLink)}
                text={program.actionTitle}
              />
            )}
          </View>
        );
      })}
    </RewardRow>
  );
}
