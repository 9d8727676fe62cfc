/*
 * Lays out one incentive program as a row with its amount, its steps and its buttons. The figures
 * come from `rewardData`, while texts and handlers come from the other props.
 */
import type { SsoLink } from "../../../model/SsoPayload";
import { recordsOf } from "../../../utils/answers";
import { isCompleted } from "../../../view-models/rewards/incentiveRules";
import { RewardItemType, type RewardListItem } from "../../../view-models/rewards/RewardListItem";
import { Breakdown } from "./Breakdown";
import { RewardRow } from "./RewardRow";
import { RowButton } from "./RowButton";

interface Props extends RewardListItem {
  /** Of the button. */
  accessibilityLabel?: string;
  /** Replaces that of `rewardData`. */
  frequency?: string;
  hasNoDivider?: boolean;
  /**
   * Without it the link buttons are still drawn, but pressing them does nothing.
   */
  navigateSso?: (link: SsoLink) => void;
  /** Each gets a button, before that of `buttonText`. */
  ssoLinks?: SsoLink[];
}

/** One incentive program. */
export function RewardDollarsItem(props: Props) {
  const { rewardData, title } = props;
  // False for a type other than POINTS, and the filter on the suffix then drops it. A unit of
  // "points" with a frequency of "per year" gives "points per year"; with either one missing, the
  // other stands alone without a stray space.
  const unit = props.type === RewardItemType.POINTS && rewardData.pointsText;
  return (
    <RewardRow
      alreadyEarned={rewardData.alreadyEarned}
      amount={rewardData.amount}
      description={props.description}
      hasNoDivider={props.hasNoDivider}
      isComplete={isCompleted(rewardData)}
      statusText={rewardData.statusText}
      suffix={[unit, props.frequency || rewardData.frequency].filter(Boolean).join(" ")}
      title={title}
    >
      {rewardData.breakdowns?.length ? (
        <Breakdown accordionMode={rewardData.accordionMode} lines={rewardData.breakdowns} />
      ) : null}
      {recordsOf(props.ssoLinks).map((link) => (
        <RowButton
          detail={link.accessibilityLabel || title}
          key={`${link.lnkText} ${link.url}`}
          onPress={() => props.navigateSso?.(link)}
          text={link.lnkText}
        />
      ))}
      <RowButton detail={props.accessibilityLabel || title} onPress={props.onPress} text={props.buttonText} />
    </RewardRow>
  );
}
