import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { perPlatform } from "../device";
import { centered, fonts, GUTTER, spreadRow, square, text } from "../mixins";
import { pictureHeaderStyles, stepCard } from "./stepPages";

const footerButtons = sheet({
  buttonsContainer: { marginVertical: GUTTER },
  buttonView: { alignItems: "center" },
});

const startStyles = ({ actionPlans, common }: SdkColors) =>
  sheet({
    bodyContainer: { flexGrow: 1, justifyContent: "space-between", padding: GUTTER },
    button: { ...centered, flexDirection: "row", marginVertical: GUTTER, width: "100%" },
    buttonNegative: { borderRadius: 20, width: "100%" },
    contentContainer: { paddingLeft: 120, width: "92%" },
    contentText: { color: common.header.title, fontSize: 16, lineHeight: 22 },
    error: { ...text(fonts.regular, 14, 18), margin: GUTTER },
    headerContainer: { ...centered, flexDirection: "column", paddingHorizontal: GUTTER, paddingTop: 145 },
    imageContainer: { height: "100%" },
    rootContainer: { backgroundColor: actionPlans.headerImage.background, flex: 1 },
    title: { ...text(fonts.light, 36, 42), color: common.header.title, textAlign: "center" },
  });

function goalsStyles(colors: SdkColors) {
  const { backgroundColor, goalCompleted } = colors.carePlan.goal;
  return sheet({
    description: { marginTop: 12 },
    descriptionContainer: { padding: GUTTER },
    goalsContainer: { backgroundColor, paddingBottom: GUTTER },
    imageStyles: { height: 435, width: "100%" },
    interventionArrow: { alignSelf: "flex-end", color: goalCompleted, fontSize: 20 },
    interventionTitle: { flex: 1 },
    rootContainer: { backgroundColor },
    stepContainer: stepCard(colors),
    stepContentContainer: { flexShrink: 1 },
    stepIconCompleted: { color: goalCompleted, fontSize: 20 },
    stepIconContainer: { marginRight: 12 },
    stepIconWrapper: { ...spreadRow, alignItems: "center", minHeight: 44 },
  });
}

function goalDetailsStyles({ carePlan: { article, goal } }: SdkColors) {
  const button = { borderRadius: 25, width: "85%" } as const;
  return sheet({
    ...footerButtons,
    bulletViewStyle: { flexDirection: "row" },
    disbledButton: { ...button, backgroundColor: goal.inActive },
    enabledButton: button,
    image: { backgroundColor: goal.imageBackground },
    modalCloseBtn: { ...centered, ...square(44), alignSelf: "flex-end" },
    modalCloseBtnIcon: { color: goal.goalCompleted, fontSize: 20 },
    modalContainer: { flex: 1, padding: GUTTER },
    rootContainer: { backgroundColor: article.background, flex: 1 },
  });
}

function completedStyles({ carePlan: { goal }, questionnaire }: SdkColors) {
  const { titleColor } = questionnaire.adaGinaColors;
  return sheet({
    ...footerButtons,
    buttonSize: { ...centered, borderRadius: 25, paddingTop: perPlatform({ android: 5, ios: 0 }) },
    footerText: { textAlign: "center" },
    goalContainer: { marginHorizontal: GUTTER, marginTop: 8 },
    goalDescription: { color: titleColor, fontFamily: fonts.medium, fontSize: 14, textAlign: "center" },
    headerContentWrapper: { alignItems: "center", marginTop: 12 },
    image: { ...square(150), alignSelf: "center" },
    imageContainer: { marginTop: 40 },
    rootContainer: { backgroundColor: goal.backgroundColor, flex: 1 },
    subTitle: { ...text(fonts.regular, 16, 24), color: goal.questionTextColor, marginTop: 8, textAlign: "center" },
    title: { color: titleColor, textAlign: "center" },
  });
}

export const carePlanStyles = (colors: SdkColors) => ({
  carePlanCustomImage: sheet({ ...pictureHeaderStyles(colors), imageBackgroundImageStyle: { height: 450, top: 100 } }),
  careplanStart: startStyles(colors),
  carePlanGoals: goalsStyles(colors),
  carePlanGoalDetails: goalDetailsStyles(colors),
  carePlanCompleted: completedStyles(colors),
});
