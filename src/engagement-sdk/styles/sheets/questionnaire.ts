import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { getFirstWindowWidth, perPlatform } from "../device";
import { centered, fonts, GUTTER, noFlex, readable, text } from "../mixins";

/** A scrolling page with its buttons at the end. */
const formPage = sheet({
  buttonSize: { borderRadius: 25, width: "85%" },
  buttonsContainer: { marginVertical: GUTTER },
  buttonView: { alignItems: "center", marginBottom: 12 },
  mainContainer: { flexGrow: 1, padding: GUTTER },
});

export function welcomeViewStyles({ actionPlans, common, questionnaire }: SdkColors) {
  const color = common.header.title;
  const width = getFirstWindowWidth();
  const button = { borderRadius: 25, width: "100%" } as const;
  return sheet({
    bodyContainer: { padding: GUTTER },
    bodyLinkView: { alignSelf: "center", marginTop: 12 },
    bulletStyles: { color, fontSize: 6 },
    button: { marginBottom: 12 },
    buttonNegative: button,
    buttonPositive: {
      ...button,
      backgroundColor: questionnaire.welcomeViewColors.linkText,
      borderWidth: 0,
      fontSize: 18,
    },
    buttonsContainer: { padding: GUTTER },
    buttonText: { paddingTop: perPlatform({ android: 0, ios: 3 }) },
    contentContainer: { flexDirection: "row", marginBottom: 12, width: "92%" },
    contentText: { color, fontSize: 16 },
    eligibilityErrorBanner: { minHeight: 100 },
    getQuestionsErrorBanner: { minHeight: 110 },
    headerContainer: { paddingHorizontal: GUTTER, paddingTop: 40 },
    imageContainer: { height: Math.round(width * 2.2), width },
    linkContainer: { color },
    nurseText: { color, fontSize: 16, fontWeight: "bold" },
    rootContainer: { backgroundColor: actionPlans.headerImage.background, flex: 1 },
    scrollViewContent: { marginBottom: perPlatform({ android: -137, ios: -60 }) },
    subContentStyle: { color, fontSize: 16, marginBottom: 16 },
    title: { ...text(fonts.light, 36, 42), color, flexGrow: 3, letterSpacing: 0.07 },
  });
}

export function adaGinaStyles({ questionnaire: { adaGinaColors } }: SdkColors) {
  const body = { color: adaGinaColors.textColor, fontSize: 16 };
  return sheet({
    ...formPage,
    bulletText: { ...body, flexShrink: 1 },
    bulletViewStyle: { flexDirection: "row", marginBottom: 12 },
    bulletWeight: { fontWeight: "bold" },
    contentContainer: { height: "auto", marginTop: perPlatform({ android: -5, ios: 0 }), width: "auto" },
    contentText: { ...body, marginBottom: 16 },
    drawerButton: { marginBottom: 12 },
    drawerButtonStretchGuard: { ...noFlex, justifyContent: "flex-start", width: "90%" },
    title: { color: adaGinaColors.titleColor, height: 96, width: perPlatform({ android: 250, ios: 300 }) },
  });
}

export function digitalQuestionnaireStyles({ cpcc, questionnaire }: SdkColors) {
  const { calendarViewColors: question, inputUIColors: input, questionNavigationColors } = questionnaire;
  const alertText = { ...text(fonts.regular, 15, 20), alignSelf: "baseline", color: cpcc.subHeaderTextColor } as const;
  return sheet({
    ...formPage,
    alertContent: alertText,
    alertMessage: alertText,
    bodyLinkContainer: { marginRight: 4 },
    bodyLinkText: { textDecorationLine: "underline" },
    displayErrorLabel: { color: readable(input.errorLabelColor), marginTop: 8, textTransform: "none" },
    displayMaxCharLabel: { fontSize: 8, marginTop: 4, textAlign: "right", textTransform: "none" },
    displayNote: { color: question.textColor, fontFamily: fonts.regular, letterSpacing: 0.06, marginTop: 12 },
    inputTextArea: {
      backgroundColor: input.textAreaColor,
      borderColor: question.borderColor,
      borderWidth: 1,
      color: questionNavigationColors.drawerBodyColor,
      fontSize: 17,
      fontWeight: "400",
      height: 250,
      letterSpacing: -0.41,
      lineHeight: 22,
      padding: 10,
      textAlignVertical: "top",
    },
    linkContainer: { alignItems: "baseline", flexDirection: "row", flexWrap: "wrap" },
    questionHeader: {
      color: question.questionTextColor,
      fontSize: 22,
      fontWeight: "normal",
      height: "auto",
      marginBottom: GUTTER,
      width: "auto",
    },
    questionnaireLoadingErrorStateContainer: { minHeight: 110 },
    questionTitle: { ...text(fonts.bold, 15, 20), color: question.textColor, fontWeight: "bold", marginBottom: 8 },
  });
}

export function questionDetailStyles({ questionnaire: { questionNavigationColors: navigation } }: SdkColors) {
  const toggleText = {
    fontFamily: fonts.roundedBold,
    fontSize: perPlatform({ android: 18, ios: 16 }),
    fontWeight: perPlatform({ android: "normal", ios: "bold" }),
    textAlign: "left",
  } as const;
  return sheet({
    buttonContainer: { width: "60%" },
    buttonStretchGuard: { ...noFlex, ...centered, marginTop: 12 },
    closeButton: { top: 18 },
    discardContainer: { alignItems: "center", marginTop: 12 },
    drawerBodyText: {
      ...text(fonts.regular, 16, 20),
      color: navigation.drawerBodyColor,
      marginVertical: 12,
      textAlign: "center",
    },
    drawerTitleText: {
      ...text(fonts.semibold, 20, 24),
      color: navigation.drawerTitleColor,
      letterSpacing: 0.07,
      textAlign: "center",
    },
    flatList: { flexGrow: 0 },
    optionSetContainer: { marginLeft: -18 },
    toggleContainer: { minHeight: 44, paddingHorizontal: 16 },
    toggleRootContainer: { marginBottom: 12 },
    toggleTextSelected: toggleText,
    toggleTextUnselected: { ...toggleText, color: readable(navigation.textColorUnselected) },
    tooltipHeader: { color: navigation.drawerTitleColor, fontSize: 30, textAlign: "center" },
  });
}

export const talkToNurseViewStyles = ({ questionnaire: { nurseLineViewColors: nurseLine } }: SdkColors) =>
  sheet({
    closeButton: { top: 20 },
    titleText: { color: nurseLine.textColor, fontFamily: fonts.semibold, fontSize: 20, letterSpacing: 0.07 },
    tooltipBody: { color: nurseLine.bodyTextColor, fontFamily: fonts.semibold, fontSize: 16, marginLeft: 50 },
    tooltipHeader: { fontSize: 17, fontWeight: "normal", lineHeight: 25, marginLeft: 50 },
  });

export const nurseHelpLineLinkStyles = ({ common }: SdkColors) =>
  sheet({
    helplineView: { alignSelf: "center", marginVertical: 12 },
    linkContainer: centered,
    welcomeLinkContainer: { color: common.header.title },
  });
