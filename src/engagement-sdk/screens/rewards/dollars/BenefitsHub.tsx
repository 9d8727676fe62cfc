/*
 * Draws a titled card with a picture, paragraphs, a button to the activities and a link to manage
 * the rewards. Texts and handlers come from the caller, so the live screen and the preview can
 * share it. The button's spoken name adds the card's title, as in "View Activity: Extra Benefits",
 * to tell it from the balance card's button on the same page.
 */
import { Image, View } from "react-native";
import { BodyCopy, BodyLink, Button, ButtonType, H2, H3, IconNames } from "../../../../components";
import type { Content } from "../../../content";
import { useImages, useStyles } from "../../../core/hooks";
import { spokenName } from "../../../utils/spokenName";

interface Props {
  /**
   * Hides the button alone; the link below it stays.
   */
  hideActivityButton?: boolean;
  onPressManageRewards?: () => void;
  onPressViewActivity?: () => void;
  /**
   * Picks the set of styles. Both sets are read with the same keys, so a key used here belongs in
   * both.
   */
  slice?: "benefitsHub" | "earnRewards";
  /** Each line of `cardContent` is a paragraph. */
  texts: Content["rewards"]["benefitsHub"];
}

/** The way to the member's extra benefits. */
export function BenefitsHub({ hideActivityButton, slice = "benefitsHub", texts, ...actions }: Props) {
  // `actions` holds the two press handlers, the props left over by the destructuring.
  const styles = useStyles().earnRewards[slice];
  const { benefitsRewards } = useImages().png;
  return (
    <View style={styles.rootContainer}>
      <H2 maxFontSizeMultiplier={1.5} styleOverrides={{ h2: styles.benefitsRewardsHubTitle }}>
        {texts.mainTitle}
      </H2>
      <View style={styles.benefitsRewardsHubCard}>
        <View aria-hidden style={styles.benefitsRewardsHubCardImageContainer}>
          <Image resizeMode="contain" source={benefitsRewards} style={styles.benefitsRewardsHubCardImage} />
        </View>
        <H3 styleOverrides={{ h3: styles.benefitsRewardsHubCardTitle }}>{texts.redeemTitle}</H3>
        {texts.cardContent.split("\n").map((paragraph) => (
          <BodyCopy key={paragraph} style={styles.benefitsRewardsHubCardContent}>
            {paragraph}
          </BodyCopy>
        ))}
        <View style={styles.benefitsRewardsHubCardBottomContainer}>
          {!hideActivityButton && (
            <Button
              accessibilityLabel={spokenName(texts.viewActivityButton, texts.redeemTitle)}
              buttonText={texts.viewActivityButton}
              onPress={actions.onPressViewActivity}
              type={ButtonType.SMALL_PRIMARY_ACTIVE}
            />
          )}
          <BodyLink
            iconName={IconNames.EXTERNAL_LINK}
            onPress={actions.onPressManageRewards}
            styleOverrides={{ bodyLink: styles.benefitsRewardsHubCardLink }}
          >
            {texts.manageRewardsButton}
          </BodyLink>
        </View>
      </View>
    </View>
  );
}
