import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { centered, circle, fonts, fullScreenVideo, GUTTER, row, spreadRow } from "../mixins";

const section = { marginTop: GUTTER };
const paragraph = { marginTop: 8 };
const link = { fontFamily: fonts.regular, fontSize: 16 };
const page = sheet({ rootContainer: { padding: GUTTER }, title: { marginBottom: 12 } });

export const featuredProgramsStyles = ({ programs }: SdkColors) =>
  sheet({
    head: { ...spreadRow, alignItems: "center", flexWrap: "wrap" },
    headContainer: { marginBottom: 12 },
    programContainer: spreadRow,
    rootContainer: { backgroundColor: programs.featuredPrograms.rootContainer.backgroundColor, padding: GUTTER },
    viewAllButton: { textAlign: "right" },
  });

const cancerProgram = sheet({
  ...page,
  cancerOptionButton: section,
  cancerOptionContainer: { ...centered, ...section },
  cancerOptionSelectList: { width: "90%" },
  comprehensionDetailLink: paragraph,
  comprehensionDetailLinksContainer: { ...centered, ...section },
  infoListDescription: paragraph,
  infoListLink: link,
  infoListSubTitle: paragraph,
  infoListTitle: section,
  moreTipTitle: section,
  subSectionsContainer: paragraph,
});

const phgProgramStyles = sheet({
  ...page,
  ageRangeContainer: section,
  genderContainer: section,
  guidelineButtonContainer: { ...centered, ...section, width: "100%" },
  guidelineContainer: section,
  guidelineLeftSubsection: { width: "100%" },
  guidelineLink: paragraph,
  guidelineRightSubsection: { marginTop: 4, width: "100%" },
  guidelineSectionContainer: section,
  guidelineSubsectionContainer: { flexDirection: "column", marginTop: 12, width: "100%" },
  guidelineTitleContainer: { marginBottom: 4 },
  pregnant: section,
  psBulletList: { ...paragraph, paddingLeft: 8 },
  psDescription: paragraph,
  psFootnote: section,
  psItenContainer: section,
  psNumberedList: { ...paragraph, paddingLeft: 8 },
  psTitle: { marginBottom: 4 },
  summary: paragraph,
});

const programDashboardStyles = ({ programs: { programDashboard } }: SdkColors) =>
  sheet({
    bottomContainer: {
      backgroundColor: programDashboard.bottomContainerBackgroundColor,
      flexDirection: "column",
      padding: GUTTER,
    },
    bottomContainerTitle: { marginBottom: 16 },
    nonPrimaryProgramColumn: { ...spreadRow, flexWrap: "wrap" },
    nonPrimaryProgramContainer: { marginBottom: GUTTER },
    primaryProgramContainer: { marginBottom: GUTTER },
    rootContainer: { flex: 1 },
    topContainer: {
      backgroundColor: programDashboard.topContainerBackgroundColor,
      paddingHorizontal: GUTTER,
      paddingTop: GUTTER,
    },
    topContainerTitle: { marginBottom: 16 },
  });

const programDetailStyles = ({
  programs: {
    programDetail: { phoneIcon, videoContent },
  },
}: SdkColors) =>
  sheet({
    ...page,
    chatContainer: section,
    closeButton: { color: videoContent.closeIcon },
    closeContainer: fullScreenVideo.closeContainer,
    days: { width: "50%" },
    detailBody: paragraph,
    detailContainer: section,
    detailTitle: { marginBottom: 4 },
    footNote: { ...section, fontSize: 14 },
    hourContainer: section,
    hourItemContainer: { ...paragraph, flexDirection: "row" },
    hours: { textAlign: "right", width: "50%" },
    infoContainer: section,
    infoHeader: { marginBottom: 4 },
    infoItemContainer: paragraph,
    linkButton: paragraph,
    linkContainer: section,
    phone: { ...row, ...paragraph, width: "100%" },
    phoneContainer: section,
    phoneIcon: { ...circle(40), backgroundColor: phoneIcon.backgroundColor, marginRight: 12 },
    phoneLink: { textDecorationLine: "underline" },
    phoneText: { flexShrink: 1 },
    phoneTitle: { marginBottom: 4 },
    player: fullScreenVideo.player,
    ssoLinkContainer: section,
    subtitle: { marginBottom: 8 },
    videoButton: { color: videoContent.backgroundColor, fontFamily: fonts.semibold, fontSize: 15, fontWeight: "bold" },
    videoContainer: { ...row, ...section, minHeight: 44 },
    videoIcon: { color: videoContent.videoIcon, marginRight: 8 },
    videoPlayerContainer: { ...fullScreenVideo.container, backgroundColor: "black" },
  });

const programBottomDrawer = sheet({
  buttonContainer: { ...centered, ...section },
  calloutButtons: { marginBottom: 12 },
  hoursContainer: section,
  rootContainer: { paddingBottom: GUTTER },
});

export const programsStyles = (colors: SdkColors) => ({
  cancerProgram,
  phgPatientSafetyStyles: sheet({ ...page, navigationLinkTitle: link }),
  phgProgramStyles,
  programDashboard: programDashboardStyles(colors),
  programDetail: programDetailStyles(colors),
  programBottomDrawer,
});
