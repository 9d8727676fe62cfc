/*
 * Keeps the state of the app's error dialog and draws it through ErrorModalView. The static show
 * and hide go to ErrorModalHandler, with which the mounted instance registers itself. Showing an
 * error stores the caller's config and error code, then opens the dialog after a delay; each
 * button calls the matching function of that config and closes the dialog. The change from visible
 * to closed raises a shield for a short time.
 */
import { Platform, StyleSheet, View } from "react-native";
import { NavigableComponent } from "../../app/base/NavigableComponent";
import { ErrorModalHandler } from "../../app/shared/handlers/ErrorModalHandler";
import { StaticContentActions } from "../../navigation/actions";
import type { DisplayRecord, ErrorConfig } from "../../network/ServiceExecutor";
import { DOUBLE_TAP_TIME } from "../../platform/interaction/ignoreSecondTap";
import { ErrorModalView, type ViewProps } from "./ErrorModalView";

export type Props = Partial<ViewProps>;

interface State {
  /**
   * The last record shown. Closing leaves it here, so the dialog keeps its texts while it
   * disappears.
   */
  error?: DisplayRecord;
  footerText?: string;
  /** The dialog has just closed. */
  isShielded?: boolean;
  isVisible: boolean;
}

// On iOS a modal that is closing gets the time to finish.
const OPENING_DELAY = Platform.OS === "ios" ? 500 : 0;

const shield = { ...StyleSheet.absoluteFill, zIndex: 1 };

/** Shows what went wrong with a request, and tells the caller of the request what the member chose. */
export class ErrorModal extends NavigableComponent<Props, State> {
  static show = (error: DisplayRecord, config: ErrorConfig) => ErrorModalHandler.show(error, config);
  static hide = () => ErrorModalHandler.hide();

  name = "ErrorModal";
  state: State = { isVisible: false };
  /**
   * The config and the code are replaced by the next show and read at the moment of a press.
   * Nothing drawn depends on a change in them, so they stay out of the state.
   */
  private config: ErrorConfig = {};
  private errorCode = "";
  private opening?: ReturnType<typeof setTimeout>;
  private shielding?: ReturnType<typeof setTimeout>;

  componentDidMount() {
    ErrorModalHandler.register(this);
  }

  /**
   * Acts only on the step from visible to closed. The setState calls below lead back here, but by
   * then the previous isVisible is false and the first line returns.
   */
  componentDidUpdate(_: Props, { isVisible }: State) {
    if (!isVisible || this.state.isVisible) return;
    // A timer left from an earlier closing would take the new shield away too soon.
    clearTimeout(this.shielding);
    this.setState({ isShielded: true });
    this.shielding = setTimeout(() => this.setState({ isShielded: false }), DOUBLE_TAP_TIME);
  }

  componentWillUnmount() {
    clearTimeout(this.opening);
    clearTimeout(this.shielding);
  }

  /**
   * Calling hide first cancels an opening that still waits, so of two quick calls only the second
   * error appears.
   */
  show(error: DisplayRecord, config: ErrorConfig) {
    this.hide();
    this.config = config;
    this.errorCode = error.errorCode;
    this.opening = setTimeout(() => {
      // The caller's function is asked only for a record with hasFooter, and only when the dialog
      // opens.
      const footerText = error.hasFooter ? config.footerText?.(error.errorCode) : undefined;
      this.setState({ error, footerText, isVisible: true });
    }, OPENING_DELAY);
  }

  hide() {
    clearTimeout(this.opening);
    this.setState({ isVisible: false });
  }

  onClose = () => {
    this.config.onPressBackground?.(this.errorCode);
    this.hide();
  };

  /**
   * Closes without onPressBackground, since following a link is not a dismissal. The action waits
   * for the setState callback, so the dialog is already rendered as closed when navigation or the
   * caller's onPressLinkAction starts. The default action needs the address; a caller's own
   * receives it as well.
   */
  onPressLink = (address?: string) => {
    const openAddress = () => this.navigate(StaticContentActions.EXTERNAL_URL_PRESSED, { externalUrl: address });
    const { onPressLinkAction = openAddress } = this.config;
    this.setState({ isVisible: false }, () => onPressLinkAction(address));
  };

  /**
   * Builds one handler per button. It must stand above the three fields that call it, because
   * class fields are initialised from top to bottom. The caller's action runs while the dialog is
   * still open.
   */
  private press = (action: "primaryButtonAction" | "secondaryButtonAction" | "tertiaryButtonAction") => () => {
    this.config[action]?.(this.errorCode);
    this.hide();
  };
  private onPressPrimary = this.press("primaryButtonAction");
  private onPressSecondary = this.press("secondaryButtonAction");
  private onPressTertiary = this.press("tertiaryButtonAction");

  render() {
    const { error, footerText, isShielded, isVisible } = this.state;
    // Before the first error there is nothing to draw, unless a parent controls the dialog through
    // its props. Those are spread last below and so override the values from the state.
    if (!error && !this.props.isVisible) return null;
    return (
      <>
        {/* It takes the second half of a double tap, which would press the button beneath and send the request again. */}
        {isShielded && <View collapsable={false} style={shield} testID="shield" />}
        <ErrorModalView
          footerText={footerText}
          isVisible={isVisible}
          links={error?.links}
          message={error?.errorMessage}
          onClose={this.onClose}
          onPressFooter={() => this.config.onPressFooter?.(this.errorCode)}
          onPressLink={this.onPressLink}
          onPressModalPrimaryButton={this.onPressPrimary}
          onPressModalSecondaryButton={this.onPressSecondary}
          onPressModalTertiaryButton={this.onPressTertiary}
          primaryButtonTitle={error?.primaryButtonTitle || this.labels.errorModal.primaryText}
          secondaryButtonTitle={error?.secondaryButtonTitle}
          tertiaryButtonTitle={error?.tertiaryButtonTitle}
          title={error?.errorTitle}
          {...this.props}
        />
      </>
    );
  }
}
