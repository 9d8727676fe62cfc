import { dayjs } from "../../../platform/dates";
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { EngagementFeatures } from "../../model/EngagementFeatures";
import type { SelfReportingContent, SelfReportingForm } from "../../model/rewards/selfReporting";
import { recordsOf } from "../../utils/answers";
import { describeFailure } from "../../utils/describeFailure";
import { findTag } from "./incentiveRules";
import { type FieldName, findMissingField, getChoices, type ReportValues, toReport } from "./reportForm";

interface State extends LoadState {
  /** None when the content lacks the activity. */
  activityContent?: SelfReportingForm;
  /** The report is being sent. */
  apiLoading: boolean;
  content?: SelfReportingContent;
  /** Set by the first refused submit: from then on empty fields show their errors. */
  doValidation: boolean;
  /** The last report got lost or was refused. */
  sendFailed: boolean;
  values: ReportValues;
}

/** The form on which a member reports an activity that the plan can't see by itself. */
export class SelfReportedViewModal extends LoadingViewModel<State> {
  getInitialState(): State {
    return { apiLoading: false, doValidation: false, loading: true, sendFailed: false, values: {} };
  }

  /** Begins an empty form. */
  async load(activityCode: string | undefined) {
    this.clear();
    const isShown = await this.request(async () => {
      const content = await this.services.selfReportingContentService.getContent();
      const activityContent = this.findForm(content, activityCode);
      const [firstChoice] = activityContent ? getChoices(activityContent) : [];
      return { activityContent, content, values: { reportedActivityCode: firstChoice?.value } };
    });
    const title = this.state.activityContent?.activity;
    if (isShown && title) this.engagement.headerListener.next(title);
  }

  /** Forgets what was typed, and the answers that are under way. */
  clear() {
    this.dropRequest();
    this.uiState.next(this.getInitialState());
  }

  setValue(name: FieldName, value: string) {
    this.setState({ values: { ...this.state.values, [name]: value } });
  }

  /** After an accepted report the member goes to "My Rewards", or back to the tracker that they came from. */
  async onSubmit(navigateToActivityTracker?: boolean) {
    const { activityContent: form, apiLoading, content, values } = this.state;
    if (!form || !content || apiLoading) return;
    if (findMissingField(form, values)) return this.setState({ doValidation: true });

    const tag = findTag(content.tags, form.activityId);
    if (tag) this.track(EngagementRoutes.SELF_REPORTED, `My Rewards - ${tag} - Self Reported Form - Submit Button`);
    this.setState({ apiLoading: true, sendFailed: false });
    const isAccepted = await this.send(form, values);
    if (!this.state.apiLoading) return; // the form has been closed meanwhile
    this.setState({ apiLoading: false, sendFailed: !isAccepted });
    if (!isAccepted) return;

    if (navigateToActivityTracker) return this.navigateBack();
    const params = { id: Date.now(), label: form.activity, selfReportedMessage: content.reportSuccess };
    this.navigate(EngagementRoutes.MY_REWARDS, { params });
  }

  private async send(form: SelfReportingForm, values: ReportValues): Promise<boolean> {
    try {
      const report = toReport(form, values, this.mbrUid ?? "", dayjs());
      return (await this.services.selfReportingService.postSelfReporting(report)).status === "success";
    } catch (failure) {
      this.engagement.logger.warn("unable to report an activity", describeFailure(failure));
      return false;
    }
  }

  private findForm({ activities }: SelfReportingContent, activityCode: string | undefined) {
    const form = recordsOf(activities).find(({ activityId }) => activityId === activityCode);
    if (!form || !this.isOn(EngagementFeatures.SMART_REWARDS)) return form;
    return {
      ...form,
      activity: form.smartRewardsActivity || form.activity,
      title: form.smartRewardsTitle || form.title,
    };
  }
}
