/*
 * Turns the set of enabled features into a row of pressable badges under a heading. `getTiles`
 * decides which tiles there are and supplies the text, image key, event and destination of each;
 * this component draws them and handles the press.
 */
import { Fragment } from "react";
import { View } from "react-native";
import { Badge, BadgeType, BodyCopy, H3 } from "../../../components";
import { useBehaviorSubject } from "../../../platform/streams/useBehaviorSubject";
import { useContent, useEngagementSdk, useImages, useStyles } from "../../core/hooks";
import { getPngByKey } from "../../images";
import { EngagementFeatures } from "../../model/EngagementFeatures";
import { getTiles, type Tile } from "./getTiles";

/** The dashboard's card with a tile for each kind of reward that is switched on. */
export function YourHealth() {
  const sdk = useEngagementSdk();
  const [features] = useBehaviorSubject(sdk.features);
  const texts = useContent().dashboard.yourHealth;
  const styles = useStyles().yourHealth;
  const images = useImages();
  const tiles = getTiles(texts, features);
  // Stays below the hooks, which must run in the same order on every render. With smart rewards as
  // the sole feature there are no tiles, and so no heading either.
  if (!tiles.length) return null;

  const title = features.has(EngagementFeatures.SMART_REWARDS) ? texts.titleForSmartRewards : texts.title;
  // Tracks first, then navigates. The tag ends the tracked text and is also the tile's React key,
  // so two tiles must not share one.
  const open = ({ eventName, move, tag }: Tile) => {
    sdk.track(eventName, `My Health Dashboard - ${tag}`);
    sdk.config.navigation.navigate(move);
  };
  return (
    <View style={styles.rootContainer}>
      <H3 styleOverrides={{ h3: styles.title }} testID={title}>
        {title}
      </H3>
      <BodyCopy style={styles.description}>{texts.subTitle}</BodyCopy>
      <View style={styles.itemsContainer}>
        {tiles.map((tile) => (
          <Fragment key={tile.tag}>
            <View style={styles.itemSeperator} />
            <Badge
              description={tile.description}
              icon={getPngByKey(images, tile.imageKey)}
              onPress={() => open(tile)}
              styleOverrides={{ icon: styles.itemImage, rootContainer: styles.item }}
              title={tile.title}
              type={BadgeType.BADGE_1}
            />
          </Fragment>
        ))}
      </View>
    </View>
  );
}
