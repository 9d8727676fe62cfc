import { NavigableComponent } from "../../app/base/NavigableComponent";
import { GlobalModalHandler, type GlobalModalOptions } from "../../app/shared/handlers/GlobalModalHandler";
import { GlobalModalView, type ViewProps } from "./GlobalModalView";

interface State extends GlobalModalOptions {
  isVisible: boolean;
  /** Counts the dialogs that took the place of an open one. */
  replaced?: number;
}

/** The app-wide dialog; the application context mounts one. */
export class GlobalModal extends NavigableComponent<Partial<ViewProps>, State> {
  static show = (options: GlobalModalOptions) => GlobalModalHandler.show(options);
  static hide = () => GlobalModalHandler.hide();

  private closed: State = {
    bodyText: "",
    isVisible: false,
    onPressBackdrop: () => this.setState({ isVisible: false }),
    onPressPrimaryButton: GlobalModal.hide,
    onPressSecondaryButton: GlobalModal.hide,
    preset: {},
    primaryButtonTitle: "",
    secondaryButtonTitle: "",
    title: "",
  };

  state = this.closed;

  componentDidMount() {
    GlobalModalHandler.register(this);
  }

  show(options: GlobalModalOptions) {
    const given = Object.fromEntries(Object.entries(options).filter(([, value]) => value != null));
    this.setState(({ isVisible, onPressBackdrop, replaced = 0 }) => ({
      ...this.closed,
      onPressBackdrop,
      ...given,
      isVisible: true,
      replaced: replaced + Number(isVisible),
    }));
  }

  hide() {
    this.setState(this.closed);
  }

  render() {
    const { onPressBackdrop, preset, primaryButtonTitle, replaced, ...state } = this.state;
    return (
      <GlobalModalView
        // A screen reader notices a new dialog, but not new texts in an open one; nor may a double tap close both.
        key={replaced}
        {...state}
        modalPreset={preset}
        onClose={onPressBackdrop}
        primaryButtonTitle={primaryButtonTitle || this.labels.errorModal.primaryText}
        {...this.props}
      />
    );
  }
}
