/*
 * Groups the metrics into the categories that rows and tabs show, and finds each category's name
 * and unit. Nutrition is the one category with several metrics. The `hasNutrition` flag decides
 * whether it appears as a whole or as calories alone, so callers should pass the same flag to the
 * functions that take it.
 */
import { type MetricLabels, MetricType, metricTypeToName, metricTypeToUnit } from "./MetricType";

export enum MetricCategory {
  Steps = "steps",
  Weight = "weight",
  Nutrition = "nutrition",
  Sleep = "sleep",
}

/** In the order of rows and tabs. */
export const allMetricCategories = Object.values(MetricCategory);

type Labels = MetricLabels & Record<"caloriesUnit" | "nutrition", string>;

/**
 * The first metric of each list is the category's default, so the order matters: calories must
 * stay ahead of carbs.
 */
const metrics: Record<MetricCategory, MetricType[]> = {
  steps: [MetricType.Steps],
  weight: [MetricType.Weight],
  nutrition: [MetricType.Calories, MetricType.Carbs, MetricType.Protein, MetricType.Fat],
  sleep: [MetricType.Sleep],
};

export const defaultMetricForCategory = (category: MetricCategory): MetricType => metrics[category][0];

/** Without the nutrition tracker, calories stand for all of nutrition. */
export const metricTypesInCategory = (category: MetricCategory, hasNutrition: boolean): MetricType[] =>
  hasNutrition ? metrics[category] : [defaultMetricForCategory(category)];

export const metricCategoryToName = (labels: Labels, category: MetricCategory, hasNutrition: boolean): string =>
  hasNutrition && category === MetricCategory.Nutrition
    ? labels.nutrition
    : metricTypeToName(labels, defaultMetricForCategory(category));

/**
 * Calories have no unit label of their own in `MetricType`. Nutrition therefore shows
 * `caloriesUnit` with the tracker and an empty text without it, as steps do.
 */
export const metricCategoryDefaultUnit = (labels: Labels, category: MetricCategory, hasNutrition: boolean): string =>
  hasNutrition && category === MetricCategory.Nutrition
    ? labels.caloriesUnit
    : metricTypeToUnit(labels, defaultMetricForCategory(category));
