import { View } from "react-native";
import { FootNote, H5, Icon, IconNames } from "../../../../components";
import { useStyles } from "../../../core/hooks";

const INDENT = 18;

/** A tick and when it was done. With a `level` it is small, and stands under a bullet of that level. */
export function CompletedLine({ level, text }: { level?: number; text?: string }) {
  const styles = useStyles().earnRewards.rewardItem;
  if (level === undefined) {
    return (
      <View style={styles.completedContainer}>
        <Icon name={IconNames.CHECKED} style={styles.completedIcon} />
        <H5 accessibilityRole="text" style={styles.completed}>
          {text}
        </H5>
      </View>
    );
  }
  return (
    <View style={[styles.completedContainer, { marginLeft: INDENT * (level + 1), marginTop: 0 }]}>
      <Icon name={IconNames.CHECKED} style={styles.completedIconSmall} />
      <FootNote style={styles.completed}>{text}</FootNote>
    </View>
  );
}
