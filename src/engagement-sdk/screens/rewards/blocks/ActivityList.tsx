/*
 * Lists activities as rows of a title, a fixed completion text and an optional value, and falls
 * back to a notice for an empty list.
 */
import { View } from "react-native";
import { BodyCopy, HorizontalRule } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import { Notice } from "./Notice";

/**
 * Both are optional, and an empty string counts as absent. A value of "0" is still shown, being a
 * non-empty string.
 */
interface Row {
  title?: string;
  /** What it has earned. */
  value?: string;
}

/** Credited activities, or a notice that there are none. */
export function ActivityList({ rows }: { rows: Row[] }) {
  const { err404 } = useContent().rewards.rewardsDollarsActivities.errors.apiErrors;
  if (!rows.length) return <Notice text={err404} />;
  // biome-ignore lint/suspicious/noArrayIndexKey: the server repeats ids.
  return rows.map((row, position) => <RewardActivityRow content={row} key={position} />);
}

/**
 * `accessible` joins the row's texts into one stop for a screen reader. The rule is drawn after
 * the last row too.
 */
function RewardActivityRow({ content: { title, value } }: { content: Row }) {
  const { complete } = useContent().rewards.cashIncentives;
  const styles = useStyles().earnRewards.card;
  return (
    <>
      <View accessible style={styles.rootContainer}>
        <View style={styles.leftContentContainer}>
          {title ? <BodyCopy style={styles.titleText}>{title}</BodyCopy> : null}
          <BodyCopy style={styles.dateText}>{complete}</BodyCopy>
        </View>
        {value ? <BodyCopy style={styles.rightContentText}>{value}</BodyCopy> : null}
      </View>
      <HorizontalRule styleOverrides={{ horizontalRule: styles.horizontalRule }} />
    </>
  );
}
