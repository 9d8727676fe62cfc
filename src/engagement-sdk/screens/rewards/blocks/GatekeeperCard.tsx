/*
 * Shows the key activity as a card on a gradient, with a button that opens its link. The outer
 * component checks the feature, and the inner one loads the program through the view model and
 * draws nothing until it is there. A press goes first to the caller's callback and then to the
 * view model, which gets the link's configuration.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { BodyCopy, Button, ButtonType, H2, Icon, IconNames } from "../../../../components";
import { useContent, useFeatures, useImages, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { spokenName } from "../../../utils/spokenName";
import { KeyActivityLock } from "./KeyActivityLock";

interface Props {
  /** Called before the activity's link opens. */
  onPress?: (activityCode: string) => void;
  /**
   * The disclaimer stands below the card but behind the same checks, so it disappears together
   * with the card.
   */
  showKeyActivityDisclaimer?: boolean;
}

/** The key activity, while it is still to be done. It loads by itself, and stays away when that fails. */
export function GatekeeperCard(props: Props) {
  // The check is kept apart from `KeyActivity` so that its view model and its load are not started
  // while the feature is off; hooks could not be skipped within one component.
  return useFeatures(EngagementFeatures.VODU_REWARDS_GATEKEEPER) ? <KeyActivity {...props} /> : null;
}

function KeyActivity({ onPress, showKeyActivityDisclaimer }: Props) {
  const [viewModel, { cmsContent, error, gatekeeperProgram, loading, ssoConfig }] = useViewModel("gatekeeper");
  const texts = useContent().rewards.gatekeeperCard;
  const styles = useStyles().earnRewards.gatekeeper;
  const { pinkGradient } = useImages().png;
  // Must come before the early return: the first render may have nothing to show, and the load is
  // what changes that.
  useNavFocusEffect(() => void viewModel.load());
  // A failure gives no message here, so the page around the card looks as if there were no key
  // activity.
  if (loading || error || !gatekeeperProgram) return null;

  // `||` and not `??`, so an empty link text also falls back to the default. Without `ssoConfig`
  // the card has no button at all.
  const buttonText = ssoConfig?.lnkText || texts.activityStartButtonText;
  return (
    <>
      <View style={styles.gatekeeperContainer}>
        <Image
          aria-hidden
          resizeMode="stretch"
          source={pinkGradient}
          style={[StyleSheet.absoluteFill, styles.background]}
        />
        <View style={styles.rootContainer}>
          <View style={styles.iconContainer}>
            <View style={styles.iconWrapper}>
              <Icon name={IconNames.KEY} style={styles.icon} />
            </View>
            <H2 maxFontSizeMultiplier={1.5} styleOverrides={{ h2: styles.title }}>
              {texts.title}
            </H2>
          </View>
          <BodyCopy style={styles.description}>{texts.description}</BodyCopy>
          <BodyCopy style={styles.activity}>{gatekeeperProgram.title}</BodyCopy>
          {ssoConfig && (
            <View style={styles.submitButton}>
              <Button
                accessibilityLabel={spokenName(buttonText, cmsContent?.myRewards?.keyActivity?.accessibilityLabel)}
                buttonText={buttonText}
                onPress={() => {
                  // A program without a code is reported as an empty string, so the callback can
                  // rely on getting a string.
                  onPress?.(gatekeeperProgram.activityCode ?? "");
                  viewModel.onGatekeeperProgramPress(ssoConfig);
                }}
                styleOverrides={{ buttonContainer: styles.activityButtonContainer, buttonText: styles.activityButton }}
                type={ButtonType.SMALL_SECONDARY_WHITE}
              />
            </View>
          )}
        </View>
      </View>
      {showKeyActivityDisclaimer && (
        <View style={styles.disclaimer}>
          <KeyActivityLock />
          <BodyCopy>
            <Text style={styles.keyActivityTitle}>{texts.title}</Text> {texts.milestoneDescription}
          </BodyCopy>
        </View>
      )}
    </>
  );
}
