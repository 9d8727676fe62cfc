import type { ReactNode } from "react";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { confirmLeaving, FormPage } from "../../common/forms";
import { type BannerProps, PageWithBanner } from "./PageWithBanner";

interface Props extends BannerProps {
  /** Renders the form with the handler of its Cancel button. */
  children: (onPressCancel: () => void) => ReactNode;
  hasUnsavedChanges: boolean;
  /** False lets the header's arrow and the phone's back button leave without the question. */
  isBackGuarded?: boolean;
  /** The question speaks of updates, not of changes. */
  isEditScreen?: boolean;
  onLeave: () => void;
}

/** A form on a page of its own. It asks before the member leaves unsaved changes behind. */
export class EditPage extends NavigableComponent<Props> {
  componentDidMount() {
    if (this.props.isBackGuarded ?? true) this.setNavigationParams({ onPressBack: this.onPressCancel });
  }

  private onPressCancel = () => {
    const { hasUnsavedChanges, isEditScreen, onLeave } = this.props;
    confirmLeaving(hasUnsavedChanges, onLeave, { isEditScreen });
  };

  render() {
    const { children, onDismissSuccess, successMessage, successTitle } = this.props;
    return (
      <PageWithBanner onDismissSuccess={onDismissSuccess} successMessage={successMessage} successTitle={successTitle}>
        <FormPage>{children(this.onPressCancel)}</FormPage>
      </PageWithBanner>
    );
  }
}
