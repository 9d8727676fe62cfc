/*
 * Lays out one way to earn from top to bottom: title, note on an earlier reward, completed line,
 * description, amount with its suffix, the caller's children and a divider. Text parts that are
 * missing or empty are left out, so a caller passes just what it has.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { BodyCopy, DisplayText2, FootNote, H3, HorizontalRule } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import { CompletedLine } from "./CompletedLine";

interface Props {
  alreadyEarned?: string;
  amount?: string;
  /** Follow the amount. */
  children?: ReactNode;
  description?: string;
  /**
   * Set for the last row of a list, where nothing follows to be divided from.
   */
  hasNoDivider?: boolean;
  isComplete?: boolean;
  slice?: "larkRewardItem" | "rewardItem";
  /**
   * Read only when `isComplete` is set.
   */
  statusText?: string;
  /** Follows the amount in smaller type. */
  suffix?: string;
  title?: string;
}

/** What the rows of all ways to earn have in common. */
export function RewardRow(props: Props) {
  const { alreadyEarned, amount, description, slice = "rewardItem", suffix, title } = props;
  const all = useStyles().earnRewards;
  // The named slice wins key by key over `rewardItem`, so it needs to hold just the styles that
  // differ. The merge is shallow: a style present in both is replaced whole.
  const styles = { ...all.rewardItem, ...all[slice] };
  return (
    <View style={styles.rootContainer}>
      {title ? <H3 styleOverrides={{ h3: styles.title }}>{title}</H3> : null}
      {alreadyEarned ? <FootNote style={styles.rewardAlreadyEarned}>{alreadyEarned}</FootNote> : null}
      {props.isComplete && <CompletedLine text={props.statusText} />}
      {description ? <BodyCopy style={styles.description}>{description}</BodyCopy> : null}
      {amount ? (
        <View accessible style={styles.amountContainer}>
          <DisplayText2 accessibilityLabel={amount} styleOverrides={{ displayText2: styles.rewardAmount }}>
            {amount}
          </DisplayText2>
          <BodyCopy style={styles.rewardDescription}>{suffix}</BodyCopy>
        </View>
      ) : null}
      {props.children}
      {!props.hasNoDivider && <HorizontalRule styleOverrides={{ horizontalRule: styles.dividerContainer }} />}
    </View>
  );
}
