/*
 * Draws one day of a challenge: an optional picture, the title, the text and the day's links. It
 * holds no content of its own, and a press goes back to the caller with the whole link, so the
 * decision to open it is made outside.
 */
import { useState } from "react";
import { Image, View } from "react-native";
import { BodyCopy, BodyLink, H3, IconNames } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import { fixedImages } from "../../../images/png";
import type { ActivityChallengeDay } from "../../../model/activityContent";
import { type ContentItem, contentRoutes } from "../../../view-models/action-plans/contentRoutes";

interface Props {
  day: ActivityChallengeDay;
  links: ContentItem[];
  onPressLink: (link: ContentItem) => void;
}

export function ChallengeDay({ day, links, onPressLink }: Props) {
  const { screenTitles } = useContent();
  const styles = useStyles().actionPlans.challenge;
  // Set when the remote picture fails to load, which swaps in the bundled image. Nothing sets it
  // back, so the replacement stays while this day is mounted.
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <View style={styles.daySectionContainer}>
      {day.image ? (
        <Image
          onError={() => setHasFailed(true)}
          resizeMode="cover"
          source={hasFailed ? fixedImages.missingImagebackground : { uri: day.image }}
          style={styles.daySectionImage}
        />
      ) : null}
      <H3 maxFontSizeMultiplier={1.5} styleOverrides={{ h3: styles.daySectionHeader }}>
        {day.title}
      </H3>
      <BodyCopy style={styles.daySectionDescription}>{day.text}</BodyCopy>
      {links.map((link) => {
        // The screen title for the link's type, as "Video". With the title "Read a Food Label" the
        // spoken label is "Read a Food Label, Video", and a link without a title shows and speaks
        // the kind alone.
        const kind = screenTitles[contentRoutes[link.type]];
        return (
          <BodyLink
            accessibilityLabel={link.title ? `${link.title}, ${kind}` : kind}
            iconName={link.type === "video" ? IconNames.CIRCLED_RIGHT : IconNames.MENU}
            key={`${link.type} ${link.id}`}
            onPress={() => onPressLink(link)}
            styleOverrides={{ rootContainer: styles.daySectionTextLink }}
          >
            {link.title || kind}
          </BodyLink>
        );
      })}
    </View>
  );
}
