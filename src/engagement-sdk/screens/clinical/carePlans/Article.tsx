import { useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { SsoType } from "../../../model/SsoPayload";
import { Html, type HtmlLink } from "../../common/html/Html";

const ARTICLE_ID = "data-articleid";

const hidden = { display: "none" } as const;
const classStyle = { hideVideos: hidden, HwContentHeader: hidden };

/** A care-plan article. A link to another one opens over it, and a web page in the app's browser. */
export function Article({ html }: { html?: string }) {
  const [viewModel] = useViewModel("carePlanDetailsViewModel");
  const styles = useStyles().carePlan;
  const openLink = ({ attributes, href = "" }: HtmlLink) => {
    if (attributes[ARTICLE_ID]) return void viewModel.getLinkContent(attributes[ARTICLE_ID]);
    const isWebPage = /^http/i.test(href);
    // The app's browser is a screen, which the modal would cover.
    if (isWebPage) viewModel.closeLinkModal();
    viewModel.engagement.ssoNavigate({ ssoType: isWebPage ? SsoType.StaticLink : SsoType.ExternalLink, url: href });
  };
  return (
    <Html
      bulletStyle={styles.carePlanGoalDetails.bulletViewStyle}
      classStyles={classStyle}
      html={html}
      linkAttribute={ARTICLE_ID}
      onPressLink={openLink}
      tagStyles={styles.customHTMLTagStyles}
    />
  );
}
