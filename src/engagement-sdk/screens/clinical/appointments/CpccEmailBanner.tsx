/*
 * Shows an alert whose link records a tap and then opens a page in the host app. The texts and the
 * target both come from the questionnaire's content, so changing where the link leads is a change
 * of content and not of code.
 */
import { BodyCopy, BodyLink } from "../../../../components";
import { InlineAlert } from "../../../../skerl-components";
import { useContent, useEngagementSdk, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { SsoType } from "../../../model/SsoPayload";
import { spokenName } from "../../../utils/spokenName";
import { ClinicalAnalytics } from "../../../view-models/clinical/questionnaires/ClinicalAnalytics";

/** For a member who gave the questionnaire an e-mail address that isn't on file. The host's labels name the route. */
export function CpccEmailBanner() {
  // `payload` is the address that `open` navigates to, while `clickButton` and `message` are the
  // link's text and the sentence after it.
  const { clickButton, message, payload, text } = useContent().questionnaire.digitalQuestionnaireContent.alert;
  const { ssoNavigate, track } = useEngagementSdk();
  const styles = useStyles().digitalQuestionnaire;
  // Tracks under the confirmation route, since the banner has no route of its own, and does so
  // before the navigation leaves the screen.
  const open = () => {
    track(EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION, ClinicalAnalytics.EMAIL_UPDATE);
    ssoNavigate({ additionalParams: {}, ssoSubType: "web", ssoType: SsoType.AppLink, url: payload });
  };
  return (
    <InlineAlert accessibleChildren styles={{ container: useStyles().cpccConfirmationStyles.emailBanner }}>
      <BodyCopy style={styles.alertContent}>{text}</BodyCopy>
      <BodyLink
        accessibilityLabel={spokenName(clickButton, message)}
        onPress={open}
        styleOverrides={{ bodyLink: styles.bodyLinkText, rootContainer: styles.bodyLinkContainer }}
      >
        {clickButton}
      </BodyLink>
      <BodyCopy style={styles.alertMessage}>{message}</BodyCopy>
    </InlineAlert>
  );
}
