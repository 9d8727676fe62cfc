/*
 * Builds the styles of the care plan flow: picture page, start page, goals, goal details,
 * completion page and the HTML tags of an article. `carePlanStyles` is the single export; it hands
 * the same colours to six private builders and returns their results under fixed keys. The
 * builders do not depend on each other, so their order does not matter.
 */
import { sheet } from "../../../components/theme/sheet";
import { legible } from "../../../platform/colors/legible";
import type { SdkColors } from "../defaultSdkColors";
import { perPlatform } from "../device";
import {
  asIs,
  centered,
  fonts,
  GUTTER,
  pictureHeader,
  pillButton,
  spreadRow,
  square,
  stepCard,
  text,
  whole,
} from "../mixins";

/**
 * The entries after the spread win over entries of the same name from `pictureHeader`, so the
 * spread has to stay first.
 */
const customImageStyles = (colors: SdkColors) =>
  sheet({
    ...pictureHeader(colors),
    imageBackgroundImageStyle: whole,
    imageBackgroundStyle: { minHeight: 330 },
    rootContainer: { backgroundColor: colors.actionPlans.headerImage.background },
  });

const startStyles = ({ actionPlans, common }: SdkColors) =>
  sheet({
    bodyContainer: { flexGrow: 1, justifyContent: "space-between", padding: GUTTER },
    button: { flexDirection: "row", justifyContent: "center", width: "100%" },
    buttonNegative: pillButton("100%", 20),
    contentContainer: { width: "92%" },
    contentText: { color: common.header.title, fontSize: 16, lineHeight: 22, textAlign: "center" },
    error: text(fonts.regular, 14, 18),
    headerContainer: { alignItems: "center", flexDirection: "column", gap: GUTTER, paddingVertical: 40 },
    imageContainer: { height: "100%" },
    rootContainer: { backgroundColor: actionPlans.headerImage.background, flex: 1 },
    title: { ...text(fonts.light, 36, 42), color: common.header.title, textAlign: "center" },
  });

/**
 * `icon` is shared by the arrow and the completed mark, so a change of size or colour reaches
 * both. `marginLeft: "auto"` takes up the free space of the row and so pushes the arrow to its far
 * end.
 */
function goalsStyles(colors: SdkColors) {
  const { backgroundColor, goalCompleted } = colors.carePlan.goal;
  const icon = { color: goalCompleted, fontSize: 20 };
  return sheet({
    description: { marginTop: 12 },
    descriptionContainer: { padding: GUTTER },
    goalsContainer: { backgroundColor },
    imageStyles: { height: 435, width: "100%" },
    interventionArrow: { ...icon, marginLeft: "auto" },
    interventionTitle: asIs,
    rootContainer: { backgroundColor, flex: 1 },
    stepContainer: stepCard(colors),
    stepContentContainer: { flex: 1 },
    stepIconCompleted: icon,
    stepIconContainer: asIs,
    stepIconWrapper: { ...spreadRow, alignItems: "center", gap: 12 },
  });
}

/**
 * Both button states start from `pillButton("85%")`, so switching between them changes colours but
 * not the size. The disabled state sets border and background to the same colour, which has to
 * come after the spread to take effect. Its text goes through `legible` with that background as
 * the second argument, so the two must stay in step.
 */
const goalDetailsStyles = ({ carePlan: { article, goal } }: SdkColors) =>
  sheet({
    article: { flexGrow: 1, paddingHorizontal: GUTTER, paddingTop: GUTTER },
    bulletViewStyle: { flexDirection: "row" },
    buttonView: asIs,
    buttonsContainer: { paddingBottom: GUTTER, paddingHorizontal: GUTTER },
    disbledButton: { ...pillButton("85%"), backgroundColor: goal.inActive, borderColor: goal.inActive },
    disbledButtonText: { color: legible(goal.goalCompleted, goal.inActive) },
    enabledButton: pillButton("85%"),
    image: { backgroundColor: goal.imageBackground },
    modalArticle: { paddingBottom: GUTTER, paddingHorizontal: GUTTER },
    modalCloseBtn: { ...centered, ...square(44), alignSelf: "flex-end", margin: 8 },
    modalCloseBtnIcon: { color: goal.goalCompleted, fontSize: 20 },
    modalContainer: { backgroundColor: article.background, flex: 1 },
    rootContainer: { backgroundColor: article.background },
  });

/**
 * The keys are HTML tag names and have to stay so to match the markup. `li` and `p` share `body`;
 * `p` adds a bottom margin.
 */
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

/**
 * `line` gives the title, subtitle and description one colour and alignment. `subTitle` sets its
 * `color` after the spreads, and that order is what makes `questionTextColor` win over the colour
 * from `line`.
 */
function completedStyles({ carePlan: { goal }, questionnaire }: SdkColors) {
  const line = { color: questionnaire.adaGinaColors.titleColor, textAlign: "center" } as const;
  return sheet({
    buttonSize: { borderRadius: 25, justifyContent: "center", paddingTop: perPlatform({ android: 5, ios: 0 }) },
    buttonView: asIs,
    buttonsContainer: asIs,
    footerText: { textAlign: "center" },
    goalContainer: { gap: 8, padding: GUTTER },
    goalDescription: { ...line, ...text(fonts.medium, 14, 20), marginBottom: GUTTER },
    headerContentWrapper: { gap: 8 },
    image: { ...square(150), alignSelf: "center", marginVertical: GUTTER },
    imageContainer: asIs,
    rootContainer: { backgroundColor: goal.backgroundColor },
    subTitle: { ...line, ...text(fonts.regular, 16, 24), color: goal.questionTextColor },
    title: line,
  });
}

/**
 * Callers reach the sheets by these exact keys, including the lower-case p in `careplanStart`.
 * Calling this runs the six builders again, so keep the result rather than calling it for a single
 * style.
 */
export const carePlanStyles = (colors: SdkColors) => ({
  carePlanCustomImage: customImageStyles(colors),
  careplanStart: startStyles(colors),
  carePlanGoals: goalsStyles(colors),
  carePlanGoalDetails: goalDetailsStyles(colors),
  carePlanCompleted: completedStyles(colors),
  customHTMLTagStyles: articleTagStyles(colors),
});
