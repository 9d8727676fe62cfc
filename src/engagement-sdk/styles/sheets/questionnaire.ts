/*
 * Makes the style sheets for the health questionnaire: its welcome page, the questions and their
 * options, and the nurse line views. Each exported function takes the SDK colours, picks the
 * groups it needs and returns a new sheet, with no state kept between calls. Some views borrow
 * colours from groups named after other features, so a theme change can reach further than the
 * group's name suggests. mainContainer and closingLink are shared, which keeps page padding and
 * the links under buttons alike.
 */
import { sheet } from "../../../components/theme/sheet";
import { legible } from "../../../platform/colors/legible";
import type { SdkColors } from "../defaultSdkColors";
import { perPlatform } from "../device";
import { asIs, coverParent, fonts, GUTTER, noFlex, pillButton, readable, text } from "../mixins";

/**
 * flexGrow alone, unlike flex: 1, stretches a short page over the spare height while letting a
 * long one keep the height of its content.
 */
const mainContainer = { flexGrow: 1, padding: GUTTER };

/** A link under a page's buttons. */
const closingLink = { alignSelf: "center", marginTop: GUTTER } as const;

/**
 * In buttonPositive the overrides must follow the pillButton spread, or the pill's own border and
 * background could win. Its background is worked out from both the link colour and the header
 * title colour, so changing either one may change the button.
 */
export function welcomeViewStyles({ actionPlans, common, questionnaire }: SdkColors) {
  // One colour for the title, body text, bullets, nurse text and link, which all lie on the
  // background taken from actionPlans.headerImage. Those two theme colours have to contrast.
  const color = common.header.title;
  return sheet({
    bodyContainer: { padding: GUTTER },
    bodyLinkView: closingLink,
    bulletStyles: { color, fontSize: 6 },
    button: asIs,
    buttonNegative: pillButton("100%"),
    buttonPositive: {
      ...pillButton("100%"),
      backgroundColor: legible(questionnaire.welcomeViewColors.linkText, color),
      borderWidth: 0,
      fontSize: 18,
    },
    buttonText: { paddingTop: perPlatform({ android: 0, ios: 3 }) },
    buttonsContainer: { marginTop: 8 },
    contentContainer: { flexDirection: "row", flexGrow: 0, marginBottom: 12, width: "92%" },
    contentText: { color, fontSize: 16 },
    eligibilityErrorBanner: { minHeight: 100 },
    getQuestionsErrorBanner: { minHeight: 110 },
    headerContainer: asIs,
    imageContainer: { ...coverParent, height: "100%", width: "100%" },
    linkContainer: { color, textDecorationLine: "underline" },
    nurseText: { color, fontFamily: fonts.bold, fontSize: 16 },
    rootContainer: { backgroundColor: actionPlans.headerImage.background, flex: 1 },
    scrollViewContent: { padding: GUTTER, paddingTop: 32 },
    subContentStyle: { color, fontSize: 16, marginBottom: 16 },
    title: { ...text(fonts.light, 36, 42), color, letterSpacing: 0.07, marginBottom: GUTTER },
  });
}

/**
 * In a bullet row, bulletWeight refuses to shrink and bulletText may, so a long text wraps while
 * the bold part keeps its full width. The content moves up by 5 on Android only.
 */
export function adaGinaStyles({ questionnaire: { adaGinaColors } }: SdkColors) {
  // Spread first in each entry, so an entry can still add its own font or margin.
  const body = { color: adaGinaColors.textColor, fontSize: 16 };
  return sheet({
    bulletText: { ...body, flexShrink: 1 },
    bulletViewStyle: { flexDirection: "row", marginBottom: 12 },
    bulletWeight: { ...body, flexShrink: 0, fontFamily: fonts.bold },
    buttonSize: pillButton("85%"),
    buttonView: asIs,
    buttonsContainer: asIs,
    contentContainer: { height: "auto", marginTop: perPlatform({ android: -5, ios: 0 }), width: "auto" },
    contentText: { ...body, marginBottom: 16 },
    drawerButton: asIs,
    drawerButtonStretchGuard: { ...noFlex, justifyContent: "flex-start", width: "90%" },
    mainContainer,
    title: { color: adaGinaColors.titleColor, marginBottom: 16 },
  });
}

/**
 * The text area is at least 250 high. React Native counts padding and border inside that, so 250 -
 * 2 × 10 - 2 × 1 leaves 228, room for ten full lines of 22. textAlignVertical is needed on
 * Android, where a multi-line input would otherwise centre its text vertically.
 */
