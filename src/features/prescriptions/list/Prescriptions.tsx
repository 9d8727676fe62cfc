import type { ReactNode } from "react";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { reportBug } from "../../../app/shared/reportBug";
import type { PrescriptionInfo } from "../../../types";
import { ScreenFocus } from "../../../ui/headers/ScreenFocus";
import { LoadFailure } from "../../common/LoadFailure";
import { FilteredList, type ListControls } from "../../common/lists";
import { loadPrescriptions } from "../../common/prescriptions";
import type { ListRules } from "./ListRules";

/** What a view gets to show a list and to change its search, filter and sort. */
export interface PrescriptionList extends ListControls<PrescriptionInfo> {
  /** Filtered, searched and sorted. */
  prescriptions: PrescriptionInfo[];
}

interface Props {
  children: (list: PrescriptionList) => ReactNode;
  isNonActionable?: boolean;
  rules: ListRules;
}

interface State {
  hasLoadFailed: boolean;
}

/** One of the two lists in the app state, with its search text, filter and sort. */
export class Prescriptions extends BaseComponent<Props, State> {
  state: State = { hasLoadFailed: false };

  private load = () =>
    loadPrescriptions(this).then(
      () => this.setState({ hasLoadFailed: false }),
      (failure) => {
        reportBug(failure);
        this.setState({ hasLoadFailed: true });
      },
    );

  /** The page that leads here has asked for them, but that may have failed, or an order may have come after it. */
  private onFocus = () => {
    if (!this.appContext.state.arePrescriptionsLoaded) this.load();
  };

  private renderFailure() {
    if (!this.state.hasLoadFailed) return null;
    return <LoadFailure message={this.labels.loadFailure.prescriptions} onPressRetry={this.load} />;
  }

  render() {
    const { children, isNonActionable, rules } = this.props;
    const { arePrescriptionsLoaded } = this.appState;
    const items = this.appState[isNonActionable ? "nonActionablePrescriptions" : "actionablePrescriptions"];
    return (
      <>
        <ScreenFocus onFocus={this.onFocus} />
        <FilteredList items={items} rules={rules}>
          {(prescriptions, controls) =>
            arePrescriptionsLoaded ? children({ ...controls, prescriptions }) : this.renderFailure()
          }
        </FilteredList>
      </>
    );
  }
}
