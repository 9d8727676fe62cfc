/*
 * Builds the styles for connecting health devices and showing their measurements.
 * `createDevicesStyles` is the entry point and returns one entry per screen or component. Parts
 * that need theme colours are functions called from there; parts without them are constants built
 * at load, so repeated calls return the same objects for these. `busyOverlay` and `centeredRow`
 * are small pieces that several of the sheets share.
 */
import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { centered, coverParent, fonts, GUTTER, noFlex, row, spreadRow, square, text } from "../mixins";
import { progressGraphDarkModeStyles, progressGraphStyles } from "./progressGraph";

/**
 * Lies over its parent instead of taking up space, so the page does not move when loading starts
 * or ends. The indicators with a margin or height of their own, such as the 110 high one in
 * `landingStyles`, do take up space.
 */
const busyOverlay = (backgroundColor: string) => ({ ...coverParent, ...centered, backgroundColor });
const centeredRow = { ...row, justifyContent: "center" } as const;

/**
 * `headerH1` and `switchWithLabel` are whole sheets, not single styles, so they are added beside
 * the spread of the main sheet and not inside its `sheet` call. The tooltip button starts at 50%
 * and moves up by 22, which centres a control 44 high; a different height needs a new margin. When
 * `itemWrapperBesideIcon` is applied after `itemWrapper`, the right margin goes from 12 to 44.
 */
const addDeviceStyles = ({ dashboard, deviceIntegration: { addDevice } }: SdkColors) => ({
  ...sheet({
    activityIndicator: { marginVertical: 40 },
    addDeviceCardContainer: { height: "auto", minHeight: 90 },
    card: { margin: GUTTER },
    container: { flex: 1 },
    errorContainer: { margin: GUTTER },
    flatList: { paddingHorizontal: GUTTER },
    icon: { ...square(44), marginRight: 12, resizeMode: "contain" },
    itemBottomLine: { backgroundColor: addDevice.itemBottomLine, height: 1 },
    itemContainer: { ...row, paddingVertical: 16 },
    itemText: { color: addDevice.itemText, flexShrink: 1, fontFamily: fonts.bold, fontSize: 18 },
    itemTextWrapper: row,
    itemTooltipButton: { marginTop: -22, position: "absolute", right: 56, top: "50%" },
    itemTooltipIcon: { fontSize: 20 },
    itemWrapper: { flex: 1, marginRight: 12 },
    itemWrapperBesideIcon: { marginRight: 44 },
    linkText: { color: addDevice.linkText },
    pageAlert: { end: 0, start: 0 },
    privacyParagraph: { marginVertical: GUTTER },
    tagline: { color: addDevice.tagLine, flexShrink: 1, flexWrap: "wrap", fontFamily: fonts.regular, fontSize: 16 },
    taglineWrapper: { flexDirection: "row", marginTop: 4 },
    title: { color: dashboard.addDeviceTitle },
    tooltip: { marginBottom: 16, paddingHorizontal: GUTTER },
    updatingIndicator: busyOverlay(addDevice.updatingIndicatorBackground),
  }),
  headerH1: sheet({ h1: { marginBottom: 12, marginTop: GUTTER } }),
  switchWithLabel: sheet({ container: noFlex, switch: { alignSelf: "center" } }),
});

const allDevicesCard = sheet({
  container: { flexGrow: 0, marginTop: 8 },
  scrollView: { paddingHorizontal: GUTTER, paddingVertical: 12 },
});

/**
 * `elevation` gives the shadow on Android, while offset, opacity and radius shape it on iOS, so a
 * change of depth needs both. The negative margins let the headline reach 12 to the right and 8 up
 * into the card's padding. `marginRight: "auto"` on the info button takes the free space after it,
 * which keeps it next to the headline and moves what follows to the far end.
 */
const healthTrackingCardStyles = ({
  deviceIntegration: {
    healthTrackingCard: { card, refreshIcon },
  },
}: SdkColors) =>
  sheet({
    buttonContainer: { marginTop: GUTTER },
    card: {
      backgroundColor: card.background,
      borderColor: card.border,
      borderRadius: 10,
      elevation: 3,
      margin: GUTTER,
      padding: GUTTER,
      shadowColor: card.shadow,
      shadowOffset: { height: 3, width: 3 },
      shadowOpacity: 0.3,
      shadowRadius: 8,
    },
    cardHeadline: { flexShrink: 1 },
    headlineWrapper: { ...spreadRow, alignItems: "center", marginRight: -12, marginTop: -8 },
    infoButton: { marginRight: "auto" },
    refreshIcon: { color: refreshIcon },
  });

/**
 * `radioButtonLast` repeats the margin of `radioButton` and removes the bottom border, so it can
 * stand on its own for the last option; a new margin has to be set in both.
 */
const landingStyles = ({ deviceIntegration: { landing, snapshot } }: SdkColors) =>
  sheet({
    activityIndicator: { height: 110, justifyContent: "flex-end" },
    bodyLink: { textDecorationLine: "underline" },
    fontBold: { fontFamily: fonts.bold, fontWeight: "bold" },
    h6Container: {
      backgroundColor: landing.h6ContainerBackground,
      height: 54,
      justifyContent: "center",
      paddingHorizontal: GUTTER,
    },
    linkContainer: { margin: GUTTER },
    message: { ...text(fonts.regular, 14, 18), color: snapshot.valueCaption, fontWeight: "normal", textAlign: "left" },
    noDevices: { marginHorizontal: GUTTER, marginTop: GUTTER },
    pageContainer: { backgroundColor: landing.pageBackground, flex: 1 },
    pageLeftButton: { left: 10, position: "absolute", top: 30 },
    pageRightButton: { position: "absolute", right: 10, top: 30 },
    radioButton: { marginHorizontal: GUTTER },
    radioButtonLast: { borderBottomWidth: 0, marginHorizontal: GUTTER },
    updatingIndicator: busyOverlay(landing.updatingIndicatorBackground),
  });

