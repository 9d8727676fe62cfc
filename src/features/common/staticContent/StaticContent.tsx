import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { isNavigationAction, StaticContentActions } from "../../../navigation/actions";
import { GET_STATIC_CONTENT } from "../../../network/endpoints";
import { links } from "../../../platform/links";
import { ContentType, type StaticContentElement } from "../../../types";
import { callPhoneNumber } from "../../../ui/links/phoneFunctions";
import { type ElementLink, StaticContentView } from "./StaticContentView";

export interface StaticContentProps {
  /** The document itself; nothing is fetched then. */
  content?: StaticContentElement[];
  contentId?: string;
  /** Part of a page that scrolls by itself. */
  isSection?: boolean;
}

export interface StaticContentState {
  /** None until the document has arrived. */
  content?: StaticContentElement[];
}

export const sendEmail = (address: string) => openOutside(`mailto:${address}`);

const openOutside = (address: string) => {
  links.open(address).catch(() => {});
};

/** Draws a document of the content service. It stays in the language in which it was opened. */
export class StaticContent extends NavigableComponent<StaticContentProps, StaticContentState> {
  state: StaticContentState = { content: this.props.content };

  componentDidMount() {
    const { content, contentId } = this.props;
    if (!content) this.getContent(contentId);
  }

  /** Without its document the page says so. */
  async getContent(contentId = "") {
    const { memberContext, selectedLanguage } = this.appState;
    this.logger.info("Rendering static content:", contentId);
    const content = await this.execute(GET_STATIC_CONTENT, {
      payload: { contentId, language: selectedLanguage, stateLob: memberContext.stateLob ?? undefined },
    }).catch(() => undefined); // the member has been told
    this.setState({ content: Array.isArray(content) ? content : [] });
  }

  internalNavigation = (action: string) => {
    if (isNavigationAction(action)) this.navigate(action);
    else this.logger.warn(`No matching action found for ${action}.`);
  };

  /** Opens a web page in the app, for members with their session. */
  setParamsAndNavigate = (externalUrl: string) => {
    if (this.appState.isLoggedIn) this.navigate(StaticContentActions.EXTERNAL_URL_PRESSED_HOT, { externalUrl });
    else this.navigate(StaticContentActions.EXTERNAL_URL_PRESSED, { externalUrl, useSMCookie: false });
  };

  private readonly openByType: { [type in ContentType]?: (target: string) => void } = {
    [ContentType.EMAIL]: sendEmail,
    [ContentType.EXTERNAL_BROWSER_LINK]: openOutside,
    [ContentType.INTERNAL_LINK]: this.internalNavigation,
    [ContentType.LINK]: this.setParamsAndNavigate,
    [ContentType.MENU_ITEM_EXTERNAL]: this.setParamsAndNavigate,
    [ContentType.MENU_ITEM_INTERNAL]: this.internalNavigation,
    [ContentType.PHONE_NUMBER]: callPhoneNumber,
  };

  /** What can be pressed in an element: itself, or the links written into its text. */
  getAccessibilityActions = ({ action, content, type }: StaticContentElement): ElementLink[] => {
    const open = this.openByType[type];
    const link = typeof content === "string" ? content : "";
    if (open) return [{ action: () => open(action ?? link), link }];
    if (!Array.isArray(content)) return [];
    const [, ...pieces] = content;
    return pieces.flatMap((piece) => this.getAccessibilityActions(piece).slice(0, 1));
  };

  render() {
    return (
      <StaticContentView
        content={this.state.content}
        getAccessibilityActions={this.getAccessibilityActions}
        isSection={this.props.isSection}
        style={this.props.style}
      />
    );
  }
}