export function digitalQuestionnaireStyles({ cpcc, questionnaire }: SdkColors) {
  // The local names show how the colours are really used: calendarViewColors supplies the
  // question's title, text, note and the border of the input, not just a calendar. The typed text
  // takes its colour from the navigation group's drawerBodyColor.
  const { calendarViewColors: question, inputUIColors: input, questionNavigationColors } = questionnaire;
  // alertContent and alertMessage are the same object, so they can't drift apart. The const
  // assertion keeps "baseline" from widening to string, as this literal stands outside the call to
  // sheet.
  const alertText = { ...text(fonts.regular, 15, 20), alignSelf: "baseline", color: cpcc.subHeaderTextColor } as const;
  return sheet({
    alertContent: alertText,
    alertMessage: alertText,
    bodyLinkContainer: { marginRight: 4 },
    bodyLinkText: { textDecorationLine: "underline" },
    buttonSize: pillButton("85%"),
    buttonView: asIs,
    buttonsContainer: { marginBottom: GUTTER },
    displayErrorLabel: {
      color: readable(input.errorLabelColor),
      fontSize: 14,
      letterSpacing: 0,
      marginTop: 8,
      textTransform: "none",
    },
    displayMaxCharLabel: { letterSpacing: 0, marginTop: 4, textAlign: "right", textTransform: "none" },
    displayNote: { color: question.textColor, fontFamily: fonts.regular, letterSpacing: 0.06, marginBottom: 12 },
    doLaterLink: closingLink,
    inputTextArea: {
      backgroundColor: input.textAreaColor,
      borderColor: question.borderColor,
      borderRadius: 8,
      borderWidth: 1,
      color: questionNavigationColors.drawerBodyColor,
      fontSize: 17,
      fontFamily: fonts.regular,
      lineHeight: 22,
      minHeight: 250,
      padding: 10,
      textAlignVertical: "top",
      fontWeight: "400",
      letterSpacing: -0.41,
    },
    linkContainer: { alignItems: "baseline", flexDirection: "row", flexWrap: "wrap" },
    mainContainer,
    placeholder: { color: readable(questionNavigationColors.textColorUnselected) },
    question: { marginBottom: 16 },
    questionHeader: {
      color: question.questionTextColor,
      fontSize: 22,
      lineHeight: 30,
      marginBottom: 16,
      fontWeight: "normal",
    },
    questionTitle: { ...text(fonts.bold, 15, 20), color: question.textColor, marginBottom: 4 },
    questionnaireLoadingErrorStateContainer: { minHeight: 110 },
  });
}

/**
 * The unselected toggle colour passes through readable and the selected one is used as given, so
 * what shows for an unselected option may differ from the theme's value.
 */
export function questionDetailStyles({ questionnaire: { questionNavigationColors: navigation } }: SdkColors) {
  // Both toggle states share these metrics and differ only in colour, so choosing an option
  // doesn't resize its text or shift the list. Android gets size 18 at normal weight and iOS gets
  // 16 in bold, both with the same font family.
  const toggleText = {
    fontFamily: fonts.roundedBold,
    fontSize: perPlatform({ android: 18, ios: 16 }),
    fontWeight: perPlatform({ android: "normal", ios: "bold" }),
    textAlign: "left",
  } as const;
  return sheet({
    buttonContainer: { width: "60%" },
    buttonStretchGuard: asIs,
    closeButton: { top: 18 },
    discardContainer: asIs,
    drawerBodyText: { ...text(fonts.regular, 16, 20), color: navigation.drawerBodyColor, textAlign: "center" },
    drawerTitleText: {
      ...text(fonts.semibold, 20, 24),
      color: navigation.drawerTitleColor,
      letterSpacing: 0.07,
      textAlign: "center",
    },
    flatList: asIs,
    optionSetContainer: asIs,
    toggleContainer: asIs,
    toggleRootContainer: asIs,
    toggleTextSelected: { ...toggleText, color: navigation.textColorSelected },
    toggleTextUnselected: { ...toggleText, color: readable(navigation.textColorUnselected) },
    tooltipHeader: { color: navigation.drawerTitleColor, fontSize: 30, textAlign: "center" },
  });
}

/**
 * tooltipHeader and tooltipBody have the same left margin of 50 so that their text starts on one
 * line; change both together.
 */
export const talkToNurseViewStyles = ({ questionnaire: { nurseLineViewColors: nurseLine } }: SdkColors) =>
  sheet({
    closeButton: { top: 20 },
    titleText: { color: nurseLine.textColor, fontFamily: fonts.semibold, fontSize: 20, letterSpacing: 0.07 },
    tooltipBody: {
      color: nurseLine.bodyTextColor,
      fontFamily: fonts.semibold,
      fontSize: 16,
      lineHeight: 24,
      marginLeft: 50,
    },
    tooltipHeader: { ...text(fonts.regular, 17, 25), fontWeight: "normal", marginLeft: 50 },
  });

/**
 * helplineView adds a maximum width to closingLink, which makes a long link wrap inside its
 * parent. welcomeLinkContainer takes the header title colour, the same one the welcome page uses
 * for its text, while linkContainer sets no colour.
 */
export const nurseHelpLineLinkStyles = ({ common }: SdkColors) =>
  sheet({
    helplineView: { ...closingLink, maxWidth: "100%" },
    linkContainer: { textAlign: "center" },
    welcomeLinkContainer: { color: common.header.title, textAlign: "center", textDecorationLine: "underline" },
  });
