/*
 * Maps one program to the common reward row and adds its frequency and button as children. An
 * amount of 0 or none becomes an empty string, so no "0" is shown, while 50 becomes "50". The
 * button's text comes from the program's link, and the parent decides what a press opens.
 */
import { FootNote } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import type { RewardProgram } from "../../../model/rewards/AboutRewards";
import { RewardRow } from "../blocks/RewardRow";
import { RowButton } from "../blocks/RowButton";

/** One program that gives points. It has a button if it has a link. */
export function RewardItem({ onPress, program }: { onPress: () => void; program: RewardProgram }) {
  const { rewardFootNote } = useStyles().earnRewards.rewardItem;
  return (
    <RewardRow
      alreadyEarned={program.alreadyEarnedString}
      amount={program.amount ? String(program.amount) : ""}
      description={program.programDescription}
      isComplete={program.isComplete}
      statusText={program.statusText}
      suffix={program.pointsText}
      title={program.programTitle}
    >
      <FootNote style={rewardFootNote}>{program.frequency}</FootNote>
      <RowButton detail={program.programTitle} isPrimary onPress={onPress} text={program.ssoLinks?.lnkText} />
    </RewardRow>
  );
}
