/*
 * Draws a heading, a rule and one `RewardDollarsItem` per entry, in the order given. The caller
 * decides on order, texts and handlers; the divider is settled here, since `hasNoDivider` comes
 * after the spread and overrides the item's own value.
 */
import type { ComponentProps } from "react";
import { View } from "react-native";
import { H2, HorizontalRule } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import { RewardDollarsItem } from "./RewardDollarsItem";

export type WayToEarn = ComponentProps<typeof RewardDollarsItem>;

/** The incentive programs under their heading; nothing without any. */
export function WaysToEarn({ items, title }: { items: WayToEarn[]; title: string }) {
  const styles = useStyles().earnRewards.eearnRewardsDollars;
  // Returns after the style hook, so that the number of hooks stays the same when the list fills
  // up.
  if (!items.length) return null;
  return (
    <View style={styles.incentivesContainer}>
      <H2 styleOverrides={{ h2: styles.title }} testID={title}>
        {title}
      </H2>
      <HorizontalRule styleOverrides={{ horizontalRule: styles.horizontalRule }} />
      {items.map((item, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the server repeats ids.
        <RewardDollarsItem {...item} hasNoDivider={position === items.length - 1} key={`${position} ${item.title}`} />
      ))}
    </View>
  );
}
