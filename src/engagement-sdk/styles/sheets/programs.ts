import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { circle, fonts, GUTTER, noFlex, readable, row, spreadRow } from "../mixins";

const wrappingRow = { ...spreadRow, flexWrap: "wrap" } as const;
const withoutMargins = { marginVertical: 0 };

export const featuredProgramsStyles = ({ programs }: SdkColors) =>
  sheet({
    head: { ...wrappingRow, alignItems: "center", gap: 8 },
    rootContainer: {
      backgroundColor: programs.featuredPrograms.rootContainer.backgroundColor,
      gap: 16,
      padding: GUTTER,
    },
    viewAllButton: { textAlign: "right" },
  });

/** What all pages of programs are made of. */
const common = sheet({
  button: { flexGrow: 1 },
  buttonRow: { ...noFlex, marginTop: 4 },
  linkRow: noFlex,
  linkRule: withoutMargins,
  notAvailable: { padding: GUTTER, textAlign: "center" },
  page: { gap: GUTTER, padding: GUTTER, paddingBottom: 2 * GUTTER },
  section: { gap: 8 },
  status: { padding: GUTTER },
});

const tileTitle = { color: "#333333", fontFamily: fonts.semibold, letterSpacing: 0.6 };

const tile = {
  ...sheet({ grid: { ...wrappingRow, rowGap: GUTTER }, half: { width: "47.5%" }, whole: { width: "100%" } }),
  large: sheet({
    category: tileTitle,
    contentContainer: { paddingBottom: GUTTER, paddingTop: 16 },
    imageContainer: { aspectRatio: 67 / 43, height: "auto", width: "100%" },
    title: { fontFamily: fonts.regular },
  }),
  small: sheet({
    category: { ...tileTitle, marginTop: 12 },
    contentContainer: { paddingBottom: 16, width: "100%" },
    imageContainer: { aspectRatio: 4 / 3, height: "auto", width: "100%" },
    rootContainer: { width: "100%" },
    title: { fontFamily: fonts.regular },
  }),
};

const phgProgramStyles = sheet({
  guidelineRightSubsection: { gap: 15 },
  guidelineSubsectionContainer: { gap: 6, marginTop: 12 },
  rule: withoutMargins,
});

const programDashboardStyles = ({ programs: { programDashboard } }: SdkColors) =>
  sheet({
    bottomContainer: { backgroundColor: programDashboard.bottomContainerBackgroundColor, gap: 16, padding: GUTTER },
    topContainer: { backgroundColor: programDashboard.topContainerBackgroundColor, gap: 16, padding: GUTTER },
  });

const programDetailStyles = ({
  programs: {
    programDetail: { phoneIcon, videoContent },
  },
}: SdkColors) =>
  sheet({
    customButton: { alignSelf: "center", maxWidth: "100%" },
    hourItemContainer: { ...wrappingRow, columnGap: 12 },
    infoContainer: { marginTop: 12 },
    phone: { ...row, minHeight: 44 },
    phoneContainer: { gap: 4, marginTop: 4 },
    phoneIcon: { ...circle(40), backgroundColor: phoneIcon.backgroundColor, marginRight: 12 },
    phoneLink: {
      color: readable(phoneIcon.backgroundColor),
      fontFamily: fonts.semibold,
      textDecorationLine: "underline",
    },
    rule: { marginBottom: 0, marginTop: 10 },
    videoButton: {
      color: readable(videoContent.backgroundColor),
      flexShrink: 1,
      fontFamily: fonts.semibold,
      fontSize: 15,
    },
    videoContainer: { ...row, minHeight: 44 },
    videoIcon: { color: videoContent.videoIcon, marginRight: 8 },
  });

export const programsStyles = (colors: SdkColors) => ({
  common,
  phgPatientSafetyStyles: sheet({ rootContainer: { gap: 8, marginTop: 8 } }),
  phgProgramStyles,
  programBottomDrawer: sheet({ buttonContainer: { gap: 8 }, rootContainer: { gap: GUTTER, paddingBottom: 8 } }),
  programDashboard: programDashboardStyles(colors),
  programDetail: programDetailStyles(colors),
  tile,
});
