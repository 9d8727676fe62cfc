/*
 * Builds the style sheets for pages that list and show programs. The small objects at the top hold
 * spacing that several sheets spread or reuse, so a change there reaches many entries at once. The
 * sheets cancerProgram, common, phgProgramStyles and tile take no theme colours and are built
 * once, when the module loads. programsStyles returns those same objects on each call and builds
 * the remaining sheets anew, passing the colours to the dashboard and the detail page.
 * featuredProgramsStyles stands apart: callers ask for it directly.
 */
import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { asIs, circle, fonts, GUTTER, noFlex, readable, row, spreadRow, videoLayer } from "../mixins";

/**
 * The const assertion keeps "wrap" as a literal type; without it the property would widen to
 * string in every object that spreads this one.
 */
const wrappingRow = { ...spreadRow, flexWrap: "wrap" } as const;
/**
 * Meant to be laid over a style that has vertical margins. In React Native a specific marginTop or
 * marginBottom beats marginVertical, so this cancels only margins set through marginVertical or
 * margin.
 */
const withoutMargins = { marginVertical: 0 };
/**
 * paddingBottom wins over the general padding, so the end of the page gets twice the space of its
 * other sides.
 */
const page = { gap: GUTTER, padding: GUTTER, paddingBottom: 2 * GUTTER };
/**
 * A gap falls only between children: three children get 16 in total, with nothing before the first
 * or after the last.
 */
const stack = { gap: 8 };
/**
 * rowGap separates wrapped lines from each other and adds nothing between tiles on the same line.
 * That horizontal space has to come from the tile widths.
 */
const tileGrid = { ...wrappingRow, rowGap: GUTTER };
const navigationLinkTitle = { fontFamily: fonts.regular, fontSize: 16 };

export const featuredProgramsStyles = ({ programs }: SdkColors) =>
  sheet({
    head: { ...wrappingRow, alignItems: "center", gap: 8 },
    headContainer: asIs,
    programContainer: tileGrid,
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
  section: stack,
  status: { padding: GUTTER },
});

/**
 * Fixed colour rather than a theme one, which is what lets the tile sheets be built without
 * SdkColors. Both tile sizes spread it into their category entry.
 */
const tileTitle = { color: "#333333", fontFamily: fonts.semibold, letterSpacing: 0.6 };

/**
 * Width and size are separate choices: half and whole are styles at the top level, while large and
 * small are nested sheets. Two halves take 95% of a line, which leaves 5% to part them, and a
 * third would need 142.5% and so wraps. The automatic image height lets aspectRatio decide: a
 * large image 335 wide is 215 high (335 × 43 / 67), and a small one 160 wide is 120 high.
 */
