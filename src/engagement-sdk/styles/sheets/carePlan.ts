import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { centered, fonts, GUTTER, row, square, stepCard, text } from "../mixins";

const startStyles = ({ actionPlans, common }: SdkColors) =>
  sheet({
    bodyContainer: { flexGrow: 1, justifyContent: "space-between", padding: GUTTER },
    contentText: { color: common.header.title, fontSize: 16, lineHeight: 22, textAlign: "center" },
    headerContainer: { gap: GUTTER, paddingVertical: 40 },
    rootContainer: { backgroundColor: actionPlans.headerImage.background, flex: 1 },
    title: { ...text(fonts.light, 36, 42), color: common.header.title, textAlign: "center" },
  });

function goalsStyles(colors: SdkColors) {
  const { backgroundColor, goalCompleted } = colors.carePlan.goal;
  const icon = { color: goalCompleted, fontSize: 20 };
  return sheet({
    description: { marginTop: 12 },
    descriptionContainer: { padding: GUTTER },
    interventionArrow: icon,
    interventionTitle: { flex: 1 },
    rootContainer: { backgroundColor, flex: 1 },
    stepContainer: { ...stepCard(colors), ...row, gap: 12 },
    stepIconCompleted: icon,
  });
}

const goalDetailsStyles = ({ carePlan: { article, goal } }: SdkColors) =>
  sheet({
    article: { flexGrow: 1, paddingHorizontal: GUTTER, paddingTop: GUTTER },
    buttonsContainer: { paddingBottom: GUTTER, paddingHorizontal: GUTTER },
    modalArticle: { paddingBottom: GUTTER, paddingHorizontal: GUTTER },
    modalCloseBtn: { ...centered, ...square(44), alignSelf: "flex-end", margin: 8 },
    modalCloseBtnIcon: { color: goal.goalCompleted, fontSize: 20 },
    modalContainer: { backgroundColor: article.background, flex: 1 },
    rootContainer: { backgroundColor: article.background },
  });

function articleTagStyles({ carePlan: { article, goal } }: SdkColors) {
  const body = { color: "#4A4A4A", fontFamily: fonts.regular, fontSize: 16 };
  return sheet({
    a: { color: goal.interventionLink },
    h1: { ...text(fonts.regular, 26, 31), color: article.heading, fontWeight: "normal" },
    h2: { color: article.subHeading, fontSize: 21, lineHeight: 27, marginBottom: 10, marginTop: 10 },
    h3: { ...text(fonts.semibold, 18, 24), color: article.subHeading, marginBottom: 15, marginTop: 15 },
    li: body,
    p: { ...body, marginBottom: 10 },
  });
}

function completedStyles({ carePlan: { goal }, questionnaire }: SdkColors) {
  const line = { color: questionnaire.adaGinaColors.titleColor, textAlign: "center" } as const;
  return sheet({
    goalContainer: { gap: 8, padding: GUTTER },
    goalDescription: { ...line, ...text(fonts.medium, 14, 20), marginBottom: GUTTER },
    image: { ...square(150), alignSelf: "center", marginVertical: GUTTER },
    rootContainer: { backgroundColor: goal.backgroundColor },
    subTitle: { ...line, ...text(fonts.regular, 16, 24), color: goal.questionTextColor },
    title: line,
  });
}

export const carePlanStyles = (colors: SdkColors) => ({
  carePlanCustomImage: sheet({ imageBackgroundImageStyle: { minHeight: 330 } }),
  careplanStart: startStyles(colors),
  carePlanGoals: goalsStyles(colors),
  carePlanGoalDetails: goalDetailsStyles(colors),
  carePlanCompleted: completedStyles(colors),
  customHTMLTagStyles: articleTagStyles(colors),
});