const manageDevicesStyles = ({ deviceIntegration: { manageDevices } }: SdkColors) =>
  sheet({
    activityIndicator: busyOverlay(manageDevices.activityIndicatorBackground),
    desc: { marginHorizontal: GUTTER },
    icon: { ...square(35), marginRight: 12 },
    metricCell: { ...row, padding: GUTTER },
    title: { fontSize: 30, margin: GUTTER },
  });

/**
 * Both chart kinds have the same height and side margins, so switching between bars and lines does
 * not move the rest of the page.
 */
const metricChart = sheet({
  barChart: { height: 150, marginHorizontal: GUTTER },
  container: { alignItems: "stretch", justifyContent: "center", marginTop: 24 },
  dateRangeSelector: { marginVertical: 8 },
  lineChart: { height: 150, marginHorizontal: GUTTER },
});

const primaryTrackerStyles = ({ deviceIntegration: { primaryTracker } }: SdkColors) =>
  sheet({
    activityIndicator: busyOverlay(primaryTracker.activityIndicatorBackground),
    bodyCopy: { marginVertical: GUTTER },
    buttonContainer: { ...centeredRow, marginTop: GUTTER },
    container: { flexGrow: 1, justifyContent: "space-between", padding: GUTTER },
  });

/**
 * The text takes the width that the button leaves, and the button never gets smaller than 44 by
 * 44, whatever it contains.
 */
const removeDeviceCell = sheet({
  container: { ...centeredRow, paddingHorizontal: 40 },
  text: { flex: 1, fontSize: 18, fontWeight: "bold" },
  touchable: { ...centered, minHeight: 44, minWidth: 44 },
});

/**
 * The loading container is 200 high so that the space is held before a value arrives.
 * `textTransform` changes how the caption is shown, not the string itself.
 */
const snapshotStyles = ({ deviceIntegration: { snapshot } }: SdkColors) =>
  sheet({
    activityIndicatorContainer: { ...centered, height: 200 },
    container: { paddingVertical: GUTTER },
    icon: { alignSelf: "center", marginBottom: 12 },
    value: { ...text(fonts.regular, 48, 56), letterSpacing: 0.58, textAlign: "center" },
    valueCaption: {
      ...text(fonts.bold, 13, 18),
      color: snapshot.valueCaption,
      letterSpacing: 1.5,
      textAlign: "center",
      textTransform: "uppercase",
    },
  });

/**
 * `texts` wraps, so a value that does not fit beside its label moves to the next line. `maxWidth:
 * "100%"` stops a long label from growing wider than the row, and `rowGap` sets the lines inside
 * the label 2 apart.
 */
const trackedMetricView = sheet({
  container: { ...spreadRow, alignItems: "center", paddingVertical: 12 },
  labelContainer: { flexGrow: 1, maxWidth: "100%", rowGap: 2 },
  texts: { ...row, columnGap: 8, flex: 1, flexWrap: "wrap", marginLeft: 12 },
  unit: { textTransform: "uppercase" },
  value: text(fonts.regular, 26, 32),
  waitingForData: { textTransform: "uppercase" },
});

const historicalData = sheet({
  container: { alignItems: "center", flexDirection: "column", gap: GUTTER, justifyContent: "space-between" },
});

/**
 * The argument decides whether the children fill the width or are centred. `buttonContainer` sets
 * its own `alignSelf: "stretch"`, so the button row keeps its width in both cases: on a page 400
 * wide, 336 after the two margins of 32.
 */
const permissionPage = (alignItems: "center" | "stretch") =>
  sheet({
    buttonContainer: { ...centeredRow, alignSelf: "stretch", marginHorizontal: 32 },
    buttonStretchGuard: noFlex,
    container: {
      alignItems,
      backgroundColor: "#f1f1f1",
      flexGrow: 1,
      gap: GUTTER,
      justifyContent: "space-evenly",
      paddingVertical: GUTTER,
    },
    description: { marginHorizontal: 32, textAlign: "justify" },
    title: { textAlign: "center" },
  });

/**
 * The two steps differ in alignment, and just `awaiting` has a spacer row. Both are built once at
 * load.
 */
const addSpecialDeviceScreen = {
  awaiting: sheet({
    ...permissionPage("stretch"),
    spacer: { ...row, justifyContent: "space-evenly", marginHorizontal: 64 },
  }),
  didRequestPermissions: permissionPage("center"),
};

/**
 * `addDevice` and `addSpecialDeviceScreen` contain further sheets, so their styles lie one level
 * deeper than those of the other entries. `progressGraph` is passed on as it is, while its dark
 * mode counterpart is called with the colours.
 */
export const createDevicesStyles = (colors: SdkColors) => ({
  addDevice: addDeviceStyles(colors),
  allDevicesCard,
  healthTrackingCard: healthTrackingCardStyles(colors),
  landing: landingStyles(colors),
  manageDevices: manageDevicesStyles(colors),
  metricChart,
  primaryTracker: primaryTrackerStyles(colors),
  progressGraph: progressGraphStyles,
  progressGraphDarkMode: progressGraphDarkModeStyles(colors),
  removeDeviceCell,
  snapshot: snapshotStyles(colors),
  trackedMetricView,
  historicalData,
  addSpecialDeviceScreen,
});
