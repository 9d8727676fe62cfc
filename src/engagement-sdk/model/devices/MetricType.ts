/**
 * Defines the health metrics and what a screen needs to show each: icon, name, caption, unit, kind
 * of chart, height of an empty chart and view model. Most of it comes from one table keyed by the
 * metric's value, while names and captions are looked up in the labels by keys built from that
 * same value. The order of the members is also the display order, since the list of metrics is
 * taken from the enum.
 */
export enum MetricType {
  Steps = "steps",
  Weight = "weight",
  Calories = "calories",
  Sleep = "sleep",
  Carbs = "carbs",
  Protein = "protein",
  Fat = "fat",
}

/** In the order in which screens list them. */
export const allMetricTypes = Object.values(MetricType);

/**
 * Compares by value, so a plain text such as "carbs" passes, while "Carbs" does not.
 */
export const isMetricType = (value: unknown): value is MetricType => allMetricTypes.includes(value as MetricType);

/**
 * Calls `getValue` once per metric, in display order, so the record has an entry for each metric
 * even where the value is null or an empty list.
 */
export const forEachMetric = <T>(getValue: (metric: MetricType) => T) =>
  Object.fromEntries(allMetricTypes.map((metric) => [metric, getValue(metric)])) as Record<MetricType, T>;

export enum ChartType {
  line = "line",
  bar = "bar",
}

type IconName = "Steps" | "Weight" | "Calories" | "Sleep";
type UnitLabel = `${"weight" | "sleep" | "carbs" | "protein" | "fat"}Unit`;

/** The name's label is called like the metric, the caption's has "Caption" added. */
export type MetricLabels = Record<`${MetricType}` | `${MetricType}Caption` | UnitLabel, string>;

/**
 * `as const` keeps the unit names as literal types, which lets the compiler check that each is a
 * key of the labels. Carbs, protein and fat share the icon of calories.
 */
const metrics = {
  steps: { icon: "Steps", unit: undefined, yAxisMax: 1000, viewModel: "progressGraphSteps" },
  weight: { icon: "Weight", unit: "weightUnit", yAxisMax: 200, viewModel: "progressGraphWeight" },
  calories: { icon: "Calories", unit: undefined, yAxisMax: 2000, viewModel: "progressGraphCalories" },
  sleep: { icon: "Sleep", unit: "sleepUnit", yAxisMax: 8, viewModel: "progressGraphSleep" },
  carbs: { icon: "Calories", unit: "carbsUnit", yAxisMax: 200, viewModel: "progressGraphCarbs" },
  protein: { icon: "Calories", unit: "proteinUnit", yAxisMax: 150, viewModel: "progressGraphProtein" },
  fat: { icon: "Calories", unit: "fatUnit", yAxisMax: 70, viewModel: "progressGraphFat" },
} as const;

/**
 * The `?.` matters for a value from outside the enum: the lookup then gives undefined instead of
 * throwing.
 */
export const metricTypeToIcon = <Icon>(svg: Record<IconName, Icon>, metric: MetricType): Icon =>
  svg[metrics[metric]?.icon];

export const metricTypeToName = (labels: MetricLabels, metric: MetricType): string =>
  isMetricType(metric) ? labels[metric] : "";

export const metricTypeToSnapshotCaption = (labels: MetricLabels, metric: MetricType): string =>
  labels[`${metric}Caption`] ?? "";

/**
 * Steps and calories have no unit label and give an empty text, as does an unknown metric. Weight
 * gives `labels.weightUnit`.
 */
export function metricTypeToUnit(labels: MetricLabels, metric: MetricType): string {
  const unit = metrics[metric]?.unit;
  return unit ? labels[unit] : "";
}

/**
 * Weight is drawn as a line; the other metrics, and any unknown value, as bars.
 */
export const metricTypeToChartType = (metric: MetricType): ChartType =>
  metric === MetricType.Weight ? ChartType.line : ChartType.bar;

/** The top of the value axis of a chart without data; sleep in hours. */
export const metricyTypeYAxisMaxDefault = (metric: MetricType): number => metrics[metric]?.yAxisMax;

export const metricTypeToViewModelSelector = (metric: MetricType) => metrics[metric]?.viewModel;
