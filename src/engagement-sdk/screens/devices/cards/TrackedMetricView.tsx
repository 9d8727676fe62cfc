/*
 * Draws one row with picture, name, unit and latest value, and opens the landing screen of its
 * category. The category leads to a default metric, and that metric gives the picture, the value
 * and its format. Name and unit come from the category itself and depend on the nutrition feature.
 * One test of the value then decides both the text and its style.
 */
import { Platform, Text, View } from "react-native";
import { Caption, H6, HorizontalRule, useColorScheme } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useFeatures, useLanguage, useNavigate, useStyles, useSvgs } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import {
  defaultMetricForCategory,
  type MetricCategory,
  metricCategoryDefaultUnit,
  metricCategoryToName,
} from "../../../model/devices/MetricCategory";
import { metricTypeToIcon } from "../../../model/devices/MetricType";
import type { SummaryData } from "../../../model/devices/SummaryData";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { square } from "../../../styles/mixins";
import { formatMetricMeasurement } from "../../../view-models/devices/charts/formatMetricMeasurement";

/** The latest value of a category, as a row that opens its chart. */
export function TrackedMetricView({ category, summaryData }: { category: MetricCategory; summaryData: SummaryData }) {
  const labels = useContent().deviceIntegration;
  const language = useLanguage();
  const navigate = useNavigate();
  const styles = useStyles().devices.trackedMetricView;
  const { primary } = useColorScheme();
  const hasNutrition = useFeatures(EngagementFeatures.NUTRITION_TRACKER);

  const metric = defaultMetricForCategory(category);
  // Capitalized because JSX takes a lowercase name for a built-in element.
  const Picture = metricTypeToIcon(useSvgs(), metric);
  // With the nutrition feature the calorie row is called "Nutrition", without it "Calories". The
  // unit below gets the same flag, so that the two agree.
  const name = metricCategoryToName(labels, category, hasNutrition);
  const unit = metricCategoryDefaultUnit(labels, category, hasNutrition);
  // The summary may hold nothing for this metric, which leaves the value undefined.
  const value = summaryData.healthMetricForType(metric)?.value;
  // The test is for truth, so 0 is treated like a missing value. A weight of 164 is read out as
  // "Weight, 164 lbs", a weight of 0 as "Weight, No Data lbs".
  const valueText = value ? formatMetricMeasurement(metric, value, language) : labels.waitingForData;

  // The markup repeats the test of `value`, so a number gets the primary colour and the waiting
  // text the caption style; change both places together. The unit's brackets vanish with an empty
  // unit. The category travels as a parameter, which tells the landing screen what to open.
  return (
    <>
      <Touchable
        // A browser names the row by its texts, as voice control needs.
        accessibilityLabel={Platform.OS === "web" ? undefined : `${name}, ${valueText} ${unit}`}
        accessibilityRole="button"
        onPress={() => navigate(EngagementRoutes.MANAGE_DEVICE_LANDING, { params: { metricCategory: category } })}
        style={styles.container}
      >
        <View aria-hidden>
          <Picture {...square(50)} />
        </View>
        <View style={styles.texts}>
          <View style={styles.labelContainer}>
            <H6 accessibilityRole="text" testID={name}>
              {name}
            </H6>
            {unit ? <Caption styleOverrides={{ caption: styles.unit }}>({unit})</Caption> : null}
          </View>
          {value ? (
            <Text maxFontSizeMultiplier={1.4} style={[styles.value, { color: primary }]}>
              {valueText}
            </Text>
          ) : (
            <Caption styleOverrides={{ caption: styles.waitingForData }}>{valueText}</Caption>
          )}
        </View>
      </Touchable>
      <HorizontalRule />
    </>
  );
}
