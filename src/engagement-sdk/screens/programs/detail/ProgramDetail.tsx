/*
 * Shows one program's detail page, from loading it on focus to opening its links. The
 * programDetails view model holds the loaded program, its id and the state of the video. This
 * component waits until that id matches the requested one, then lays out sections, video, phone
 * numbers, chat and links. Calls, chats, rows and buttons go out together with the program, while
 * picture links go out without it.
 */
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import { type SsoPayload, SsoType } from "../../../model/SsoPayload";
import { getCallablePhoneNumber } from "../../../utils/phoneNumbers";
import { toSsoPayload } from "../../../view-models/programs/ssoPayloads";
import { NotAvailable } from "../common/NotAvailable";
import { ProgramButton } from "../common/ProgramButton";
import { ProgramPage } from "../common/ProgramPage";
import { ProgramsStatus } from "../common/ProgramsStatus";
import { Section } from "../common/Section";
import {
  type CoachEvent,
  chatPressed,
  isWellBeingCoach,
  linkPressed,
  ProgramId,
  phonePressed,
} from "../wellBeingCoach";
import { DetailSections } from "./DetailSections";
import { HourLines } from "./HourLines";
import { PhoneSection } from "./PhoneSection";
import { ProgramLinks } from "./ProgramLinks";
import { ProgramVideo } from "./ProgramVideo";

interface Props {
  /** Also for a program without phone hours. */
  alwaysShowPhoneTitle?: boolean;
  programId: string;
}

export function ProgramDetail({ alwaysShowPhoneTitle, programId }: Props) {
  const [viewModel, { error, loading, program, programId: loadedId, showVideo }] = useViewModel("programDetails");
  const texts = useContent().programs.programDetail;
  const styles = useStyles().programs.programDetail;
  const load = () => void viewModel.load(programId);

  // A coach event maps program ids to actions, so programs other than the coach's send nothing
  // here.
  function trackCoach(event: CoachEvent) {
    const action = isWellBeingCoach(programId) && event[programId];
    if (action) viewModel.track(EngagementRoutes.PROGRAM_DETAIL, action);
  }

  // The id is a dependency, so a screen that is given another program tracks and loads again.
  useNavFocusEffect(() => {
    trackCoach(ProgramId);
    viewModel.track(EngagementRoutes.PROGRAM_DETAIL, "view", { programId });
    load();
  }, [programId]);

  // The view model may still hold another program: when "Next" is requested and "Slow" is loaded,
  // the status shows. Loading the same program again keeps the page in view, because loading
  // counts only while there is no program.
  if (error || loadedId !== programId || (loading && !program)) return <ProgramsStatus error={error} onReload={load} />;
  // This has to follow the check above, or a program that is still loading would be reported as
  // not available.
  if (!program?.content) return <NotAvailable />;

  const { channelInquiryProgramCd, chatHours, content, isChatAvailable } = program;
  // Passing the program lets the view model add that program's sign-on to the link.
  const open = (link: SsoPayload) => viewModel.onPressSsoLink(toSsoPayload(link), program);

  function call(number: string) {
    trackCoach(phonePressed);
    // The number may end in a TTY note, which a call can't use: "8005550110 (TTY 711)" goes out as
    // "800-555-0110".
    open({ additionalParams: { phone: getCallablePhoneNumber(number) }, ssoType: SsoType.CallLink });
  }

  function chat() {
    trackCoach(chatPressed);
    open({ ssoSubType: channelInquiryProgramCd, ssoType: SsoType.ChatLink });
  }

  // Chat needs both the flag and at least one line of hours.
  return (
    <ProgramPage image={content.largeImage} styles={styles} title={content.title}>
      <DetailSections onPressLink={open} sections={content.details} />
      {content.videoContent && (
        <ProgramVideo
          isPlaying={showVideo}
          onClose={() => viewModel.onClose()}
          onPlay={() => viewModel.onPress()}
          title={content.videoContent.title}
          videoId={content.videoContent.videoId}
        />
      )}
      <PhoneSection alwaysShowTitle={alwaysShowPhoneTitle} onCall={call} program={program} />
      {isChatAvailable && chatHours?.length ? (
        <Section
          styles={{ container: styles.chatContainer, title: styles.subtitle }}
          title={content.chatContent?.title || texts.chatHours}
        >
          <HourLines lines={chatHours} />
          <ProgramButton
            lnkText={content.chatContent?.lnkText || texts.chat}
            onPress={chat}
            styles={{ button: styles.linkButton, row: styles.linkContainer }}
          />
        </Section>
      ) : null}
      <ProgramLinks
        content={content}
        onNoticeAnswered={() => viewModel.track(EngagementRoutes.PROGRAM_DETAIL, "press-sso", { programId })}
        onOpen={open}
        onPressButton={() => trackCoach(linkPressed)}
        onPressPicture={(link) => viewModel.onPressSsoLink(toSsoPayload(link))}
      />
    </ProgramPage>
  );
}
