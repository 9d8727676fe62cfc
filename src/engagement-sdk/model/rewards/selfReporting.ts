/*
 * Covers both sides of reporting an activity by hand: the request and answer exchanged with the
 * server, and the content from which the forms are drawn. A form's optional groups decide what is
 * asked, and the answers travel as small records in `activityInfo`. The reader at the end applies
 * to the form content, not to the server's answer.
 */
import { listOf, recordOf } from "../../utils/readers";
import type { ActivityTag } from "./RewardsCmsDocument";

/**
 * These keys differ from the form's field names, for instance `providerPhone` here and
 * `providerPhoneNumber` there, so form fields cannot be copied over by name.
 */
type ActivityDetail =
  | "providerName"
  | "providerAddress"
  | "providerPhone"
  | "bp"
  | "bmi"
  | "cholesterol"
  | "programName"
  | "reportedActivityCode"
  | "minutes"
  | "hours"
  | "calories";

/**
 * Blood pressure and BMI go as two records, as in `[{ bp: "120/80" }, { bmi: "24" }]`. The type
 * would also accept both keys in one record, so whoever builds the list has to keep them apart.
 * Numbers are sent as text.
 */
export interface SelfReportedActivityRequest {
  userIdentifier: string;
  activityName: string;
  activityCode: string;
  /** "YYYY-MM-DD" */
  activityCompletionDate: string;
  /** One detail in each record. */
  activityInfo: Partial<Record<ActivityDetail, string>>[];
}

export interface SelfReportedActivityResponse {
  /** Only "success" says that the report was accepted. */
  status?: string;
}

/** The texts of one activity's form. Each optional group asks for its fields. */
export interface SelfReportingForm {
  activity: string;
  activityId: string;
  title: string;
  description: string;
  activityDate: string;
  errorDateLabel: string;
  /** How many days back the date may lie, as text. */
  activityDateRange?: string;
  providerDetails?: {
    providerDetailsHeader: string;
    providerName: string;
    providerErrorLabel: string;
    providerPhoneNumber: string;
    providerPhoneErrorLabel: string;
    providerAddress: string;
    providerAddressErrorLabel: string;
  };
  measurements?: {
    measurementsHeader: string;
    bloodPressure: string;
    bloodPressureErrorLabel: string;
    bmi: string;
    bmiErrorLabel: string;
    cholesterol: string;
    cholesterolErrorLabel: string;
  };
  /**
   * Unlike the labels inside the groups, this text and its error label are optional separately, so
   * one may come without the other.
   */
  programName?: string;
  programNameErrorLabel?: string;
  activitySelector?: {
    activityHeader: string;
    /**
     * May be missing even when the selector itself is present.
     */
    selectorOptions?: { label: string; value: string }[];
    selectorValue: string;
    selectorErrorLabel: string;
  };
  activityHours?: string;
  errorHoursLabel?: string;
  activityCalories?: string;
  errorCaloriesLabel?: string;
  smartRewardsActivity?: string;
  smartRewardsTitle?: string;
}

export interface SelfReportingContent {
  activities?: SelfReportingForm[];
  datePlaceHolder: string;
  footer: string;
  reportSuccess: string;
  select: string;
  selectDate: string;
  submitBtn: string;
  tags?: ActivityTag[];
}

export const asSelfReportingContent = recordOf<SelfReportingContent>({
  activities: listOf(
    recordOf({
      activitySelector: recordOf({ selectorOptions: listOf(recordOf({})) }),
      measurements: recordOf({}),
      providerDetails: recordOf({}),
    }),
  ),
  tags: listOf(recordOf({})),
});