const tile = {
  ...sheet({ half: { width: "47.5%" }, whole: { width: "100%" } }),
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

/**
 * infoListLink uses the same object as navigationLinkTitle in phgPatientSafetyStyles, so a change
 * to that font or size shows in both places.
 */
const cancerProgram = sheet({
  cancerOptionButton: asIs,
  cancerOptionContainer: { justifyContent: "center" },
  cancerOptionSelectList: { alignSelf: "center", width: "90%" },
  comprehensionDetailLink: asIs,
  comprehensionDetailLinksContainer: { ...stack, justifyContent: "center" },
  infoListDescription: asIs,
  infoListLink: navigationLinkTitle,
  infoListSubTitle: asIs,
  infoListTitle: asIs,
  moreTipTitle: asIs,
  rootContainer: page,
  subSectionsContainer: asIs,
  title: asIs,
});

/**
 * The two guideline subsections each take the full width, so they stack instead of sitting side by
 * side, whatever left and right suggest.
 */
const phgProgramStyles = sheet({
  ageRangeContainer: asIs,
  genderContainer: asIs,
  guidelineButtonContainer: { justifyContent: "center", width: "100%" },
  guidelineContainer: asIs,
  guidelineLeftSubsection: { width: "100%" },
  guidelineLink: asIs,
  guidelineRightSubsection: { gap: 15, width: "100%" },
  guidelineSectionContainer: asIs,
  guidelineSubsectionContainer: { flexDirection: "column", gap: 6, marginTop: 12, width: "100%" },
  guidelineTitleContainer: asIs,
  pregnant: asIs,
  psBulletList: asIs,
  psDescription: asIs,
  psFootnote: asIs,
  psItenContainer: asIs,
  psNumberedList: asIs,
  psTitle: asIs,
  rootContainer: page,
  rule: withoutMargins,
  summary: asIs,
  title: asIs,
});

/**
 * Each of the two bands has its own background from the theme but the same gap and padding, which
 * keeps their contents aligned; change those together. nonPrimaryProgramColumn uses tileGrid, so
 * its children wrap onto new lines as tiles do.
 */
const programDashboardStyles = ({ programs: { programDashboard } }: SdkColors) =>
  sheet({
    bottomContainer: {
      backgroundColor: programDashboard.bottomContainerBackgroundColor,
      flexDirection: "column",
      gap: 16,
      padding: GUTTER,
    },
    bottomContainerTitle: asIs,
    nonPrimaryProgramColumn: tileGrid,
    nonPrimaryProgramContainer: asIs,
    primaryProgramContainer: asIs,
    rootContainer: asIs,
    topContainer: { backgroundColor: programDashboard.topContainerBackgroundColor, gap: 16, padding: GUTTER },
    topContainerTitle: asIs,
  });

/**
 * The colour phoneIcon.backgroundColor serves twice: as it is behind the icon, and through
 * readable for the link text, so changing it alters both. In the same way the video button's text
 * is derived from videoContent.backgroundColor. The columns days and hours are 50% each and fill
 * their row exactly, so a margin or gap added there would push the hours past the edge.
 */
const programDetailStyles = ({
  programs: {
    programDetail: { phoneIcon, videoContent },
  },
}: SdkColors) =>
  sheet({
    chatContainer: asIs,
    closeButton: { color: videoContent.closeIcon },
    closeContainer: videoLayer.closeContainer,
    customButton: { alignSelf: "center", maxWidth: "100%" },
    days: { width: "50%" },
    detailBody: asIs,
    detailContainer: asIs,
    detailTitle: asIs,
    footNote: { fontSize: 14 },
    hourContainer: stack,
    hourItemContainer: { flexDirection: "row" },
    hours: { textAlign: "right", width: "50%" },
    infoContainer: { marginTop: 12 },
    infoHeader: asIs,
    infoItemContainer: asIs,
    linkButton: asIs,
    linkContainer: asIs,
    phone: { ...row, minHeight: 44, width: "100%" },
    phoneContainer: { gap: 4, marginTop: 4 },
    phoneIcon: { ...circle(40), backgroundColor: phoneIcon.backgroundColor, marginRight: 12 },
    phoneLink: {
      color: readable(phoneIcon.backgroundColor),
      fontFamily: fonts.semibold,
      textDecorationLine: "underline",
    },
    phoneText: asIs,
    phoneTitle: asIs,
    player: videoLayer.player,
    rootContainer: page,
    rule: { marginBottom: 0, marginTop: 10 },
    ssoLinkContainer: asIs,
    subtitle: asIs,
    title: asIs,
    videoButton: {
      color: readable(videoContent.backgroundColor),
      flexShrink: 1,
      fontFamily: fonts.semibold,
      fontSize: 15,
    },
    videoContainer: { ...row, minHeight: 44 },
    videoIcon: { color: videoContent.videoIcon, marginRight: 8 },
    videoPlayerContainer: { ...videoLayer.container, backgroundColor: "black" },
  });

/**
 * Call this again when the colours change, since the dashboard and detail sheets keep the colours
 * they were built with. Treat the result as read-only: cancerProgram, common, phgProgramStyles and
 * tile are shared between calls, and a change to one would show everywhere.
 */
export const programsStyles = (colors: SdkColors) => ({
  cancerProgram,
  common,
  phgPatientSafetyStyles: sheet({ navigationLinkTitle, rootContainer: { ...stack, marginTop: 8 }, title: asIs }),
  phgProgramStyles,
  programBottomDrawer: sheet({
    buttonContainer: { ...stack, justifyContent: "center" },
    calloutButtons: asIs,
    hoursContainer: asIs,
    rootContainer: { gap: GUTTER, paddingBottom: 8 },
  }),
  programDashboard: programDashboardStyles(colors),
  programDetail: programDetailStyles(colors),
  tile,
});
