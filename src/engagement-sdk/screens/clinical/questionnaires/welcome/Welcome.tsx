/*
 * Presents the title, the bullets and the ways onward for one questionnaire, steered by its
 * config. Starting leads to the wellness notice or directly to the questions. The lower part of
 * the page has two forms: an opt-out with the nurse line, or a plain link to the dashboard. Events
 * from here and from the opt-out pass through one function, so they are recorded under the same
 * route.
 */
import { Image, ScrollView, View } from "react-native";
import { BodyCopy, BodyLink, BulletItem, ButtonType, H1 } from "../../../../../components";
import { useContent, useEngagementSdk, useImages, useStyles } from "../../../../core/hooks";
import { EngagementRoutes } from "../../../../core/navigation/EngagementRoutes";
import { spokenName } from "../../../../utils/spokenName";
import { ClinicalAnalytics } from "../../../../view-models/clinical/questionnaires/ClinicalAnalytics";
import type { QuestionnaireConfig } from "../../../../view-models/clinical/questionnaires/DigitalQuestionnaireConfig";
import { NurseLine } from "../../nurse/NurseLine";
import { WideButton } from "../../WideButton";
import { Optout } from "./Optout";

interface Props {
  config: QuestionnaireConfig;
  isRx?: boolean;
}

/** Introduces a questionnaire that is ready to be started. */
export function Welcome({ config, isRx }: Props) {
  const { analytics, id, screenFlow, welcomeViewFeatures: features } = config;
  const { navigate, track } = useEngagementSdk();
  // The shape of the texts depends on the id, which is why the opt-out branch below has to test
  // for `drawerTitle` before it can use them.
  const texts = useContent().questionnaire.welcomeContent[id];
  const { hraWelcomeView, welcomeView } = useImages().png;
  const styles = useStyles().welcomeView;

  // An event that a config does not define is skipped, so callers can pass config values without
  // checking them first.
  const trackEvent = (text?: ClinicalAnalytics) => {
    if (text) track(EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW, text);
  };

  const start = () => {
    trackEvent(analytics.startNowButton);
    // With `showADAGina` set the path is welcome, notice, questionnaire; otherwise the notice is
    // left out. Both routes get the same parameters, since the notice forwards what it receives.
    const route = screenFlow.showADAGina ? EngagementRoutes.ADA_GINA_SCREEN : EngagementRoutes.DIGITAL_QUESTIONNAIRE;
    // The index starts at 0. `isRx` may be undefined when neither the route nor an eligibility
    // check has supplied it.
    navigate(route, { params: { index: 0, isRx, questionnaireId: id } });
  };

  // The flag `showNurseLineLink` chooses the picture as well as the lower part. The test for
  // `drawerTitle` also narrows the type to the texts that `Optout` requires; if the flag is set
  // but those texts are absent, the dashboard link is shown instead. `texts.return` therefore
  // labels either the opt-out button or that link. Bullets appear in the property order of
  // `bulletContent`, with their text as key, so no two may be equal.
  return (
    <View style={styles.rootContainer}>
      <Image
        aria-hidden
        resizeMode="cover"
        source={features.showNurseLineLink ? welcomeView : hraWelcomeView}
        style={styles.imageContainer}
      />
      <ScrollView contentContainerStyle={styles.scrollViewContent}>
        <View style={styles.headerContainer}>
          <H1 maxFontSizeMultiplier={1.3} styleOverrides={{ h1: styles.title }}>
            {texts.title}
          </H1>
        </View>
        {features.showSubTitle && <BodyCopy style={styles.subContentStyle}>{texts.content}</BodyCopy>}
        {Object.values(texts.bulletContent).map((text) => (
          <BulletItem
            key={text}
            styleOverrides={{ bullet: styles.bulletStyles, rootContainer: styles.contentContainer }}
          >
            <BodyCopy style={styles.contentText}>{text}</BodyCopy>
          </BulletItem>
        ))}
        <View style={styles.buttonsContainer}>
          <WideButton
            accessibilityLabel={spokenName(texts.continue, texts.continueAccessibilityText)}
            buttonText={texts.continue}
            onPress={start}
            styleOverrides={{
              buttonContainer: styles.buttonPositive,
              buttonText: styles.buttonText,
              stretchGuard: styles.button,
            }}
            type={ButtonType.LARGE_SECONDARY_WHITE}
          />
          {features.showNurseLineLink && "drawerTitle" in texts ? (
            <>
              <Optout config={config} texts={texts} trackEvent={trackEvent} />
              <NurseLine isWelcomeView onPress={() => trackEvent(ClinicalAnalytics.PDQ_WELCOME_NURSELINE)} />
            </>
          ) : (
            <BodyLink
              accessibilityLabel={spokenName(texts.return, texts.returnAccessibilityText)}
              onPress={() => navigate(EngagementRoutes.DASHBOARD)}
              styleOverrides={{ bodyLink: styles.linkContainer, rootContainer: styles.bodyLinkView }}
            >
              {texts.return}
            </BodyLink>
          )}
        </View>
      </ScrollView>
    </View>
  );
}
