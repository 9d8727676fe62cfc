import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { bottomBorder, GUTTER, noFlex, readable, row, square, stepCard } from "../mixins";
import { challengeStyles, mealPlanStyles, multiDayStyles, ratingStyles, rewardDrawerStyles } from "./activities";

const addDevice = {
  ...sheet({
    bodyCopy: { flexShrink: 1, flexWrap: "wrap", marginBottom: 30 },
    h1: { marginBottom: GUTTER },
    h3: { marginBottom: 12, marginTop: GUTTER },
    image: { alignSelf: "center", height: 202, maxWidth: "100%", width: 335 },
    scrollViewContent: { flexGrow: 1, padding: GUTTER },
  }),
  bottomButton: sheet({ buttonContainer: { flexGrow: 1 }, stretchGuard: noFlex }),
  topButton: sheet({ buttonContainer: { flexGrow: 1, marginBottom: 12 }, stretchGuard: noFlex }),
};

const planList = sheet({
  cardsContainer: { alignItems: "center", marginTop: GUTTER },
  cardWrapper: { marginBottom: GUTTER },
  container: { paddingVertical: GUTTER },
  description: { marginHorizontal: GUTTER, marginTop: 8 },
  title: { marginHorizontal: GUTTER },
});

const headerImageStyles = ({ actionPlans }: SdkColors) =>
  sheet({ rootContainer: { backgroundColor: actionPlans.headerCard.iconContainerBackgroundColor } });

function progressStyles(colors: SdkColors) {
  const { progress } = colors.actionPlans;
  const stepIcon = (color: string) => ({ color, fontSize: 24 });
  return sheet({
    description: { marginTop: 12 },
    descriptionContainer: { padding: GUTTER },
    header: { minHeight: 160 },
    headerWithChart: { minHeight: 440 },
    manageDevices: { textDecorationLine: "underline" },
    manageDevicesContainer: { margin: GUTTER },
    rootContainer: { backgroundColor: progress.backgroundColor },
    stepContainer: { ...stepCard(colors), elevation: 3, flexDirection: "row" },
    stepContentContainer: { flex: 1 },
    stepDescription: { marginTop: 8 },
    stepIconCompleted: stepIcon(progress.stepCardIconCompleted),
    stepIconContainer: { marginRight: 12 },
    stepIconInProgress: stepIcon(progress.stepCardIconInProgress),
    stepIconLocked: stepIcon(progress.stepCardIconLocked),
    stepLocked: { backgroundColor: "#eeeeee", elevation: 0, shadowOpacity: 0 },
    yourDevicesContainer: { paddingTop: 8 },
    yourDevicesTitle: { marginBottom: 12, marginHorizontal: GUTTER },
  });
}

const rateStyles = (colors: SdkColors) =>
  sheet({
    ...ratingStyles(colors),
    image: { alignSelf: "center", height: 246, width: 158 },
    star: square(44),
    starContainer: { flexDirection: "row", justifyContent: "center", marginTop: GUTTER },
    starWrapper: { marginHorizontal: 7 },
  });

const setupStyles = ({ actionPlans: { setup } }: SdkColors) =>
  sheet({
    actionButton: { flexGrow: 1 },
    actionButtonStretchGuard: { ...noFlex, marginBottom: 40, marginHorizontal: GUTTER, marginTop: "auto" },
    description: { color: setup.description, margin: GUTTER, textAlign: "center" },
    rootContainer: { flexGrow: 1 },
    title: { color: setup.title, marginHorizontal: GUTTER, marginTop: 50, textAlign: "center" },
  });

const stepStyles = ({ actionPlans: { step } }: SdkColors) =>
  sheet({
    action: { color: readable(step.action) },
    container: { ...bottomBorder(step.border), borderTopColor: step.border, borderTopWidth: 1 },
    row: { ...row, minHeight: 56, paddingHorizontal: GUTTER, paddingVertical: 12 },
    rowBorder: { ...bottomBorder(step.border), marginLeft: 56 },
    rowContent: { flex: 1, marginHorizontal: 12 },
    title: { margin: GUTTER },
  });

export const actionPlansStyles = (colors: SdkColors) => ({
  addDevice,
  change: planList,
  headerImage: headerImageStyles(colors),
  progress: progressStyles(colors),
  rate: rateStyles(colors),
  select: planList,
  setup: setupStyles(colors),
  step: stepStyles(colors),
  mealPlan: mealPlanStyles(colors),
  challenge: challengeStyles(colors),
  multiDay: multiDayStyles(),
  rewardDrawer: rewardDrawerStyles,
});
