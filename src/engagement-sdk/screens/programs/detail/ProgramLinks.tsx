/*
 * Turns a program's links into sections, each with a picture, a button or no control at all. A
 * button reports its press and then opens its link, unless the student notice applies. In that
 * case linkBehindNotice holds the link until the notice is answered; this one state both shows the
 * notice and remembers what to open.
 */
import { useState } from "react";
import { Platform } from "react-native";
import { isTablet } from "../../../../platform/device/screen";
import { useEngagementSdk, useFeatures, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import type { ProgramContent } from "../../../model/programs/ProgramsContent";
import type { SsoLink } from "../../../model/SsoPayload";
import { Each } from "../common/Each";
import { ProgramButton } from "../common/ProgramButton";
import { Section } from "../common/Section";
import { isWellBeingCoach } from "../wellBeingCoach";
import { ProgramCustomButton } from "./ProgramCustomButton";
import { StudentMVKModal } from "./StudentMVKModal";

const TELEHEALTH_PROGRAMS = ["MVK", "MVK_LC"];

interface Props {
  content: ProgramContent;
  onNoticeAnswered: () => void;
  /** For a button's link: at once, or when a student goes on from the notice. */
  onOpen: (link: SsoLink) => void;
  onPressButton: () => void;
  onPressPicture: (link: SsoLink) => void;
}

export function ProgramLinks({ content, onNoticeAnswered, onOpen, onPressButton, onPressPicture }: Props) {
  const { programId, ssoLinks, title } = content;
  const sdk = useEngagementSdk();
  const styles = useStyles().programs.programDetail;
  const [linkBehindNotice, setLinkBehindNotice] = useState<SsoLink>();
  // The hook stands before && so that it runs on each render, as React requires. The id is
  // compared in upper case, so "mvk_lc" counts too.
  const hasNotice = useFeatures(EngagementFeatures.STUDENTMVK) && TELEHEALTH_PROGRAMS.includes(programId.toUpperCase());
  // The rewards page that this member doesn't get. A document can list both: with MYREWARDS the
  // earn link loses its button, without it the my-rewards link does.
  const otherRewardsRoute = useFeatures(EngagementFeatures.MYREWARDS)
    ? EngagementRoutes.REWARDS_DOLLARS_EARN
    : EngagementRoutes.MY_REWARDS;
  const isCoachOnIpad = Platform.OS === "ios" && isTablet() && isWellBeingCoach(programId);

  function press(link: SsoLink) {
    onPressButton();
    if (!hasNotice) return onOpen(link);
    setLinkBehindNotice(link);
    // Without its texts the notice can't show, and the button would do nothing.
    const notice = sdk.getViewModel("studentMvkModal");
    // The link is already held, so the notice appears as soon as this load succeeds.
    if (notice.state.error) void notice.load();
  }

  function answerNotice(goesOn: boolean) {
    onNoticeAnswered();
    setLinkBehindNotice(undefined);
    // linkBehindNotice still has the link here, since clearing the state takes effect only in the
    // next render.
    if (goesOn && linkBehindNotice) onOpen(linkBehindNotice);
  }

  function renderControl(link: SsoLink) {
    const { accessibilityLabel, additionalParams, lnkText, url } = link;
    if (additionalParams?.customButton) {
      // A picture needs a name for screen readers, so the program's title is the last resort.
      const label = accessibilityLabel || lnkText || link.title || title;
      return (
        <ProgramCustomButton
          accessibilityLabel={label}
          additionalParams={additionalParams}
          onPress={() => onPressPicture(link)}
        />
      );
    }
    // Only the control is left out; the section keeps its title and description. Pictures have
    // already returned above, so this doesn't affect them.
    if (isCoachOnIpad || url === otherRewardsRoute) return null;
    return (
      <ProgramButton
        accessibilityLabel={accessibilityLabel}
        lnkText={lnkText}
        onPress={() => press(link)}
        styles={{ button: styles.linkButton, row: styles.linkContainer }}
      />
    );
  }

  return (
    <>
      <Each of={ssoLinks}>
        {(link) => (
          <Section
            description={link.description}
            styles={{ container: styles.ssoLinkContainer, title: styles.subtitle }}
            title={link.title}
          >
            {renderControl(link)}
          </Section>
        )}
      </Each>
      {hasNotice && <StudentMVKModal onButtonPress={answerNotice} show={Boolean(linkBehindNotice)} />}
    </>
  );
}
