/*
 * Gathers the styles of the action plan screens into one group, with a sheet for each screen or
 * part. `actionPlansStyles` is the way in: it runs the local builders with the scheme and adds the
 * meal plan, challenge, multi-day and reward sheets from `activities`. `addDevice` and `planList`
 * use no scheme colours, so they are built once on load and reused in every tree.
 */
import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import {
  asIs,
  bottomBorder,
  coverParent,
  GUTTER,
  noFlex,
  pictureHeader,
  readable,
  row,
  spreadRow,
  square,
  stepCard,
  whole,
} from "../mixins";
import { challengeStyles, mealPlanStyles, multiDayStyles, ratingStyles, rewardDrawerStyles } from "./activities";
import { metricHeader } from "./progressGraph";

/**
 * The outer sheet is spread into a plain object because `bottomButton` and `topButton` are sheets
 * of their own, one level deeper. The container is pinned to all four edges and its margins cut
 * into that height: a parent of 700 leaves 700 - 30 - 40 = 630.
 */
const addDevice = {
  ...sheet({
    bodyCopy: { flexShrink: 1, flexWrap: "wrap", marginBottom: 30 },
    container: { ...coverParent, marginBottom: 40, marginTop: 30 },
    h1: { marginBottom: GUTTER },
    h3: { marginBottom: 12, marginTop: GUTTER },
    image: { alignSelf: "center", height: 202, maxWidth: "100%", width: 335 },
    scrollViewContent: { flexGrow: 1, paddingHorizontal: GUTTER },
  }),
  bottomButton: sheet({ buttonContainer: { flexGrow: 1 }, stretchGuard: noFlex }),
  topButton: sheet({ buttonContainer: { flexGrow: 1, marginBottom: 20 }, stretchGuard: noFlex }),
};

/**
 * Serves as both `change` and `select`, so an edit here alters both screens. The container pads
 * only vertically, which is why the title and the description bring their own side margins.
 */
const planList = sheet({
  cardsContainer: { alignItems: "center", marginTop: GUTTER },
  cardWrapper: { marginBottom: GUTTER },
  container: { paddingVertical: GUTTER },
  description: { marginHorizontal: GUTTER, marginTop: 8 },
  title: { marginHorizontal: GUTTER },
});

/**
 * The ground behind the picture uses the colour of the header card's icon container, so replacing
 * that one colour changes the icon and this header alike. With the defaults, that puts #fff text
 * on #007ea8.
 */
const headerImageStyles = (colors: SdkColors) =>
  sheet({
    ...pictureHeader(colors),
    imageBackgroundImageStyle: { ...whole, position: "absolute", top: 0 },
    imageBackgroundStyle: asIs,
    // The white title has to be readable without a picture, too.
    rootContainer: { backgroundColor: colors.actionPlans.headerCard.iconContainerBackgroundColor },
  });

/**
 * `stepLocked` is meant to lie over `stepContainer` and must come after it in a style list. It
 * resets `elevation`, which draws the shadow on Android, as well as `shadowOpacity`, which iOS
 * uses; dropping either one would leave a locked step raised on that platform.
 */
function progressStyles(colors: SdkColors) {
  const { progress } = colors.actionPlans;
  // The three states share size and offset, so an icon stays in place when a step's state changes
  // and just its colour differs.
  const stepIcon = (color: string) => ({ color, fontSize: 24, top: -3 });
  // `metricHeader` comes from the progress graph's sheet. The white has to follow the spread, or a
  // colour set there would win.
  return sheet({
    description: { marginTop: 12 },
    descriptionContainer: { padding: GUTTER },
    header: { minHeight: 160 },
    headerWithChart: { minHeight: 410 },
    manageDevices: { textDecorationLine: "underline" },
    manageDevicesContainer: { margin: GUTTER },
    metricHeader: { ...metricHeader, color: "#ffffff" },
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
    yourDevicesIcon: { color: progress.yourDevicesIcon, fontSize: 24 },
    yourDevicesTitleContainer: { ...spreadRow, marginBottom: 12, marginHorizontal: GUTTER },
  });
}

/**
 * Extends the rating styles shared with activities by the star row. A star of 44 with margins of 7
 * on both sides takes 58 of the row's width.
 */
const rateStyles = (colors: SdkColors) =>
  sheet({
    ...ratingStyles(colors),
    image: { alignSelf: "center", height: 246, width: 158 },
    star: square(44),
    starContainer: { flexDirection: "row", justifyContent: "center", marginTop: GUTTER },
    starWrapper: { marginHorizontal: 7 },
  });

/**
 * The automatic top margin pushes the button to the bottom of the screen, which works because
 * `rootContainer` grows to the available height. The two text colours are used as given:
 * `readable` measures against a pale page and would darken their default #fff.
 */
const setupStyles = ({ actionPlans: { setup } }: SdkColors) =>
  sheet({
    actionButton: { flexGrow: 1 },
    actionButtonStretchGuard: {
      ...noFlex,
      justifyContent: "flex-end",
      marginBottom: 40,
      marginTop: "auto",
      paddingHorizontal: GUTTER,
      width: "100%",
    },
    description: { color: setup.description, margin: GUTTER, textAlign: "center" },
    rootContainer: { flexGrow: 1 },
    title: { color: setup.title, marginHorizontal: GUTTER, marginTop: 50, textAlign: "center" },
  });

/**
 * The left indents add up across elements: a row starts at 18 from the container plus its own 2,
 * which is the gutter of 20. The line between rows starts at 18 + 38 = 56. Change these numbers
 * together to keep the alignment.
 */
const stepStyles = ({ actionPlans: { step } }: SdkColors) =>
  sheet({
    action: { color: readable(step.action) },
    container: { ...bottomBorder(step.border), borderTopColor: step.border, borderTopWidth: 1, paddingLeft: 18 },
    row: { ...row, minHeight: 56, paddingLeft: 2, paddingRight: GUTTER, paddingVertical: 12 },
    rowBorder: { ...bottomBorder(step.border), marginLeft: 38 },
    rowContent: { flex: 1, marginHorizontal: 12 },
    title: { margin: GUTTER },
  });

/**
 * A plain object and not a `sheet`, because its values are sheets already. The builders without
 * arguments are still called here, for each tree, and `rewardDrawerStyles` measures the screen at
 * that moment.
 */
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
  rewardDrawer: rewardDrawerStyles(),
});
