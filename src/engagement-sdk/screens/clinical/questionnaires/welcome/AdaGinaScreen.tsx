/*
 * Shows a notice and branches on the answer: the first button opens the digital questionnaire, the
 * second goes to the dashboard. The screen keeps no state of its own. The parameters it was opened
 * with travel through it untouched, so the index, the questionnaire id and `isRx` that the welcome
 * screen sends reach the questionnaire just as if the notice had been left out.
 */
import { ScrollView, View } from "react-native";
import { BodyCopy, ButtonType, H1 } from "../../../../../components";
import { useContent, useNavigate, useStyles } from "../../../../core/hooks";
import { EngagementRoutes } from "../../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../../core/navigation/routeHooks";
import { WideButton } from "../../WideButton";

/** The wellness notice, which a member accepts before the health assessment. */
export function AdaGinaScreen() {
  // Not read here but handed on by the accept button. Without them the questionnaire screen would
  // not learn which questionnaire to show.
  const params = useNavigationParams<EngagementRoutes.ADA_GINA_SCREEN>();
  const navigate = useNavigate();
  const texts = useContent().questionnaire.adaGinaScreenContent;
  const styles = useStyles().adaGina;
  const buttonStyles = { buttonContainer: styles.buttonSize, stretchGuard: styles.buttonView };
  // The text doubles as the React key, here and in the bullets below, so the texts within one list
  // must differ. Two equal ones would share a key, and React could then drop or repeat one.
  const paragraph = (text: string) => (
    <BodyCopy key={text} style={styles.contentText}>
      {text}
    </BodyCopy>
  );
  return (
    <ScrollView contentContainerStyle={styles.mainContainer}>
      <H1 maxFontSizeMultiplier={1.5} styleOverrides={{ h1: styles.title }}>
        {texts.title}
      </H1>
      <View style={styles.contentContainer}>
        {[texts.firstPara, texts.secondPara, texts.thirdPara].map(paragraph)}
        {[texts.bulletText1, texts.bulletText2, texts.bulletText3, texts.bulletText4].map((text) => (
          <View key={text} style={styles.bulletViewStyle}>
            <BodyCopy aria-hidden style={styles.bulletWeight}>
              {texts.bullet}
            </BodyCopy>
            <BodyCopy style={styles.bulletText}>{text}</BodyCopy>
          </View>
        ))}
        {[texts.fourthPara, texts.fifthPara].map(paragraph)}
      </View>
      <View style={styles.buttonsContainer}>
        <WideButton
          buttonText={texts.acceptButton}
          onPress={() => navigate(EngagementRoutes.DIGITAL_QUESTIONNAIRE, { params })}
          styleOverrides={buttonStyles}
          type={ButtonType.LARGE_PRIMARY_ACTIVE}
        />
        <WideButton
          buttonText={texts.declineButton}
          onPress={() => navigate(EngagementRoutes.DASHBOARD)}
          styleOverrides={buttonStyles}
          type={ButtonType.LARGE_SECONDARY_ACTIVE}
        />
      </View>
    </ScrollView>
  );
}
