import { DAY_FORMAT } from "../../../platform/calendar/days";
import type { Dayjs } from "../../../platform/dates";
import type { SelfReportedActivityRequest, SelfReportingForm } from "../../model/rewards/selfReporting";
import { recordsOf } from "../../utils/answers";

/** A field goes by its name in the request. */
export type FieldName = keyof SelfReportedActivityRequest["activityInfo"][number] | "date";
export type ReportValues = Partial<Record<FieldName, string>>;

export interface ReportField {
  errorLabel?: string;
  /** Of the group that the field begins. */
  heading?: string;
  kind: "choice" | "date" | "number" | "text";
  label: string;
  name: FieldName;
}

const field = (name: FieldName, kind: ReportField["kind"], label = "", errorLabel?: string): ReportField => ({
  errorLabel,
  kind,
  label,
  name,
});

export const getChoices = ({ activitySelector }: SelfReportingForm) => recordsOf(activitySelector?.selectorOptions);

/** The fields of an activity's form, from top to bottom. All are required. */
export function getFields(form: SelfReportingForm): ReportField[] {
  const { activitySelector: selector, measurements: results, providerDetails: provider } = form;
  const groups = [
    form.activityDate && [field("date", "date", form.activityDate, form.errorDateLabel)],
    provider && [
      {
        ...field("providerName", "text", provider.providerName, provider.providerErrorLabel),
        heading: provider.providerDetailsHeader,
      },
      field("providerPhone", "number", provider.providerPhoneNumber, provider.providerPhoneErrorLabel),
      field("providerAddress", "text", provider.providerAddress, provider.providerAddressErrorLabel),
    ],
    results && [
      {
        ...field("bp", "text", results.bloodPressure, results.bloodPressureErrorLabel),
        heading: results.measurementsHeader,
      },
      field("bmi", "text", results.bmi, results.bmiErrorLabel),
      field("cholesterol", "text", results.cholesterol, results.cholesterolErrorLabel),
    ],
    form.programName && [field("programName", "text", form.programName, form.programNameErrorLabel)],
    selector && [
      field("reportedActivityCode", "choice", selector.activityHeader),
      field("minutes", "number", selector.selectorValue, selector.selectorErrorLabel),
    ],
    form.activityHours && [field("hours", "number", form.activityHours, form.errorHoursLabel)],
    form.activityCalories && [field("calories", "number", form.activityCalories, form.errorCaloriesLabel)],
  ];
  return groups.flatMap((group) => group || []);
}

/** The first empty field. A choice begins with its first option, so it can't be missing. */
export const findMissingField = (form: SelfReportingForm, values: ReportValues) =>
  getFields(form).find(({ kind, name }) => kind !== "choice" && !values[name])?.name;

/** The days that can be reported: those of the form's range, else this year's. */
export function getDateLimits({ activityDateRange }: SelfReportingForm, today: Dayjs) {
  const days = Number.parseInt(String(activityDateRange), 10);
  const first = days >= 0 ? today.subtract(days, "day") : today.startOf("year");
  return { maxDate: today.format(DAY_FORMAT), minDate: first.format(DAY_FORMAT) };
}

const detailsInOrder = [
  "providerName",
  "providerAddress",
  "providerPhone",
  "bp",
  "bmi",
  "cholesterol",
  "programName",
  "reportedActivityCode",
  "minutes",
  "hours",
  "calories",
] as const;

/** A picked date goes out as the field shows it, but today's as "YYYY-MM-DD". */
export const toReport = (
  form: SelfReportingForm,
  values: ReportValues,
  userIdentifier: string,
  today: Dayjs,
): SelfReportedActivityRequest => ({
  userIdentifier,
  activityName: form.activity,
  activityCode: form.activityId,
  activityCompletionDate: values.date || today.format(DAY_FORMAT),
  activityInfo: detailsInOrder.filter((name) => values[name]).map((name) => ({ [name]: values[name] })),
});
