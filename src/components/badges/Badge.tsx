/*
 * Chooses the style slice and heading of a badge by its type and leaves the frame, picture, press
 * and description to `BaseBadge`. The resolved styles are passed on as one slice, from which both
 * components take their entries.
 */
import { View } from "react-native";
import { useStyles } from "../theme/hooks";
import type { Overrides } from "../theme/sheet";
import { BodyCopy } from "../typography/BodyCopy";
import { H3, H5 } from "../typography/headings";
import type { BadgeStyles } from "./Badge.style";
import { type BadgeContent, BaseBadge } from "./BaseBadge";

export enum BadgeType {
  BADGE_1,
  BADGE_2,
}

interface Props extends BadgeContent {
  styleOverrides?: Overrides<BadgeStyles>;
  type: BadgeType;
}

/** A reward or an achievement: picture, title and description. */
export function Badge({ status, styleOverrides, type, ...content }: Props) {
  const styles = useStyles(
    ({ badges }) => (type === BadgeType.BADGE_1 ? badges.badge1 : badges.badge2),
    styleOverrides,
  );
  // `status` was split off from `content`, so `BADGE_1` neither draws nor speaks it.
  const { title } = content;
  switch (type) {
    case BadgeType.BADGE_1:
      return (
        <BaseBadge {...content} styleOverrides={styles}>
          <H5 maxFontSizeMultiplier={1.3} styleOverrides={{ h5: styles.title }} testID={title}>
            {title}
          </H5>
        </BaseBadge>
      );
    case BadgeType.BADGE_2:
      // The status is handed back here for `BaseBadge` to include in the spoken text; drawing it
      // is done in the head row below.
      return (
        <BaseBadge {...content} status={status} styleOverrides={styles}>
          <View style={styles.headContainer}>
            <H3 maxFontSizeMultiplier={1.3} styleOverrides={{ h3: styles.title }} testID={title}>
              {title}
            </H3>
            {status ? <BodyCopy styleOverrides={{ bodyCopy: styles.status }}>{status}</BodyCopy> : null}
          </View>
        </BaseBadge>
      );
    default:
      return <View />;
  }
}
